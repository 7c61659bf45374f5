import type { Gallery } from '../types'

export const gallery: Gallery = {
  async saveToGallery(address) {
    const picture = await fetch(address)
    if (!picture.ok) throw new Error(`No picture at ${address}`)
    const href = URL.createObjectURL(await picture.blob())
    Object.assign(document.createElement('a'), { href, download: address.split('/').at(-1) || 'picture.png' }).click()
    window.setTimeout(() => URL.revokeObjectURL(href), 10_000)
  },
}
