/*
 * Describes a musical instrument and asks for a list of them, passing the caller's condition on
 * unchanged as query parameters.
 */
import { $http, type Params } from '@/core/clients'
import type { Id, Texts } from '@/core/store/types'

export interface Instrument {
  musical_instrument_id: Id
  titlelang?: Texts
  /** The people that plays it. */
  nationlang?: Texts
  /** Markup. */
  contentlang?: Texts
  imgslist?: string[]
}

export const askInstruments = (condition: Params) => $http.get<Instrument[]>('api/web/v1/musicalinstrument/list', { params: condition })
