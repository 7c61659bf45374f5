import type { Ware } from '@/shell/purchase'
import type { Goods } from '../api'

/** Goods as carts and orders name them. */
export const wareOf = ({ product_id, library_id, purchase_batch_id, reserve }: Goods): Ware =>
  ({ productlx: 2, book_id: product_id, library_id, purchase_batch_id, reserve })
