import { computed, onActivated, ref } from 'vue'
import { appStatus } from '@/core/clients'
import { getSebeihao } from '@/core/phone/device'
import { paintStatusBar } from '@/core/library/profile'
import { visit } from '@/core/navigation/visit'

/** Begins a visit of the home, and tells whether the whole of it may show: in review it is a reduced menu. */
export function useFullHome() {
  const status = ref(appStatus())
  void getSebeihao()
  onActivated(() => {
    status.value = appStatus()
    void paintStatusBar()
  })
  return computed(() => status.value === '2' || visit.$EquipmentType === 'Android')
}
