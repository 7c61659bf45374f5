import type { Screens } from '@/core/navigation/router'
import { named } from '@/shell/named'

const goods = () => import('./goods/GoodsList.vue')
const cart = () => import('./cart/ShoppingCart.vue')
const orders = () => import('./orders/OrderList.vue')
const order = () => import('./orders/OrderDetail.vue')
const vip = () => import('./membership/VipCentre.vue')
const goodsDetail = () => import('./goods/GoodsDetail.vue')

export const screens: Screens = {
  '/AddressList': () => import('./addresses/AddressList.vue'),
  '/goodsIndex': named('goodsIndexMnname', goods),
  '/goodsIndexZh': named('goodsIndexZhName', goods),
  '/ShoppingCart': cart,
  '/ShoppingCartZh': cart,
  '/myOrder': named('myOrderName', orders),
  '/myNumberOrder': named('myOrderName', orders),
  '/myOrderZh': named('maOrderzhname', orders),
  '/myNumberOrderZh': named('maOrderzhname', orders),
  '/vlmOrder': named('maOrderzhname', orders),
  '/myOrderChild': named('maOrderzhname', orders),
  '/OrderDetails': named('myOrderName_mn', order),
  '/OrderDetailsZh': named('myOrderName_zh', order),
  '/OrderDetailsChild': named('myOrderName_zh', order),
  '/vip': vip,
  '/vipZh': vip,
  '/vipChild': vip,
  '/goodsDetails': goodsDetail,
  '/goodsDetailsZh': goodsDetail,
}
