import { expect, test } from 'vitest'
import { withoutPlace } from './place'

const bytes = async (file: Blob) => Buffer.from(await file.arrayBuffer()).toString('latin1')
const sized = (text: string, more: number, length: number) => String.fromCharCode(...Array.from({ length }, (_, at) => (text.length + more) >> 8 * (length - 1 - at) & 255)) + text
const fileOf = (text: string, type: string) => new File([Buffer.from(text, 'latin1')], 'IMG_1.jpg', { type })

/** A photo's part; its length counts itself. */
const part = (marker: string, text: string) => `\xFF${marker}${sized(text, 2, 2)}`
const data = 'stuffed \xFF\0 restarted \xFF\xD3 and on'
const drawn = (description: string) => `\xFF\xD8${part('\xE0', 'JFIF\0')}${description}${part('\xE2', 'ICC_PROFILE\0')}${part('\xDB', 'table')}${part('\xDA', 'scan')}${data}${part('\xC4', 'more')}${part('\xDA', 'scan')}${data}\xFF\xD9`

/** Held upright, a phone writes 6; the place stands behind it. */
const directory = { little: 'II*\0\x08\0\0\0\x02\0\x12\x01\x03\0\x01\0\0\0\x06\0\0\0', big: 'MM\0*\0\0\0\x08\0\x02\x01\x12\0\x03\0\0\0\x01\0\x06\0\0' }

test.each(['little', 'big'] as const)('a photo keeps its picture and how it was held, to the last byte: %s', async (order) => {
  const words = part('\xE1', `Exif\0\0${directory[order]} GPS 40.8414`) + part('\xE1', 'http://ns.adobe.com/xap/1.0/\0 GPSLatitude') + part('\xED', 'Photoshop City')
  const photo = await withoutPlace(fileOf(`${drawn(words)}a film of the same moment`, 'image/jpeg'))
  expect(await bytes(photo)).toBe(drawn(part('\xE1', `Exif\0\0MM\0*\0\0\0\x08\0\x01\x01\x12\0\x03\0\0\0\x01\0\x06\0\0\0\0\0\0`)))
  expect(photo).toMatchObject({ name: 'IMG_1.jpg', type: 'image/jpeg' })
})

test('a film keeps its length and its frames', async () => {
  const box = (name: string, text: string) => sized(name + text, 4, 4)
  const filmed = (place: string) => box('ftyp', 'isom') + box('moov', `\xA9xyz${place}/`) + box('mdat', '+40.8414+111.7519 frames')
  expect(await bytes(await withoutPlace(fileOf(filmed('+40.8414+111.7519'), 'video/mp4')))).toBe(filmed('+00.0000+000.0000'))
})

test.each(['', 'text', '\0\0\0\x01none', '\xFF\xD8\xFF\xE1\xFF', '\x89PNG\r\n\x1A\n and more of it'])('what is neither goes as it is: %j', async (text) => {
  expect(await bytes(await withoutPlace(fileOf(text, 'image/png')))).toBe(text)
})
