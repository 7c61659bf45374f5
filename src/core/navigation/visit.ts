import { reactive } from 'vue'
import { readDevice } from '@/platform/kind'
import type { Query } from './query'

/**
 * What belongs to the visit of one screen. The guard renews it at every navigation;
 * the clients, the records and the layouts read it.
 */
export const visit = reactive({
  ...readDevice(),
  $menuId: '',
  /** The share thumbnail of this screen. */
  $shareImg: '',
  /** When the application went to the background; 0 when it didn't. */
  $exitTime: 0,
  /** The path of the screen before this one. */
  $lastPath: null as string | null,
  $lastQuery: {} as Query,
  /** The reader came back through the history, not by opening something. */
  returned: false,
  /** Sort number of behaviour records in this run. */
  $UserBehaviorsort: 0,

  /** Answers received: the first starts the sign-out check, if it is a success. */
  Dlpd: 0,
  /** Answers that weren't plain successes: only the first message of a screen is shown. */
  ToastMask: 0,
  /** Transport failures: only the first of a screen is told. */
  mmm: 0,
  /** Failed position requests. */
  accumulation: 0,
})

let turn = 0
export const turnNow = () => turn
/** The reader has turned to something else: another screen, another press, or back from a sheet. */
export const turnAway = () => (turn += 1)

export const isTablet = () => visit.$terminal === 10
