import type { ShareMessage, ShareService, Sharing } from '../types'
import { clipboard } from './clipboard'

/** The browser has one way to share for all services; without it the link goes to the clipboard. */
async function send({ href, title, content }: ShareMessage) {
  const data = { url: href, title, text: content }
  if (navigator.canShare?.(data)) await navigator.share(data)
  else await clipboard.copyText(href)
}

const service = (id: string): ShareService => ({ id, authenticated: true, authorise: () => Promise.resolve(), send })

export const sharing: Sharing = {
  shareServices: () => Promise.resolve([service('weixin'), service('qq')]),
}
