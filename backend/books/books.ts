/*
 * Answers the requests about printed books: lists, one book in detail, its extra tabs, its places
 * in the libraries, and the pictures and books shown beside topics and films. The records come
 * ready made from the data folder and are not changed here; what depends on the reader, such as
 * marks and copies left, is read from the world of the call and laid over a copy. Lists go through
 * booksFor, which applies the filters to the request's params, and the table at the end ties each
 * handler to its path.
 */
import { hasCatalogue } from './catalogue'
import { textOf } from './files'
import { bookRow, books, findBook, type Book } from './data/books'
import { cultures, customClasses, libraryClasses, multilevelClasses, presses } from '../core/classes'
import { libraries } from '../core/libraries'
import { priceClasses, priceClassOf } from '../core/priceClasses'
import { list, number, paged, text, type Bilingual, type Call, type Endpoints } from '../endpoint'
import { copiesLeft } from '../shop/wares'
import { filmsOfBook } from '../media/data/films'
import { listenBooksOf } from '../media/data/listenBooks'
import { isMarked } from './marks'
import { banner } from '../made/pictures'
import { seal } from '../protocol'
import { has, inWords, search, within, type Filters } from '../search'
import { translationsOf } from '../culture/translation'

/** "2019—3" as books tell their months. */
const month = (time: string) => time.split('—').map((part) => part.padStart(2, '0')).join('-')

/**
 * Each key is the name of a request param, and its function decides whether a book fits that
 * value. Values are compared as text, so 4 and "4" ask for the same thing. A param that is empty
 * or 0 does not narrow the search, and different conditions must hold together.
 */
const filters: Filters<Book> = {
  name: inWords(({ namelang }, words) => has(namelang, words)),
  author: inWords(({ authorlang }, words) => has(authorlang, words)),
  subject: inWords(({ subjectlang }, words) => has(subjectlang, words)),
  content: inWords(({ contentlang }, words) => has(contentlang, words)),
  press_name: inWords(({ presslang }, words) => has(presslang, words)),
  publish_date_chu: inWords(({ publish_date_chu }, time) => publish_date_chu.startsWith(time)),
  isbn: inWords(({ isbn }, code) => isbn !== '' && isbn === code.replace(/\D/g, '')),
  // Both sides have the form year-month with two digits, so comparing text gives the order of
  // time. "2024—3" becomes "2024-03", which leaves out a book of 2024-02; unpadded, "2024-3" would
  // sort after "2024-12".
  start_time: ({ publish_date }, from) => publish_date >= month(from),
  end_time: ({ publish_date }, to) => publish_date <= month(to),
  // Several numbers stand side by side; each stands for all that begin with it.
  book_type: ({ book_type }, numbers) => numbers.trim().split(/\s+/).some((sought) => book_type.startsWith(sought)),
  category_id: ({ category_id }, id) => text(category_id) === id,
  press_id: ({ press_id }, id) => text(press_id) === id,
  resourceclass_id: ({ resourceclass_id }, id) => text(resourceclass_id) === id,
  priceclass_id: ({ priceclass_id }, id) => text(priceclass_id) === id,
  // A class stands for itself and its branches: asking for award 21 also finds a book that holds
  // award 22.
  awardclass_id: ({ awardclass_id }, id) => within(multilevelClasses.awardclass ?? [], 'class_id', id).includes(awardclass_id),
  culture_id: (book, id) => book.cultures.some(({ culture_type_id }) => within(cultures, 'culture_type_id', id).includes(culture_type_id)),
  // One fitting class is enough, since a book can stand in several.
  custom_id: (book, id) => book.book_custom.some(({ custom_id }) => within(customClasses, 'custom_id', id).includes(custom_id)),
  library_id: ({ library_id }, id) => id === 'all' || text(library_id) === id,
  // A number that no library has gives undefined, which equals no library_id, so nothing is found.
  library_num: ({ library_id }, own) => libraries.find((library) => library.number === own)?.library_id === library_id,
  /** 4: what the library sells. */
  library_lx: ({ library_lx }, kind) => text(library_lx) === kind,
  isaudiobook: ({ isaudiobook }, kind) => text(isaudiobook) === kind,
  /** 1 all books, 2 those with files. */
  type: ({ annex }, kind) => kind !== '2' || annex > 0,
}

export const booksFor = (params: Call['params']) => search(books, filters, params, ({ namelang }) => namelang)

/** A book as one reader sees it; null when there is none. */
function bookFor({ params, world }: Call) {
  // With no book under this id the answer is null; the marks and copies below need an existing
  // one.
  const book = findBook(params.book_id)
  if (!book) return null
  // 2 means set and 1 not set, for this member only. lx 1 fills keep_type and lx 2 fills zan_type.
  const marked = (lx: number) => (isMarked(world, { member_id: params.member_id, type: 1, book_id: book.book_id, lx }) ? 2 : 1)
  return {
    ...book,
    reserve: copiesLeft(world, book.book_id),
    iscontent: textOf(book),
    keep_type: text(marked(1)),
    zan_type: marked(2),
    fysubjectlang: translationsOf(world, { model: 'Book', id: book.book_id, key: 'fysubject' }),
    fycontentlang: translationsOf(world, { model: 'Book', id: book.book_id, key: 'fycontent' }),
    // Only the topic that led here can be bought as a whole.
    ztisfree: priceClassOf(params.priceclass_id)?.price ? 2 : 1,
  }
}

/** Which tabs a book, an issue or a page has besides the usual ones. */
function tabsOf({ params }: Call) {
  // Only type 1 means a book. For other types the film and listening counts stay 0, while the
  // catalogue is still looked up by type and id.
  const book = number(params.type) === 1 ? findBook(params.book_id) : undefined
  return {
    ismulu: hasCatalogue(params.type, params.book_id) ? 1 : 0,
    isvideos: book ? filmsOfBook(book.book_id).length : 0,
    isaudiojd: book ? listenBooksOf(book.book_id, 1).length : 0,
    isaudiojj: book ? listenBooksOf(book.book_id, 2).length : 0,
  }
}

/**
 * holdings takes the first room or both. Its bar codes leave five numbers to each room of a book,
 * which is enough for the three copies at most that it makes.
 */
const rooms: Bilingual[] = [
  { mn: 'ᠮᠣᠩᠭᠣᠯ ᠨᠣᠮ\u202Fᠤᠨ ᠲᠠᠰᠤᠭ', zh: '蒙古文文献阅览室' },
  { mn: 'ᠤᠩᠰᠢᠯᠭ\u180Eᠠ\u202Fᠶᠢᠨ ᠲᠠᠰᠤᠭ', zh: '社科阅览室' },
]

/** Where printed copies stand. */
function holdings({ params }: Call) {
  const book = findBook(params.book_id)
  // With no library named, asked is empty and each library is shown.
  const asked = list(params.library_id).map(number)
  if (!book) return []
  // Rooms and copies follow from the ids, so they stay the same between requests. Book 1 has both
  // rooms in the first library listed and one in the second; its first room holds 1 + 1 % 3 = 2
  // copies, numbered 10 and 11.
  return libraries.filter(({ library_id }) => !asked.length || asked.includes(library_id)).flatMap((library, at) =>
    rooms.slice(0, 1 + (book.book_id + at) % 2).map((name_lang, room) => ({
      library_id: library.library_id,
      room_id: library.library_id * 10 + room,
      library_name_lang: library.name_lang,
      name_lang,
      call_num: [`${book.book_type}/${100 + book.book_id}`],
      bar_code: Array.from({ length: 1 + (book.book_id + room) % 3 }, (_, copy) => `M${library.library_id}${String(book.book_id * 10 + room * 5 + copy).padStart(7, '0')}`),
      marc: room ? '0' : `0100${String(book.book_id).padStart(6, '0')}`,
    })))
}

/** The pictures of a topic: upright beside a Mongolian list, lying above a Chinese one and above whatever is looked at. */
function topicPictures({ params }: Call) {
  const topic = priceClassOf(params.priceclass_id)
  if (!topic) return []
  const lang = params.lang === 'mn' ? 'mn' : 'zh'
  // The topics are compared by identity, so priceClassOf has to return the very objects that
  // priceClasses holds.
  const looked = [priceClasses.folkVideos, priceClasses.paintings].includes(topic)
  const size = lang === 'mn' && !looked ? { width: 93, height: 800 } : { width: 1008, height: 160 }
  // The picture links to the first book of the topic in this language; without one, herf stays
  // empty.
  const first = booksFor({ priceclass_id: topic.id, lang })[0]
  return [{
    // Upright words find no room in a lying picture.
    img: seal(banner(`topic/${topic.id}-${lang}`, looked && lang === 'mn' ? {} : { [lang]: topic.titlelang[lang] }, size)),
    type: 1,
    herf: first ? `${lang === 'mn' ? '/BookInfo' : '/zhBookInfo'}?id=${first.book_id}&priceclassId=${topic.id}` : '',
  }]
}

/** The books that go with a sound or a film. */
function relatedBooks({ params }: Call) {
  // Books without a licence are left out, and beside a sound only those that can be listened to
  // remain.
  const wanted = books.filter(({ isaudiobook, issq }) => issq === 1 && (params.from !== 'audio' || isaudiobook === 2))
  // The id picks the starting place, and the doubled list below lets the six books run past the
  // end. With 82 books wanted, id 80 gives the last two and then the first four.
  const from = number(params.videos_id) % wanted.length
  return [...wanted, ...wanted].slice(from, from + 6).map(({ book_id, library_id, library_lx, imgm, namelang }) => ({ book_id, library_id, library_lx, img: imgm, name_lang: namelang }))
}

/**
 * For newlist, paged comes last so that it sees all the books found. The tree of library classes
 * is given one level at a time, by the pid of the parent.
 */
export const bookRoom: Endpoints = {
  'api/web/v3/book/newlist': ({ params }) => paged(booksFor(params).map(bookRow), params),
  'api/web/v3/book/findbook': bookFor,
  'api/web/v3/book/isglother': tabsOf,
  'api/web/v1/book/booklibraryinfo': holdings,
  'api/web/v3/videos/newvideosbooklist': relatedBooks,
  'api/web/v3/videoscategory/imgslist': topicPictures,

  'api/web/v3/press/newindex': () => presses,
  'api/base/v3/culture/slugfind': () => cultures,
  'api/base/v3/zhongtuclassweb/treeindex': ({ params }) => libraryClasses.filter(({ pid }) => pid === number(params.pid)),
}
