/**
 * Everything that costs money is bought here. A screen says what it sells:
 *
 *   offer({ family: 'Song', id, work, topic, prices: song }, lang)      a sheet offers the song and its topic
 *   await buyDigital({ productlx: 13, book_id: directory_id, ztable_id: book_id })
 *   onPaid(reload)                                                      after each payment, whoever sold it
 *
 * What happens to a payment until it is known how it ended stands in `openPayments.ts`.
 */
export { buyDigital, isBeingPaid, payExisting, plusReady, wechatPayFunction } from './purchase'
export { default as BuyCopies } from './BuyCopies.vue'
export { default as CopiesPopup } from './CopiesPopup.vue'
export { default as HowMany } from './HowMany.vue'
export { default as OrderPopup } from './OrderPopup.vue'
export { orderOf, type OrderQuery } from './orderSheet'
export { putIntoCart, type Ware } from './ware'
export { onPaid } from './paid'
export { isUnpaid, orderStatuses, productLabel, type OrderKind, type OrderStatus } from './products'
export { isLocked, priceOf, toFen, toYuan } from './prices'
export { placeOfLine, type OrderLine } from './orderLines'
export { askCart, fillCart, orderPatience, type CartLine, type Item, type PaymentData, type Priced } from './api'
export { offer, type ItemFamily } from './offers'
