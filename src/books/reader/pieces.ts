import { PDFDataRangeTransport } from 'pdfjs-dist/legacy/build/pdf.mjs'
import { shallowReactive } from 'vue'

/** A small document comes at once, of a large one what the pages need. */
export const pieceSize = 2 ** 18

async function ask(url: string, stop: AbortSignal, headers = {}): Promise<Response> {
  const answer = await fetch(url, { headers, signal: stop })
  if (!answer.ok) throw new Error(`The document's address answers ${answer.status}`)
  return answer
}

/** The first bytes of an answer; the others don't come. */
async function beginningOf(body: ReadableStream<Uint8Array>): Promise<Uint8Array> {
  const reader = body.getReader()
  let bytes = new Uint8Array()
  while (bytes.length < pieceSize) {
    const { value, done } = await reader.read()
    if (done) break
    const longer = new Uint8Array(bytes.length + value.length)
    longer.set(bytes)
    longer.set(value, bytes.length)
    bytes = longer
  }
  void reader.cancel().catch(() => undefined)
  return bytes
}

interface Piece {
  begin: number
  end: number
  /** For which it was asked. */
  page: number
}

/**
 * Begins to load a document, for the renderer to read from. The renderer gives up a page for good when one of its
 * requests fails; here a piece that was lost on the way is only late.
 */
export async function askDocument(url: string, stop: AbortSignal) {
  const lost = shallowReactive(new Set<Piece>())
  let tellLoss: (reason: Error) => void
  const firstLoss = new Promise<never>((_, reject) => (tellLoss = reject))

  const answer = await ask(url, stop)
  const { headers, body } = answer
  const length = Number(headers.get('content-length'))
  const inPieces = headers.get('accept-ranges') === 'bytes' && !headers.has('content-encoding') && length > 2 * pieceSize
  const range = inPieces && body ? new PDFDataRangeTransport(length, await beginningOf(body)) : undefined
  const data = range ? undefined : new Uint8Array(await answer.arrayBuffer())

  /** The page that is drawn. */
  let page = 0
  const coming = new Map<Piece, AbortController>()
  stop.addEventListener('abort', () => coming.forEach((halt) => halt.abort()))
  /** What was on its way for pages that the reader has left: it comes when nothing else does. */
  const later = new Set<Piece>()

  async function load(piece: Piece) {
    const halt = new AbortController()
    coming.set(piece, halt)
    const once = () => ask(url, halt.signal, { Range: `bytes=${piece.begin}-${piece.end - 1}` }).then((part) => part.arrayBuffer())
    try {
      range?.onDataRange(piece.begin, new Uint8Array(await once().catch(once)))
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
    data,
    range,
    firstLoss,
    isLate: () => lost.size > 0,
    /** Asks once more for what was lost. */
    again: () => loadAll(lost),
    /** The reader waits for this page now. */
    turnTo: (next: number) => void (page = next),
  }
}
