/*
 * Serves the films: lists, groups by class, details, the addresses of video and sound, and what
 * can be bought. Searches go through found and become short rows in rowOf, while a single film is
 * told in full by filmFor. Neither hands out an address; resourceOf does, after mayWatch has found
 * the film free or paid for. The same mayWatch answers for the details, the address and the shop,
 * so the three agree. The figures 3 and 4 mean video and sound on a resource, but one film and a
 * whole class in the shop.
 */
import { cultures, type CultureType } from '../core/classes'
import { number, paged, refuse, text, type Call, type Endpoints } from '../endpoint'
import { document } from '../made/documents'
import { seal } from '../protocol'
import type { Resources } from '../resources'
import { search, within, type Filters } from '../search'
import { isBought, type Sold } from '../shop/orders'
import { classPrice, filmClasses, filmOfId, films, filmsOfBook, ownFilmClasses, type Film, type FilmClass } from './data/films'

const filters: Filters<Film> = {
  pid: ({ category }, id) => within(filmClasses, 'videos_category_id', id).includes(category),
  custom_id: ({ custom }, id) => within(ownFilmClasses, 'videos_category_id', id).includes(custom),
  // One matching culture is enough for a film that has several.
  cid: (film, id) => film.cultures.some((culture) => within(cultures, 'culture_type_id', id).includes(culture)),
}

const named = ({ titlelang }: Film) => ({ mn: titlelang.mn ?? '', zh: titlelang.zh ?? '' })
/**
 * With a kind, only films with at least one resource of that type remain; without it the search
 * result passes unchanged.
 */
const found = (params: Call['params'], kind?: 3 | 4) => search(films, filters, params, named).filter(({ resources }) => !kind || resources.some(({ type }) => type === kind))

/**
 * Size and duration are those of the first resource, or 0 and empty if there is none. The audio
 * list therefore cuts resources down to type 4 before it calls this, or the row could tell of the
 * video.
 */
const rowOf = ({ videos_id, img, titlelang, isshowtitle, count, resources }: Film) => ({
  videos_id, img, imgpaid: img, titlelang, isshowtitle, count, size: resources[0]?.size ?? 0, voratime: resources[0]?.voratime ?? '', libidarr: '', library_id: 28,
})

/** Every class with the one above it. */
const allClasses = (classes: readonly FilmClass[], above?: FilmClass): { node: FilmClass, above?: FilmClass }[] =>
  classes.flatMap((node) => [{ node, above }, ...allClasses(node.child, node)])

/** How many films of a group are shown before the others are asked for. */
const shown = 4
const withFiles = [811, 82]

/** The films of each class by itself; a class that lies deeper names the one above it. */
function groups({ params }: Call) {
  const wanted = found(params)
  return allClasses(filmClasses).flatMap(({ node: { videos_category_id, titlelang }, above }) => {
    // Only films filed directly under this class count, not those of the classes below it, which
    // form groups of their own. A class without any is left out.
    const own = wanted.filter(({ category }) => category === videos_category_id)
    if (!own.length) return []
    // A class right under the first root is treated like a root and names nothing above it; one
    // under another root, or deeper, does.
    const deep = above && above !== filmClasses[0]
    // With five films the group shows four and ismore is true; with exactly four it is false.
    return [{
      fid: videos_category_id,
      fidlist: { videos_category_id, titlelang, fidtwoid: deep ? above.videos_category_id : '', fidtwoname: deep ? above.titlelang : null, isurl: withFiles.includes(videos_category_id) },
      ismore: own.length > shown,
      child: own.slice(0, shown).map(rowOf),
    }]
  })
}

/**
 * A film without a price is open to all. Otherwise the member must have bought the film itself,
 * under 3, or some class, under 4, whose range takes in the film's category; a purchase higher in
 * the tree can thus open it.
 */
const mayWatch = ({ params, world }: Call, { videos_id, category, price }: Film) => !price
  || isBought(world, params.member_id, 3, { book_id: videos_id })
  || allClasses(filmClasses).some(({ node: { videos_category_id: id } }) =>
    isBought(world, params.member_id, 4, { book_id: id }) && within(filmClasses, 'videos_category_id', text(id)).includes(category))

function filmFor(call: Call) {
  const film = filmOfId(call.params.videos_id)
  if (!film) return null
  const { videos_id, titlelang, contentlang, poster, count, price, resources } = film
  const has = (language: string) => resources.some((resource) => resource.language === language)
  // An empty price is shown as 0.00, yet isfree looks at the raw one, since the text 0.00 would
  // count as true. A free film also gets ispay 2, because mayWatch accepts it.
  return {
    videos_id, titlelang, contentlang, count, price: price || '0.00',
    imglang: poster,
    imgthumb: poster,
    urllang: { mn: has('mn'), zh: has('zh'), en: has('en') },
    // Their addresses are asked for one by one.
    resourceslist: resources.map((resource) => ({ ...resource, url: '1' })),
    isfree: price ? 2 : 1,
    // Only the class that led here can be bought as a whole.
    ztisfree: classPrice(call.params.pid) ? 2 : 1,
    ispay: mayWatch(call, film) ? 2 : 1,
  }
}

/**
 * Searches all levels of the tree. The nodes found keep their children, and an unknown id gives an
 * empty list.
 */
const treeUnder = (classes: readonly FilmClass[], id: unknown) => allClasses(classes).filter(({ node }) => node.videos_category_id === number(id)).map(({ node }) => node)

interface Culture {
  culture_type_id: number
  titlelang: CultureType['name_lang']
  child: Culture[]
}
/**
 * Copies the tree level by level, with name_lang renamed to titlelang; a leaf ends the recursion
 * with an empty child list.
 */
const cultureTree = (nodes: readonly CultureType[]): Culture[] => nodes.map(({ culture_type_id, name_lang, child }) => ({ culture_type_id, titlelang: name_lang, child: cultureTree(child) }))

export const filmRoom: Endpoints = {
  'api/web/v3/videos/groupnewindex': groups,
  'api/web/v3/videos/list': ({ params }) => paged(found(params).map(rowOf), params),
  'api/web/v3/videos/audiolist': ({ params }) => paged(found(params, 4).map(({ resources, ...film }) => rowOf({ ...film, resources: resources.filter(({ type }) => type === 4) })), params),
  'api/web/v3/videos/index': ({ params }) => filmsOfBook(params.book_id).map(rowOf),
  'api/web/v3/videos/newfind': filmFor,
  'api/web/v3/videoscategory/indexsnews': ({ params }) => {
    const tree = treeUnder(number(params.lx) === 2 ? ownFilmClasses : filmClasses, params.fid)
    // When nothing is found the answer is an empty object, not an empty list.
    return tree.length ? tree : {}
  },
  'api/base/v1/web/pidFindnews/': ({ params }) => cultureTree(cultures.filter(({ culture_type_id }) => culture_type_id === number(params.rest))),
}

/** What a film or its sound is asked for by: the item, and the language in which it is spoken. */
const resourceOf = (type: 3 | 4) => (call: Call) => {
  const film = filmOfId(call.params.id)
  const resource = film?.resources.find((known) => known.type === type && known.language === call.params.lang)
  // An unknown film and a film without this type or language get the same refusal. It must come
  // before the purchase check, which needs a film.
  if (!film || !resource) throw refuse({ mn: 'ᠸᠢᠳᠢᠣ\u180B ᠦᠭᠡᠢ', zh: '没有这个视频' }, 400)
  if (!mayWatch(call, film)) throw refuse({ mn: 'ᠬᠤᠳᠠᠯᠳᠤᠨ ᠠᠪᠤᠭᠠᠷᠠᠢ', zh: '请先购买' }, 400)
  return seal(resource.url)
}

const booklet = { mn: 'ᠲᠠᠨᠢᠯᠴᠠᠭᠤᠯᠭ\u180Eᠠ', zh: '片目与导读' }

export const filmFiles: Resources = {
  Videos: { Video: resourceOf(3), Audio: resourceOf(4) },
  VideoCategory: {
    File: ({ params }) => {
      const url = (lang: 'mn' | 'zh') => seal(document(`films/${text(params.id)}-${lang}`, { title: booklet, pages: 3 }))
      // The three answers run side by side: the same place in the same language means the same
      // file, so a file added to one must be added to all.
      return { filesurllang: { mn: [url('mn')], zh: [url('zh')], en: [] }, filesnamelang: { mn: [booklet.mn], zh: [booklet.zh], en: [] }, filessizelang: { mn: [4200], zh: [4200], en: [] } }
    },
  },
}

/**
 * The keys are the product codes that mayWatch looks for among the purchases, so the two must
 * change together.
 */
export const filmsSold: Sold = {
  3: ({ book_id }) => {
    const film = filmOfId(book_id)
    // A film already opened by a bought class counts as owned here too.
    return film && { name_lang: named(film), img: film.img, price: film.price, owned: (call) => mayWatch(call, film) }
  },
  4: ({ book_id }) => {
    const [topic] = treeUnder(filmClasses, book_id)
    return topic && { name_lang: topic.titlelang, price: classPrice(book_id) }
  },
}
