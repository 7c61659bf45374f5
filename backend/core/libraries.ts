/*
 * Describes the libraries of the platform and a list of others that are merely linked. The full
 * records are built once at load, each from its own facts, an agreement text and a set of drawn
 * pictures, and are looked up through libraryOf or by their number. The linked ones are made from
 * pairs of names, with picture and address following from the position.
 */
import { settings } from '@/settings'
import { svg } from '../made/drawing'
import type { Bilingual } from '../endpoint'
import { banner, drawn, logo, view } from '../made/pictures'

/**
 * One full record per library. Several texts come twice, as a plain field and as a pair in both
 * languages.
 */
export interface Library {
  library_id: number
  /** Ten digits, in the address that a build asks for. */
  number: string
  /** The kind of platform that the library runs on. */
  pingtai: number
  name_lang: Bilingual
  theme_color: string
  protocol: string
  personal_pic: string
  sidebar_pic: string
  details_pic: string
  logo_icon: string
  /** The longitude: every range of the back-end was set against this pairing. */
  lat: number
  /** The latitude. */
  lon: number
  /** Metres. */
  range: number
  /**
   * A drawn code, or an empty text where the library has none.
   */
  QRcode: string
  record_nolang: Bilingual
  /** Markup. */
  content: string
  /**
   * Either side may be empty; two of the libraries have only the Chinese text.
   */
  content_lang: Bilingual
  url: string
}

/** The squares of a code, row by row, as numbers. */
function code(name: string, rows: string): string {
  // Each word is one row in base 36, with 1 for a dark square. Padding to 29 digits keeps the
  // columns in line: the row 'z' is 35, or 100011, so 23 zeros go before it and its first dark
  // square is drawn at x 25.
  const squares = rows.split(' ').flatMap((row, y) => [...Number.parseInt(row, 36).toString(2).padStart(29, '0')]
    .map((square, x) => (square === '1' ? `M${x + 2} ${y + 2}h1v1h-1z` : '')))
  // The 29 squares and a light border of two on each side make the 33 of the drawing; the offset
  // of 2 in the path must match that border.
  return drawn(name, svg(33, 33, `<path fill="#fff" d="M0 0h33v33H0z"/><path d="${squares.join('')}"/>`))
}

/**
 * The name goes into the markup unescaped, so it must hold no special characters of HTML.
 */
const protocol = (name: string) => `<h3>${name}用户协议</h3>
<p>欢迎使用${name}的数字资源与服务。读者凭手机号登录，即可阅读馆藏图书、期刊与报刊，收听有声读物，参加读书活动。</p>
<h4>一、账号</h4><p>请妥善保管您的账号，不要转借他人使用。更换手机号时请及时在个人中心更新。</p>
<h4>二、资源的使用</h4><p>馆藏资源仅供个人学习与研究使用，未经许可不得复制、传播或用于商业目的。</p>
<h4>三、个人信息</h4><p>我们只收集提供服务所必需的信息。您可以随时查阅、更正，或注销账号。</p>
<h4>四、联系我们</h4><p>对服务有任何意见或建议，请通过“意见反馈”告诉我们。</p>`

/**
 * Meant to be spread into a library record. The id is part of every picture's name, which keeps
 * the pictures of libraries apart, and the logo takes the theme colour.
 */
const pictures = (id: number, colour: string) => ({
  theme_color: colour,
  personal_pic: view(`library/${id}/personal`, 'hills'),
  sidebar_pic: banner(`library/${id}/sidebar`, {}, { scene: 'camp', width: 116, height: 1000 }),
  details_pic: view(`library/${id}/details`, 'river'),
  logo_icon: logo(`library/${id}/logo`, colour),
})

/**
 * Library 28 takes its number from the settings, so it is the one that this build finds by its
 * number. Menus exist for 28 and 31 only; 35 gets an empty one.
 */
export const libraries: Library[] = [
  {
    library_id: 28,
    number: settings.libraryNumber,
    pingtai: 10,
    name_lang: { mn: 'Velmora ᠰᠣᠶᠣᠯ ᠤᠷᠠᠯᠢᠭ', zh: 'Velmora文化艺术' },
    ...pictures(28, '#c35c63'),
    protocol: protocol('Velmora文化艺术'),
    lat: 111.7519,
    lon: 40.8414,
    range: 20000,
    QRcode: code('library/28/code', '8tkry7 4ik08x 6hc319 6ha0kd 6hctp9 4jaq0x 8tz2pr 13m68 6ltny4 56vrox 30clj4 6ptlay e0ofg 3obawh 5r9rak 50h3oi 6dpkb0 7ywc8l 5rgj84 6duape 4yiqrb qrrz 8tdtgc 4izo5u 6hgc1i 6hghf3 6h7ldq 4iugoa 8u3y8s'),
    record_nolang: { mn: 'ᠥᠪᠦᠷ ᠮᠣᠩᠭᠣᠯ ICP ᠳ\u180Bᠤᠭᠠᠷ 10000028', zh: '蒙ICP备10000028号' },
    content: '<p>文化艺术馆藏以蒙古文与汉文文献为主，收有图书、期刊、报刊、民歌、乌力格尔、广播、影像、辞书与蒙医药资料，向所有读者开放。</p><p>我们相信，一种文字只有被人阅读，才是活着的。馆里的每一本书、每一首歌，都是写给明天的信。</p>',
    content_lang: {
      mn: '<p>ᠮᠠᠨ\u202Fᠤ ᠨᠣᠮ\u202Fᠤᠨ ᠰᠠᠩ\u202Fᠳᠤ ᠮᠣᠩᠭᠣᠯ ᠬᠢᠲᠠᠳ ᠨᠣᠮ᠂ ᠰᠡᠳᠬᠦᠯ᠂ ᠰᠣᠨᠢᠨ᠂ ᠳᠠᠭᠤᠤ ᠬᠥᠭᠵᠢᠮ ᠪᠠᠶᠢᠨ\u180Eᠠ᠃</p><p>ᠨᠣᠮ ᠤᠩᠰᠢᠬᠤ ᠬᠦᠮᠦᠨ ᠪᠦᠷᠢ\u202Fᠳᠦ ᠡᠭᠦᠳᠡ ᠨᠡᠭᠡᠭᠡᠲᠡᠢ᠃</p>',
      zh: '文化艺术馆藏以蒙古文与汉文文献为主，向所有读者开放。',
    },
    url: '',
  },
  {
    library_id: 31,
    number: '1000000031',
    pingtai: 20,
    name_lang: { mn: 'ᠬᠥᠬᠡᠬᠣᠲᠠ\u202Fᠶᠢᠨ ᠨᠣᠮ\u202Fᠤᠨ ᠰᠠᠩ', zh: '青城图书馆' },
    ...pictures(31, '#3f7a72'),
    protocol: protocol('青城图书馆'),
    lat: 111.6732,
    lon: 40.8183,
    range: 8000,
    QRcode: code('library/31/code', '8tcltr 4j08jl 6gd84d 6go7kt 6h27h9 4it741 8tz2pr 6znk 5we2vm 65tnm1 7ubkcn 477bc2 8uv817 2acjwp 71fqgb 7rpxwa dv26j 3j0s7h 6lhimr 38jv62 62fmk0 pzpz 8tdwm3 4ixkpm 6gzqpd 6gmbdj 6h5kqh 4ihjo2 8ubljv'),
    record_nolang: { mn: '', zh: '蒙ICP备10000031号' },
    content: '<p>青城图书馆坐落在大黑河北岸，藏书一百二十万册，设有蒙古文文献阅览室与少年儿童阅览室。</p>',
    content_lang: { mn: '', zh: '青城图书馆坐落在大黑河北岸，藏书一百二十万册。' },
    url: 'https://green-city.library.example/',
  },
  {
    library_id: 35,
    number: '1000000035',
    pingtai: 20,
    name_lang: { mn: 'ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠰᠤᠷᠭᠠᠭᠤᠯᠢ', zh: '草原学校图书室' },
    ...pictures(35, '#4f6d8c'),
    protocol: protocol('草原学校图书室'),
    lat: 111.1489,
    lon: 41.0963,
    range: 3000,
    QRcode: '',
    record_nolang: { mn: '', zh: '' },
    content: '<p>草原学校图书室由师生共同管理，每天放学后开放两小时。</p>',
    content_lang: { mn: '', zh: '草原学校图书室由师生共同管理。' },
    url: '',
  },
]

/**
 * Accepts numbers and numeric text, so '31' and 31 find the same library. Anything else gives
 * undefined, which the caller must handle.
 */
export const libraryOf = (library_id: unknown) => libraries.find((library) => library.library_id === Number(library_id))

type Pair = [mn: string, zh: string]

/**
 * The order counts: the position chooses the picture and the number in the web address. Positions
 * 4, 10 and 16, counted from 0, get 0 instead of an address.
 */
const elsewhere: Pair[] = [
  ['ᠴᠠᠭᠠᠨ ᠬᠤᠰᠤ', '白桦'], ['ᠣᠳᠤᠨ ᠨᠠᠭᠤᠷ', '星湖'], ['ᠴᠢᠯᠠᠭᠤᠨ ᠪᠤᠯᠠᠭ', '石泉'], ['ᠤᠷᠲᠤ ᠭᠣᠣᠯ', '长河'], ['ᠴᠠᠰᠤᠲᠤ ᠠᠭᠤᠯᠠ', '雪山'], ['ᠴᠡᠴᠡᠭᠲᠦ ᠲᠠᠯ\u180Eᠠ', '花野'],
  ['ᠬᠣᠣᠰ ᠣᠷᠭᠢᠯ', '双峰'], ['ᠤᠯᠠᠭᠠᠨ ᠪᠤᠷᠭᠠᠰᠤ', '红柳'], ['ᠠᠯᠲᠠᠨ ᠨᠠᠮᠤᠷ', '金秋'], ['ᠴᠠᠭᠠᠨ ᠮᠣᠷᠢ', '白马'], ['ᠶᠡᠬᠡ ᠪᠤᠯᠠᠭ', '大泉'], ['ᠰᠢᠷ\u180Eᠠ ᠡᠯᠡᠰᠦ', '黄沙'],
  ['ᠰᠠᠷᠠᠨ ᠲᠣᠬᠣᠢ', '月亮湾'], ['ᠨᠠᠷᠠᠰᠤᠨ ᠣᠢ', '松林'], ['ᠪᠣᠯᠵᠤᠮᠤᠷ', '云雀'], ['ᠬᠥᠬᠡ ᠨᠠᠭᠤᠷ', '碧湖'], ['ᠲᠡᠮᠡᠭᠡᠨ ᠵᠠᠮ', '驼道'], ['ᠥᠷᠭᠡᠨ ᠬᠥᠨᠳᠡᠢ', '阔谷'],
]

/** Libraries all over the country that the application links to; some have no web site. */
export const linkedLibraries = elsewhere.map(([mn, zh], index) => ({
  img: view(`linked/${index}`),
  titlelang: { mn: `${mn} ᠨᠣᠮ\u202Fᠤᠨ ᠰᠠᠩ`, zh: `${zh}图书馆` },
  url: index % 6 === 4 ? 0 : `https://library-${index + 1}.library.example/`,
}))
