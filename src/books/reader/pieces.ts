import { PDFDataRangeTransport } from 'pdfjs-dist/legacy/build/pdf.mjs'
import { shallowReactive } from 'vue'

/** A small document comes at once, of a large one what the pages need. */
export const pieceSize = 2 ** 18

async function ask(url: string, stop: AbortSignal, init: RequestInit = {}) {
  const { ok, status, body, headers } = await fetch(url, { ...init, signal: stop })
  if (!ok || !body) throw new Error(`The document's address answers ${status}`)
  return { status, headers, body }
}

/** Past the cache, where requests for one address wait for each other. Without an end, all that follows. */
const partOf = (begin: number, end?: number): RequestInit => ({ headers: { Range: `bytes=${begin}-${end ? end - 1 : ''}` }, cache: 'no-store' })

/**
 * Of a back-end at another origin a page can't read whether it gives pieces. Asked for all from the last byte on, it
 * gives one where it does, and where the length is true.
 */
async function givesPieces(url: string, length: number, stop: AbortSignal) {
  const { status, headers, body } = await ask(url, stop, partOf(length - 1))
  void body.cancel().catch(() => undefined)
  return status === 206 && headers.get('content-length') === '1'
}

/** The bytes of an answer, or its first ones: the others don't come. `arrives` hears how many come on the way. */
async function bytesOf(body: ReadableStream<Uint8Array>, arrives: (more: number) => void, wanted = () => Infinity) {
  const reader = body.getReader()
  const parts: Uint8Array[] = []
  let length = 0
  while (length < wanted()) {
    const { value, done } = await reader.read()
    if (done) break
    arrives(value.length)
    parts.push(value)
    length += value.length
  }
  void reader.cancel().catch(() => undefined)
  const bytes = new Uint8Array(length)
  for (const part of parts.reverse()) bytes.set(part, length -= part.length)
  return bytes
}

interface Piece {
  begin: number
  end: number
  /** For which it was asked. */
  page: number
}

/** So many bytes have arrived; `whole` is known where all of the document comes at once. */
export type Arrival = (bytes: number, whole?: number) => void

/**
 * Begins to load a document, for the renderer to read from. The renderer gives up a page for good when one of its
 * requests fails; here a piece that was lost on the way is only late.
 */
export async function askDocument(url: string, stop: AbortSignal, tell: Arrival) {
  const lost = shallowReactive(new Set<Piece>())
  let tellLoss: (reason: Error) => void
  const firstLoss = new Promise<never>((_, reject) => (tellLoss = reject))

  const { headers, body } = await ask(url, stop)
  const length = Number(headers.get('content-length'))
  const isPlain = !headers.has('content-encoding')
  const isLarge = isPlain && length > 2 * pieceSize
  let inPieces = isLarge && headers.get('accept-ranges') === 'bytes'
  // The document comes meanwhile.
  if (isLarge && !inPieces) void givesPieces(url, length, stop).then((gives) => (inPieces = gives), () => undefined)
  let arrived = 0
  const arrives = (more: number) => tell(arrived += more, isPlain && !inPieces ? length : 0)
  const bytes = await bytesOf(body, arrives, () => (inPieces ? pieceSize : Infinity))
  const range = bytes.length < length && inPieces ? new PDFDataRangeTransport(length, bytes) : undefined

  /** The page that is drawn. */
  let page = 0
  const coming = new Map<Piece, AbortController>()
  stop.addEventListener('abort', () => coming.forEach((halt) => halt.abort()))
  /** What was on its way for pages that the reader has left: it comes when nothing else does. */
  const later = new Set<Piece>()

  async function load(piece: Piece) {
    const halt = new AbortController()
    coming.set(piece, halt)
    const once = () => ask(url, halt.signal, partOf(piece.begin, piece.end)).then((part) => bytesOf(part.body, arrives))
    try {
      range?.onDataRange(piece.begin, await once().catch(once))
    } catch (failure) {
      if (stop.aborted) return
      if (halt.signal.aborted) later.add(piece)
      else {
        lost.add(piece)
        tellLoss(failure as Error)
      }
    }
    coming.delete(piece)
    if (!coming.size) loadAll(later)
  }

  function loadAll(pieces: Set<Piece>) {
    const all = [...pieces]
    pieces.clear()
    all.forEach(load)
  }

  if (range) {
    range.requestDataRange = (begin: number, end: number) => {
      coming.forEach((halt, piece) => piece.page === page || halt.abort())
      void load({ begin, end, page })
    }
  }

  return {
    data: range ? undefined : bytes,
    range,
    firstLoss,
    isLate: () => lost.size > 0,
    /** Asks once more for what was lost. */
    again: () => loadAll(lost),
    /** The reader waits for this page now. */
    turnTo: (next: number) => void (page = next),
  }
}
