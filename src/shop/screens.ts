import type { Screens } from '@/core/navigation/router'
import { given, named } from '@/shell/named'

const goods = () => import('./goods/GoodsList.vue')
const cart = () => import('./cart/ShoppingCart.vue')
const goodsDetail = () => import('./goods/GoodsDetail.vue')

export const screens: Screens = {
  '/AddressList': () => import('./addresses/AddressList.vue'),
  '/goodsIndex': named('goodsIndexMnname', goods, { lang: 'mn' }),
  '/goodsIndexZh': named('goodsIndexZhName', goods, { lang: 'zh' }),
  '/ShoppingCart': given(cart, { lang: 'mn' }),
  '/ShoppingCartZh': given(cart, { lang: 'zh' }),
  '/goodsDetails': given(goodsDetail, { lang: 'mn' }),
  '/goodsDetailsZh': given(goodsDetail, { lang: 'zh' }),
}
