/**
 * Everything that costs money is bought here. A screen says what it sells:
 *
 *   <BuyPopup v-model="offered" />      the sheet that offers the item, its reader's and its topic's
 *   await buyDigital({ productlx: 13, book_id: directory_id, ztable_id: book_id })
 *   onPaid(reload)                      once for each payment, whoever sold it
 */
export { default as BuyPopup } from './BuyPopup.vue'
export { default as BuyTip, type BuyTipProps } from './BuyTip.vue'
export { buyDigital, payExisting, plusReady, purchase } from './purchase'
export { numbrPayFunction, wechatPayFunction } from './payment'
export { default as BuyCopies } from './BuyCopies.vue'
export { default as CopiesPopup } from './CopiesPopup.vue'
export { default as HowMany } from './HowMany.vue'
export { default as OrderPopup } from './OrderPopup.vue'
export { orderSheet, type OrderQuery } from './orderSheet'
export { putIntoCart, type Ware } from './ware'
export { onPaid } from './paid'
export { orderStatuses, productLabel, toFen, toYuan, type OrderKind, type OrderOrigin, type OrderStatus } from './products'
export { placeOfLine, type OrderLine } from './orderLines'
export { fillCart, type Item, type PaymentData } from './api'
export type { CarryParameters, ItemFamily } from './offers'
