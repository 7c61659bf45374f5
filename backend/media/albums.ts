/*
 * Answers the requests about albums: a searchable list in pages, the details of one, its contents
 * and its pictures, and tells the shop what is for sale. Details and shop entries share `mayOpen`,
 * so both agree on who has an album already. The kinds 33, a single album, and 34, a whole topic,
 * have to be the same in `mayOpen` and in `albumsSold`, or a purchase wouldn't open anything.
 */
import { priceClassOf, priceClasses, topicSold } from '../core/priceClasses'
import { paged, text, type Call, type Endpoints } from '../endpoint'
import { seal } from '../protocol'
import type { Resources } from '../resources'
import { has, search, type Filters } from '../search'
import { isBought, type Sold } from '../shop/orders'
import { albumPrice, albums, contentsOf, picturesOf, type Album } from './data/albums'

const filters: Filters<Album> = {
  title: ({ titlelang }, words) => has(titlelang, words),
  produce_ren: ({ produce_renlang }, words) => has(produce_renlang, words),
}

const albumOfId = (id: unknown) => albums.find(({ audio_visual_id }) => text(audio_visual_id) === text(id))

/** Free, or bought: by itself or with all others. */
const mayOpen = ({ params, world }: Call, { audio_visual_id }: Album) => !albumPrice(audio_visual_id)
  || isBought(world, params.member_id, 33, { book_id: audio_visual_id })
  || isBought(world, params.member_id, 34, { book_id: priceClasses.albums.id })

function albumFor(call: Call) {
  const { params } = call
  const album = albumOfId(params.audio_visual_id)
  if (!album) return null
  // The flags count differently: for `isfree` a 2 means that it costs something, for `ispay` that
  // it may be opened. A free album therefore has 1 and 2.
  return {
    ...album,
    isfree: albumPrice(album.audio_visual_id) ? 2 : 1,
    // Only the topic that led here can be bought as a whole.
    ztisfree: priceClassOf(params.priceclass_id)?.price ? 2 : 1,
    ispay: mayOpen(call, album) ? 2 : 1,
  }
}

export const albumRoom: Endpoints = {
  'api/web/v3/audiovisual/indexweb': ({ params }) => paged(search(albums, filters, params, ({ titlelang }) => titlelang), params),
  'api/web/v3/audiovisual/infoweb': albumFor,
  'api/web/v3/audiovisual/isglother': ({ params }) => ({ ismulu: contentsOf(params.audio_visual_id).length }),
  'api/web/v3/audiovisual/mululist': ({ params }) => contentsOf(params.audio_visual_id),
}

export const albumPictures: Resources = {
  AudioVisual: { Image: ({ params }) => picturesOf(params.id).map(seal) },
}

export const albumsSold: Sold = {
  33: ({ book_id }) => {
    const album = albumOfId(book_id)
    // An unknown id gives undefined, not an offer. `owned` is a function because it needs the call
    // of whoever is asking.
    return album && { name_lang: album.titlelang, img: album.img, price: albumPrice(book_id), owned: (call) => mayOpen(call, album) }
  },
  34: ({ book_id }) => topicSold(book_id),
}
