import { push } from '@/core/navigation/router'
import type { RoutePath } from '@/core/navigation/routes'
import { isOnline } from '@/core/phone/connection'
import { placeOf } from '../place'
import type { FilmRow } from './api'

/** `pid` is the class that the film was found in: it can be bought as a whole there. */
export const openFilm = ({ videos_id, ...place }: FilmRow, path: RoutePath, pid: unknown) =>
  isOnline() && push({ path, query: { id: videos_id, pid: pid ?? null, ...placeOf(place) } })
