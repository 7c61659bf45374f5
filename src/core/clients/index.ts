import { settings } from '@/settings'
import { $webcrypto } from './codec'
import { $toast, $Tishi, coverLonger, deviceLang, isAwaited, tellLater } from '../feedback'
import { pulls } from '../feedback/pull'
import { currentPath } from '../navigation/router'
import { turnNow, visit } from '../navigation/visit'
import { commonParams, shownDevice, type Params } from './common'
import { failure, textOf, type ClientReply, type PageInfo, type ServerEnvelope } from './reply'
import { send } from './send'

type Method = 'get' | 'post' | 'delete'

/** Where the two clients differ. */
interface Dialect {
  encode: (params: Params) => object
  /** What a POST with parameters tells of the device. */
  device: () => Params
  /** The codes that need no further handling. */
  direct: (method: Method) => number[]
  shape: (envelope: ServerEnvelope, method: Method) => ClientReply | Promise<ClientReply>
  /** Screens that show every message; elsewhere only the first of a screen is shown. */
  outspoken: string[]
}

function rowsOf(data: unknown): { data: unknown, pages: PageInfo | null } {
  if (!data || typeof data !== 'object' || !('current_page' in data) || !data.current_page) return { data, pages: null }
  const { data: rows, ...pages } = data as PageInfo & { data: unknown }
  return { data: rows, pages }
}

const plain: Dialect = {
  encode: (params) => params,
  device: () => ({}),
  direct: (method) => (method === 'get' ? [200] : [200, 201]),
  shape({ code, message, data }, method) {
    if (method !== 'get') return { code: code === 201 ? 201 : 200, message, data, pages: null }
    return { code: 200, message, ...rowsOf(data), info: { code, message } }
  },
  outspoken: ['/login'],
}

const encrypted: Dialect = {
  encode: (params) => $webcrypto.set(params),
  device: shownDevice,
  direct: () => [200],
  shape: async ({ message, data }) => ({ code: 200, message, ...rowsOf(typeof data === 'string' ? await $webcrypto.open(data) : data) }),
  outspoken: ['/login', '/RealNameZh', '/RealNameMn', '/IntTranslationMn', '/IntTranslationZh', '/BookInfo', '/zhBookInfo'],
}

let firstAnswer: () => unknown = () => undefined

/** Follows the first answer of each screen, if it is a success. */
export const onFirstAnswer = (follow: () => unknown) => void (firstAnswer = follow)

const isEnvelope = (body: unknown): body is ServerEnvelope => typeof body === 'object' && body !== null && 'code' in body

function tellMessage(message: ServerEnvelope['message']) {
  const lang = deviceLang()
  $toast(textOf(message, lang), 1500, lang)
}

function tellFailure() {
  if (!navigator.onLine) return $Tishi()
  const lang = deviceLang()
  $toast(lang === 'mn' ? 'ᠦᠢᠯᠡᠴᠢᠯᠡᠭᠡ\u202Fᠶᠢᠨ ᠮᠠᠰᠢᠨ ᠪᠤᠷᠤᠭᠤ ᠭᠠᠷᠴᠠᠢ' : '服务器错误', 1500, lang)
}

/**
 * A request that answers a press is told of on its own: each failure, with the back-end's reason. Of those that
 * load a screen only the first is told. What is asked for behind a cover answers a press.
 */
export interface Manner {
  /** True also where each press adds something, and has an answer of its own. */
  press?: boolean
  /** Nobody waits for it: the reader hears nothing of it, whatever comes. */
  quiet?: boolean
  /** Made once: who presses again waits for it, and nothing is asked for beside it. */
  once?: boolean
  /** How long to wait for the answer, in ms. */
  timeout?: number
}

/** Of what a change of screen waits for: nobody looks at a cover for longer. */
export const patience = 15_000

function transportFailed({ press, quiet }: Manner): ClientReply {
  if (quiet) return failure
  if (press) tellFailure()
  else visit.mmm += 1
  if (!press && visit.mmm === 1) {
    tellLater(tellFailure)
    pulls.active?.end(20)
  }
  return failure
}

const isEnciphered = (data: unknown): data is string => typeof data === 'string' && data.startsWith('["')

async function answered(dialect: Dialect, method: Method, body: unknown, { press, quiet }: Manner): Promise<ClientReply> {
  visit.Dlpd += 1
  const isFirst = visit.Dlpd === 1
  if (isEnvelope(body) && dialect.direct(method).includes(body.code)) {
    const reply = await dialect.shape(body, method)
    if (isFirst) firstAnswer()
    return reply
  }

  const { code, message, data } = isEnvelope(body) ? body : { code: 0, message: '', data: null }
  if (code === 201) return { code, message, data: isEnciphered(data) ? await $webcrypto.open(data) : data, pages: null }
  const refusal = code === 300 || code === 400 ? { code, message, data } as const : null
  if (quiet) return refusal ?? failure
  if (press) {
    if (textOf(message, deviceLang())) tellMessage(message)
    else tellFailure()
    return refusal ?? failure
  }
  visit.ToastMask = dialect.outspoken.includes(currentPath()) ? 1 : visit.ToastMask + 1
  if (refusal) {
    if (code === 300 && visit.ToastMask === 1) tellLater(() => tellMessage(message))
    return refusal
  }
  // A later message on this screen would only confuse.
  visit.ToastMask = 1
  return failure
}

/** What the last press asked for, and its answers while they are on their way. What came before another press may no longer be so. */
const awaited = new Map<string, Promise<unknown> | null>()
let turn = turnNow()

/** Who presses again asks once more beside what is on its way, and has the first answer. */
function sendBeside(key: string, outgoing: Parameters<typeof send>[0], once = false): Promise<unknown> {
  if (turn !== turnNow() && !awaited.has(key)) awaited.clear()
  turn = turnNow()
  const earlier = awaited.get(key)
  if (earlier && once) return earlier
  const own = send<unknown>(outgoing)
  const first = earlier ? Promise.any([earlier, own]) : own
  const end = () => void (awaited.get(key) === first && awaited.set(key, null))
  awaited.set(key, first)
  first.then(end, end)
  // Of failures the newest counts.
  return earlier ? Promise.race([own, earlier.catch(() => own)]) : own
}

function createClient(dialect: Dialect) {
  async function request(method: Method, path: string, given: Params | undefined, { press, quiet, once, timeout }: Manner): Promise<ClientReply> {
    const isWanted = press === undefined && !quiet && isAwaited()
    const asked = turnNow()
    /** What was given up speaks over nothing. */
    const manner = () => ({ press: press ?? isWanted, quiet: quiet || (isWanted && asked !== turnNow()) })
    if (!quiet) coverLonger()
    const sent = { method, url: settings.backend + path, timeout }
    let body: unknown
    try {
      const params = method === 'delete' ? {} : merge(method, given)
      const form = method === 'delete' ? {} : dialect.encode(params)
      if (press) awaited.clear()
      // Wherever the phone is by then.
      const key = JSON.stringify([method, path, { ...params, latlon: '' }])
      const outgoing = method === 'post' ? { ...sent, form } : { ...sent, params: form }
      body = await (isWanted ? sendBeside(key, outgoing, once) : send<unknown>(outgoing))
    } catch {
      return transportFailed(manner())
    }
    try {
      return await answered(dialect, method, body, manner())
    } catch {
      // Only whoever pressed hears of an answer that can't be read.
      const { press: isPressed, quiet: isQuiet } = manner()
      if (isPressed && !isQuiet) tellFailure()
      return failure
    }
  }

  function merge(method: Method, given?: Params): Params {
    const merged = { ...given, ...commonParams() }
    if (method === 'post' && given) Object.assign(merged, dialect.device())
    if (method === 'post' && given?.lang) merged.lang = given.lang
    return merged
  }

  /** A reply always arrives, exactly once. Its type is the back-end's promise. */
  const as = <T>(reply: Promise<ClientReply>) => reply as Promise<ClientReply<T>>

  return {
    /** An address may name parameters itself; one that every request carries is still sent once. */
    get<T>(address: string, { params, ...manner }: { params?: Params } & Manner = {}) {
      const [path = '', named = ''] = address.split('?')
      return as<T>(request('get', path, { ...Object.fromEntries(new URLSearchParams(named)), ...params }, manner))
    },
    post: <T>(path: string, params?: Params, manner: Manner = {}) => as<T>(request('post', path, params, manner)),
    delete: <T>(path: string, manner: Manner = {}) => as<T>(request('delete', path, undefined, manner)),
  }
}

/** The paths under `v1/`: plain parameters. */
export const $http = createClient(plain)

/** The paths under `v3/`: parameters and answers travel encrypted. */
export const $httpsencrypt = createClient(encrypted)

export * from './reply'
export { send } from './send'
export { appStatus, memberId, login, type Params } from './common'
