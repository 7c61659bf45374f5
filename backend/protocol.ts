import { cbc } from '@noble/ciphers/aes.js'
import { randomBytes } from 'node:crypto'
import { settings } from '@/settings'

/** The back-end's side of the codec: it opens what the clients send and seals what it answers. */
const key = (text: string) => Buffer.from(text, 'utf8')

export function seal(value: unknown): string {
  const vector = randomBytes(16)
  const ciphertext = cbc(key(settings.responseKey), vector).encrypt(Buffer.from(JSON.stringify(value)))
  return JSON.stringify([Buffer.from(ciphertext).toString('base64'), vector.toString('base64')])
}

/** Reads back what `seal` wrote: an address that a client returns as it got it. */
export function unseal(value: string): unknown {
  const [ciphertext = '', vector = ''] = JSON.parse(value) as string[]
  const plain = cbc(key(settings.responseKey), Buffer.from(vector, 'base64')).decrypt(Buffer.from(ciphertext, 'base64'))
  return JSON.parse(Buffer.from(plain).toString('utf8'))
}

export function open(form: string): Record<string, unknown> {
  const plain = cbc(key(settings.requestKey), key(settings.requestVector)).decrypt(Buffer.from(form, 'base64'))
  return JSON.parse(Buffer.from(plain).toString('utf8'))
}

export const isEncrypted = (path: string) => /^api\/(web|base)\/v3\//.test(path)
