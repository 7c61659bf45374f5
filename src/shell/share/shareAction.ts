import { isGivenUp, phone } from '@/platform'
import { settings } from '@/settings'
import { send } from '@/core/clients'
import { $toast, deviceLang } from '@/core/feedback'

export interface ShareMessage {
  title: string
  desc: string
  link: string
  imgUrl: string
}

const texts = {
  invalid: { mn: 'ᠲᠤᠰ ᠦᠢᠯᠡᠴᠢᠯᠡᠭᠡ ᠣᠳᠣᠬᠠᠨ\u202Fᠳᠦ ᠦᠭᠡᠢ ', zh: '无效的分享服务' },
  refused: { mn: 'ᠳᠠᠩᠰᠠᠯᠠᠵᠤ ᠳᠡᠶᠢᠯᠦᠭᠰᠡᠨ ᠦᠭᠡᠢ ', zh: '认证授权失败' },
  failed: { mn: 'ᠬᠤᠪᠢᠶᠠᠯᠴᠠᠵᠤ ᠳᠡᠶᠢᠯᠦᠭᠰᠡᠨ ᠦᠭᠡᠢ', zh: '分享失败' },
}

const tell = (what: keyof typeof texts) => $toast(texts[what][deviceLang()], 2000, deviceLang())

const report = (share_id: unknown, status: 1 | 2) =>
  send({ method: 'post', url: `${settings.backend}api/base/v1/appshare/edit`, data: { status, share_id } }).catch(() => undefined)

/** Hands a message to one of the phone's share services, and reports whether it went out. */
export async function shareAction(id: string, scene: string | undefined, { title, desc, link, imgUrl }: ShareMessage, share_id: unknown) {
  await phone.ready
  const services = await phone.shareServices().catch((error: unknown) => {
    void phone.alert(`获取分享服务列表失败： ${JSON.stringify(error)}`)
    return null
  })
  if (!services) return
  const service = [...services].reverse().find((one) => one.id === id)
  if (!service) return tell('invalid')
  try {
    if (!service.authenticated) await service.authorise()
  } catch {
    return tell('refused')
  }
  try {
    await service.send({ href: link, title, content: desc, thumbs: [imgUrl], pictures: imgUrl, extra: { scene } })
    await report(share_id, 1)
  } catch (failure) {
    if (!isGivenUp(failure)) tell('failed')
    await report(share_id, 2)
  }
}
