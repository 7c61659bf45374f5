import type { Params } from '@/core/clients'

/** What a list says of where its things belong: their requests carry it on. */
export interface Place {
  libidarr?: unknown
  library_id?: unknown
}

export const placeOf = ({ libidarr, library_id }: Params) => ({ libidarr: libidarr || '', library_id: library_id || '' })
