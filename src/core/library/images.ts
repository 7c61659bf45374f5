import { $httpsencrypt, failed, succeeded } from '../clients'
import cover from '@/assets/cover.svg'
import otherCover from '@/assets/cover-other.svg'

/** A fresh address of a picture that no longer loads: empty when there is none, null when nobody could say. */
export async function renewed(address: string, instead = cover): Promise<string | null> {
  if (!address || address === instead) return ''
  const reply = await $httpsencrypt.post<string>('api/web/v3/resources/resourcesredata', { url: address })
  if (failed(reply)) return null
  return succeeded(reply) && typeof reply.data === 'string' ? reply.data : ''
}

/** The same, or the default cover. */
export const getNewImg = async (address: string) => (await renewed(address)) || cover

/** The last picture that an element lost, and what stands in for it: should that fail as well, it isn't renewed again. */
const losses = new WeakMap<HTMLImageElement, { lost: string, instead: string }>()

/** The next time that an element is on the page after it wasn't. A kept screen loses its size when it's left, and comes back with it. */
const returnOf = (element: Element) => new Promise<void>((resolve) => {
  let away = false
  const sizes = new ResizeObserver(() => {
    if (!element.isConnected) away = true
    else if (away) {
      sizes.disconnect()
      resolve()
    }
  })
  sizes.observe(element)
})

async function replace({ target }: Event, address: string | undefined, instead: string, atOnce = false) {
  if (!(target instanceof HTMLImageElement)) return
  const failed = target.src
  if (failed === new URL(instead, document.baseURI).href) return
  const before = losses.get(target)
  const again = before?.instead === failed
  const loss = { lost: again ? before.lost : failed, instead: '' }
  losses.set(target, loss)
  if (again || atOnce) target.src = instead
  const standing = target.src
  // An element that is used again shows another picture by now, or has lost that one too.
  const isCurrent = (src: string) => losses.get(target) === loss && target.src === src
  const returned = returnOf(target)
  const fresh = again ? null : await renewed(address ?? failed, instead)
  if (!isCurrent(standing)) return
  target.src = fresh || instead
  loss.instead = target.src
  if (fresh === null) void returned.then(() => isCurrent(loss.instead) && (target.src = loss.lost))
}

/** Error handler of every cover: renews its address once, then shows the default cover. */
export const $imgErrot = (event: Event, address?: string) => replace(event, address, cover)

/** The same for other pictures, which show the default while the back-end is asked. */
export const $imgOtherErrot = (event: Event, address?: string) => replace(event, address, otherCover, true)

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
