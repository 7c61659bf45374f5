import { getDocument, PDFWorker, RenderingCancelledException, type PDFDocumentProxy } from 'pdfjs-dist/legacy/build/pdf.mjs'
import { engine } from './engine'
import { askDocument, pieceSize, type Arrival } from './pieces'

const worker = PDFWorker.create({ port: engine })

const asset = (folder: string) => new URL(`pdf/${folder}/`, document.baseURI).href

/** No side of a drawing surface grows past this, whatever the zoom: phones refuse larger ones. */
const longestSide = 4096

export interface Pdf {
  count: number
  /** Width by height of the first page. */
  aspect: number
  /** Draws a page as wide as `width` in device pixels; false when it was stopped on the way. */
  draw: (page: number, canvas: HTMLCanvasElement, width: number, stop: AbortSignal) => Promise<boolean>
  /** Something that was asked for didn't come: pages wait until it is asked for again. */
  isLate: () => boolean
  again: () => void
}

async function draw(document: PDFDocumentProxy, number: number, canvas: HTMLCanvasElement, width: number, stop: AbortSignal) {
  const page = await document.getPage(number)
  if (stop.aborted) return false
  const natural = page.getViewport({ scale: 1 })
  const scale = Math.min(width / natural.width, longestSide / Math.max(natural.width, natural.height))
  const viewport = page.getViewport({ scale })
  canvas.width = Math.round(viewport.width)
  canvas.height = Math.round(viewport.height)
  const task = page.render({ canvas, viewport })
  const cancel = () => task.cancel()
  stop.addEventListener('abort', cancel)
  try {
    await task.promise
    return true
  } catch (error) {
    if (error instanceof RenderingCancelledException) return false
    throw error
  } finally {
    stop.removeEventListener('abort', cancel)
    page.cleanup()
  }
}

/** Opens a document; it is read piece by piece, in a worker, until it is stopped. */
export async function openPdf(url: string, stop: AbortSignal, arrives: Arrival = () => {}): Promise<Pdf> {
  const { data, range, firstLoss, isLate, again, turnTo } = await askDocument(url, stop, arrives)
  if (stop.aborted) throw new DOMException('', 'AbortError')
  const loading = getDocument({
    data,
    range,
    worker,
    cMapUrl: asset('cmaps'),
    standardFontDataUrl: asset('standard_fonts'),
    wasmUrl: asset('wasm'),
    // Before the first page every page's entry is asked for. In a scan they lie between the pictures, of which little should come along; in a text close together.
    rangeChunkSize: range && range.length > 2 ** 22 ? 2 ** 14 : pieceSize,
    disableStream: true,
    disableAutoFetch: true,
    isEvalSupported: false,
  })
  const close = () => void loading.destroy().catch(() => undefined)
  stop.addEventListener('abort', close)
  try {
    const document = await Promise.race([loading.promise, firstLoss])
    const { width, height } = (await Promise.race([document.getPage(1), firstLoss])).getViewport({ scale: 1 })
    window.addEventListener('online', again, { signal: stop })
    return {
      count: document.numPages,
      aspect: width / height,
      draw(page, canvas, wanted, signal) {
        turnTo(page)
        return draw(document, page, canvas, wanted, signal)
      },
      isLate,
      again,
    }
  } catch (failure) {
    close()
    throw failure
  }
}
