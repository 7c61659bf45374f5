import { phone } from '@/platform'
import { layOver } from '../navigation/layers'
import { turnAway, turnNow, visit } from '../navigation/visit'
import { store } from '../store'
import { readText } from '../store/storage'
import type { Bilingual, Lang } from '../store/types'
import { closedConfirm, surfaces } from './state'

let toastTimer = 0
let failureTimer = 0

/** A toast that goes by itself. */
export function $toast(message: string, ms = 1500, lang: Lang = 'mn', icon = '') {
  window.clearTimeout(toastTimer)
  window.clearTimeout(failureTimer)
  Object.assign(surfaces.timed, { message, lang, icon, showToast: Boolean(message) })
  toastTimer = window.setTimeout(() => (surfaces.timed.showToast = false), ms)
}

/** A toast that stays until it is called with `show` false: it explains what the system asks for. */
export function $cardToast(message: string, show: boolean, lang: Lang = store.lang, icon = '') {
  Object.assign(surfaces.held, { message, lang, icon, showToast: show })
}

/** Tells the reader something, in the reader's language. */
export const say = (texts: Bilingual, ms = 1500) => $toast(texts[store.lang], ms, store.lang)

/** The language on the device: until one is chosen, toasts speak Chinese. */
export const deviceLang = (): Lang => (readText('lang') === 'mn' ? 'mn' : 'zh')

export function $Tishi() {
  const lang = deviceLang()
  $toast(lang === 'mn' ? ' ᠰᠦᠯᠵᠢᠶ\u180Eᠡ ᠦᠭᠡᠢ ᠪᠠᠶᠢᠨ\u180Eᠠ ' : '当前无网络', 1500, lang)
}

/** Tells why a screen, or a part of it, didn't come: a moment later, for a notice may say so in its place, and over no other toast. */
export function tellLater(toast: () => void) {
  window.clearTimeout(failureTimer)
  failureTimer = window.setTimeout(() => surfaces.timed.showToast || toast(), 300)
}

/** A notice says it: no toast says the same over it, whatever else of the screen fails. */
export function noticed() {
  window.clearTimeout(failureTimer)
  Object.assign(visit, { mmm: 1, ToastMask: 1 })
}

let maskTimer = 0

/** Covers the screen while something is under way; it goes by itself, and never shows offline. */
export function showToastMask(show: boolean, ms = 10_000) {
  window.clearTimeout(maskTimer)
  surfaces.mask = show && navigator.onLine
  if (surfaces.mask) maskTimer = window.setTimeout(() => (surfaces.mask = false), ms || 10_000)
}

/** The reader has turned to something else: what they pressed before covers nothing, opens nothing and sells nothing. */
export function giveUp() {
  turnAway()
  showToastMask(false)
}

/** The turn whose press is being answered, and how long the reader looks at a cover. */
let answering = -1
let patience: number | undefined

/** Whether the reader waits for what is asked for now, and hears why it doesn't come. */
export const isAwaited = () => answering === turnNow()

/** Each request of a press is waited for anew, while its cover stands. */
export const coverLonger = () => surfaces.mask && isAwaited() && showToastMask(true, patience)

/**
 * Answers a press: covers the screen until the answer is there, and uncovers it whatever comes. `here` tells whether
 * the reader is still where they pressed: only then does anything open, play or sell.
 *
 *   const [reply, here] = await covered(() => askFile(id))
 */
export async function covered<Answer>(request: () => Promise<Answer>, ms?: number): Promise<[answer: Answer, here: boolean]> {
  const mine = answering = turnAway()
  patience = ms
  showToastMask(true, ms)
  try {
    const answer = await request()
    return [answer, mine === turnNow()]
  } finally {
    if (mine === turnNow()) showToastMask(false)
    if (mine === answering) answering = -1
  }
}

export interface ConfirmOptions {
  isAlert?: boolean
  showClose?: boolean
  msg?: string
  tipTitle?: string
  okTitle?: string
  cancelTitle?: string
  grave?: boolean
  permission?: string
  returnPage?: string
}

/** The Mongolian popup that asks the reader to allow something in the phone's settings. */
export function $Confirms({ msg, ...options }: ConfirmOptions = {}) {
  const given = Object.fromEntries(Object.entries(options).filter(([, value]) => value !== '' && value !== undefined))
  surfaces.confirm.answer?.(false)
  Object.assign(surfaces.confirm, closedConfirm(), given, { message: msg ?? '', IsShow: true })
}

interface QuestionTexts {
  title?: Bilingual
  ok?: Bilingual
  /** Null: there is only the way on. */
  cancel?: Bilingual | null
  /** A yes loses something: the coloured button is the other one. */
  grave?: boolean
  /** Once this has ended there is nothing to ask any more: the question closes, and counts as a no. */
  moot?: Promise<unknown>
}

/** Asks a question in the reader's language and script; true for yes. */
export async function ask(question: Bilingual, { title, ok, cancel, grave = false, moot }: QuestionTexts = {}): Promise<boolean> {
  if (store.lang === 'zh') {
    const ways = [ok?.zh ?? '确定', ...(cancel === null ? [] : [cancel?.zh ?? '取消'])]
    let end = () => {}
    // Going back closes it, and the screen stays.
    const closed = new Promise<void>((resolve) => (end = layOver(resolve)))
    const way = await phone.choose(question.zh, ways, title?.zh ?? '提示', grave ? 1 : 0, Promise.race(moot ? [closed, moot] : [closed]))
    end()
    return way === 0
  }
  $Confirms({ msg: question.mn, tipTitle: title?.mn, okTitle: ok?.mn, cancelTitle: cancel?.mn, showClose: cancel !== null, grave })
  return new Promise((resolve) => {
    const { confirm } = surfaces
    confirm.answer = resolve
    void moot?.then(() => {
      if (confirm.answer === resolve) confirm.IsShow = false
      resolve(false)
    })
  })
}
