import type { Outside } from '../types'

export const outside: Outside = {
  openWindow: (address) => void window.open(address, '_blank', 'noopener,noreferrer'),
  openBySystem: (address) => void window.open(address, '_blank', 'noopener,noreferrer'),
  async download(address, progress) {
    const response = await fetch(address)
    if (!response.ok || !response.body) return { status: response.status, file: null }
    const total = Number(response.headers.get('content-length')) || 0
    const parts: BlobPart[] = []
    let received = 0
    const reader = response.body.getReader()
    for (let step = await reader.read(); !step.done; step = await reader.read()) {
      parts.push(step.value)
      received += step.value.length
      progress(received, total)
    }
    return { status: response.status, file: URL.createObjectURL(new Blob(parts)) }
  },
  install(file) {
    Object.assign(document.createElement('a'), { href: file, download: 'application.apk' }).click()
    return Promise.resolve()
  },
}
