import { phone } from '@/platform'
import { settings } from '@/settings'
import { $httpsencrypt, appStatus, memberId, succeeded, type ClientReply, type Manner, type Params } from '../clients'
import { readable } from '../clients/codec'
import { getClientip, getLatlon, getSebeihao, isFresh, isStale } from '../phone/device'
import { $cardToast, covered, say } from '../feedback'
import { isAndroid } from '@/platform/kind'
import { $getParameter } from '../navigation/parameters'
import { $t } from '../language/messages'
import { $alertError, $alertPermissionTip, $alertTip } from '../phone/permissions'
import { currentPath } from '../navigation/router'
import { boundLibrary, store } from '../store'
import type { Id, Lang } from '../store/types'
import { isTablet, visit } from '../navigation/visit'

/** What a screen asks for; the rest of the request is known here. */
export interface ResourceRequest {
  model: string
  filetype: 'File' | 'Image' | 'Audio' | 'Video'
  id: Id
  /** What the reader did, as the back-end counts it. */
  type1: number
  /** The pressed button. */
  name?: string
  lang?: Lang | 'en'
  isshowpdf?: unknown
  ztisfree?: unknown
  priceclass_id?: unknown
  libidarr?: unknown
}

const hidden = '20231227'
const released = () => appStatus() === '2'

function place({ isshowpdf, priceclass_id, libidarr }: Pick<ResourceRequest, 'isshowpdf' | 'priceclass_id' | 'libidarr'>): Params {
  return {
    isshowpdf: isshowpdf || 2,
    priceclass_id: priceclass_id || $getParameter(),
    menu_id: visit.$menuId,
    libidarr: libidarr || '',
    member_id: memberId(),
    wificode: store.wificode,
    network: store.network,
  }
}

/** Whether the device is known well enough to ask; if not, the reader is told what to do. */
function knowsDevice(): boolean {
  if (!released() || store.uuid) return true
  if (isAndroid() && phone.permission('phone') !== 'granted') {
    $alertPermissionTip(store.lang === 'mn' ? $t('m.phone_type') : '电话状态或通话状态', 'phone')
    return false
  }
  $cardToast('', false)
  void getSebeihao(false)
  say({
    mn: 'ᠲᠥᠬᠥᠭᠡᠷᠦᠮᠵᠢ\u202Fᠶᠢᠨ ᠵᠠᠩᠭᠢ\u202Fᠶᠢ ᠰᠢᠯᠭᠠᠨ ᠪᠠᠲᠤᠯᠠᠵᠤ ᠪᠠᠶᠢᠨ\u180Eᠠ ᠂ ᠪᠠᠭ\u180Eᠠ ᠬᠦᠯᠢᠶᠡᠭᠡᠳ ᠲᠠᠬᠢᠨ ᠲᠤᠷᠰᠢᠭᠠᠷᠠᠢ ᠃',
    zh: '设备信息正在校验中，请稍后再试。',
  }, 1000)
  return false
}

/** A phone waits for a fresh position; a tablet asks with the one it has. */
async function knowsPosition(): Promise<boolean> {
  if (isTablet()) {
    if (isStale()) void getLatlon()
    return true
  }
  if (!released() || isFresh()) return true
  visit.accumulation = 0
  void getClientip()
  return Boolean(await getLatlon($alertError))
}

/** Null when the reader has been told why there is nothing to open. */
export type Resource<T> = T | null

function told<T>(reply: ClientReply<T>): Resource<T> {
  if (succeeded(reply) && reply.data) return reply.data
  if (succeeded(reply)) say({ mn: $t('m.Nodata'), zh: '暂无数据' })
  return null
}

/**
 * Asks for the addresses of an item's files, pictures, sound or film. They come encrypted:
 * `readable` opens one just before its use.
 */
export async function $getResources<T = string>({ model, filetype, id, type1, name, lang, ztisfree, ...request }: ResourceRequest, manner?: Manner): Promise<Resource<T>> {
  if (released() && phone.permission('location') === 'denied') {
    $alertTip()
    return null
  }
  if (!knowsDevice() || !await knowsPosition()) return null
  return told(await $httpsencrypt.post<T>('api/web/v3/resources/resourcesdata', {
    terminal: visit.$terminal,
    model,
    filetype,
    quality: 'Original',
    level: filetype === 'File' ? settings.fileLevel : settings.mediaLevel,
    library_id: boundLibrary() || null,
    lang: lang ?? store.lang,
    id,
    ztisfree: ztisfree || 2,
    ...place(request),
    appterminallx: released() ? store.appterminallx : hidden,
    type1,
    path: currentPath(),
    name: name ?? '',
    ls: 'news',
  }, manner))
}

/** The address that a press asks for, ready to use: none for a reader who has gone on meanwhile. */
export async function askAddress(request: ResourceRequest): Promise<string> {
  const [address, here] = await covered(() => $getResources(request), 12_000)
  return here ? readable(address) : ''
}

export interface DirectoryRequest {
  library_id: Id
  /** 1 book, 2 periodical */
  type: 1 | 2
  book_id: Id
  isshowpdf?: unknown
  priceclass_id?: unknown
  libidarr?: unknown
}

/** The catalogue of a book or periodical whose entries have files. */
export async function $getDirectoryResources<T>({ library_id, type, book_id, ...request }: DirectoryRequest): Promise<Resource<T>> {
  return told(await $httpsencrypt.post<T>('api/web/v3/directory/newindexpdf', { library_id, type, book_id, ...place(request) }))
}
