import { toFen } from '@/shell/purchase/prices'
import type { Priced } from '@/shell/purchase'

/** What one line costs, in fen: each piece is rounded before it is multiplied, as the shop does it. */
const lineSum = ({ price, discount_price, num }: Priced) => toFen(discount_price || price || 0) * Number(num ?? 1)

export const sumOf = (lines: readonly Priced[]) => lines.reduce((sum, line) => sum + lineSum(line), 0)
