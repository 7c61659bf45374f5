/*
 * Compares `readable` with the bare AES library over the same 1,000 sealed cover addresses.
 * Parsing and base64 are done beforehand for the library, so the ratio shows what `readable` costs
 * beyond the cipher.
 */
import { cbc } from '@noble/ciphers/aes.js'
import { readable } from '@/core/clients/codec'
import { settings } from '@/settings'
import { seal } from '../backend/protocol'
import { inTurns, type Bench } from './measure'

const covers = Array.from({ length: 1000 }, (_, at) => seal(`https://files.library.example/covers/2024/05/${at}/front-800x1200.jpg?sign=${at * 7919}`))

// The library alone: everything that can be done beforehand is done.
const key = Buffer.from(settings.responseKey)
const raw = covers.map((cover) => (JSON.parse(cover) as string[]).map((part) => new Uint8Array(Buffer.from(part, 'base64'))))

function time(work: () => void) {
  const begin = performance.now()
  work()
  return { time: performance.now() - begin }
}

const bench: Bench = async () => {
  // A failed address would make the times meaningless, so the bench stops here.
  if (!covers.every(readable)) throw new Error('A cover address stays unreadable')
  // 51 is odd, so the middle run is a true median, with 25 on either side.
  const runs = await inTurns(
    51,
    () => time(() => covers.forEach(readable)),
    () => time(() => raw.forEach(([text = key, vector = key]) => cbc(key, vector).decrypt(text))),
  )
  return [{ what: '1,000 cover addresses made readable', unit: 'ms', ...runs('time'), besideWhat: 'the AES library alone' }]
}

export default bench
