/*
 * Typed GET requests for stations, their classes and the regions; only the stations take a
 * condition, while the regions are asked for under one fixed parent.
 */
import { $http, type Params } from '@/core/clients'
import type { Id, Texts } from '@/core/store/types'

export interface Station {
  broadcast_id: Id
  titlelang?: Texts
  logo?: string
  /** The live stream, HLS. */
  url: string
}

export const askStations = (condition: Params) => $http.get<Station[]>('api/web/v1/broadcast/indexweb', { params: condition })
export const askClasses = () => $http.get<{ classify_id: Id, titlelang?: Texts }[]>('api/web/v1/broadcastclassify/classify')
export const askRegions = () => $http.get<{ id: Id, namelang?: Texts }[]>('api/base/v1/region/treelist?parent_id=18395')
