import { appStatus, memberId } from '@/core/clients'
import { asVip } from '@/core/entrance/members'
import { $getRoutName } from '@/core/navigation/parameters'
import { $goWurl } from '@/core/entrance/outside'
import { push } from '@/core/navigation/router'
import { screenOf, things } from '@/core/navigation/things'
import { isOnline } from '@/core/phone/connection'
import type { Edition, MenuItem } from '@/core/store/types'

/** Where an entry stands decides who may open it. */
export type MenuPlace = 'strip' | 'tile' | 'list' | 'sublevel' | 'childTile' | 'picture' | 'block'

interface Access {
  /** A home only says that there is no network; elsewhere the screen that opens does. */
  network: boolean
  login: boolean
  /** Entries for VIP members open only for them. */
  vip: () => boolean
}

const released = () => appStatus() === '2'

const access: Record<MenuPlace, Access> = {
  strip: { network: true, login: false, vip: () => false },
  tile: { network: true, login: true, vip: () => true },
  list: { network: false, login: false, vip: released },
  sublevel: { network: false, login: false, vip: () => true },
  childTile: { network: false, login: true, vip: () => true },
  picture: { network: false, login: true, vip: () => true },
  block: { network: false, login: false, vip: () => false },
}

function go(item: MenuItem, edition: Edition, place: MenuPlace) {
  const { path, children, parameter, islink, istoxq, listnum } = item
  const names = { ShareTitle: item.name || '', indexIds: item.index_ids ?? '' }
  const pairs = parameter?.length ? { parameter: JSON.stringify(parameter) } : {}
  if (place !== 'strip' && children?.length) {
    return push({ path: screenOf(things.sublevel, edition), query: { parameter: JSON.stringify(parameter ?? []), classList: JSON.stringify(children), ...names } })
  }
  if (!path) return
  if (Number(islink) !== 1) return $goWurl(path, item)
  const marks = place === 'strip' ? {} : { istoxq, listnum: listnum || '' }
  return push({ path: pairs.parameter ? $getRoutName(path) ?? path : path, query: { ...pairs, ...marks, ...names } })
}

/** Opens what a menu entry leads to: a further level, a screen, an outside page. */
export async function openMenuItem(item: MenuItem, edition: Edition, place: MenuPlace) {
  const { network, login, vip } = access[place]
  if (network && !isOnline()) return
  if (login && !memberId()) return push('/login')
  const open = () => go(item, edition, place)
  await (vip() && Number(item.is_vip) === 2 ? asVip(screenOf(things.membership, edition), open) : open())
}
