/*
 * Holds a fixed list of musical instruments and serves it as one paged, searchable endpoint. Each
 * row of the table gives a body shape and two names; the number, pictures and description are
 * worked out from them and from the row's place when the module loads. Some places deliberately
 * lack a nation, a text or pictures, so a reordered table moves those gaps to other instruments.
 */
import { paged, type Bilingual, type Endpoints } from '../endpoint'
import { drawn, view } from '../made/pictures'
import { has, search } from '../search'

type Body = 'box' | 'round' | 'pipe' | 'drum'

/**
 * Fragments for the 400 by 400 field that drawing opens around them; a new shape must use the same
 * coordinates.
 */
const bodies: Record<Body, string> = {
  box: '<path d="M185 40h30v210h-30zM190 24h20v20h-20z" fill="#5b3a25"/><path d="M140 240h120l18 110H122z" fill="#b8794a"/><path d="M196 60v270M204 60v270" stroke="#f6e7cf" stroke-width="2"/>',
  round: '<path d="M190 40h20v180h-20z" fill="#5b3a25"/><circle cx="200" cy="285" r="78" fill="#c08a4f"/><circle cx="200" cy="285" r="22" fill="#5b3a25"/><path d="M194 60v270M200 60v270M206 60v270" stroke="#f6e7cf" stroke-width="2"/>',
  pipe: '<path d="M186 40h28v320h-28z" fill="#8a5a34"/><path d="M180 60h40v14h-40zM180 320h40v14h-40z" fill="#d9b26a"/><g fill="#3a2416"><circle cx="200" cy="150" r="6"/><circle cx="200" cy="185" r="6"/><circle cx="200" cy="220" r="6"/><circle cx="200" cy="255" r="6"/></g>',
  drum: '<path d="M90 190h220v90a110 40 0 0 1-220 0z" fill="#a14d3c"/><ellipse cx="200" cy="190" rx="110" ry="42" fill="#f1dfc0"/><path d="M250 60l-60 130M150 70l30 120" stroke="#5b3a25" stroke-width="10" stroke-linecap="round"/>',
}

const papers = ['#e9dcc6', '#dfe5d6', '#e7d8d2', '#d8e0e6']
/**
 * The background goes round by the remainder of four: instrument 5 has the same paper as
 * instrument 1.
 */
const drawing = (id: number, body: Body) => drawn(`instrument/${id}`, `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400"><path fill="${papers[id % papers.length]}" d="M0 0h400v400H0z"/>${bodies[body]}</svg>`)

/**
 * Without a Mongolian title the Mongolian text stays empty, so no sentence begins without its
 * subject.
 */
const texts = (title: Bilingual): Bilingual => ({
  mn: title.mn && `<p>${title.mn} ᠪᠣᠯ ᠮᠠᠯᠴᠢᠨ ᠠᠷᠠᠳ\u202Fᠤᠨ ᠬᠠᠶᠢᠷᠠᠲᠠᠢ ᠬᠥᠭᠵᠢᠮ ᠪᠣᠯᠤᠨ\u180Eᠠ᠃</p><p>ᠬᠤᠷᠢᠮ ᠨᠠᠶᠢᠷ\u202Fᠲᠤ ᠲᠠᠲᠠᠳᠠᠭ᠃</p>`,
  zh: `<p>${title.zh}是草原人家常备的乐器，音色柔和，适合独奏，也常为长调伴奏。</p><p>制作时选用多年风干的木料。琴弦的松紧随天气变化，牧人说，它比人更早知道要下雨。</p><p>孩子们通常先学会听，再学会拉。一支曲子在一户人家里传上几代，每一代都会添上自己的一句。</p>`,
})

const instruments = ([
  ['box', 'ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ', '马头琴'], ['round', 'ᠳᠥᠷᠪᠡᠨ ᠴᠢᠬᠢᠲᠦ ᠬᠤᠭᠤᠷ', '四胡'], ['round', 'ᠲᠣᠪᠰᠢᠭᠤᠷ', '托布秀尔'], ['pipe', 'ᠴᠤᠭᠤᠷ', '冒顿潮尔'], ['pipe', 'ᠯᠢᠮᠪᠡ', '竹笛'],
  ['drum', 'ᠬᠡᠩᠭᠡᠷᠭᠡ', '圆鼓'], ['box', 'ᠶᠠᠲᠤᠭ\u180Eᠠ', '雅托噶'], ['round', 'ᠰᠢᠳᠤᠷᠭᠤ', '三弦'], ['pipe', 'ᠪᠦᠷᠢᠶ\u180Eᠡ', '长号'], ['drum', 'ᠴᠠᠩ', '镲'],
  ['box', 'ᠢᠬᠢᠯ', '叶克勒'], ['round', '', '月琴'], ['pipe', '', '骨笛'], ['drum', '', '手鼓'],
] as const).map(([body, mn, zh], at) => {
  const titlelang = { mn, zh }
  const id = at + 1
  // Instruments 4, 8 and 12 have no nation, 14 has no description and 13 no pictures. The others
  // have a drawing, and 1, 4, 7 and 10 a second picture as well, because their index divides by
  // three.
  return {
    musical_instrument_id: id, titlelang, nationlang: at % 4 === 3 ? { mn: '', zh: '' } : { mn: 'ᠮᠣᠩᠭᠣᠯ', zh: '蒙古族' }, contentlang: at === 13 ? { mn: '', zh: '' } : texts(titlelang),
    imgslist: at === 12 ? [] : [drawing(id, body), ...at % 3 ? [] : [view(`instrument/${id}-played`)]],
  }
})

export const instrumentRoom: Endpoints = {
  'api/web/v1/musicalinstrument/list': ({ params }) => paged(search(instruments, { title: ({ titlelang }, words) => has(titlelang, words) }, params, ({ titlelang }) => titlelang), params),
}
