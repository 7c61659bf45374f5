import { phone } from '@/platform'
import { settings } from '@/settings'
import { send, type Params } from '../clients'
import { isAndroid, isIos } from '@/platform/kind'
import { $AppMarketDownload, isStore, openAddress } from './outside'
import { readAddress } from '../language/text'
import { store } from '../store'
import { readText } from '../store/storage'
import { isTablet } from '../navigation/visit'

interface Versions {
  ioscontent?: string
  remark?: string
  content?: string
  android_store?: string | string[]
  files?: string
}

/** 1.0.10 is newer than 1.0.9. */
function isNewer(offered: string, installed: string): boolean {
  const [theirs, ours] = [offered, installed].map((version) => version.split('.').map((part) => Number.parseInt(part) || 0))
  const parts = Array.from({ length: Math.max(theirs?.length ?? 0, ours?.length ?? 0) }, (_, at) => (theirs?.[at] ?? 0) - (ours?.[at] ?? 0))
  return (parts.find((difference) => difference !== 0) ?? 0) > 0
}

const wide = '\u3000\u3000'
const starting = `${wide} Start Download...${wide} `

async function installPackage(address: string) {
  const dialog = phone.waiting(starting)
  try {
    const { status, file } = await phone.download(address, (received, total) => {
      if (total) dialog.say(`${wide} Downloaded\u3000${Math.floor((received * 100) / total)}%${wide} `)
    })
    if (status === 200 && file) await phone.install(file)
    else window.alert(`Download failed:${status}`)
  } catch {
    window.alert('Download failed:0')
  } finally {
    dialog.close()
  }
}

const isSecure = (address: string) => readAddress(address)?.protocol === 'https:'

/** Where a newer version comes from; nothing when the back-end names no safe place. */
function wayTo({ remark = '', android_store, files = '' }: Versions): (() => void) | null {
  if (isIos()) return isStore(remark) ? () => phone.openBySystem(remark) : null
  const { manufacturer, link } = $AppMarketDownload()
  if (manufacturer && link && android_store?.includes(manufacturer)) return () => openAddress(link)
  return isSecure(files) ? () => void installPackage(files) : null
}

/** A newer version; `open` leads to it, unless the back-end names no safe place. */
export interface Release {
  version: string
  open: (() => void) | null
}

/** Null: this is the newest version. Undefined: nobody knows. */
export async function newerVersion(more: Params = {}): Promise<Release | null | undefined> {
  if (!isIos() && !isAndroid()) return undefined
  await phone.ready
  const params = { librarynumber: store.theme_color?.library_num, platformtype: isTablet() ? 8 : 1, ...more }
  const [installed, answer] = await Promise.all([
    phone.appVersion(),
    send<{ data?: Versions }>({ url: `${settings.office}api/v1/projecturl/findapp`, params }).catch(() => null),
  ])
  const versions = answer?.data
  if (!versions) return undefined
  const version = (isIos() ? versions.ioscontent : versions.content) ?? ''
  return isNewer(version, installed) ? { version, open: wayTo(versions) } : null
}

/** Offers a newer version; a quiet check says nothing when there is none. */
export async function getVersion(quiet = true) {
  const release = await newerVersion()
  // Who asks hears of it, though there may be no safe place to get it from.
  if (release && (release.open || !quiet)) {
    const found = readText('lang') === 'zh' ? '发现新版本:V' : 'New version found:V'
    await phone.alert(found + release.version, { button: 'Yes' })
    release.open?.()
  } else if (release === null && !quiet) phone.shortToast('已是最新版本')
}
