import type { CodeFormat, Codes } from '../types'

interface Detector {
  detect: (source: HTMLVideoElement) => Promise<{ rawValue: string }[]>
}

declare global {
  interface Window {
    BarcodeDetector?: { new (options: { formats: string[] }): Detector, getSupportedFormats: () => Promise<string[]> }
  }
}

const webFormats = { 'EAN-13': 'ean_13', 'EAN-8': 'ean_8', 'Code 128': 'code_128', QR: 'qr_code' } as const satisfies Record<CodeFormat, string>

/** The browser's own reader of codes where it knows them all; else one that comes along. */
async function readerOf(asked: CodeFormat[]): Promise<Detector> {
  const formats = asked.map((format) => webFormats[format])
  const known = await window.BarcodeDetector?.getSupportedFormats().catch(() => []) ?? []
  if (window.BarcodeDetector && formats.every((format) => known.includes(format))) return new window.BarcodeDetector({ formats })
  const { createReader } = await import('./codeReader')
  return createReader(formats)
}

/** Where no code can be read, the reader types what stands below the bars. */
function askForCode(host: HTMLElement, found: (text: string) => void) {
  const form = Object.assign(document.createElement('form'), { className: 'phone-code' })
  const input = Object.assign(document.createElement('input'), { name: 'code', placeholder: 'ISBN / URL', autocomplete: 'off' })
  form.append(input, Object.assign(document.createElement('button'), { textContent: 'OK' }))
  form.addEventListener('submit', (event) => {
    event.preventDefault()
    found(input.value)
  })
  host.append(form)
  input.focus()
}

export const codes: Codes = {
  async scan(host, formats, found) {
    const stream = await navigator.mediaDevices?.getUserMedia({ video: { facingMode: 'environment' } }).catch(() => null) ?? null
    const video = Object.assign(document.createElement('video'), { srcObject: stream, autoplay: true, muted: true, playsInline: true })
    let running = true
    host.replaceChildren(video)

    async function look(reader: Detector) {
      while (running) {
        const [code] = video.readyState >= 2 ? await reader.detect(video).catch(() => []) : []
        if (code && running) return found(code.rawValue)
        await new Promise((next) => window.setTimeout(next, 200))
      }
    }
    const reader = stream && await readerOf(formats).catch(() => null)
    if (reader) void look(reader)
    else askForCode(host, found)

    return {
      torch(on) {
        const [track] = stream?.getVideoTracks() ?? []
        void track?.applyConstraints({ advanced: [{ torch: on } as MediaTrackConstraintSet] }).catch(() => undefined)
      },
      close() {
        running = false
        stream?.getTracks().forEach((track) => track.stop())
        host.replaceChildren()
      },
    }
  },
}
