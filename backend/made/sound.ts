import { readFileSync } from 'node:fs'
import { $timeToSec } from '@/core/language/text'
import { settings } from '@/settings'
import { Media, text, type Endpoints } from '../endpoint'
import { seedOf } from './pictures'

/**
 * The sample sounds, films and live stations. Each function names one and returns its address:
 * `url: sound('song/12', '01:40')`. Addresses that travel encrypted go through `seal`.
 */
export const sound = (name: string, voratime: string) => `${settings.backend}sounds/${$timeToSec(voratime)}-${seedOf(name)}.wav`

export const film = `${settings.backend}films/steppe.mp4`

export const station = (id: number) => `${settings.backend}stations/${id}.m3u8`

const rate = 12_000
const beat = rate / 2
const scale = [0, 2, 4, 7, 9, 12, 14, 16]

/** A string is plucked, and dies away. */
function pluck(phrase: Float32Array, from: number, tone: number) {
  const pitch = (2 * Math.PI * 196 * 2 ** (tone / 12)) / rate
  for (let at = 0; at < rate * 2; at++) {
    const place = (from + at) % phrase.length
    const swing = Math.sin(pitch * at) + 0.4 * Math.sin(2 * pitch * at) + 0.15 * Math.sin(3 * pitch * at)
    phrase[place] = (phrase[place] ?? 0) + 0.25 * Math.exp(-at / (rate * 0.45)) * Math.min(1, at / 50) * swing
  }
}

/** Eight seconds that end where they begin, of notes that go well with each other. */
function phraseOf(seed: number): Int16Array {
  const phrase = new Float32Array(beat * 16)
  for (let note = 0; note < 16; note++) pluck(phrase, note * beat, scale[(seed >> note) % scale.length] ?? 0)
  return Int16Array.from(phrase, (swing) => Math.max(-1, Math.min(1, swing)) * 32_000)
}

function wave(seconds: number, seed: number): Buffer {
  const phrase = phraseOf(seed)
  const samples = Buffer.alloc(seconds * rate * 2, Buffer.from(phrase.buffer))
  const head = Buffer.alloc(44)
  head.write('RIFF')
  head.writeUInt32LE(36 + samples.length, 4)
  head.write('WAVEfmt ', 8)
  head.writeUInt32LE(16, 16)
  head.writeUInt16LE(1, 20)
  head.writeUInt16LE(1, 22)
  head.writeUInt32LE(rate, 24)
  head.writeUInt32LE(rate * 2, 28)
  head.writeUInt16LE(2, 32)
  head.writeUInt16LE(16, 34)
  head.write('data', 36)
  head.writeUInt32LE(samples.length, 40)
  return Buffer.concat([head, samples])
}

const file = (name: string) => readFileSync(new URL(`./files/${name}`, import.meta.url))

/** The last four pieces of a broadcast that began long ago and never ends. */
function broadcast(now = Date.now()) {
  const seconds = 4
  const first = Math.floor(now / 1000 / seconds) % 1_000_000
  const piece = `#EXT-X-DISCONTINUITY\n#EXTINF:${seconds},\nphrase.ts`
  return [
    '#EXTM3U', '#EXT-X-VERSION:3', `#EXT-X-TARGETDURATION:${seconds}`, `#EXT-X-MEDIA-SEQUENCE:${first}`,
    `#EXT-X-DISCONTINUITY-SEQUENCE:${first}`, piece, piece, piece, piece, '',
  ].join('\n')
}

export const sounds: Endpoints = {
  'sounds/': ({ params }) => {
    const [seconds = 0, seed = 0] = text(params.rest).split(/\D/).map(Number)
    return new Media('audio/wav', wave(Math.min(seconds, 1200), seed))
  },
  'films/steppe.mp4': () => new Media('video/mp4', file('steppe.mp4')),
  'stations/': ({ params }) => text(params.rest).endsWith('.ts')
    ? new Media('video/mp2t', file('phrase.mpegts'))
    : new Media('application/vnd.apple.mpegurl', broadcast(), 0),
}
