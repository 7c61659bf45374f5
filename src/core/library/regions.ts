import { $http, succeeded } from '../clients'
import { readJson, writeJson } from '../store/storage'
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

const kept = () => readJson<{ arr: RegionNode[] }>('CityList', sessionStorage)?.arr ?? []

/** The regions of the address pickers: asked for once in a run. */
export async function loadRegions(): Promise<RegionNode[]> {
  if (kept().length) return kept()
  const reply = await $http.get<Region[]>('api/base/v1/region/treelist?parent_id=18395')
  if (!succeeded(reply) || !Array.isArray(reply.data)) return []
  const arr = reply.data.map(nodeOf)
  writeJson('CityList', { arr }, sessionStorage)
  return arr
}
