/*
 * Answers the song lists, the class tree and the recordings of a song, hands out the audio, and
 * prices what the shop sells of them. One check, mayHear, decides who may listen: it passes a
 * recording without a price, then looks for an order of that recording, then for one of its topic.
 * The recording list marks its rows with it, the audio refuses by it, and the shop learns from it
 * what is already owned, so a change there moves them together.
 */
import { priceClassOf, topicSold } from '../core/priceClasses'
import { number, paged, refuse, text, type Bilingual, type Call, type Endpoints } from '../endpoint'
import { sound } from '../made/sound'
import { seal } from '../protocol'
import type { Resources } from '../resources'
import { has, search, within, type Filters } from '../search'
import { isBought, type Sold } from '../shop/orders'
import { recordingOfId, songClasses, songDictionaries, songOfId, songs, type Recording, type Song, type SongClass } from './data/songs'

const filters: Filters<Song> = {
  title: ({ titlelang }, words) => has(titlelang, words),
  classify_id: ({ classify_id }, id) => within(songClasses, 'culture_type_id', id).includes(classify_id),
  leixing_id: ({ leixing_id }, id) => text(leixing_id) === id,
  didai_id: ({ didai_id }, id) => text(didai_id) === id,
  priceclass_id: ({ topic }, id) => text(topic?.id) === id,
}

const rowOf = ({ song_base_id, titlelang, wordlang, libidarr, library_id }: Song) => ({ song_base_id, titlelang, wordlang, libidarr, library_id })

/** The classes right under one; those that everything begins with have none above them. */
function classesUnder(id: string, classes: readonly SongClass[] = songClasses, parent_id = 0): { culture_type_id: number, lang: Bilingual, parent_id: number }[] {
  // At the top, parent 0 becomes the same text that the endpoint passes when no parent is asked
  // for, so the first call matches at once and gives the top classes.
  if (text(parent_id || '') === id) return classes.map(({ culture_type_id, lang }) => ({ culture_type_id, lang, parent_id }))
  // Goes down with each class's id as the parent of its children. A class without children and an
  // unknown id both end in an empty list.
  return classes.flatMap(({ culture_type_id, child }) => classesUnder(id, child, culture_type_id))
}

/** A recording is bought by itself, or with its whole topic. */
const mayHear = ({ params, world }: Call, { topic }: Song, { song_annex_id, price }: Pick<Recording, 'song_annex_id' | 'price'>) => !price
  || isBought(world, params.member_id, 12, { book_id: song_annex_id })
  || (topic !== undefined && isBought(world, params.member_id, 22, { book_id: topic.id }))

function songFor(call: Call) {
  const song = songOfId(call.params.song_base_id)
  if (!song) return null
  const { recordings, topic, ...info } = song
  // Only the topic that led here can be bought as a whole.
  const ztisfree = topic && priceClassOf(call.params.priceclass_id)?.id === topic.id ? 2 : 1
  // A priced recording has isfree 2, and ispay is 2 for whatever this member may hear, so a free
  // one reads isfree 1 and ispay 2.
  return {
    info,
    data: recordings.map(({ take, ...recording }) => ({
      ...recording,
      filename: `${call.params.lang === 'mn' ? take.mn : take.zh}.mp3`,
      song_base_id: song.song_base_id,
      // Only says that there is something to ask for.
      url: `song/${recording.song_annex_id}`,
      isfree: recording.price ? 2 : 1,
      ztisfree,
      ispay: mayHear(call, song, recording) ? 2 : 1,
    })),
  }
}

/**
 * The search has to run before rowOf, because the rows no longer carry the class and topic that
 * the filters read.
 */
export const songRoom: Endpoints = {
  'api/web/v3/songbase/list': ({ params }) => paged(search(songs, filters, params, ({ titlelang }) => titlelang).map(rowOf), params),
  'api/web/v3/songbase/getClassify': ({ params }) => classesUnder(number(params.parent_id) ? text(params.parent_id) : ''),
  'api/web/v3/folkartdatadictionary/listsweb': ({ params }) => songDictionaries[text(params.type)] ?? [],
  'api/web/v3/songannex/list': songFor,
}

export const songSounds: Resources = {
  Song: {
    Audio: (call) => {
      const known = recordingOfId(call.params.id)
      if (!known) throw refuse({ mn: 'ᠳᠠᠭᠤᠤ ᠦᠭᠡᠢ', zh: '没有这首歌' }, 400)
      if (!mayHear(call, known.song, known.recording)) throw refuse({ mn: 'ᠬᠤᠳᠠᠯᠳᠤᠨ ᠠᠪᠤᠭᠠᠷᠠᠢ', zh: '请先购买' }, 400)
      return seal(sound(`song/${known.recording.song_annex_id}`, known.recording.voratime))
    },
  },
}

/**
 * The keys are the product numbers that mayHear looks up in the orders, 12 for a recording and 22
 * for a topic; changing one side alone would leave paid recordings closed.
 */
export const songsSold: Sold = {
  12: ({ book_id }) => {
    const known = recordingOfId(book_id)
    return known && { name_lang: known.song.titlelang, price: known.recording.price, owned: (call) => mayHear(call, known.song, known.recording) }
  },
  22: ({ book_id }) => topicSold(book_id),
}
