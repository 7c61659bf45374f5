import { $http, succeeded } from '../clients'
import { writeJson } from '../store/storage'
import type { Bilingual, Id } from '../store/types'

interface Region {
  id: Id
  namelang?: Bilingual
  children?: Region[]
}

export interface RegionNode {
  id: Id
  text: string
  children: RegionNode[] | null
}

const nodeOf = ({ id, namelang, children }: Region): RegionNode =>
  ({ id, text: namelang?.zh ?? '', children: children?.length ? children.map(nodeOf) : null })

/** The regions of the address pickers; kept for this run. */
export async function loadRegions() {
  const reply = await $http.get<Region[]>('api/base/v1/region/treelist?parent_id=18395')
  if (succeeded(reply) && Array.isArray(reply.data)) writeJson('CityList', { arr: reply.data.map(nodeOf) }, sessionStorage)
}
