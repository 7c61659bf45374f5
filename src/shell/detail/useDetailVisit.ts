import { computed, reactive, readonly, ref, shallowRef, watch } from 'vue'
import { succeeded, type ClientReply } from '@/core/clients'
import type { Text } from '@/core/language/texts'
import type { Query } from '@/core/navigation/query'
import { useScreen } from '@/core/navigation/screen'
import { store } from '@/core/store'
import type { ShareContent } from '@/core/store/types'
import { visit } from '@/core/navigation/visit'
import { unlocked } from '../purchase/paid'
import { useAwaited, type AwaitedPhase } from '../widgets/useAwaited'
import type { ItemExtras } from './api'

export interface DetailOptions<Item> {
  /** What in the query names the item, and what decides how much of it may be seen. */
  identity: (query: Query) => unknown
  ask: (query: Query) => Promise<ClientReply<Item | null>>
  /** Asks which parts the item has, beside the item itself: a tab that came later would move the others under the thumb. */
  askExtras?: (query: Query) => Promise<ClientReply<ItemExtras | null>>
  share?: (item: Item) => ShareContent
  /** Readers and editors opened from here: coming back from them keeps everything as it was. */
  excursions?: string[]
}

/** Whether the reader comes back from one of these screens, which may also open an item anew. */
export const isBackFrom = (screens: string[]) => visit.returned && screens.includes(visit.$lastPath ?? '')

/** How long an item that is there waits for its extras, in ms. */
const patience = 1000

/** What the frame of a detail needs to know of its visit. */
export interface VisitShown {
  phase: AwaitedPhase
  /** What the back-end said in the item's place. */
  reason: Text
  item: unknown
  renewals: number
  /** What is on show still asks for money that was paid: until it has come anew, nothing of it can be pressed. */
  outdated: boolean
  /** Another try for what is on its way or didn't come. */
  again: () => unknown
}

/**
 * The visit of one item's screen. What is shown always belongs to the item in the address; it is asked for again
 * on a new visit and after a payment, not on the way back from a reader.
 */
export function useDetailVisit<Item>({ identity, ask, askExtras, share, excursions = [] }: DetailOptions<Item>) {
  const { path, query, shown } = useScreen()
  const item = shallowRef<Item | null>(null)
  const extras = shallowRef<ItemExtras | null>(null)
  /** Grows with another item and with a payment: panels built before don't outlive it. */
  const renewals = ref(0)
  const outdated = ref(false)
  const { phase: coming, reason, ask: want, again } = useAwaited<Item | null>()
  /** What is there stays while it is asked for again, and when that fails, unless it no longer holds. */
  const phase = computed(() => (item.value && (!outdated.value || coming.value === 'loading') ? 'ready' : coming.value))
  let loaded = ''
  let paid = unlocked.value

  function offerShare() {
    if (item.value && share) store.SET_shareCoent(share(item.value))
  }

  async function request() {
    const asked = renewals.value
    const parts = askExtras?.(query.value).then((reply) => {
      if (asked === renewals.value && succeeded(reply)) extras.value = reply.data
    })
    const reply = await ask(query.value)
    if (parts && succeeded(reply)) await Promise.race([parts, new Promise((done) => setTimeout(done, patience))])
    return reply
  }

  /** Asks anew: what was asked for before is another item, or no longer as it was. */
  function reload() {
    const wanted = JSON.stringify(identity(query.value))
    if (wanted !== loaded) {
      item.value = null
      extras.value = null
      renewals.value += 1
    }
    loaded = wanted
    return want(request, ({ data }) => {
      if (!data) return
      outdated.value = false
      item.value = data
      if (shown.value) offerShare()
    }, (reply) => {
      // There is no such item.
      if ('code' in reply && reply.code === 400) coming.value = 'empty'
    })
  }

  /** A new visit asks again, unless it comes back from a reader; so does a payment. */
  function enter(arrives: boolean) {
    const bought = unlocked.value !== paid
    paid = unlocked.value
    if (bought) {
      renewals.value += 1
      outdated.value = true
    }
    const isWanted = JSON.stringify(identity(query.value)) === loaded
    if (isWanted && coming.value === 'loading' && !bought) return
    const same = isWanted && phase.value === 'ready'
    const stays = !arrives || (isBackFrom(excursions) && !query.value.QRcode)
    if (!same || !stays || bought) return void reload()
    offerShare()
  }

  watch([shown, query, unlocked] as const, ([isShown], [wasShown]) => {
    if (isShown) enter(!wasShown)
  }, { immediate: true })

  return reactive({ path, query, shown, item, extras, phase, reason, renewals: readonly(renewals), outdated: readonly(outdated), reload, again })
}
