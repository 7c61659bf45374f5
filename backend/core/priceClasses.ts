import type { Bilingual, Call } from '../endpoint'
import { guestOrMember } from '../member/members'

/**
 * The topics that a menu entry opens as a whole (`priceclass_id`, for videos and audio `pid`).
 * One with a price is bought once for everything in it.
 */
export interface PriceClass {
  id: number
  titlelang: Bilingual
  /** Empty: free. */
  price: string
}

const topic = (id: number, mn: string, zh: string, price = ''): PriceClass => ({ id, titlelang: { mn, zh }, price })

export const priceClasses = {
  electronic: topic(3, 'ᠴᠠᠬᠢᠮ ᠨᠣᠮ', '电子书'),
  classics: topic(4, 'ᠰᠣᠩᠭᠣᠳᠠᠭ ᠪᠦᠲᠦᠭᠡᠯ', '经典名著', '68.00'),
  rare: topic(5, 'ᠬᠣᠪᠤᠷ ᠨᠣᠮ', '珍本文献', '198.00'),
  children: topic(6, 'ᠬᠡᠦᠬᠡᠳ\u202Fᠦᠨ ᠨᠣᠮ', '少儿绘本'),
  listening: topic(7, 'ᠰᠣᠨᠣᠰᠳᠠᠭ ᠨᠣᠮ', '听书专题', '36.00'),
  folkVideos: topic(8, 'ᠠᠷᠠᠳ\u202Fᠤᠨ ᠤᠷᠠᠯᠢᠭ', '民间艺术视频', '28.00'),
  periodicals: topic(9, 'ᠰᠡᠳᠬᠦᠯ', '期刊专题', '48.00'),
  newspapers: topic(10, 'ᠰᠣᠨᠢᠨ', '报刊专题', '26.00'),
  papers: topic(11, 'ᠥᠭᠦᠯᠡᠯ', '论文专题', '30.00'),
  tales: topic(12, 'ᠦᠯᠢᠭᠡᠷ', '乌力格尔专题', '18.00'),
  paintings: topic(14, 'ᠵᠢᠷᠤᠭ', '绘画专题', '24.00'),
  albums: topic(13, 'ᠳᠠᠭᠤ ᠳᠦᠷᠰᠦ', '音像专题', '58.00'),
}

export const priceClassOf = (id: unknown) => Object.values(priceClasses).find((known) => known.id === Number(id))

const forVip = [priceClasses.rare.id, priceClasses.listening.id]

/** VIP members pay for nothing in some topics, as the membership promises. */
export const isGiven = (call: Call, id: unknown) => guestOrMember(call)?.is_vip === 2 && forVip.includes(Number(id))

/** What an order says of a whole topic. */
export function topicSold(id: unknown) {
  const topic = priceClassOf(id)
  return topic && { name_lang: topic.titlelang, price: topic.price }
}
