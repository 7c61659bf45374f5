import type { Id } from '@/core/store/types'

/** Prices come in yuan; the payment and the submit bars count in fen. */
export const toFen = (yuan: Id) => Math.round(Number(yuan) * 100)
export const toYuan = (fen: number) => (fen / 100).toFixed(2)

/** Whether something must be bought before it opens. */
export const isLocked = (sold: { ispay?: Id } | null | undefined) => Number(sold?.ispay) === 1

/** What something for sale costs; nothing when the back-end names no sum. */
export const priceOf = ({ isfree, price }: { isfree?: Id, price?: string }) => (Number(isfree) === 2 && Number(price) ? `￥${price}` : '')
