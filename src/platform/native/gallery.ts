import { Media } from '@capacitor-community/media'
import { settings } from '@/settings'
import { isIos } from '../kind'
import type { Gallery } from '../types'

/** Android wants to know the album; it is there from the first picture on. */
async function album(): Promise<{ albumIdentifier?: string }> {
  if (isIos()) return {}
  await Media.createAlbum({ name: settings.name }).catch(() => undefined)
  return { albumIdentifier: `${(await Media.getAlbumsPath()).path}/${settings.name}` }
}

const isVideo = (address: string) => /\.(?:mp4|mov|m4v|3gp|webm)(?:\?|$)/i.test(address)

export const gallery: Gallery = {
  async saveToGallery(path) {
    const item = { path, ...await album() }
    await (isVideo(path) ? Media.saveVideo(item) : Media.savePhoto(item))
  },
}
