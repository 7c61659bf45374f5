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

/**
 * Begins to load a document, for the renderer to read from. The renderer gives up a page for good when one of its
 * requests fails; here a piece that was lost on the way is only late.
 */
export async function askDocument(url: string, stop: AbortSignal) {
  /** Where lost pieces begin and end. */
  const lost = shallowReactive(new Map<number, number>())
  let tellLoss: (reason: Error) => void
  const firstLoss = new Promise<never>((_, reject) => (tellLoss = reject))

  const answer = await ask(url, stop)
  const { headers, body } = answer
  const length = Number(headers.get('content-length'))
  const inPieces = headers.get('accept-ranges') === 'bytes' && !headers.has('content-encoding') && length > 2 * pieceSize
  const range = inPieces && body ? new PDFDataRangeTransport(length, await beginningOf(body)) : undefined
  const data = range ? undefined : new Uint8Array(await answer.arrayBuffer())

  async function load(begin: number, end: number) {
    const piece = () => ask(url, stop, { Range: `bytes=${begin}-${end - 1}` }).then((part) => part.arrayBuffer())
    try {
      range?.onDataRange(begin, new Uint8Array(await piece().catch(piece)))
    } catch (failure) {
      if (stop.aborted) return
      lost.set(begin, end)
      tellLoss(failure as Error)
    }
  }
  if (range) range.requestDataRange = load

  return {
    data,
    range,
    firstLoss,
    isLate: () => lost.size > 0,
    /** Asks once more for what was lost. */
    again: () => lost.forEach((end, begin) => {
      lost.delete(begin)
      void load(begin, end)
    }),
  }
}
