import { getNewImg } from '@/core/library/images'
import { currentPath } from '@/core/navigation/router'
import { visit } from '@/core/navigation/visit'

async function load(address: string): Promise<HTMLImageElement | null> {
  const image = Object.assign(new Image(), { crossOrigin: 'anonymous', src: address })
  return image.decode().then(() => image, () => null)
}

/** A small picture for the share of this screen; the share sheet prefers it. No screen makes one so far. */
export async function insertImg(address: string) {
  const path = currentPath()
  const image = await load(address) ?? await load(await getNewImg(address))
  if (!image) return
  const canvas = Object.assign(document.createElement('canvas'), { width: 240, height: 240 })
  canvas.getContext('2d')?.drawImage(image, 0, 0, 240, 240)
  const file = await new Promise<Blob | null>((done) => canvas.toBlob(done, 'image/jpeg', 0.5))
  // The reader may have gone on to another screen.
  if (!file || currentPath() !== path) return
  if (visit.$shareImg) URL.revokeObjectURL(visit.$shareImg)
  visit.$shareImg = URL.createObjectURL(file)
}
