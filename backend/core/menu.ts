import type { MenuAccessRule, MenuItem } from '@/core/store/types'
import { priceClasses } from './priceClasses'
import { banner, tile } from '../made/pictures'
import { seal } from '../protocol'

/** Where an entry stands on the homes; the whole table is in the application's menu. */
const place = { strip: 1, review: 2, tabs: 3, tablet: 4, tiles: 5, awards: 6, banner: 7, audio: 8, newBooks: 9, viewed: 10 } as const
/**
 * The tiles share the number 4 with the tablet place of the standard edition. Only the version of
 * an item, 2 here and 1 there, tells them apart.
 */
const childPlace = { tabs: 3, tiles: 4 } as const

/**
 * Mongolian stands first and Chinese second. itemOf and sideOf rely on that order when they
 * subtract 2 from the language number to get an index.
 */
type Pair = [mn: string, zh: string]

/**
 * The short form in which menus are written. It is stated once for both languages, and itemOf
 * expands it into a full menu item for one of them.
 */
interface Entry {
  /** An edition whose name is missing does without the entry. */
  names: Pair
  /** Routes of the two editions; one address for both. */
  paths?: Pair | string
  /**
   * The query of the screen. itemOf turns it into a list of pairs, so { type: 1 } becomes one
   * element with key 'type' and val 1.
   */
  with?: Record<string, unknown>
  /**
   * Entries one level down. They are filtered by language again, so a child can be missing on one
   * side while its parent is there.
   */
  sub?: Entry[]
  /** How many of its kind fill a row. */
  perRow?: number
  /**
   * Fields that replace the defaults of itemOf, since they are spread last. The rare books use it
   * to carry the fixed id 1205 and is_vip 2 wherever they appear.
   */
  more?: Partial<MenuItem>
}

/**
 * Finds entries by their Chinese name and returns them in the order of the names asked for, not in
 * that of the list. A name that matches nothing adds nothing and raises no error, so renaming an
 * entry silently drops it from the places that pick it.
 */
const pick = (entries: Entry[], ...zh: string[]) => zh.flatMap((name) => entries.filter(({ names }) => names[1] === name))

const { electronic, rare, children, classics, listening, folkVideos, periodicals, newspapers, papers, tales, albums } = priceClasses

/** Shares entries out to rows of so many each, so that every row is full. */
const inRows = (entries: Entry[], ...rows: number[]): Entry[] => {
  // Each size is repeated as often as it is large: rows 3, 3, 2 become 3, 3, 3, 3, 3, 3, 2, 2, one
  // number for each of eight entries. The rows must therefore add up to the number of entries.
  const sizes = rows.flatMap((size) => Array<number>(size).fill(size))
  // Copies the entries, so one that was picked from another list keeps its own width there.
  // Entries beyond the last row fall back to pairs.
  return entries.map((entry, index) => ({ ...entry, perRow: sizes[index] ?? 2 }))
}

/**
 * The position of library 28 in the same pairing as its record, with the longitude in lat. A value
 * of 111 could not be a latitude, which ends at 90.
 */
const here = { lat: 111.7519, lon: 40.8414, range: 30000 }
/**
 * More than seven degrees of latitude away from the point above, so the two ranges of 30
 * kilometres cannot overlap.
 */
const farAway = { lat: 106.9176, lon: 47.9188, range: 30000 }
/** What this device may see depends on where it is and what the library knows of it. */
const limited = (...lib: MenuAccessRule[]): Partial<MenuItem> => ({ sharetype: 'ip,position', isfhidcard: 1, lib })

// Every level has a multiple of four entries: a tablet held sideways shows four in a row.

const shelves: Entry[] = inRows([
  { names: ['ᠪᠦᠬᠦ ᠨᠣᠮ', '全部图书'], paths: ['/Books', '/zhBookList'], with: { type: 1 } },
  { names: ['ᠴᠠᠬᠢᠮ ᠨᠣᠮ', '电子书'], paths: ['/BookSideView', '/zhBookSideView'], with: { priceclass_id: electronic.id } },
  { names: ['ᠤᠷᠠᠨ ᠵᠣᠬᠢᠶᠠᠯ', '文学'], paths: ['/BookLisGongGong', '/zhBookLisGongGong'], with: { category_id: 11 } },
  { names: ['ᠲᠡᠦᠬᠡ ᠰᠣᠶᠣᠯ', '历史文化'], paths: ['/BookLisGongGong', '/zhBookLisGongGong'], with: { category_id: 12 } },
  { names: ['ᠬᠡᠦᠬᠡᠳ\u202Fᠦᠨ ᠨᠣᠮ', '少儿读物'], paths: ['/BookLisGongGong', '/zhBookLisGongGong'], with: { category_id: 16 } },
  { names: ['ᠰᠣᠩᠭᠣᠳᠠᠭ ᠪᠦᠲᠦᠭᠡᠯ', '经典名著'], paths: ['/BookSideView', '/zhBookSideView'], with: { priceclass_id: classics.id } },
  { names: ['ᠬᠣᠪᠤᠷ ᠨᠣᠮ', '珍本文献'], paths: ['/BookSideView', '/zhBookSideView'], with: { priceclass_id: rare.id }, more: { index_ids: 1205, is_vip: 2 } },
  { names: ['ᠡᠮᠨᠡᠯᠭᠡ\u202Fᠶᠢᠨ ᠨᠣᠮ', '蒙医书籍'], paths: ['/BookMedList', '/BookMedListZh'], with: { library_num: '1000000031', category_id: 15 } },
  { names: ['ᠬᠥᠮᠦᠰ', '人物'], sub: [
    { names: ['ᠵᠣᠬᠢᠶᠠᠭᠴᠢ', '作者'], paths: ['/AuthorListNew', '/zhAuthorListNew'], with: { type: 1 }, perRow: 2 },
    { names: ['ᠳᠠᠭᠤᠴᠢ', '艺术家'], paths: ['/AuthorListNew', '/zhAuthorListNew'], with: { type: 2 }, perRow: 2 },
    { names: ['ᠡᠮᠴᠢ', '医生'], paths: ['/doctorList', '/doctorListZh'], perRow: 2 },
    { names: ['ᠰᠢᠭᠦᠭᠴᠢ', '评委'], paths: ['/specialistindex', '/specialistindexZh'], perRow: 2 },
  ] },
  { names: ['ᠵᠠᠩᠭᠢᠯᠠᠭ\u180Eᠠ\u202Fᠶᠢᠨ ᠦᠭᠡ', '关键词'], paths: ['/keywordIndex', '/keywordIndexZh'], with: { type: 1 } },
  { names: ['ᠭᠠᠷᠴᠠᠭ', '目录数据库'], paths: ['/Catalogue', '/CatalogueZh'], with: { type: 0 } },
  { names: ['ᠰᠠᠩ ᠳᠣᠲᠣᠷ\u180Eᠠ', '馆内专享'], paths: ['/BookSideView', '/zhBookSideView'], with: { priceclass_id: rare.id }, more: limited({ sharetype: 'ip,position', ipwhite: ['10.28.0.15'], ...here }) },
], 2, 2, 2, 3, 3)

/**
 * No width is given, so these four stand in pairs by the default of itemOf. The strip and the
 * review menu pick from them by name.
 */
const reading: Entry[] = [
  { names: ['ᠰᠡᠳᠬᠦᠯ', '杂志'], paths: ['/newslist', '/zhMagazineList'], with: { type: 1 } },
  { names: ['ᠰᠡᠳᠬᠦᠯ\u202Fᠦᠨ ᠬᠤᠭᠤᠴᠠᠭ\u180Eᠠ', '期刊'], paths: ['/PeriodicalList', '/zhPeriodicalList'], with: { priceclass_id: periodicals.id } },
  { names: ['ᠰᠣᠨᠢᠨ', '报刊'], paths: ['/classIndex', '/classIndexZh'], with: { priceclass_id: newspapers.id } },
  { names: ['ᠥᠭᠦᠯᠡᠯ', '论文'], paths: ['/paperList', '/paperListZh'], with: { type: 4, priceclass_id: papers.id } },
]

/**
 * Four of these also appear elsewhere through pick: 听书 and 民歌 in the strip, 听书 and 乌力格尔 among the
 * tiles, 朗诵 among the activities.
 */
const listeningRooms: Entry[] = [
  { names: ['ᠳᠠᠭᠤᠲᠤ ᠨᠣᠮ', '有声书'], paths: ['/BSound', '/BSound_zh'], with: { isaudiobook: 2 } },
  { names: ['ᠰᠣᠨᠣᠰᠳᠠᠭ ᠨᠣᠮ', '听书'], paths: ['/AudioRead', '/AudioReadZh'], with: { read_type: 2, classify_id: 60, priceclass_id: listening.id } },
  { names: ['ᠠᠷᠠᠳ\u202Fᠤᠨ ᠳᠠᠭᠤᠤ', '民歌'], paths: ['/FolkSong', '/FolkSongZh'], with: { classify_id: 141 } },
  { names: ['ᠦᠯᠢᠭᠡᠷ', '乌力格尔'], paths: ['/Uliger', '/UligerZh'], with: { classify_id: 251, priceclass_id: tales.id } },
  { names: ['ᠵᠣᠬᠢᠶᠠᠮᠠᠯ ᠳᠠᠭᠤᠤ', '创作歌曲'], paths: ['/ComposeSongs', '/ComposeSongsZh'], with: { classify_id: 241 } },
  { names: ['ᠠᠷᠠᠳ\u202Fᠤᠨ ᠬᠥᠭᠵᠢᠮ', '民族器乐'], paths: ['/FolkMusic', '/FolkMusicZh'], with: { type: 1 } },
  { names: ['ᠷᠠᠳᠢᠣ\u180B', '广播电台'], paths: ['/radistationMn', '/radistationZh'] },
  { names: ['ᠤᠶᠠᠩᠭᠠᠯᠠᠯ', '朗诵'], paths: ['/Materialclassification', '/MaterialClassification_zh'], with: { type: 1 } },
]

/**
 * The strip picks 视频 from here; the ids of the price classes are read from their own table, so
 * they need no change here when that table changes.
 */
const watching: Entry[] = [
  { names: ['ᠸᠢᠳᠢᠣ\u180B', '视频'], paths: ['/BookTopics', '/BookTopicsZh'], with: { pid: folkVideos.id, custom_id: 90, cid: 120 } },
  { names: ['ᠳᠠᠭᠤᠨ ᠰᠢᠩᠭᠡᠭᠡᠯᠲᠡ', '音频'], paths: ['/audiolist', '/zhaudiolist'], with: { pid: folkVideos.id } },
  { names: ['ᠳᠦᠷᠰᠦ ᠰᠢᠩᠭᠡᠭᠡᠯᠲᠡ', '音像制品'], paths: ['/AlbumMn', '/AlbumZh'], with: { priceclass_id: albums.id } },
  { names: ['ᠵᠢᠷᠤᠭ', '绘画'], paths: ['/painting', '/zhpainting'], with: { priceclass_id: priceClasses.paintings.id } },
]

/**
 * Eight entries in rows of 3, 3 and 2. The review menu picks 谚语 and 谜语 from this list.
 */
const knowledge: Entry[] = inRows([
  { names: ['ᠵᠦᠢᠷ ᠰᠡᠴᠡᠨ ᠦᠭᠡ', '谚语'], paths: ['/proverb', '/proverbZh'], with: { class_id: 152 } },
  { names: ['ᠣᠨᠢᠰᠤᠭ\u180Eᠠ', '谜语'], paths: ['/riddle', '/riddleZh'], with: { class_id: 153 } },
  { names: ['ᠬᠣᠣᠰ ᠤᠶᠠᠩᠭ\u180Eᠠ', '对联'], paths: ['/couplet', '/coupletZh'], with: { class_id: 151 } },
  { names: ['ᠮᠡᠳᠡᠯᠭᠡ\u202Fᠶᠢᠨ ᠬᠥᠮᠥᠷᠭᠡ', '知识题库'], paths: ['/questionBank', '/questionBankZh'], with: { type: 1 } },
  { names: ['ᠲᠣᠯᠢ', '词典'], paths: ['/translate', '/translateZh'], with: { type: 1 } },
  { names: ['ᠣᠶᠣᠨ ᠣᠷᠴᠢᠭᠤᠯᠭ\u180Eᠠ', '智能翻译'], paths: ['/IntTranslationMn', '/IntTranslationZh'] },
  { names: ['ᠪᠦᠬᠦ ᠪᠢᠴᠢᠭ\u202Fᠡᠴᠡ ᠬᠠᠶᠢᠬᠤ', '历史人物'], paths: ['/FullTextSearchMn', '/Character_zh'] },
  { names: ['ᠨᠠᠮ ᠪᠠᠶᠢᠭᠤᠯᠤᠭᠳᠠᠭᠰᠠᠨ ᠪᠠᠶᠠᠷ', '党史学习'], paths: ['/Party_index', '/Party_index_zh'] },
], 3, 3, 2)

const medicine: Entry[] = inRows([
  { names: ['ᠡᠮᠨᠡᠯᠭᠡ', '医院'], paths: ['/hospitalList', '/hospitalListZh'] },
  { names: ['ᠰᠠᠯᠪᠤᠷᠢ', '科室'], paths: ['/keshiList', '/keshiListZh'] },
  { names: ['ᠡᠮᠴᠢ', '医生'], paths: ['/doctorList', '/doctorListZh'] },
  { names: ['ᠡᠮ', '药品'], paths: ['/drugList', '/drugListZh'] },
  { names: ['ᠵᠣᠷ', '方剂'], paths: ['/prescriptionList', '/prescriptionListZh'] },
  { names: ['ᠡᠪᠡᠳᠴᠢᠨ', '疾病'], paths: ['/DiseaseBankList', '/DiseaseBankListZh'] },
  { names: ['ᠡᠪᠡᠳᠴᠢᠨ\u202Fᠦ ᠢᠯᠡᠷᠡᠯ', '症状'], paths: ['/SymptomLibraryList', '/SymptomLibraryListZh'] },
  { names: ['ᠵᠠᠰᠠᠯ', '疗法'], paths: ['/TreatmentList', '/TreatmentListZh'] },
], 3, 3, 2)

/**
 * The picked 朗诵 is the sixth of eight, so it opens the last row of three. In its own list it keeps
 * the default width of two.
 */
const together: Entry[] = inRows([
  { names: ['ᠨᠣᠮ ᠤᠩᠰᠢᠯᠭ\u180Eᠠ', '读书活动'], paths: ['/readbookactivity', '/readbookactivityZh'], with: { type: 1 } },
  { names: ['ᠨᠠᠶᠢᠷᠠᠭᠤᠯᠤᠯ', '征文'], paths: ['/articleindex', '/articleindexZh'], with: { type: 1 } },
  { names: ['ᠰᠢᠨ\u180Eᠡ ᠬᠥᠳᠡᠯᠦᠯ', '赛事介绍'], paths: ['/eventindex', '/eventindexZh'], with: { type: 1 } },
  { names: ['ᠥᠩᠭᠡᠷᠡᠭᠰᠡᠨ ᠤᠷᠤᠯᠳᠤᠭᠠᠨ', '往期赛事'], paths: ['/oldeventindex', '/oldeventindexZh'], with: { type: 1 } },
  { names: ['ᠰᠢᠭᠦᠭᠴᠢ', '评委'], paths: ['/specialistindex', '/specialistindexZh'], with: { type: 1 } },
  ...pick(listeningRooms, '朗诵'),
  { names: ['ᠤᠶᠠᠩᠭᠠᠯᠠᠭᠰᠠᠨ ᠪᠦᠲᠦᠭᠡᠯ', '朗诵作品'], paths: ['/Drafts', '/Drafts_zh'] },
  { names: ['ᠰᠠᠨᠠᠯ ᠭᠣᠮᠣᠳᠠᠯ', '意见反馈'], paths: ['/FeedBack', '/zhFeedBack'] },
], 2, 3, 3)

const shop: Entry[] = [
  { names: ['ᠨᠣᠮ\u202Fᠤᠨ ᠳᠡᠯᠭᠡᠭᠦᠷ', '图书商城'], paths: ['/ShoppingMall', '/ShoppingMallZh'], with: { library_lx: 4, library_id: 28 } },
  { names: ['ᠪᠠᠷᠠᠭ\u180Eᠠ', '文创商品'], paths: ['/goodsIndex', '/goodsIndexZh'], with: { library_id: 28 } },
  { names: ['ᠰᠠᠭᠰᠤ', '购物车'], paths: ['/ShoppingCart', '/ShoppingCartZh'] },
  { names: ['ᠵᠠᠬᠢᠶᠠᠯᠠᠭ\u180Eᠠ', '我的订单'], paths: ['/myOrder', '/myOrderZh'] },
]

/** Not for everyone, and not from everywhere. */
const byAccess: Entry[] = [
  { names: ['ᠤᠯᠠᠭᠠᠨᠪᠠᠭᠠᠲᠤᠷ', '乌兰巴托分馆'], paths: ['/Books', '/zhBookList'], with: { type: 1 }, more: limited({ sharetype: 'position', ...farAway }) },
  { names: ['ᠵᠢᠭᠡᠯᠡᠭᠰᠡᠨ ᠲᠥᠬᠥᠭᠡᠷᠦᠮᠵᠢ', '外借设备'], paths: ['/Books', '/zhBookList'], with: { type: 1 }, more: limited({ sharetype: 'device', devicewhite: ['lent-device-1'] }) },
]

/**
 * The first entry leads out of the application: its one address serves both languages, and islink
 * 2 replaces the default 1. Since its path does not begin with a slash, menuVisits leaves it out.
 */
const links: Entry[] = [
  { names: ['ᠤᠯᠤᠰ\u202Fᠤᠨ ᠨᠣᠮ\u202Fᠤᠨ ᠰᠠᠩ', '国家图书馆'], paths: 'https://www.nlc.cn/', more: { islink: 2 } },
  { names: ['ᠨᠣᠮ\u202Fᠤᠨ ᠰᠠᠩ\u202Fᠤᠳ', '全国图书馆'], paths: ['/librarylistmn', '/librarylist'] },
  { names: ['ᠲᠠᠨᠢᠯᠴᠠᠭᠤᠯᠭ\u180Eᠠ', '馆藏简介'], paths: ['/introductionM', '/introductionZ'] },
]

/**
 * Twelve entries fill the rows 1, 2, 3, 2, 2 and 2. Those with limited access follow outside that
 * count, so the full rows stay whole when a device may not see them. The order matters to others:
 * the tablet home takes the first eight and the simple menu the first six.
 */
const rooms: Entry[] = [
  ...inRows([
    { names: ['ᠨᠣᠮ ᠪᠢᠴᠢᠭ', '书籍文献'], sub: shelves },
    { names: ['ᠰᠣᠨᠢᠨ ᠰᠡᠳᠬᠦᠯ', '报刊论文'], sub: reading },
    { names: ['ᠰᠣᠨᠣᠰᠬᠤ', '听书听歌'], sub: listeningRooms },
    { names: ['ᠦᠵᠡᠬᠦ', '视频图像'], sub: watching },
    { names: ['ᠮᠡᠳᠡᠯᠭᠡ', '文化知识'], sub: knowledge },
    { names: ['ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ', '蒙医药'], sub: medicine },
    { names: ['ᠬᠥᠳᠡᠯᠭᠡᠭᠡᠨ', '活动'], sub: together },
    { names: ['ᠳᠡᠯᠭᠡᠭᠦᠷ', '商城'], sub: shop },
    ...links,
    { names: ['ᠮᠡᠳᠡᠭᠡ', '动态'], paths: ['/mtidingslist', '/ztidingslist'], with: { priceclass_id: electronic.id } },
  ], 1, 2, 3, 2, 2, 2),
  ...byAccess,
]

/**
 * What stands at each place of the standard edition; the type demands a list for every place.
 * Entries with a name and no path serve as mere headings. simpleMenu takes tabs by position, the
 * first, the third and the fifth onwards, so a tab added in between changes the menu of the other
 * library too.
 */
const standard: Record<keyof typeof place, Entry[]> = {
  strip: [
    { names: ['ᠨᠣᠮ', '图书'], paths: ['/BookLisGongGong', '/zhBookLisGongGong'], with: { type: 1 } },
    ...pick(reading, '杂志', '报刊'),
    ...pick(listeningRooms, '听书', '民歌'),
    ...pick(watching, '视频'),
    { names: ['ᠳᠡᠯᠭᠡᠭᠦᠷ', '商城'], paths: ['/ShoppingMall', '/ShoppingMallZh'], with: { library_lx: 4, library_id: 28 } },
  ],
  // What remains of the library while a version is in review.
  review: [{ names: ['ᠬᠢᠨᠠᠬᠤ', '审核'], paths: ['/examineMenuMn', '/examineMenuZh'], sub: [...shelves.slice(0, -1), ...pick(reading, '杂志', '论文'), ...pick(knowledge, '谚语', '谜语')] }],
  tabs: [
    { names: ['ᠡᠬᠢ ᠨᠢᠭᠤᠷ', '首页'], paths: ['/', '/zh'], more: { icon: 'iconshouye' } },
    { names: ['ᠡᠬᠢ ᠰᠤᠷᠪᠤᠯᠵᠢ', '资源库'], paths: ['/ClassicalList', '/zhClassicalList'], sub: rooms, more: { icon: 'iconfenlei2' } },
    { names: ['ᠨᠣᠮ', '图书'], paths: ['/Books', '/zhBookList'], with: { type: 1 }, more: { icon: 'iconshuming' } },
    { names: ['ᠴᠠᠬᠢᠮ ᠨᠣᠮ', '电子书'], paths: ['/BookElectron', '/zhBookElectron'], with: { priceclass_id: electronic.id }, more: { icon: 'iconyuedushu' } },
    { names: ['ᠮᠢᠨᠦ ᠲᠤᠬᠠᠢ', '我的'], paths: ['/personal', '/zhPersonal'], more: { icon: 'iconguanyuwo' } },
  ],
  tablet: [...rooms.slice(0, 8), ...pick(shelves, '珍本文献')],
  tiles: inRows([
    ...pick(shelves, '电子书'),
    ...pick(listeningRooms, '听书', '乌力格尔'),
    ...pick(rooms, '蒙医药', '文化知识', '活动'),
    ...pick(shelves, '珍本文献'),
    ...pick(links, '国家图书馆'),
  ], 1, 2, 3, 2),
  awards: [{ names: ['ᠱᠠᠩᠨᠠᠯ\u202Fᠤᠨ ᠲᠥᠷᠥᠯ', '获奖图书'] }],
  banner: [{ names: ['ᠵᠠᠷᠯᠠᠯ', '横幅'] }],
  audio: [{ names: ['ᠰᠢᠯᠢᠳᠡᠭ ᠰᠣᠩᠭᠣᠮᠠᠯ', '精选音频'] }],
  newBooks: [{ names: ['ᠰᠢᠨ\u180Eᠡ ᠨᠣᠮ', '精品书籍'] }],
  viewed: [{ names: ['ᠦᠵᠡᠭᠰᠡᠨ ᠲᠡᠮᠳᠡᠭᠯᠡᠯ', '我浏览过的'] }],
}

/**
 * The Mongolian names are empty because this edition is built for Chinese only. The ids in the
 * last group refer to the class trees: 31, 34, 35 and 36 are custom classes, 25 is an award.
 */
const childTiles: Entry[] = [
  { names: ['', '绘本'], paths: '/PictureBooks', with: { priceclass_id: children.id } },
  { names: ['', '音频'], paths: '/AudioCard', with: { classify_id: 205 } },
  { names: ['', '视频'], paths: '/VideoCard', with: { pid: folkVideos.id } },
  { names: ['', '图像'], paths: '/ImagePainting', with: { classify_id: '' } },
  { names: ['', '珍藏绘本'], paths: '/PictureBooks', with: { priceclass_id: rare.id }, more: { is_vip: 2 } },
  { names: ['', '分类'], sub: [
    { names: ['', '草原童话'], paths: '/PictureBooks', with: { priceclass_id: children.id, category_id: 16 } },
    { names: ['', '动物朋友'], paths: '/PictureBooks', with: { priceclass_id: children.id, custom_id: 34 } },
    { names: ['', '图画故事'], paths: '/PictureBooks', with: { priceclass_id: children.id, custom_id: 36 } },
    { names: ['', '双语读物'], paths: '/PictureBooks', with: { priceclass_id: children.id, custom_id: 31 } },
    { names: ['', '图册'], paths: '/PictureBooks', with: { priceclass_id: children.id, custom_id: 35 } },
    { names: ['', '获奖童书'], paths: '/PictureBooks', with: { priceclass_id: children.id, awardclass_id: 25 } },
  ] },
]

/**
 * The same tiles are used twice, as the home's grid and below the tab for classes. Each use is
 * expanded separately and so gets ids of its own.
 */
const childEdition: Record<keyof typeof childPlace, Entry[]> = {
  tabs: [
    { names: ['', '首页'], paths: '/child', more: { icon: 'iconshouye4' } },
    { names: ['', '分类'], paths: '/ClassificationChild', sub: childTiles, more: { icon: 'iconfenlei2' } },
    { names: ['', '绘本'], paths: '/PictureBooks', with: { priceclass_id: children.id }, more: { icon: 'iconhuiben' } },
    { names: ['', '音频'], paths: '/AudioCard', with: { classify_id: 205 }, more: { icon: 'icontingshu' } },
    { names: ['', '个人中心'], paths: '/Personal_child', more: { icon: 'icongerenzhongxin2' } },
  ],
  tiles: childTiles,
}

/**
 * Counts the items made so far, over all menus. It has to be declared above platformMenu, which
 * already runs itemOf while the module loads.
 */
let counted = 0

/** One entry is two items of the menu: its Mongolian and its Chinese side. */
function itemOf(entry: Entry, at: number, lang: 2 | 3, version: 1 | 2, type: number): MenuItem {
  const { names, paths = '', perRow = 2, sub = [], more } = entry
  // 0 for Mongolian and 1 for Chinese, the index into a pair.
  const side = lang - 2
  // The number is taken before the children are built, so a parent comes before its children. The
  // seven Mongolian entries of the strip get index_ids 4001 to 4007, and the first Chinese one
  // 4008. An entry added early moves the generated ids of all that follow.
  counted += 1
  // The picture depends on the position and on the width of the tile; the child edition passes 0
  // in place of the width.
  const picture = seal(tile(at, version === 2 ? 0 : perRow))
  // The fields of more must stay last, or the defaults would win and no entry could be for VIP
  // members or limited. The ids must stay above children, whose construction moves the counter on.
  // An item outside the strip and the child edition gets no img, only zyimg. Children start one
  // position after their parent, so the first child does not ask for the same position.
  return {
    index_id: 2000 + counted,
    index_ids: 4000 + counted,
    name: names[side] ?? '',
    isname: 1,
    path: typeof paths === 'string' ? paths : paths[side] ?? '',
    parameter: Object.entries(entry.with ?? {}).map(([key, val]) => ({ key, val })),
    children: sideOf(sub, lang, version, type, at + 1),
    islink: 1,
    istoxq: 1,
    listnum: 2,
    is_vip: 1,
    lang,
    version,
    type,
    // Libraries with a home of pictures show this one alone, so it bears the name.
    ...(version === 2 ? { img: picture } : type === place.strip ? { img: seal(banner(`menu/${at}-${lang}`, { [side ? 'zh' : 'mn']: names[side] }, { width: 1000, height: 340 })) } : {}),
    zyimg: picture,
    placeholder: perRow,
    sharetype: 'no',
    isfhidcard: 2,
    lib: [],
    ...more,
  }
}

/**
 * Works together with itemOf, which calls it again for the children until an entry has none.
 * Filtering comes before numbering, so an entry without a name in this language leaves no gap in
 * the positions.
 */
const sideOf = (entries: Entry[], lang: 2 | 3, version: 1 | 2, type: number, from = 0): MenuItem[] =>
  entries.filter(({ names }) => names[lang - 2]).map((entry, index) => itemOf(entry, from + index, lang, version, type))

/**
 * Expands the entries twice, Mongolian first, for the standard edition. The two sides of an entry
 * get different ids unless more fixes them.
 */
const inBoth = (entries: Entry[], type: number) => [...sideOf(entries, 2, 1, type), ...sideOf(entries, 3, 1, type)]

/**
 * All places in one flat list, told apart by lang, version and type. The notice is built as
 * Chinese to get its name and then relabelled with lang 1. Its position 7 follows the seven of the
 * strip, 0 to 6, so its banner has a name of its own.
 */
const platformMenu: MenuItem[] = [
  ...Object.entries(place).flatMap(([name, type]) => inBoth(standard[name as keyof typeof place], type)),
  ...Object.entries(childPlace).flatMap(([name, type]) => sideOf(childEdition[name as keyof typeof childPlace], 3, 2, type)),
  // For both languages: passes only where none is asked for.
  { ...itemOf({ names: ['', '公告'], paths: '/ztidingslist' }, 7, 3, 1, place.strip), lang: 1 },
]

/** Other libraries have a grid of their own and a tab bar. */
const simpleMenu: MenuItem[] = [...inBoth(rooms.slice(0, 6), place.tablet), ...inBoth([...standard.tabs.slice(0, 1), ...standard.tabs.slice(2, 3), ...standard.tabs.slice(4)], place.tabs)]

/** Three in a row; what is left over stands in pairs. */
const inThrees = (items: MenuItem[]): MenuItem[] => {
  // Chooses how many items at the end stand in pairs, by the remainder. Seven items leave 1, so
  // the last four form two pairs after one row of three; eight leave 2, so only the last two pair
  // up. A remainder of 1 needs four because a single item would stand alone.
  const paired = [0, 4, 2][items.length % 3] ?? 0
  // Copies every item down through all levels, so that the phone menu keeps its own widths. A lone
  // item is given width 2.
  return items.map((item, at) => ({ ...item, placeholder: at < items.length - paired ? 3 : 2, children: inThrees(item.children ?? []) }))
}

/** A tablet has room for more tiles in a row. */
const onTablet = (items: MenuItem[]): MenuItem[] =>
  items.map((item) => ({ ...item, placeholder: item.version === 2 ? 3 : 4, children: inThrees(item.children ?? []) }))

/**
 * Both forms of each menu are made once at load and handed out as they are. Every world shares
 * them, so code that receives a menu must not change it.
 */
const menus = new Map([28, 31].map((library_id) => {
  const items = library_id === 28 ? platformMenu : simpleMenu
  // The tablet form differs only in the widths: 4 at the top level, or 3 for the child edition,
  // and rows of three below. Ids and paths are the same as on the phone.
  return [library_id, { phone: items, tablet: onTablet(items) }]
}))

/**
 * Terminal 10 gets the tablet form, any other value the phone form. A library without a menu, such
 * as 35, gets an empty list, not an error.
 */
export const menuOf = (library_id: number, terminal = 1): MenuItem[] => menus.get(library_id)?.[terminal === 10 ? 'tablet' : 'phone'] ?? []

/**
 * Lists a tree flat, each parent before its children. The order decides the result in menuVisits,
 * where a later item with the same path replaces an earlier one: /ztidingslist ends up without a
 * query, because the notice at the very end has none.
 */
const everyItem = (items: MenuItem[]): MenuItem[] => items.flatMap((item) => [item, ...everyItem(item.children ?? [])])

/** Does the menu with this id open only for VIP members? */
export const isForVip = (menu: unknown) => everyItem(platformMenu).some(({ index_ids, is_vip }) => is_vip === 2 && String(index_ids) === String(menu))

/** Every screen that an entry leads to, with the entry's query. */
export const menuVisits = () => Object.fromEntries(everyItem(platformMenu).filter(({ path }) => path?.startsWith('/'))
  .map(({ path, parameter }) => [path, parameter?.length ? { parameter: JSON.stringify(parameter) } : {}]))
