import type { Screens } from '@/core/navigation/router'
import { given, named } from '@/shell/named'

const goods = () => import('./goods/GoodsList.vue')
const cart = () => import('./cart/ShoppingCart.vue')
const orders = () => import('./orders/OrderList.vue')
const order = () => import('./orders/OrderDetail.vue')
const vip = () => import('./membership/VipCentre.vue')
const goodsDetail = () => import('./goods/GoodsDetail.vue')

export const screens: Screens = {
  '/AddressList': () => import('./addresses/AddressList.vue'),
  '/goodsIndex': named('goodsIndexMnname', goods, { lang: 'mn' }),
  '/goodsIndexZh': named('goodsIndexZhName', goods, { lang: 'zh' }),
  '/ShoppingCart': given(cart, { lang: 'mn' }),
  '/ShoppingCartZh': given(cart, { lang: 'zh' }),
  '/myOrder': named('myOrderName', orders, { lang: 'mn' }),
  '/myNumberOrder': named('myOrderName', orders, { lang: 'mn' }),
  '/myOrderZh': named('maOrderzhname', orders, { lang: 'zh' }),
  '/myNumberOrderZh': named('maOrderzhname', orders, { lang: 'zh' }),
  '/vlmOrder': named('maOrderzhname', orders, { lang: 'zh' }),
  '/myOrderChild': named('maOrderzhname', orders, { lang: 'zh' }),
  '/OrderDetails': named('myOrderName_mn', order, { lang: 'mn' }),
  '/OrderDetailsZh': named('myOrderName_zh', order, { lang: 'zh' }),
  '/OrderDetailsChild': named('myOrderName_zh', order, { lang: 'zh' }),
  '/vip': given(vip, { lang: 'mn' }),
  '/vipZh': given(vip, { lang: 'zh' }),
  '/vipChild': given(vip, { lang: 'zh' }),
  '/goodsDetails': given(goodsDetail, { lang: 'mn' }),
  '/goodsDetailsZh': given(goodsDetail, { lang: 'zh' }),
}
