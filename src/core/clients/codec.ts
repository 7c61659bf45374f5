import { cbc, ecb } from '@noble/ciphers/aes.js'
import { settings } from '@/settings'
import type { Text } from '../language/texts'
import type { Bilingual } from '../store/types'

const encoder = new TextEncoder()
const decoder = new TextDecoder('utf-8', { fatal: true })
const keys = new Map<string, Uint8Array>()

function bytes(key: string): Uint8Array {
  const known = keys.get(key)
  if (known) return known
  const made = encoder.encode(key)
  keys.set(key, made)
  return made
}

function toBase64(data: Uint8Array): string {
  let text = ''
  // In slices: a whole book page as one argument list would overflow the stack.
  for (let at = 0; at < data.length; at += 0x8000) text += String.fromCharCode(...data.subarray(at, at + 0x8000))
  return btoa(text)
}

function fromBase64(text: string): Uint8Array {
  const raw = atob(text)
  const data = new Uint8Array(raw.length)
  for (let at = 0; at < raw.length; at++) data[at] = raw.charCodeAt(at)
  return data
}

function sealed(text: string) {
  const [ciphertext = '', vector = '']: string[] = JSON.parse(text)
  return { data: fromBase64(ciphertext), vector: fromBase64(vector) }
}

export interface EncryptedForm {
  0: string
  page: number | string | null
}

export type Params = Record<string, unknown>

/** Requests and answers of the encrypted paths, and the single encrypted fields inside answers. */
export const $webcrypto = {
  set(params: Params, key = settings.requestKey): EncryptedForm {
    const plain = encoder.encode(JSON.stringify(params))
    const { page } = params
    return {
      0: toBase64(cbc(bytes(key), bytes(settings.requestVector)).encrypt(plain)),
      page: (typeof page === 'number' || typeof page === 'string') && page ? page : null,
    }
  },

  /** Throws on a text that is no encrypted value; screens use `readable`. */
  get(text: string | null | undefined, key = settings.responseKey): unknown {
    if (!text) return text
    const { data, vector } = sealed(text)
    return JSON.parse(decoder.decode(cbc(bytes(key), vector).decrypt(data)))
  },

  /** The same for a whole answer, which may be long: where the browser can, it works beside the page. */
  async open(text: string, key = settings.responseKey): Promise<unknown> {
    // A page that came over plain http has no such help.
    const helper: SubtleCrypto | undefined = crypto.subtle
    if (!text || !helper) return $webcrypto.get(text, key)
    const secret = await helper.importKey('raw', bytes(key), 'AES-CBC', false, ['decrypt'])
    // A touch finds its way between the steps of a long one.
    const pause = () => text.length > 50_000 && new Promise((resolve) => window.setTimeout(resolve))
    await pause()
    const { data, vector } = sealed(text)
    const value: unknown = JSON.parse(decoder.decode(await helper.decrypt({ name: 'AES-CBC', iv: vector }, secret, data)))
    await pause()
    return value
  },
}

/**
 * An encrypted address or text, for display: one unreadable cover must not break its list.
 * An address that came in the clear stays as it is.
 */
export function readable(text: unknown): string {
  if (typeof text !== 'string' || !text) return ''
  if (!text.startsWith('[')) return text
  try {
    const value = $webcrypto.get(text)
    // An address may have been encrypted once more inside its record.
    return typeof value === 'string' ? readable(value) : ''
  } catch {
    return ''
  }
}

const isTexts = (value: unknown): value is Partial<Bilingual> => typeof value === 'object' && value !== null && !Array.isArray(value)

/** A text for display, in one language or several, that may have come enciphered as a whole or in its parts. */
export function readableText(value: unknown): Text {
  if (isTexts(value)) return { mn: readableWords(value.mn), zh: readableWords(value.zh), en: readableWords(value.en) }
  if (typeof value !== 'string' || !value.startsWith('["')) return typeof value === 'string' ? value : ''
  try {
    return readableText($webcrypto.get(value))
  } catch {
    // It only looked like one.
    return value
  }
}

const readableWords = (value: unknown) => {
  const text = readableText(value)
  return typeof text === 'string' ? text : ''
}

/** Short texts under a key of their own, as the back-end knows them; no screen has one so far. */
export const $cryptoRouter = {
  set: (text: string, key = settings.routeKey) => toBase64(ecb(bytes(key)).encrypt(encoder.encode(text))),

  get(text: string | null | undefined, key = settings.routeKey) {
    if (!text || /["{:,]/.test(text)) return text
    return decoder.decode(ecb(bytes(key)).decrypt(fromBase64(text)))
  },
}
