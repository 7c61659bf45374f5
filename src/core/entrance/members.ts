import { memberId } from '../clients'
import { covered, say } from '../feedback'
import { push, router } from '../navigation/router'
import { isOnline } from '../phone/connection'
import { refreshMember } from '../reader/session'
import { store } from '../store'

/** Runs for a member with a network. A guest logs in first, and comes back to where he was. */
export function asMember<Done>(action: () => Done): Done | undefined {
  if (!isOnline()) return undefined
  if (memberId()) return action()
  void push({ path: '/login', query: { lastPath: router.currentRoute.value.fullPath } })
  return undefined
}

export const sayNotVip = () => say({
  mn: 'ᠲᠠ ᠭᠡᠰᠢᠭᠦᠨ ᠪᠢᠰᠢ ᠪᠠᠶᠢᠨ\u180Eᠠ ᠂ ᠰᠢᠰᠲ\u180Bᠧᠮ\u202Fᠦᠨ ᠭᠡᠰᠢᠭᠦᠨ ᠪᠣᠯᠤᠭᠠᠷᠠᠢ ᠃',
  zh: '您目前还不是VIP呢，请先变成系统VIP才可用',
}, 2000)

/** Organisers set up reading activities, and see their own. */
export const isOrganiser = () => Number(store.userInfos?.user_type) === 3

/** A member whose record couldn't be read isn't turned away; the back-end decides. */
const isKnownAsNotVip = () => Boolean(store.userInfos) && Number(store.userInfos?.is_vip) !== 2

/** Runs for VIP members; others are led to where they can become one. Nobody pays twice for it: the record on the phone is renewed first. */
export async function asVip(centre: string, action: () => unknown) {
  if (!isKnownAsNotVip()) return action()
  const [member, here] = await covered(refreshMember)
  if (!member || !here) return undefined
  if (!isKnownAsNotVip()) return action()
  sayNotVip()
  return push(centre)
}
