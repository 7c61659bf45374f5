import { memberId } from '../clients'
import { push, router } from '../navigation/router'
import { isOnline } from '../phone/connection'

/** Runs for a member with a network. A guest logs in first, and comes back to where he was. */
export function asMember<Done>(action: () => Done): Done | undefined {
  if (!isOnline()) return undefined
  if (memberId()) return action()
  void push({ path: '/login', query: { lastPath: router.currentRoute.value.fullPath } })
  return undefined
}
