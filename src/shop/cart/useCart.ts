import { until } from '@vueuse/core'
import { computed, onBeforeUnmount, reactive, ref, shallowRef, watch } from 'vue'
import { phone } from '@/platform'
import { patience, succeeded } from '@/core/clients'
import { ask, covered, say } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import { isSame } from '@/core/store/ids'
import type { Id } from '@/core/store/types'
import { usePagedList } from '@/shell/list/usePagedList'
import { additions } from '@/shell/upload/additions'
import { askCart, fillCart, orderOf, type CartLine, type OrderQuery } from '@/shell/purchase'
import { removeOrder } from '../api'
import { recorder } from '../record'
import { sumOf } from '../sums'
import { useShops } from '../useShops'

export interface Line extends CartLine {
  num: number
  /** As the back-end knows it. */
  kept: number
  saving: boolean
}

const record = recorder(37)

/** The cart: several shops fill it, and one at a time is ordered from. */
export function useCart() {
  const { shops, picked, shop, load: loadShops } = useShops()
  const list = usePagedList<CartLine, Line>({
    condition: () => ({ library_id: picked.value }),
    request: askCart,
    begins: () => void loadShops(),
    row: (line) => reactive({ ...line, num: Number(line.num) || 1, kept: Number(line.num) || 1, saving: false }),
    entry: () => '',
    pageSize: Infinity,
  })
  watch(picked, list.load)
  // Another phone may have ordered from it meanwhile.
  onBeforeUnmount(phone.on('resume', () => void (list.shown && list.refresh())))

  /* Choosing */

  /** By the numbers of the lines: a book and goods may share all others. */
  const ticked = ref<Id[]>([])
  const inStock = ({ reserve }: Line) => Number(reserve) >= 1
  /** What has sold out since is no longer chosen. */
  const isTicked = (line: Line) => inStock(line) && ticked.value.some((id) => isSame(id, line.ddan_id))
  const chosen = computed(() => list.rows.filter(isTicked))
  /** Empty while lines of any shop can be chosen. */
  const shopNow = computed(() => chosen.value[0]?.library_id ?? shop.value)
  const canTick = (line: Line) => inStock(line) && (!shopNow.value || isSame(shopNow.value, line.library_id))
  const tickable = computed(() => (shopNow.value ? list.rows.filter(canTick) : []))
  const allTicked = computed(() => tickable.value.length > 0 && tickable.value.every(isTicked))

  function tick(line: Line) {
    const { ddan_id } = line
    if (isTicked(line)) ticked.value = ticked.value.filter((id) => !isSame(id, ddan_id))
    else if (canTick(line)) ticked.value = [...ticked.value, ddan_id]
  }
  const tickAll = () => (ticked.value = allTicked.value ? [] : tickable.value.map(({ ddan_id }) => ddan_id))
  const total = computed(() => sumOf(chosen.value))

  /* How many */

  /** One request at a time for a line; of quick changes the last one holds, a refused one is taken back. */
  async function setNumber(line: Line, num: number) {
    line.num = num
    if (line.saving) return
    line.saving = true
    while (line.num !== line.kept) {
      const wanted = line.num
      if (succeeded(await fillCart(line, wanted, patience))) line.kept = wanted
      else if (line.num === wanted) line.num = line.kept
    }
    line.saving = false
  }

  /* Ordering and deleting */

  const order = shallowRef<OrderQuery | null>(null)
  async function submit() {
    record('点击提交订单按钮')
    const saving = computed(() => chosen.value.some((line) => line.saving))
    const numbers = () => chosen.value.map(({ num }) => num).join()
    const seen = numbers()
    const [, here] = saving.value ? await covered(() => until(saving).toBe(false), patience) : [null, true]
    const lines = chosen.value
    // A number that was taken back meanwhile isn't what the reader ordered.
    if (!here || !lines.length || numbers() !== seen) return
    order.value = orderOf.cart(shopNow.value, lines)
  }
  // What was ordered has left the cart, also when its sheet was closed before.
  watch([order, additions], ([now]) => now || void list.refresh())

  async function remove({ ddan_id }: Line) {
    if (!await ask({ mn: $t('m.sure_del'), zh: '您确定要删除这条数据吗？' }, { title: { mn: '', zh: '删除' } })) return
    const [reply] = await covered(() => removeOrder(ddan_id))
    if (!succeeded(reply)) return
    list.remove((line) => isSame(line.ddan_id, ddan_id))
    say({ mn: $t('m.sccg'), zh: '删除成功' }, 1000)
  }

  return reactive({ list, shops, picked, chosen, isTicked, canTick, tick, tickable, allTicked, tickAll, total, setNumber, order, submit, remove })
}
