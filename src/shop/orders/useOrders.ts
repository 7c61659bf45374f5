import { onBeforeUnmount, reactive, ref, shallowRef, watch } from 'vue'
import { phone } from '@/platform'
import { appStatus, failure, succeeded, type ClientReply } from '@/core/clients'
import { ask, covered, say } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import { currentQuery, push } from '@/core/navigation/router'
import { useScreen } from '@/core/navigation/screen'
import { screenOf, things } from '@/core/navigation/things'
import { boundLibrary } from '@/core/store'
import type { Bilingual, Edition } from '@/core/store/types'
import { isBackFrom } from '@/shell/detail/useDetailVisit'
import { usePagedList } from '@/shell/list/usePagedList'
import { isBeingPaid, onPaid, type OrderKind, type OrderStatus } from '@/shell/purchase'
import { askOrders, confirmReceipt, removeOrder, type Order } from '../api'
import { recorder } from '../record'
import { useShops } from '../useShops'
import { beginningOf, type Act } from './rules'
import { usePaying } from './usePaying'

const record = recorder(38)

/** A member's orders: each visit begins anew, a return from an order finds everything as it was. */
export function useOrders(edition: Edition) {
  const { shown } = useScreen()
  const { shops, picked, shop, load: loadShops } = useShops()
  const kind = ref<OrderKind | ''>('')
  const both = ref(false)
  const status = ref<OrderStatus>('')
  const visits = ref(0)

  function begin() {
    const beginning = beginningOf(edition, appStatus() === '2')
    kind.value = Number(currentQuery().ddlx) === 2 ? 2 : beginning.kind
    both.value = beginning.both
    status.value = ''
    picked.value = ''
  }
  watch(shown, (isShown) => {
    if (!isShown || (visits.value && isBackFrom([screenOf(things.order, edition)]))) return
    begin()
    visits.value += 1
  }, { flush: 'sync' })

  const list = usePagedList<Order>({
    condition: () => ({ library_id: kind.value === 2 ? boundLibrary() : shop.value, status: status.value, ddlx: kind.value }),
    request: askOrders,
    // Of the kind that was asked for, whatever was ordered.
    row: (order) => ({ ...order, ddlx: kind.value || order.ddlx }),
    begins: () => void loadShops(),
    entry: () => visits.value,
  })
  onPaid(list.renew)
  if (edition === 'mn') onBeforeUnmount(phone.on('resume', () => void list.refresh()))

  function show(next: OrderKind) {
    kind.value = next
    status.value = ''
    return list.load()
  }
  function narrow(to: OrderStatus) {
    status.value = to
    return list.load()
  }
  function ofShop(id: typeof picked.value) {
    picked.value = id
    return list.load()
  }

  /* What can be done with an order */

  const { sheet, pay } = usePaying()
  watch(sheet, (now) => now || void list.refresh())
  const tracked = shallowRef<Order | null>(null)

  async function change(question: Bilingual, title: string, request: () => Promise<ClientReply>, said: Bilingual, confirmed = '') {
    if (!await ask(question, { title: { mn: '', zh: title } })) return
    if (confirmed) record(confirmed)
    const [reply] = await covered(request)
    if (!succeeded(reply)) return
    say(said, 1000)
    await list.refresh()
  }

  const does: Record<Act, (order: Order) => unknown> = {
    pay: (chosen) => pay(chosen, shop.value),
    remove({ ddan_id, number }) {
      record('点击删除按钮', ddan_id)
      return isBeingPaid(number) || change({ mn: $t('m.sure_del'), zh: '您确定要删除这条数据吗？' }, '删除', async () => (isBeingPaid(number) ? failure : removeOrder(ddan_id)), { mn: $t('m.sccg'), zh: '删除成功' }, edition === 'mn' ? '点击确认按钮' : '点击删除确认按钮')
    },
    receive({ ddan_id }) {
      record('点击确认收货按钮', ddan_id)
      return change({ mn: $t('m.Confirm_receipt_sure'), zh: '确定收货吗？' }, '收货', () => confirmReceipt(ddan_id), { mn: $t('m.Goods_received'), zh: '收货成功' })
    },
    track(chosen) {
      record('点击查看物流按钮', chosen.ddan_id)
      tracked.value = chosen
    },
  }

  const open = ({ ddan_id }: Order) => push({ path: screenOf(things.order, edition), query: { id: ddan_id } })

  return reactive({ list, kind, both, status, shops, picked, show, narrow, ofShop, sheet, tracked, does, open })
}
