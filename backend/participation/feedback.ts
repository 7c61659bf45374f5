/*
 * Keeps what readers tell the library in the list that state holds for a world: add puts a new
 * opinion at its end, and own reads a member's opinions back from it a page at a time. Pictures
 * come in as upload ids and are turned into addresses and encrypted before they are stored, so own
 * passes them on untouched.
 */
import { $getNowTime } from '@/core/language/text'
import { list, paged, refuse, text, type Endpoint, type Endpoints } from '../endpoint'
import { view } from '../made/pictures'
import { guestOrMember, memberOf } from '../member/members'
import { seal } from '../protocol'
import { addressOf } from '../uploads'
import { state } from '../world'

interface Opinion {
  member_id: number
  content: string
  tel: string
  /** Encrypted addresses. */
  imgs: string[]
  created_at: string
  /** 1: about the book `other_id`. */
  other_type: string
  other_id: string
}

const samples: [content: string, pictures?: number][] = [
  ['有声书播放到一半会停下来，重新打开才能继续。', 2],
  ['ᠨᠣᠮ\u202Fᠤᠨ ᠦᠰᠦᠭ\u202Fᠢ ᠳᠠᠬᠢᠨ ᠪᠠᠭ\u180Eᠠ ᠲᠣᠮᠤᠷᠠᠭᠤᠯᠪᠠᠯ ᠰᠠᠶᠢᠨ᠃'],
  ['希望增加儿童故事的蒙古语朗读。\n孩子每天晚上都听，已经全部听完了。', 1],
]

/** What readers told the library, oldest first. */
const opinions = state((): Opinion[] => Array.from({ length: 14 }, (_, at) => {
  // The samples repeat in turn, under member 501. Entry 3 takes sample 0 with its two pictures and
  // is dated 2026-06-21 19:33, so the list starts out in order of time, as push later keeps it.
  const [content, pictures = 0] = samples[at % samples.length] ?? ['']
  return {
    member_id: 501, content, tel: '', other_type: '0', other_id: '0',
    imgs: Array.from({ length: pictures }, (_picture, index) => seal(view(`opinion/${at}-${index}`))),
    created_at: `2026-${String(5 + Math.floor(at / 2)).padStart(2, '0')}-${at % 2 ? '21' : '06'} 19:3${at % 10}:00`,
  }
}))

/** Guests may tell something as well; what they told isn't shown again. */
const add: Endpoint = (call) => {
  const { params, world } = call
  const content = text(params.content).trim()
  if (!content) throw refuse({ mn: 'ᠠᠭᠤᠯᠭ\u180Eᠠ\u202Fᠪᠠᠨ ᠪᠢᠴᠢᠭᠡᠷᠡᠢ', zh: '请填写内容' })
  // A guest's opinion is kept under member 0.
  opinions(world).push({
    member_id: guestOrMember(call)?.member_id ?? 0,
    content,
    tel: text(params.tel),
    imgs: list(params.imgs).map((id) => seal(addressOf(id))),
    created_at: $getNowTime(),
    other_type: text(params.other_type),
    other_id: text(params.other_id),
  })
  return null
}

const own: Endpoint = (call) => {
  const { member_id } = memberOf(call)
  // filter has made a new array, so reverse gives the newest first without turning the stored list
  // round.
  const rows = opinions(call.world).filter((opinion) => opinion.member_id === member_id).reverse()
  const page = paged(rows, call.params)
  return { ...page, data: page.data.map(({ content, imgs, created_at }) => ({ content, imgs, created_at })) }
}

export const feedback: Endpoints = {
  'api/base/v3/opinionboxweb/add': add,
  'api/base/v3/opinionboxweb/list': own,
}
