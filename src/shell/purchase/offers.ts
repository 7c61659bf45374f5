import type { Message } from '@/core/language/messages'
import type { Id, Lang } from '@/core/store/types'
import type { Item } from './api'
import { offered } from './offered'

export type ItemFamily =
  | 'intensiveReade' | 'intensiveSpeak' | 'Video' | 'Painting' | 'Song' | 'Audiovisual'
  | 'Baokan' | 'Bookmulu' | 'Qkmu' | 'Baokanmulu' | 'Luwen'

/** What is for sale beside the touched item; 2 means that it has a price. */
export interface CarryParameters {
  /** The work that the item belongs to. */
  MainId?: Id
  keyId: Id
  /** The reader or author. */
  autorId?: Id
  /** The topic. */
  specialId?: Id
  onefree?: Id
  fIsfree?: Id
  Zisfree?: Id
}

type Called = 'A' | 'V' | 'P' | 'F' | 'AVL'

interface Family {
  /** What its texts speak of: audio, videos, paintings, files or audio-visual content. */
  called: Called
  /** Category of the records of its presses. */
  type?: number
  /** Product codes. */
  item: number
  reader?: number
  topic: number
  /** The item's order names the work as well. */
  inWork?: true
  /** The topic's order names the item as well. */
  topicNamesItem?: true
  /** Stored the other way round: its work stands where the others have the item. */
  turned?: true
}

export const families: Record<ItemFamily, Family> = {
  intensiveReade: { called: 'A', type: 41, item: 19, reader: 21, topic: 20 },
  intensiveSpeak: { called: 'A', type: 41, item: 5, reader: 10, topic: 6 },
  Video: { called: 'V', type: 40, item: 3, topic: 4 },
  Painting: { called: 'P', type: 63, item: 7, topic: 8 },
  Song: { called: 'A', type: 18, item: 12, topic: 22, turned: true },
  Baokan: { called: 'F', item: 17, topic: 30, inWork: true, topicNamesItem: true },
  Bookmulu: { called: 'F', item: 13, topic: 26, inWork: true, topicNamesItem: true },
  Qkmu: { called: 'F', item: 14, topic: 27, inWork: true, topicNamesItem: true },
  Baokanmulu: { called: 'F', item: 15, topic: 28, inWork: true, topicNamesItem: true },
  Luwen: { called: 'F', item: 16, topic: 29, topicNamesItem: true },
  Audiovisual: { called: 'AVL', item: 33, topic: 34, topicNamesItem: true },
}

export type OfferKind = 'item' | 'reader' | 'topic'

export interface Offer extends Item {
  kind: OfferKind
}

const priced = (flag: Id | undefined) => Number(flag) === 2

/** What the reader may buy, and how each order names it. */
export function offersOf(family: ItemFamily, { MainId = '', keyId, autorId, specialId = '', onefree, fIsfree, Zisfree }: CarryParameters): Offer[] {
  const { item, reader, topic, inWork, topicNamesItem, turned } = families[family]
  const offers: Offer[] = []
  if (priced(onefree)) {
    offers.push(turned
      ? { kind: 'item', productlx: item, book_id: MainId, ztable_id: keyId }
      : { kind: 'item', productlx: item, book_id: keyId, ztable_id: inWork ? MainId : '' })
  }
  if (priced(fIsfree) && reader && autorId && Number(autorId) !== 0) {
    offers.push({ kind: 'reader', productlx: reader, book_id: autorId, ztable_id: MainId })
  }
  // An order without the topic's number would name nothing.
  if (priced(Zisfree) && specialId) offers.push({ kind: 'topic', productlx: topic, book_id: specialId, ztable_id: topicNamesItem ? keyId : '' })
  return offers
}

export interface ForSale {
  family: ItemFamily
  id: Id
  /** The work that it belongs to. */
  work?: Id
  /** The topic in which it was found. */
  topic?: unknown
  /** Whose recordings can be bought together. */
  reader?: { reader_id?: Id, isfree?: Id }
  /** What its record says of prices. */
  prices: { isfree?: Id, ztisfree?: Id }
  /** A film that is only heard. */
  heard?: boolean
}

/** Offers a thing for sale, and what can be bought with it. */
export function offer({ family, id, work = '', topic, reader, prices, heard }: ForSale, lang: Lang) {
  const { called, turned } = families[family]
  const [MainId, keyId] = turned ? [id, work] : [work, id]
  offered.value = {
    lang, ComponentType: family, AVPF: heard ? 'A' : called,
    carryParameters: {
      MainId, keyId, autorId: reader?.reader_id ?? 0, specialId: (topic || '') as Id, onefree: prices.isfree, fIsfree: reader?.isfree ?? 1, Zisfree: prices.ztisfree,
    },
  }
}

type Texts = Record<'heading' | OfferKind, { mn: Message, zh: string }>

const texts: Record<Called, Texts> = {
  A: {
    heading: { mn: 'm.audio_pur', zh: '此音频需要购买' },
    item: { mn: 'm.to_audio_pur', zh: '购买此音频' },
    reader: { mn: 'm.buy_allAutor_audio', zh: '购买此读者有关音频' },
    topic: { mn: 'm.special_to_audio_pur', zh: '购买此专题有关音频' },
  },
  V: {
    heading: { mn: 'm.video_pur', zh: '此视频需要购买' },
    item: { mn: 'm.to_video_pur', zh: '购买此视频' },
    reader: { mn: 'm.buy_allAutor_video', zh: '购买此作者有关视频' },
    topic: { mn: 'm.special_to_video_pur', zh: '购买此专题有关视频' },
  },
  P: {
    heading: { mn: 'm.painting_pur', zh: '此画需要购买' },
    item: { mn: 'm.to_painting_pur', zh: '购买此画' },
    reader: { mn: 'm.buy_allAutor_painting', zh: '购买此作者有关画' },
    topic: { mn: 'm.special_to_painting_pur', zh: '购买此专题有关画' },
  },
  F: {
    heading: { mn: 'm.file_pur', zh: '此文件需要购买' },
    item: { mn: 'm.to_file_pur', zh: '购买此文件' },
    reader: { mn: 'm.buy_allAutor_file_pur', zh: '购买此作者有关文件' },
    topic: { mn: 'm.special_tofile_pur', zh: '购买此专题有关文件' },
  },
  AVL: {
    heading: { mn: 'm.avl_pur', zh: '此音像内容需要购买' },
    item: { mn: 'm.to_avl_pur', zh: '购买此音像内容' },
    reader: { mn: 'm.buy_allAutor_avl_pur', zh: '购买此作者有关音像内容' },
    topic: { mn: 'm.special_toavl_pur', zh: '购买此专题有关音像内容' },
  },
}

/** Whatever isn't known speaks of audio. */
export const textsOf = (AVPF: string): Texts => (AVPF in texts ? texts[AVPF as Called] : texts.A)
