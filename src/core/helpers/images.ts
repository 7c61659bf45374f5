import { $httpsencrypt, succeeded } from '../clients'
import cover from '@/assets/cover.svg'
import otherCover from '@/assets/cover-other.svg'

export const defaultCover = cover

async function renewed(address: string, instead: string): Promise<string> {
  if (!address || address === instead) return ''
  const reply = await $httpsencrypt.post<string>('api/web/v3/resources/resourcesredata', { url: address })
  return succeeded(reply) && typeof reply.data === 'string' ? reply.data : ''
}

/** A fresh address of a picture that no longer loads, or the default cover. */
export const getNewImg = async (address: string) => (await renewed(address, cover)) || cover

export async function getOtherNewImg(address: string) {
  const fresh = await renewed(address, otherCover)
  return { img: fresh || otherCover, isw: Boolean(fresh) }
}

const tried = new WeakSet<EventTarget>()

/** The address that a failed picture was meant to show, once for each picture. */
function failedAddress({ target }: Event, address?: string): string {
  if (!(target instanceof HTMLImageElement) || tried.has(target)) return ''
  tried.add(target)
  return address ?? target.currentSrc
}

function show({ target }: Event, address: string) {
  if (target instanceof HTMLImageElement && !target.src.endsWith(address)) target.src = address
}

/** Error handler of every cover: renews its address once, then shows the default cover. */
export async function $imgErrot(event: Event, address?: string) {
  const failed = failedAddress(event, address)
  show(event, failed ? await getNewImg(failed) : cover)
}

export async function $imgOtherErrot(event: Event, address?: string) {
  const failed = failedAddress(event, address)
  show(event, otherCover)
  if (failed) show(event, (await getOtherNewImg(failed)).img)
}

/** The picture as a PNG data address, for posters that are drawn from the page. */
export async function $getBase64Image(address: string): Promise<string> {
  return await drawn(address) || await drawn(await getNewImg(address)) || cover
}

async function drawn(address: string): Promise<string> {
  const image = Object.assign(new Image(), { crossOrigin: 'anonymous', src: address })
  try {
    await image.decode()
    const canvas = Object.assign(document.createElement('canvas'), { width: image.naturalWidth, height: image.naturalHeight })
    canvas.getContext('2d')?.drawImage(image, 0, 0)
    return canvas.toDataURL('image/png')
  } catch {
    return ''
  }
}
