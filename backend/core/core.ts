/*
 * Answers the calls that concern the platform as a whole: which library this is, its menu,
 * regions, shared links, picture addresses and the newest version. Most endpoints pass on
 * constants from neighbouring modules. Shares and the release are kept per world, so they are
 * reached by calling their state with the world of the call. A share goes through addShare, which
 * hands out its ids, then findShare, which opens it by the id in the link, and reportShare, which
 * marks it by the other id.
 */
import { settings } from '@/settings'
import { libraries, libraryOf, linkedLibraries } from './libraries'
import { guestOrMember } from '../member/members'
import { regions } from './regions'
import { Media, number, paged, refuse, text, type Call, type Endpoint, type Endpoints } from '../endpoint'
import { iconSheet } from '../icons'
import { isForVip, menuOf } from './menu'
import { isPicture } from '../made/pictures'
import { unseal } from '../protocol'
import { records } from './records'
import { state } from '../world'

/**
 * Each share has two ids, and which one a call means depends on the endpoint: findShare compares
 * with share_url_id, reportShare with share_id.
 */
interface Share extends Record<string, unknown> {
  share_id: number
  /** What a share link carries. */
  share_url_id: number
  /** The query of the shared screen: encoded JSON of a text of pairs. */
  urlother: string
}

/**
 * The two ids stay 6700 apart: link 7001 belongs to share 301.
 */
const shared = (share_url_id: number, query: string): Share =>
  ({ share_id: share_url_id - 6700, share_url_id, urlother: encodeURIComponent(JSON.stringify(query)) })

/**
 * Every world starts with these two; the first has a menu_id that the check for VIP entries does
 * not match, the second one that it does.
 */
const shares = state(() => [
  shared(7001, 'id=1&library_id=28&app_library_id=28&priceclass_id=&menu_id=132&mode_version=gbt&urlSource=2&urlSourceDet=fx2'),
  // From a menu entry that only VIP members may open.
  shared(7002, 'id=12&library_id=28&app_library_id=28&priceclass_id=5&menu_id=1205&mode_version=gbt&urlSource=2&urlSourceDet=fx1'),
])

const addShare: Endpoint = ({ params, world }) => {
  // With the two initial shares the next link id is 7003 and its share_id 303. Counting by length
  // keeps ids unique only as long as no share is removed.
  const all = shares(world)
  // The order matters: the caller's fields come first, so that they cannot replace the ids. The
  // query is stored as sent and must already have the encoding that shared makes, because
  // findShare takes it apart.
  const share = { ...params, ...shared(7001 + all.length, ''), urlother: text(params.urlother) }
  all.push(share)
  return { share_id: share.share_id, share_url_id: share.share_url_id }
}

/** The stored query, or false when the content is for VIP members and the reader is none. */
function findShare(call: Call) {
  // The parameter is called share_id but holds the id from the link.
  const share = shares(call.world).find(({ share_url_id }) => share_url_id === number(call.params.share_id))
  if (!share) throw refuse({ mn: 'ᠬᠤᠪᠢᠶᠠᠯᠴᠠᠭᠰᠠᠨ ᠠᠭᠤᠯᠭ\u180Eᠠ ᠦᠭᠡᠢ ᠪᠣᠯᠤᠭᠰᠠᠨ', zh: '分享的内容已不存在' }, 400)
  // Undoes the encoding from the outside in: first the URI escapes, then the JSON, which leaves a
  // plain text of pairs.
  const menu = new URLSearchParams(JSON.parse(decodeURIComponent(share.urlother))).get('menu_id')
  // The reader is looked up only if the menu entry is for VIP members. For link 7002 the entry is
  // 1205, so a guest gets false, while a member with is_vip 2 gets the query.
  return isForVip(menu) && guestOrMember(call)?.is_vip !== 2 ? false : share.urlother
}

const reportShare: Endpoint = ({ params, world }) => {
  const share = shares(world).find(({ share_id }) => share_id === number(params.share_id))
  // An unknown id is passed over, and the answer is null either way.
  if (share) share.status = number(params.status)
  return null
}

/** Pairs of the screens that may be shared, in both languages. */
const sharePaths = `/BookInfo /zhBookInfo /PictureBooksDetails /PeriodicalList /zhPeriodicalList /MagazineInfo /zhPeriodicalInfo
  /PaperInfo /zhMagazineInfo /paperDetails /paperDetailsZh /NewspapersInfor /NewspapersInforZh /AuthorDetailz /zhAuthorDetail
  /ListenFolkSong /ListenFolkSongZh /AudioCardDetails /FolkIntroduction /FolkIntroductionZh /AudioReadDetails /AudioReadDetailsZh
  /BookTopicsDetails /BookTopicsDetailsZh /VideoCardDetails /albumDetailsMn /albumDetailsZh /Audition /Audition_zh
  /readbookactivityDetails /readbookactivityDetailsZh /articledeailmn /Zharticledeail /mtidingsdetail /ztidingsdetail /Slogan /Slogan_zh /GloriousMoment /GloriousMoment_zh
  /InforGloriousYears /InforGloriousYears_zh /InforCharacter /InforCharacter_zh
  /hospitalDetails /hospitalDetailsZh /doctorDetails /doctorDetailsZh /drugDetails /drugDetailsZh /goodsDetails /goodsDetailsZh`.split(/\s+/)

/** A picture's address runs out; nobody renews what never was there. */
const renewAddress: Endpoint = ({ params }) => {
  // A text that opens with a bracket is taken as sealed and unsealed first; then host and query
  // are cut off, so that only the path is compared.
  const url = text(params.url)
  // A page knows its pictures by their whole address.
  const [address = ''] = (url.startsWith('[') ? text(unseal(url)) : url).replace(/^https?:\/\/[^/]+/, '').split('?')
  return isPicture(address) ? address : ''
}

/** The newest version. POST __release {"content": "9.0.0", "android_store": ["huawei"]} publishes one that is newer. */
const release = state(() => ({
  ioscontent: settings.version, content: settings.version, remark: 'https://store.library.example/ios', files: 'https://store.library.example/library.apk', android_store: [] as string[],
}))

/**
 * Keys that end in a slash read the remainder of the address from params.rest. The device list for
 * library 28 names the device that one menu entry admits. Publishing a release writes the
 * parameters into the world's own record, so the next findapp call shows them.
 */
export const core: Endpoints = {
  'api/base/v1/appios/info/': () => ({ status: 2 }),
  'api/base/v1/appios/iconlink': () => `${settings.backend}assets/icons.css`,
  'api/base/v1/appios/pathlist': () => sharePaths,
  'api/base/v3/appios/parmpathlist': () => sharePaths.slice(0, 4).join(','),
  'assets/icons.css': async () => new Media('text/css; charset=utf-8', await iconSheet()),

  'api/web/v1/library/search/': ({ params }) => {
    // Compares the ten-digit number as text, whereas the finds endpoint below takes a library_id.
    // An unknown number is refused here; an unknown id there yields an empty object.
    const library = libraries.find((known) => known.number === text(params.rest))
    if (!library) throw refuse({ mn: 'ᠨᠣᠮ\u202Fᠤᠨ ᠰᠠᠩ ᠣᠯᠳᠠᠭᠰᠠᠨ ᠦᠭᠡᠢ', zh: '没有找到这个图书馆' }, 400)
    return library
  },
  'api/web/v1/library/finds/': ({ params }) => libraryOf(params.rest) ?? {},
  'api/web/v1/nationallibrary/index': ({ params }) => paged(linkedLibraries, params),
  'api/web/v1/appindex/clientip': () => '10.28.0.15',
  'api/web/v3/blackwhite/index': ({ params }) => (number(params.library_id) === 28 ? ['lent-device-1', 'lent-device-2'] : []),
  'api/web/v3/appmenu/treeindex': ({ params }) => menuOf(number(params.library_id), number(params.terminal)),
  'api/web/v3/appindex/appverlang': () => [
    { id: 'gbt', name: '标准版', dis: false, child: [{ id: 'mn', name: 'ᠮᠣᠩᠭᠣᠯ', dis: false }, { id: 'zh', name: '中文', dis: false }] },
    { id: 'cld', name: '少儿版', dis: false, child: [{ id: 'mn', name: 'ᠮᠣᠩᠭᠣᠯ', dis: true }, { id: 'zh', name: '中文', dis: false }] },
  ],
  'api/base/v1/region/treelist': () => regions,
  'api/web/v3/resources/resourcesredata': renewAddress,

  '__records': ({ world }) => ({ ...records(world), shares: shares(world) }),
  'api/base/v3/appshare/add': addShare,
  'api/base/v3/appshare/find': findShare,
  'api/base/v1/appshare/edit': reportShare,

  'office/api/v1/projecturl/findapp': ({ world }) => release(world),
  '__release': ({ params, world }) => Object.assign(release(world), params),
}
