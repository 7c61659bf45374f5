import { Directory, Filesystem } from '@capacitor/filesystem'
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

/** Android's gallery lets all else that the phone is asked for wait while it fetches: a film comes in before. */
async function saveFilm(url: string, ending: string) {
  if (isIos()) return Media.saveVideo({ path: url })
  const file = { directory: Directory.Cache, path: `film-${Date.now()}${ending}` }
  try {
    // What fetches new versions would ask readers of older phones for access to all their files.
    const { path = url } = await Filesystem.downloadFile({ url, ...file, connectTimeout: 10_000, readTimeout: 10_000 })
    return await Media.saveVideo({ path, ...await album() })
  } finally {
    void Filesystem.deleteFile(file).catch(() => undefined)
  }
}

export const gallery: Gallery = {
  async saveToGallery(path) {
    const [ending] = /\.(?:mp4|mov|m4v|3gp|webm)(?=\?|$)/i.exec(path) ?? []
    await (ending ? saveFilm(path, ending) : Media.savePhoto({ path, ...await album() }))
  },
}
