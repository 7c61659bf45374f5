import type { Bilingual } from '../../endpoint'

/** Everything in these rooms is made up, and says so: nobody may treat an illness by it. */
export const sample: Bilingual = {
  mn: 'ᠡᠨᠡ ᠪᠣᠯ ᠵᠢᠱᠢᠶ\u180Eᠡ ᠪᠢᠴᠢᠭ᠂ ᠡᠪᠡᠳᠴᠢᠨ ᠣᠨᠣᠰᠢᠯᠠᠬᠤ᠂ ᠵᠠᠰᠠᠬᠤ\u202Fᠳᠤ ᠬᠡᠷᠡᠭᠯᠡᠵᠦ ᠪᠣᠯᠬᠤ ᠦᠭᠡᠢ᠃',
  zh: '此为示例内容，不能作为诊断和治疗的依据。',
}

export const sampleSource: Bilingual = { mn: 'ᠵᠢᠱᠢᠶ\u180Eᠡ ᠲᠣᠭ\u180Eᠠ ᠪᠠᠷᠢᠮᠲᠠ', zh: '示例数据' }

export const nothing: Bilingual = { mn: '', zh: '' }

const paragraph = (words: string) => words && `<p>${words}</p>`

/** Paragraphs of markup; a language without words stays empty. */
export const article = (...parts: Bilingual[]): Bilingual => ({
  mn: parts.map(({ mn }) => paragraph(mn)).join(''),
  zh: parts.map(({ zh }) => paragraph(zh)).join(''),
})

export const names = (mn: string, zh: string): Bilingual => ({ mn, zh })

/** A class of a tree bears its id under the tree's own name. */
export type ClassNode<Key extends string> = Record<Key, number> & { titlelang: Bilingual, namelang: Bilingual, child: ClassNode<Key>[] }

export const classOf = <Key extends string>(key: Key) => (id: number, mn: string, zh: string, child: ClassNode<Key>[] = []) =>
  ({ [key]: id, titlelang: names(mn, zh), namelang: names(mn, zh), child }) as ClassNode<Key>
