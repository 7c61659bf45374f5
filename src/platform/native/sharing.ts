import { Share } from '@capacitor/share'
import type { ShareMessage, ShareService, Sharing } from '../types'
import { askWeixin } from './weixin'

/** A small picture that travels inside the message: WeChat can't reach the page's own, and refuses what it can't read. */
async function thumb(address = ''): Promise<string | undefined> {
  const image = Object.assign(new Image(), { crossOrigin: 'anonymous', src: address })
  const canvas = Object.assign(document.createElement('canvas'), { width: 240, height: 240 })
  try {
    await image.decode()
    canvas.getContext('2d')?.drawImage(image, 0, 0, 240, 240)
    return canvas.toDataURL('image/jpeg', 0.5)
  } catch {
    return undefined
  }
}

const service = (id: string, send: (message: ShareMessage) => Promise<unknown>): ShareService =>
  ({ id, authenticated: true, authorise: () => Promise.resolve(), send: async (message) => void await send(message) })

const services = [
  service('weixin', async ({ href, title, content, thumbs, extra }) => {
    const picture = await thumb(thumbs[0])
    await askWeixin((weixin) => weixin.share({
      // WeChat takes 512 bytes of a title; a letter has three at most.
      scene: extra.scene === 'WXSceneTimeline' ? 1 : 0, type: 'link', link: href, title: title.slice(0, 170), description: content, thumbUrl: picture,
    }))
  }),
  // QQ has no door of its own: the phone's sheet offers it beside others.
  service('qq', ({ href, title, content }) => Share.share({ url: href, title, text: content })),
]

export const sharing: Sharing = { shareServices: () => Promise.resolve(services) }
