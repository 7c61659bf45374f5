import { $t, type Message } from '@/core/language/messages'
import type { Id, Lang } from '@/core/store/types'

interface Label {
  mn: Message
  zh: string
}

/** What a product code (`productlx`) of an order means; printed books (1) and goods (2) show their own names. */
const labels: Record<number, Label> = {
  3: { mn: 'm.order_audiovideo', zh: '音视频' },
  4: { mn: 'm.order_video_zj', zh: '专题视频' },
  5: { mn: 'm.order_jngjiang', zh: '讲书' },
  6: { mn: 'm.order_audio_jj_zj', zh: '专题讲书音频' },
  7: { mn: 'm.order_pinner', zh: '画' },
  8: { mn: 'm.order_pinner_zj', zh: '专题画' },
  9: { mn: 'm.order_dzbook', zh: '电子书' },
  10: { mn: 'm.order_duzhe', zh: '读者讲书音频' },
  11: { mn: 'm.order_dzqk', zh: '电子期刊' },
  12: { mn: 'm.order_song', zh: '歌/曲' },
  13: { mn: 'm.order_dzbook_mulu', zh: '电子书目录' },
  14: { mn: 'm.order_dzbqk_mulu', zh: '电子期刊目录' },
  15: { mn: 'm.order_baokan_mulu', zh: '电子报刊目录' },
  16: { mn: 'm.order_lunwen', zh: '论文' },
  17: { mn: 'm.order_baokan_banmian', zh: '电子报刊' },
  18: { mn: 'm.order_avku_mulu', zh: '音视库目录' },
  19: { mn: 'm.order_jingdu', zh: '有声书' },
  20: { mn: 'm.order_audio_jd_zj', zh: '专题有声书音频' },
  21: { mn: 'm.order_autor_jd_zj', zh: '读者有声书音频' },
  22: { mn: 'm.order_song_zj', zh: '专题歌/曲' },
  23: { mn: 'm.order_zzzhi', zh: '电子杂志' },
  24: { mn: 'm.order_ebook_zj', zh: '专题电子书' },
  25: { mn: 'm.order_eqikan_zj', zh: '专题电子期刊' },
  26: { mn: 'm.order_ebook_mulu_zj', zh: '专题电子书目录' },
  27: { mn: 'm.order_eqk_mulu_zj', zh: '专题电子期刊目录' },
  28: { mn: 'm.order_baokan_mulu_zj', zh: '专题电子报刊目录' },
  29: { mn: 'm.order_luwen_zj', zh: '专题论文' },
  30: { mn: 'm.order_baokan_zj', zh: '专题电子报刊' },
  33: { mn: 'm.albumavl', zh: '音像库' },
  34: { mn: 'm.albumavl_zj', zh: '专题音像库' },
}

const read = ({ mn, zh }: Label, lang: Lang) => (lang === 'mn' ? $t(mn) : zh)

/** Empty for a code that has no label. */
export function productLabel(productlx: Id, lang: Lang): string {
  const label = labels[Number(productlx)]
  return label ? read(label, lang) : ''
}

/** `ddlx`: 1 is shipped to an address, 2 is read, heard or seen here. */
export type OrderKind = 1 | 2

/** `isgwc`: bought at once, from the cart, or an order that still waits for its payment. */
export type OrderOrigin = 1 | 2 | 3

/** 2 unpaid, 3 paid, 4 shipped, 5 received; empty for all. */
export type OrderStatus = '' | 2 | 3 | 4 | 5

const statuses: Record<OrderKind, [OrderStatus, Label][]> = {
  1: [
    ['', { mn: 'm.all', zh: '全部' }],
    [2, { mn: 'm.To_be_paid', zh: '待付款' }],
    [3, { mn: 'm.To_be_shipped', zh: '待发货' }],
    [4, { mn: 'm.Goods_to_be_received', zh: '待收货' }],
    [5, { mn: 'm.Received', zh: '已收货' }],
  ],
  2: [
    ['', { mn: 'm.all', zh: '全部' }],
    [2, { mn: 'm.To_be_paid', zh: '待付款' }],
    [3, { mn: 'm.Paid', zh: '已付款' }],
  ],
}

/** Whether an order still waits for its payment. */
export const isUnpaid = ({ status }: { status: Id }) => Number(status) === 2

/** What an order list can be narrowed to. */
export const orderStatuses = (kind: OrderKind, lang: Lang) =>
  statuses[kind].map(([status, label]) => ({ status, label: read(label, lang) }))
