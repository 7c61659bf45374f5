import type { CatalogueEntry } from '@/shell/detail/entries'

/** What a press on an entry's or a page's file can do; null where there is nothing to open. */
export function fileOf(sold: Pick<CatalogueEntry, 'isannx' | 'original' | 'ispay'> | null | undefined): 'owned' | 'locked' | null {
  if (!sold?.isannx) return null
  if (Number(sold.ispay) === 1) return 'locked'
  return Number(sold.ispay) === 2 && sold.original ? 'owned' : null
}
