/*
 * Lets members record the texts, publish their recordings and hear those of others. add stores a
 * recording as a draft, become moves it between draft and published, and the lists read the same
 * array through shown, which joins the text and tells whether it may be heard. The stored file
 * address is encrypted on its way out. mayHear decides both for the lists and for the audio
 * itself, so what a list promises is what the player gets.
 */
import type { RecommendedAudio } from '@/core/store/types'
import { formatDuration } from '@/core/language/text'
import { number, paged, refuse, text, type Call, type Endpoints } from '../../endpoint'
import { cover } from '../../made/pictures'
import { sound } from '../../made/sound'
import { memberOf } from '../../member/members'
import { seal } from '../../protocol'
import type { Resources } from '../../resources'
import { has, search, within, type Filters } from '../../search'
import { cultures } from '../../core/classes'
import { isBought, type Sold } from '../../shop/orders'
import { state } from '../../world'
import { culturesUnder, materialClasses, materialOf, materials, soundtrackClasses, soundtracks, type Material } from './texts'

/** What readers made of the texts. */
interface Work {
  work_id: number
  material_id: number
  member_id: number
  username: string
  file: string
  time: string
  size: number
  soundtrack_id: string
  /** 1 draft, 2 published */
  status: 1 | 2
  /** 310 Mongolian, 311 Chinese */
  language_id: 310 | 311
  /** Empty when anyone may hear it. */
  price: string
}

const reciters = ['ᠰᠠᠷᠠᠨ', '乌日娜', 'ᠠᠯᠲᠠᠨᠰᠤᠪᠤᠳ', '阿木尔', 'ᠲᠤᠶᠠᠭ\u180Eᠠ', '其木格']

/**
 * Makes a sample work whose details follow from its number; more is spread last and overrides
 * them.
 */
const told = (work_id: number, material_id: number, more: Partial<Work> = {}): Work => {
  // Between 40 and 119 seconds. Work 103 gets 40 + 1339 % 80 = 99 seconds, a size of 99 * 16,000 =
  // 1,584,000, member 901 and, being odd, language 311.
  const seconds = 40 + (work_id * 13) % 80
  const time = formatDuration(seconds)
  return {
    work_id, material_id, member_id: 900 + work_id % reciters.length, username: reciters[work_id % reciters.length] ?? '',
    file: sound(`recitation/${work_id}`, time), time, size: seconds * 16_000, soundtrack_id: '', status: 2, language_id: work_id % 2 ? 311 : 310, price: '', ...more,
  }
}

/** The home recommends the first two; some texts are recited often, others not yet. */
const works = state((): Work[] => [
  told(101, 1, { time: '02:30' }),
  told(102, 13, { time: '02:30', price: '2.00' }),
  ...materials.flatMap(({ material_id }) => Array.from({ length: [0, 3, 1, 0, 2, 5][material_id % 6] ?? 0 }, () => material_id))
    .map((material_id, at) => told(103 + at, material_id)),
  // Who tried twice has two drafts of one text.
  ...([[3, 1, 310], [3, 1, 310], [3, 1, 311], [3, 1, 311], [5, 2, 310], [5, 2, 311]] as const).map(([material, status, language_id], at) =>
    told(201 + at, material, { member_id: 501, username: '草原读者', status, language_id })),
])

/**
 * A work without a price is open to anyone. Otherwise there must be a purchase of kind 0 that
 * carries the work's number as ztable_id, the same pair that recitationsSold describes, so both
 * have to change together.
 */
const mayHear = ({ params, world }: Call, { work_id, price }: Work) => !price || isBought(world, params.member_id, 0, { ztable_id: work_id })

/** A work with its text, as lists and players know it. */
function shown(call: Call, work: Work) {
  // ispay is 2 when the work may be heard and 1 when it has to be bought first. If the text is
  // unknown, the empty object keeps the destructuring from throwing and the three text fields stay
  // undefined.
  const { work_id, material_id, file, time, size, username, price } = work
  const { titlelang, authorlang, contentlang } = materialOf(material_id) ?? {}
  return { work_id, material_id, file: seal(file), time, size, username, price, ispay: mayHear(call, work) ? 2 : 1, titlelang, authorlang, contentlang }
}

/**
 * Drafts are left out here, so neither the counts in listed nor the list under a text show them.
 */
const published = ({ world }: Call, id: unknown) => works(world).filter(({ material_id, status }) => material_id === number(id) && status === 2)

/**
 * classify_id has to match exactly, while cid is looked up in the list that within draws from the
 * tree of cultures.
 */
const filters: Filters<Material> = {
  title: ({ titlelang }, words) => has(titlelang, words),
  classify_id: ({ classify_id }, id) => text(classify_id) === id,
  cid: ({ cid }, id) => within(cultures, 'culture_type_id', id).includes(cid),
}

/**
 * readcount counts readers, not recordings. Text 5 starts with seven published works, but two of
 * them belong to member 501, in two languages, so its count is 6. It is worked out for all matches
 * before the page is cut.
 */
const listed = (call: Call) => paged(search(materials, filters, call.params, ({ titlelang }) => titlelang)
  .map((material) => ({ ...material, readcount: new Set(published(call, material.material_id).map(({ member_id }) => member_id)).size })), call.params)

function add(call: Call) {
  const { params, world } = call
  const { member_id, username, nickname } = memberOf(call)
  // Refused before anything is stored, so a stored work has both a known text and a file.
  if (!materialOf(params.material_id) || !text(params.file)) throw refuse({ mn: 'ᠰᠢᠩᠭᠡᠭᠡᠭᠰᠡᠨ ᠠᠭᠤᠯᠭ\u180Eᠠ ᠦᠭᠡᠢ', zh: '没有收到录音' })
  // The highest number is searched for because the list isn't sorted by number: new works go to
  // the front. The samples end at 206, so the first recording becomes 207.
  const work_id = Math.max(...works(world).map((work) => work.work_id)) + 1
  works(world).unshift({
    work_id, member_id, username: nickname || username, material_id: number(params.material_id), file: text(params.file), time: text(params.time), size: number(params.size),
    soundtrack_id: text(params.soundtrack_id), status: 1, language_id: params.lang === 'mn' ? 310 : 311, price: '',
  })
  return { work_id }
}

/** Only its reader does anything to a work. */
function own(call: Call): Work {
  // The member comes from the session through memberOf, not from the parameters. A work of
  // somebody else gets the same refusal as one that doesn't exist.
  const { member_id } = memberOf(call)
  const work = works(call.world).find((known) => known.work_id === number(call.params.work_id) && known.member_id === member_id)
  if (!work) throw refuse({ mn: 'ᠪᠦᠲᠦᠭᠡᠯ ᠦᠭᠡᠢ', zh: '没有这个作品' })
  return work
}

function become(call: Call, status: Work['status']) {
  // own returns the stored object itself, so setting its status is enough for the lists and the
  // player to see it.
  own(call).status = status
  return null
}

export const reciting: Endpoints = {
  'api/web/v3/readingpavilionapplets/treeindex': ({ params }) => (number(params.type) === 2 ? soundtrackClasses : materialClasses),
  'api/base/v1/web/pidFind/': ({ params }) => culturesUnder(params.rest),
  'api/web/v3/readingpavilionapplets/materialApplets': listed,
  'api/web/v3/readingpavilionapplets/soundtrackApplets': ({ params }) => soundtracks.filter(({ classify_id }) => classify_id === number(params.classify_id)),
  'api/web/v3/readingpavilionapplets/workaddApplets': add,
  'api/web/v3/readingpavilionapplets/worklistApplets': (call) => works(call.world)
    .filter(({ member_id, status, language_id }) => member_id === number(call.params.member_id) && status === number(call.params.status) && language_id === number(call.params.language_id))
    .map((work) => shown(call, work)),
  // Whoever asks knows the number of the text.
  'api/web/v3/readingpavilionapplets/materialworklistAppletsCon': (call) => ({
    info: { ...materialOf(call.params.material_id), material_id: undefined },
    data: published(call, call.params.material_id).map((work) => ({ ...shown(call, work), material_id: undefined })),
  }),
  'api/web/v3/readingpavilionapplets/playrecordApplets': () => null,
  'api/web/v3/readingpavilionapplets/workpublishApplets': (call) => become(call, 2),
  'api/web/v3/readingpavilionapplets/workdownApplets': (call) => become(call, 1),
  'api/web/v3/readingpavilionapplets/workdelApplets'(call) {
    // Being the object in the list and not a copy, it is found by indexOf. A copy would give -1,
    // and splice would then take out the last work.
    const work = own(call)
    works(call.world).splice(works(call.world).indexOf(work), 1)
    return null
  },
}

export const recitationSounds: Resources = {
  AudioResources: {
    Audio(call) {
      const work = works(call.world).find(({ work_id }) => work_id === number(call.params.id))
      // A draft plays for its own reader alone and is refused to others as if it weren't there.
      // This comes before the price, so nobody is asked to buy a draft.
      if (!work || (work.status === 1 && work.member_id !== number(call.params.member_id))) throw refuse({ mn: 'ᠪᠦᠲᠦᠭᠡᠯ ᠦᠭᠡᠢ', zh: '没有这个作品' }, 400)
      if (!mayHear(call, work)) throw refuse({ mn: 'ᠬᠤᠳᠠᠯᠳᠤᠨ ᠠᠪᠤᠭᠠᠷᠠᠢ', zh: '请先购买' }, 400)
      return seal(work.file)
    },
  },
  AudioResourcesSoundtrack: { Audio: ({ params }) => seal(sound(`music/${text(params.id)}`, '01:30')) },
}

/** An order names a recitation by its text and the work. */
export const recitationsSold: Sold = {
  // Without a known text or a work number there is nothing to sell, and undefined says so.
  0: ({ book_id, ztable_id }) => {
    const material = materialOf(book_id)
    return material && ztable_id ? { name_lang: material.titlelang, price: '2.00', owned: ({ params, world }) => isBought(world, params.member_id, 0, { ztable_id }) } : undefined
  },
}

/** What the home recommends of them. */
export const recommendedWorks = (call: Call): RecommendedAudio[] => works(call.world).filter(({ work_id }) => work_id === 101 || work_id === 102).map((work) => {
  // shown supplies the titles and ispay; the length and address are read from the work directly.
  const { work_id, material_id, titlelang, authorlang, ispay } = shown(call, work)
  return {
    type: 4, work_id, material_id, titlelang, authorlang, ispay, voratime: work.time, url: seal(work.file),
    img: seal(cover(`recitation/${material_id}`, titlelang ?? {}, { scene: work.price ? 'mountains' : 'grass' })),
  }
})
