import { libraryOf } from '../../core/libraries'
import { regions } from '../../core/regions'

interface Shop {
  library_id: number
  /** What a parcel costs in fen: within the shop's own region, and to everywhere else. */
  freight: { here: number, away: number }
}

const shops: Shop[] = [
  { library_id: 28, freight: { here: 800, away: 1250 } },
  { library_id: 31, freight: { here: 660, away: 1580 } },
]

export const shopNames = shops.map(({ library_id }) => ({ library_id, name_lang: libraryOf(library_id)?.name_lang }))

/** Both shops stand in the first region. */
export function freightTo(region: number, library_id: number): number {
  const freight = shops.find((shop) => shop.library_id === library_id)?.freight
  return freight?.[region === regions[0]?.id ? 'here' : 'away'] ?? 0
}
