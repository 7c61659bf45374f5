import { computed, ref, shallowRef } from 'vue'
import { succeeded } from '@/core/clients'
import type { Id } from '@/core/store/types'
import { askShops, type ShopName } from './api'

/** The shops that a cart or a list of orders can be narrowed to; without them everything is shown. */
export function useShops() {
  const shops = shallowRef<ShopName[]>([])
  /** Empty for all. */
  const picked = ref<Id>('')
  async function load() {
    const reply = await askShops()
    if (succeeded(reply)) shops.value = reply.data ?? []
  }
  /** Where there is only one, it is the one that is meant. */
  const shop = computed(() => picked.value || (shops.value.length === 1 ? shops.value[0]?.library_id : '') || '')
  return { shops, picked, shop, load }
}
