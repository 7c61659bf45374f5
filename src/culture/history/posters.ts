import type { Id, Lang } from '@/core/store/types'
import type { Poster, PosterKind } from './api'

interface Kind {
  perPage: number
  /** Width to height. */
  shape: number
  title: Record<Lang, string>
  one: Record<Lang, string>
  all: Record<Lang, string>
}

export const posterKinds: Record<PosterKind, Kind> = {
  slogan: {
    perPage: 16, shape: 1.65, title: { mn: 'ᠤᠬᠠᠭᠤᠯᠭ\u180Eᠠ\u202Fᠶᠢᠨ ᠤᠷᠢᠶ\u180Eᠠ', zh: '宣传语' },
    one: { mn: '/Slogan', zh: '/Slogan_zh' }, all: { mn: '/Slogan_list', zh: '/Slogan_zh_list' },
  },
  sentence: {
    perPage: 12, shape: 0.8, title: { mn: '', zh: '' },
    one: { mn: '/GloriousMoment', zh: '/GloriousMoment_zh' }, all: { mn: '/GloriousMoment_list', zh: '/GloriousMoment_list_zh' },
  },
}

export const idOf = ({ propaganda_id, jinju_id }: Poster): Id => propaganda_id || jinju_id || ''

/** The picture in the reader's language, else in the other. */
export function pictureOf({ img }: Poster, lang: Lang): string {
  if (!img || typeof img === 'string') return img ?? ''
  return img[lang] || img[lang === 'mn' ? 'zh' : 'mn'] || ''
}
