import { endpoints } from '.'
import type { Call } from './endpoint'
import { World } from './world'

export const call = (params: Call['params'], world = new World()): Call => ({ params, world, path: '', method: 'POST', headers: {}, files: {} })

/** A member before a back-end of his own, or of the one whose `world` he shares. Paths may begin anywhere. */
export function member(member_id: number | string, world = new World()) {
  const ask = <Answer>(path: string, params: Call['params'] = {}) => {
    const endpoint = endpoints[Object.keys(endpoints).find((known) => known.endsWith(path)) ?? '']
    if (!endpoint) throw new Error(`Nobody answers ${path}`)
    return endpoint(call({ member_id, lang: 'zh', ...params }, world)) as Answer
  }
  return { ask, world }
}
