/*
 * Provides two school classes, their pupils and the lookups by which reviews and activities find a
 * person. Pupils are built from the classes and the lists of names by position, so both must keep
 * the same order.
 */
import type { Bilingual, Call } from '../../endpoint'
import { portrait } from '../../made/pictures'
import { members } from '../../member/members'

export interface SchoolClass {
  year: string
  /** Counted by the school year. */
  grade: string
  class: string
  gradeslang: Bilingual
}

export const schoolClasses: SchoolClass[] = [
  { year: '2024', grade: '3', class: '2', gradeslang: { mn: 'ᠭᠤᠷᠪᠠᠳᠤᠭᠠᠷ ᠠᠩᠭᠢ', zh: '三年级' } },
  { year: '2022', grade: '5', class: '1', gradeslang: { mn: 'ᠲᠠᠪᠤᠳᠤᠭᠠᠷ ᠠᠩᠭᠢ', zh: '五年级' } },
]

/** Who writes, in a class or anywhere else. */
export interface Author {
  member_id: number
  nickname: string
  tel: string
  wx_img: string
}

export interface Pupil extends Author {
  username: string
  class: SchoolClass
}

/** Some are known by their phone alone. */
const names = [
  ['阿茹娜', 'ᠲᠡᠮᠦᠯᠡᠨ', '', '苏日娜', 'ᠨᠠᠷᠠᠨ', '呼和', 'ᠣᠶᠤᠨ', '阿木尔'],
  ['ᠰᠠᠷᠠᠩᠭᠤᠸ\u180Eᠠ', '格日勒', 'ᠪᠠᠲᠤ', '', '娜仁', 'ᠰᠦᠢᠯᠡ', '乌兰', 'ᠴᠡᠴᠡᠭ'],
]

export const pupils: Pupil[] = schoolClasses.flatMap((own, room) => (names[room] ?? []).map((name, at) => {
  // The classes start at 601 and 611, which leaves room for ten names each; an eleventh would take
  // an id of the next class. The phone number ends in the same count plus one.
  const member_id = 601 + room * 10 + at
  return { member_id, nickname: name, username: name, tel: `139000006${String(room * 10 + at + 1).padStart(2, '0')}`, wx_img: at % 4 === 3 ? '' : portrait(`pupil/${member_id}`), class: own }
}))

/** The children of a parent, by the parent's id. */
export const childrenOf = (parent: number) => (parent === 504 ? [pupils[0], pupils[12]].flatMap((child) => child ?? []) : [])

/**
 * Members are searched before pupils and would win if an id were in both. Nobody found gives
 * undefined, which callers have to handle.
 */
export const authorOf = ({ world }: Call, id: number): Author | undefined =>
  [...members(world), ...pupils].find(({ member_id }) => member_id === id)
