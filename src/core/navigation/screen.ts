import { nextTick, onActivated, onBeforeUnmount, onDeactivated, onMounted, readonly, ref, shallowRef, watch } from 'vue'
import { currentPath, currentQuery, router } from './router'

/**
 * A kept screen lives on behind others. Here it knows its own query, whatever the address says
 * meanwhile, and whether it is the one on show.
 */
export function useScreen() {
  const path = currentPath()
  const query = shallowRef(currentQuery())
  const shown = ref(false)

  function enter() {
    shown.value = true
    if (currentPath() === path) query.value = currentQuery()
  }
  onMounted(enter)
  onActivated(enter)
  const leave = () => (shown.value = false)
  onDeactivated(leave)
  onBeforeUnmount(leave)

  // After the change of screen: by then a screen that was left knows it.
  watch(() => router.currentRoute.value, async () => {
    await nextTick()
    if (shown.value) enter()
  })

  return { path, query, shown: readonly(shown) }
}
