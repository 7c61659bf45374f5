import type { Query } from '@/core/navigation/query'
import type { RoutePath } from '@/core/navigation/routes'
import { menuVisits } from './core/menu'
import { refuse, text, type Endpoint, type Endpoints } from './endpoint'
import type { Recorded } from './member/records'
import type { Sold } from './shop/orders'

/** What a room's items have to open, by the model that screens name: `{ Album: { Audio: (call) => … } }`. */
export type Resources = Record<string, Partial<Record<'File' | 'Image' | 'Audio' | 'Video', Endpoint>>>

/** What screens are opened with to have something to show, where neither a menu entry nor the item of number 1 does. */
export type Visits = Partial<Record<RoutePath, Query>>

/** What a room of the back-end answers. */
export interface Room {
  endpoints: Endpoints
  resources?: Resources
  /** What it sells besides printed books and goods. */
  sold?: Sold
  /** How members find its items again among what they collected and read. */
  recorded?: Recorded
  visits?: Visits
}

/** Tests read at `__visits` how screens are opened. */
export const visitsOf = (rooms: Room[]): Endpoints => ({ __visits: () => Object.assign(menuVisits(), ...rooms.map(({ visits }) => visits)) })

/** The one request for files, pictures, sound and film, answered by the rooms that have them. */
export function resourcesOf(rooms: Room[]): Endpoints {
  const models = new Map(rooms.flatMap(({ resources = {} }) => Object.entries(resources)).flatMap(([model, kinds]) =>
    Object.entries(kinds).map(([filetype, find]) => [`${model}/${filetype}`, find as Endpoint])))
  return {
    'api/web/v3/resources/resourcesdata': (call) => {
      const find = models.get(`${text(call.params.model)}/${text(call.params.filetype)}`)
      if (!find) throw refuse({ mn: 'ᠠᠭᠤᠯᠭ\u180Eᠠ ᠦᠭᠡᠢ', zh: '没有这种资源' }, 400)
      return find(call)
    },
  }
}
