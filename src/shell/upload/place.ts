/** Markers of a JPEG's parts. */
const description = 0xE1
const scan = 0xDA
const end = 0xD9

const four = (text: string) => new DataView(new TextEncoder().encode(text).buffer).getUint32(0)

/** Cameras and applications leave word in some parts; of those, a photo is drawn by its colours and its coding alone. */
const isDrawn = (marker: number, name: number) => marker < description || marker > 0xEF || name === four('ICC_') || name === four('Adob')

/** Where a scan ends: at the first marker that doesn't belong to it. */
function afterScan(bytes: Uint8Array, from: number): number {
  for (let at = bytes.indexOf(0xFF, from); at >= 0; at = bytes.indexOf(0xFF, at + 1)) {
    const marker = bytes[at + 1] ?? 0
    if (marker && marker !== 0xFF && (marker < 0xD0 || marker > 0xD7)) return at
  }
  return bytes.length
}

/** How the camera was held, 1 to 8; 0 where it isn't told. */
function turnIn(told: DataView): number {
  try {
    const little = told.getUint16(10) === 0x4949
    const first = 10 + told.getUint32(14, little)
    const entries = Array.from({ length: told.getUint16(first, little) }, (_, at) => first + 2 + at * 12)
    const turn = entries.find((at) => told.getUint16(at, little) === 0x0112)
    return turn ? told.getUint16(turn + 8, little) : 0
  } catch {
    return 0
  }
}

/** A description that tells nothing else. */
const described = (turn: number) => Uint8Array.of(
  0xFF, description, 0, 34, 0x45, 0x78, 0x69, 0x66, 0, 0, 0x4D, 0x4D, 0, 42, 0, 0, 0, 8,
  0, 1, 0x01, 0x12, 0, 3, 0, 0, 0, 1, 0, turn, 0, 0, 0, 0, 0, 0,
)

/** The picture stays as it is, to the last dot. What hangs on behind its end, a film or a smaller one, goes as well. */
function photo(bytes: Uint8Array<ArrayBuffer>): BlobPart[] {
  const view = new DataView(bytes.buffer)
  const parts = [bytes.subarray(0, 2)]
  for (let at = 2, marker = 0; marker !== end && at < bytes.length;) {
    marker = view.getUint8(at + 1)
    const behind = at + 2 + (marker === end ? 0 : view.getUint16(at + 2))
    const next = marker === scan ? afterScan(bytes, behind) : behind
    const name = next - at < 8 ? 0 : view.getUint32(at + 4)
    if (isDrawn(marker, name)) parts.push(bytes.subarray(at, next))
    else if (name === four('Exif')) parts.push(described(turnIn(new DataView(bytes.buffer, at, next - at))))
    at = next
  }
  return parts
}

/** A film tells the place in its index, as "+40.8414+111.7519/". */
async function film(file: File): Promise<BlobPart[]> {
  for (let at = 0, size = 0; at + 16 <= file.size; at += size) {
    const head = new DataView(await file.slice(at, at + 16).arrayBuffer())
    size = head.getUint32(0) === 1 ? Number(head.getBigUint64(8)) : head.getUint32(0)
    if (size < 8) break
    if (head.getUint32(4) !== four('moov')) continue
    const index = new Uint8Array(await file.slice(at, at + size).arrayBuffer())
    const text = new TextDecoder('latin1').decode(index)
    for (const { 0: place, index: from } of text.matchAll(/[+-]\d{2}\.\d+[+-]\d{3}\.\d+/g)) {
      index.set(new TextEncoder().encode(place.replace(/\d/g, '0')), from)
    }
    return [file.slice(0, at), index, file.slice(at + size)]
  }
  return [file]
}

/** The same picture or film, without the place where it was taken. */
export async function withoutPlace(file: File): Promise<File> {
  try {
    const isPhoto = new DataView(await file.slice(0, 2).arrayBuffer()).getUint16(0) === 0xFFD8
    return new File(isPhoto ? photo(new Uint8Array(await file.arrayBuffer())) : await film(file), file.name, { type: file.type })
  } catch {
    // Written otherwise than it says: the back-end tells what it makes of it.
    return file
  }
}
