/*
 * Generates 36 albums of drawn paintings when the module loads and serves them as a filtered,
 * paged list, as single sealed pictures and as goods for the shop. maySee decides access for all
 * three, so a purchase counts alike in each. The kinds 7 for an album and 8 for a topic are used
 * both in maySee and as keys of paintingsSold, and have to agree.
 */
import { priceClasses, priceClassOf, topicSold } from '../core/priceClasses'
import { number, paged, refuse, text, type Bilingual, type Call, type Endpoints } from '../endpoint'
import { landscape, sceneNames, svg } from '../made/drawing'
import { drawn, seedOf } from '../made/pictures'
import { seal } from '../protocol'
import type { Resources } from '../resources'
import { has, search, within, type Filters } from '../search'
import { isBought, type Sold } from '../shop/orders'

const classes = [
  { custom_id: 501, titlelang: { mn: 'ᠪᠠᠢᠭᠠᠯᠢ', zh: '风景' }, child: [{ custom_id: 502, titlelang: { mn: 'ᠠᠭᠤᠯᠠ', zh: '山' }, child: [] }, { custom_id: 503, titlelang: { mn: 'ᠤᠰᠤ', zh: '水' }, child: [] }] },
  { custom_id: 504, titlelang: { mn: 'ᠠᠮᠢᠳᠤᠷᠠᠯ', zh: '生活' }, child: [] },
]

const shapes = [[600, 800], [800, 600], [600, 600], [600, 900], [900, 500]] as const
const names: [mn: string, zh: string][] = [
  ['ᠨᠠᠮᠤᠷ', '秋色'], ['ᠥᠷᠯᠥᠭᠡ', '清晨'], ['ᠠᠭᠤᠯᠠ\u202Fᠶᠢᠨ ᠠᠷᠤ', '山后'], ['ᠭᠣᠣᠯ', '河湾'], ['ᠡᠪᠦᠯ', '冬牧场'], ['ᠰᠠᠷᠠᠨ', '月夜'], ['ᠬᠣᠲᠠ', '营地'], ['', '归途'], ['ᠰᠠᠯᠬᠢ', '风'], ['ᠪᠣᠷᠣᠭᠠᠨ', '雨后'],
]

interface Album {
  picalbum_id: number
  titlelang: Bilingual
  classify_id: number
  /** Empty: free. */
  price: string
  topic: number | null
  pictures: { resources_id: number, address: string }[]
}

/**
 * Shape and scene follow from the two numbers, the seed from the name. paint(2, 1) takes shape (2
 * + 1) % 5 = 3, which is 600 by 900.
 */
function paint(id: number, at: number): string {
  const [width, height] = shapes[(id + at) % shapes.length] ?? shapes[0]
  const name = `painting/${id}-${at}`
  return drawn(name, svg(width, height, landscape(width, height, seedOf(name), sceneNames[(id * 3 + at) % sceneNames.length])))
}

/** Albums of none, one and several paintings; every third is sold, by itself or with its topic. */
const albums: Album[] = Array.from({ length: 36 }, (_, at) => {
  // Album 6 has at = 5: 5 % 3 = 2 gives class 504 and a price, 5 % 6 = 5 adds the topic, 5 % 5 = 0
  // gives one picture, numbered 60. An album with a topic thus has a price too. Picture ids stay
  // unique while no album holds more than ten.
  const id = at + 1
  const [mn, zh] = names[at % names.length] ?? ['', '']
  return {
    picalbum_id: id, titlelang: { mn, zh }, classify_id: [502, 503, 504][at % 3] ?? 504, price: at % 3 === 2 ? '6.00' : '', topic: at % 6 === 5 ? priceClasses.paintings.id : null,
    pictures: Array.from({ length: [1, 3, 1, 0, 2][at % 5] ?? 1 }, (_one, index) => ({ resources_id: id * 10 + index, address: paint(id, index) })),
  }
})

const filters: Filters<Album> = {
  title: ({ titlelang }, words) => has(titlelang, words),
  classify_id: ({ classify_id }, id) => within(classes, 'custom_id', id).includes(classify_id),
  priceclass_id: ({ topic }, id) => text(topic) === id,
}

/**
 * Album 6 opens through its own purchase or that of its topic; album 3 has no topic, so only its
 * own counts.
 */
const maySee = ({ params, world }: Call, { picalbum_id, price, topic }: Album) => !price
  || isBought(world, params.member_id, 7, { book_id: picalbum_id }) || (topic !== null && isBought(world, params.member_id, 8, { book_id: topic }))

/**
 * ztisfree is 2 only while the request names the album's own price class. ispay is 2 for free
 * albums too, because maySee lets them through.
 */
const rowFor = (call: Call) => (album: Album) => ({
  picalbum_id: album.picalbum_id,
  isfree: album.price ? 2 : 1,
  ztisfree: album.topic !== null && priceClassOf(call.params.priceclass_id)?.id === album.topic ? 2 : 1,
  ispay: maySee(call, album) ? 2 : 1,
  imglist: album.pictures.map(({ resources_id, address }) => ({ resources_id, thumb: seal(address), thumbpaid: seal(address) })),
})

export const paintingRoom: Endpoints = {
  'api/web/v3/bookpicalbum/list': (call) => paged(search(albums, filters, call.params, ({ titlelang }) => titlelang).map(rowFor(call)), call.params),
  'api/web/v3/bookpicalbum/newsclassify': () => classes,
}

export const paintingPictures: Resources = {
  Painting: {
    Image: (call) => {
      // Rights hang on the album, so it is looked up along with the picture. A missing id becomes
      // 0, which no picture has: the lowest is 10.
      const album = albums.find(({ pictures }) => pictures.some(({ resources_id }) => resources_id === number(call.params.id)))
      const picture = album?.pictures.find(({ resources_id }) => resources_id === number(call.params.id))
      if (!album || !picture) throw refuse({ mn: 'ᠵᠢᠷᠤᠭ ᠣᠯᠳᠠᠭᠰᠠᠨ ᠦᠭᠡᠢ', zh: '没有找到这幅画' }, 400)
      if (!maySee(call, album)) throw refuse({ mn: 'ᠬᠤᠳᠠᠯᠳᠤᠨ ᠠᠪᠤᠭᠠᠷᠠᠢ', zh: '请先购买' }, 400)
      return seal(picture.address)
    },
  },
}

export const paintingsSold: Sold = {
  7: ({ book_id }) => {
    const album = albums.find(({ picalbum_id }) => picalbum_id === number(book_id))
    // An album may have no pictures, as album 4 does, and then img is undefined.
    return album && { name_lang: album.titlelang, img: album.pictures[0] && seal(album.pictures[0].address), price: album.price, owned: (call) => maySee(call, album) }
  },
  8: ({ book_id }) => topicSold(book_id),
}
