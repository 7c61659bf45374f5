import type { Visits } from '../resources'
import { firstPast } from './sales'

const goods = { product_id: 1, purchase_batch_id: 9001, library_id: 28 }
const order = { id: firstPast }

export const visits: Visits = {
  '/goodsDetails': goods, '/goodsDetailsZh': goods,
  '/OrderDetails': order, '/OrderDetailsZh': order, '/OrderDetailsChild': order,
}
