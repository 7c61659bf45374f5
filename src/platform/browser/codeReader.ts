import type { BarcodeFormat } from 'barcode-detector/ponyfill'
import type { Look } from './codeReaderWorker'
import worker from './codeReaderWorker?worker&url'

let engine: Promise<Worker> | null = null

/** Old phones run no WebAssembly in a page that has a policy; in a worker they do. */
const start = () => new Promise<Worker>((resolve, reject) => {
  const started = new Worker(worker, { type: 'module' })
  started.onmessage = ({ data: isReady }) => (isReady ? resolve(started) : reject(new Error('No reader of codes')))
  started.onerror = reject
})

/** Rejects when a part of it doesn't come, or the browser doesn't run it; the next scan tries again. */
export async function createReader(formats: BarcodeFormat[]) {
  engine ??= start().catch((failure) => {
    engine = null
    throw failure
  })
  const running = await engine
  const canvas = document.createElement('canvas')
  const drawing = canvas.getContext('2d', { willReadFrequently: true })

  return {
    detect: (video: HTMLVideoElement) => new Promise<{ rawValue: string }[]>((resolve) => {
      const { videoWidth: width, videoHeight: height } = video
      if (!drawing || !width) return resolve([])
      Object.assign(canvas, { width, height })
      drawing.drawImage(video, 0, 0)
      const { port1, port2 } = new MessageChannel()
      port1.onmessage = ({ data }) => resolve(data)
      running.postMessage({ picture: drawing.getImageData(0, 0, width, height), formats } satisfies Look, [port2])
    }),
  }
}
