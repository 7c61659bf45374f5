/*
 * Serves a fixed set of invented radio stations and the classes they are sorted into. The list is
 * built once when the module loads, then each request filters it by title, language, class or
 * region and pages the result. The classes go out whole, without paging.
 */
import { regions } from '../core/regions'
import { paged, type Bilingual, type Endpoints } from '../endpoint'
import { logo } from '../made/pictures'
import { station } from '../made/sound'
import { has, search, type Filters } from '../search'

const classes = [
  { classify_id: 1, titlelang: { mn: 'ᠰᠣᠨᠢᠨ ᠮᠡᠳᠡᠭᠡ', zh: '新闻' } },
  { classify_id: 2, titlelang: { mn: 'ᠬᠥᠭᠵᠢᠮ', zh: '音乐' } },
  { classify_id: 3, titlelang: { mn: 'ᠦᠯᠢᠭᠡᠷ', zh: '故事' } },
]

interface Station {
  broadcast_id: number
  titlelang: Bilingual
  logo: string
  url: string
  language_id: 'mn' | 'zh'
  classify_id: number
  diqu_id: number
}

const colours = ['#7a8b6f', '#b8694f', '#4f6d8c', '#c79a4b', '#6b5876', '#3f7a72', '#a14d5e']

/**
 * The place in this list decides the id, colour, region and sound of a station, so new ones belong
 * at the end. Colours repeat after seven and regions after three: the eighth station has the first
 * colour again and the second region. Stations 5 and 10, where at is 4 and 9, get no generated
 * logo.
 */
const stations = ([
  ['mn', 2, 'ᠲᠠᠯ\u180Eᠠ\u202Fᠶᠢᠨ ᠳᠠᠭᠤᠤ', '草原之声'], ['mn', 1, 'ᠥᠷᠯᠥᠭᠡ\u202Fᠶᠢᠨ ᠮᠡᠳᠡᠭᠡ', '清晨新闻'], ['mn', 3, 'ᠦᠯᠢᠭᠡᠷ\u202Fᠦᠨ ᠭᠡᠷ', '故事毡房'],
  ['mn', 2, 'ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ', '马头琴电台'], ['mn', 3, 'ᠬᠡᠦᠬᠡᠳ\u202Fᠦᠨ ᠴᠠᠭ', ''], ['mn', 1, 'ᠮᠠᠯᠴᠢᠨ\u202Fᠤ ᠳᠣᠯᠭᠢᠶ\u180Eᠠ', '牧民之波'], ['mn', 2, 'ᠤᠷᠲᠤ\u202Fᠶᠢᠨ ᠳᠠᠭᠤᠤ', '长调频道'],
  ['zh', 1, '', '青城早新闻'], ['zh', 2, 'ᠨᠠᠮᠤᠭᠤᠨ ᠬᠥᠭᠵᠢᠮ', '夜读音乐'], ['zh', 3, '', '评书时间'], ['zh', 2, '', '民乐放送'], ['zh', 1, '', '农牧信息台'],
] as const).map(([language_id, classify_id, mn, zh], at): Station => ({
  broadcast_id: at + 1, titlelang: { mn, zh }, logo: at % 5 === 4 ? '' : logo(`station/${at + 1}`, colours[at % colours.length] ?? ''),
  url: station(at + 1), language_id, classify_id, diqu_id: regions[at % 3]?.id ?? 0,
}))

const filters: Filters<Station> = {
  title: ({ titlelang }, words) => has(titlelang, words),
  language_id: (one, id) => one.language_id === id,
  classify_id: (one, id) => String(one.classify_id) === id,
  diqu_id: (one, id) => String(one.diqu_id) === id,
}

export const stationRoom: Endpoints = {
  'api/web/v1/broadcast/indexweb': ({ params }) => paged(search(stations, filters, params, ({ titlelang }) => titlelang), params),
  'api/web/v1/broadcastclassify/classify': () => classes,
}
