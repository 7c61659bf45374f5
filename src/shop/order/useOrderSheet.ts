import { computed, ref, shallowRef, watch } from 'vue'
import { succeeded } from '@/core/clients'
import { say } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import { store } from '@/core/store'
import { isSame } from '@/core/store/ids'
import type { Address, Id } from '@/core/store/types'
import { toFen, wechatPayFunction, type OrderQuery } from '@/shell/purchase'
import { additions } from '@/shell/upload/additions'
import { useAwaited } from '@/shell/widgets/useAwaited'
import { readAddresses, whole } from '../addresses/address'
import { askFreight, askOrder, payOrder, startOrder, type StartedOrder } from '../api'
import { recorder } from '../record'

const record = recorder(0)

/** One order from its first look to its payment. What is shown is what is ordered and paid. */
export function useOrderSheet(query: OrderQuery, handedOver: () => void) {
  const order = shallowRef<StartedOrder | null>(null)
  const { phase, reason, ask, again } = useAwaited<StartedOrder | null>()

  const ranOut = () => Date.now() > Date.parse((order.value?.activeendtime ?? '').replace(' ', 'T'))
  /** What has just begun has run out already: the phone's clock is ahead, and tells nothing. */
  let isAhead = false

  /* Where it goes. Addresses change on other devices as well: only what was read for this order is shown. */

  /** An order that waits for its payment keeps its address; a new one begins with the default. */
  const isWaiting = query.isgwc === 3
  const picked = shallowRef<Address | null>(null)
  const isRead = ref(false)
  const address = computed(() => picked.value ?? (!isWaiting && isRead.value && store.Defaultaddress || null))

  /** The picked one may have been changed or deleted since. */
  function follow(known: Address[]) {
    isRead.value = true
    picked.value &&= known.find(({ address_id }) => isSame(address_id, picked.value?.address_id)) ?? null
  }

  async function findAddress() {
    const [ordered, known] = await Promise.all([isWaiting && !picked.value && askOrder(query.ddan_id), readAddresses()])
    if (!succeeded(known)) return
    const all = known.data ?? []
    follow(all)
    if (!ordered || !succeeded(ordered) || !ordered.data) return
    const place = whole({ address: '', ...ordered.data })
    const [fits, another] = all.filter((one) => whole(one) === place)
    // Of two people at one address the reader says which.
    if (fits && !another) picked.value ??= fits
  }

  /** Each request makes an order: until the sheet shows it, another try waits for this one. */
  let starting: ReturnType<typeof startOrder> | undefined
  async function startOnce() {
    const reply = await (starting ??= startOrder(query))
    if (!succeeded(reply)) starting = undefined
    return reply
  }
  const start = () => ask(async () => (await Promise.all([startOnce(), findAddress()]))[0], ({ data }) => {
    starting = undefined
    order.value = data
    isAhead = ranOut()
  }, () => (order.value = null))
  void start()

  /* The address and its freight change together. */

  /** In fen; null until it is known for this order and address. */
  const freight = ref<number | null>(null)
  const costs = useAwaited<Id>()
  function calculate() {
    const { number } = order.value ?? {}
    freight.value = null
    if (!number) return costs.stop()
    void costs.ask(() => askFreight(query.library_id, address.value?.address_id ?? null, number), ({ data }) => (freight.value = toFen(data)))
  }
  watch([order, () => JSON.stringify(address.value)], calculate)

  const total = computed(() => toFen(order.value?.pay_price ?? 0) + (freight.value ?? 0))

  async function submit() {
    const { number, splist } = order.value ?? {}
    const address_id = address.value?.address_id
    const cost = freight.value
    if (!number || cost === null || phase.value !== 'ready') return
    if (!address_id) return void say({ mn: $t('m.shjdi'), zh: '请选择收件地址' }, 1000)
    if (ranOut() && !isAhead) {
      await start()
      return void (order.value && say({ mn: 'ᠵᠠᠬᠢᠶᠠᠯᠠᠭ\u180Eᠠ ᠰᠢᠨᠡᠳᠬᠡᠭᠳᠡᠪᠡ ᠂ ᠲᠠᠬᠢᠨ ᠳᠡᠪᠰᠢᠭᠦᠯᠦᠭᠡᠷᠡᠢ', zh: '订单已更新，请确认后再次提交' }, 2000))
    }
    record('点击提交订单支付按钮')
    await wechatPayFunction({
      things: [number, JSON.stringify(splist?.map(({ namelang, price, num }) => [namelang, price, num]))],
      async order() {
        const reply = await payOrder(number, address_id, cost / 100)
        if (succeeded(reply)) {
          additions.value += 1
          handedOver()
        // What a parcel costs may have changed meanwhile.
        } else calculate()
        return reply
      },
      lead: handedOver,
    })
  }

  return { order, phase, reason, again, address, picked, follow, freight, costs, total, submit }
}
