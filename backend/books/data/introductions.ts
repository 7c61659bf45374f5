/*
 * Puts together the introduction of a book from ready-made sentences. The table holds each
 * sentence under a short key as a triple of Mongolian, Chinese and English, and `satisfies` checks
 * the triples while the keys keep their exact names. `Said` is drawn from those keys, so
 * `introduction` accepts nothing that the table lacks. It picks the languages by position, which
 * is why the order inside a triple must stay as it is; the English at position 2 doesn't go into
 * its result.
 */
import type { Bilingual } from '../../endpoint'

/** Sentences that introduce a book, said in every language. */
export const sentences = {
  life: ['ᠡᠨᠡ ᠨᠣᠮ\u202Fᠳᠤ ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠬᠦᠮᠦᠰ\u202Fᠦᠨ ᠠᠮᠢᠳᠤᠷᠠᠯ\u202Fᠢ ᠥᠭᠦᠯᠡᠵᠦ ᠪᠠᠶᠢᠨ\u180Eᠠ᠃', '本书讲述草原人民的生活。', 'This book tells of the life of the people of the steppe.'],
  childhood: ['ᠵᠣᠬᠢᠶᠠᠭᠴᠢ ᠪᠠᠭ\u180Eᠠ ᠨᠠᠰᠤᠨ\u202Fᠤ ᠳᠤᠷᠠᠰᠤᠮᠵᠢ\u202Fᠪᠠᠨ ᠤᠷᠠᠨ ᠬᠡᠯᠡ\u202Fᠪᠡᠷ ᠪᠢᠴᠢᠵᠡᠢ᠃', '作者用优美的语言写下了童年的回忆。', 'The author has written down memories of childhood in beautiful language.'],
  words: ['ᠡᠨᠡ ᠲᠣᠯᠢ\u202Fᠳᠤ ᠬᠣᠷᠢ\u202Fᠶᠢᠨ ᠮᠢᠩᠭ\u180Eᠠ\u202Fᠠᠴᠠ ᠢᠯᠡᠭᠦᠦ ᠦᠭᠡ ᠣᠷᠣᠭᠰᠠᠨ᠂ ᠰᠤᠷᠤᠭᠴᠢᠳ\u202Fᠲᠤ ᠲᠣᠬᠢᠷᠠᠮᠵᠢᠲᠠᠢ᠃', '本词典收录两万多词，适合学生使用。', 'This dictionary holds more than twenty thousand words and suits students.'],
  folktales: ['ᠠᠷᠠᠳ\u202Fᠤᠨ ᠳᠤᠮᠳᠠ ᠤᠯᠠᠮᠵᠢᠯᠠᠭᠳᠠᠭᠰᠠᠨ ᠵᠠᠭᠤᠨ ᠦᠯᠢᠭᠡᠷ\u202Fᠢ ᠲᠡᠭᠦᠪᠦᠷᠢ ᠪᠣᠯᠭᠠᠨ ᠬᠡᠪᠯᠡᠪᠡ᠃', '收录民间流传的一百个故事，结集出版。', 'A hundred tales that were handed down among the people, gathered and printed.'],
  medicine: ['ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ\u202Fᠶᠢᠨ ᠦᠨᠳᠦᠰᠦᠨ ᠣᠨᠣᠯ ᠪᠠ ᠬᠡᠷᠡᠭᠯᠡᠯᠲᠡ\u202Fᠶᠢ ᠲᠣᠪᠴᠢ ᠲᠣᠳᠣᠷᠬᠠᠢ ᠲᠠᠨᠢᠯᠴᠠᠭᠤᠯᠤᠨ\u180Eᠠ᠃', '简明介绍蒙医的基本理论和应用。', 'A short introduction to the theory and practice of Mongolian medicine.'],
  family: ['ᠡᠴᠢᠭᠡ ᠡᠬᠡ ᠬᠡᠦᠬᠡᠳ\u202Fᠲᠡᠭᠡᠨ ᠬᠠᠮᠲᠤ ᠤᠩᠰᠢᠬᠤ\u202Fᠳᠤ ᠲᠣᠬᠢᠷᠠᠮᠵᠢᠲᠠᠢ ᠨᠣᠮ ᠪᠣᠯᠣᠨ\u180Eᠠ᠃', '适合父母与孩子一起阅读的书。', 'A book for parents and children to read together.'],
  pictures: ['ᠨᠣᠮ\u202Fᠳᠤ ᠣᠯᠠᠨ ᠵᠢᠷᠤᠭ ᠣᠷᠣᠭᠰᠠᠨ ᠤᠴᠢᠷ ᠬᠡᠦᠬᠡᠳ\u202Fᠲᠦ ᠣᠶᠢᠯᠭᠠᠬᠤ\u202Fᠳᠤ ᠬᠢᠯᠪᠠᠷ᠃', '书中配有许多图画，孩子容易理解。', 'The book has many pictures, so that children understand it easily.'],
  song: ['ᠡᠨᠡ ᠳᠠᠭᠤᠤ\u202Fᠶᠢ ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠠᠷᠠᠳ ᠡᠷᠲᠡ\u202Fᠡᠴᠡ ᠡᠳᠦᠭᠡ ᠬᠦᠷᠲᠡᠯ\u180Eᠡ ᠳᠠᠭᠤᠯᠠᠵᠤ ᠢᠷᠡᠪᠡ᠃', '这些歌草原人民从古唱到今。', 'The people of the steppe have sung these songs since old times.'],
  research: ['ᠵᠣᠬᠢᠶᠠᠭᠴᠢ ᠠᠷᠪᠠᠨ ᠵᠢᠯ\u202Fᠦᠨ ᠬᠤᠭᠤᠴᠠᠭᠠᠨ\u202Fᠳᠤ ᠬᠠᠶᠢᠵᠤ ᠰᠤᠳᠤᠯᠤᠭᠰᠠᠨ\u202Fᠢᠶᠠᠨ ᠡᠨᠡ ᠨᠣᠮ\u202Fᠳᠤ ᠲᠣᠪᠴᠢᠯᠠᠵᠠᠢ᠃', '作者把十年的调查研究总结在这本书里。', 'The author sums up ten years of research in this book.'],
  horse: ['ᠮᠣᠷᠢ ᠪᠠ ᠬᠦᠮᠦᠨ\u202Fᠦ ᠨᠥᠬᠥᠷᠯᠡᠯ\u202Fᠢ ᠥᠭᠦᠯᠡᠭᠰᠡᠨ ᠰᠡᠳᠬᠢᠯ ᠬᠥᠳᠡᠯᠭᠡᠬᠦ ᠦᠯᠢᠭᠡᠷ᠃', '讲述马与人友情的动人故事。', 'A moving story of the friendship between a horse and a man.'],
  exercises: ['ᠡᠨᠡ ᠨᠣᠮ ᠳᠥᠷᠪᠡᠨ ᠪᠦᠯᠦᠭ\u202Fᠲᠡᠢ᠂ ᠪᠦᠯᠦᠭ ᠪᠦᠷᠢ\u202Fᠳᠦ ᠳᠠᠰᠭᠠᠯ ᠪᠤᠢ᠃', '本书共四章，每章都有练习。', 'The book has four chapters, each with exercises.'],
  letters: ['ᠮᠣᠩᠭᠣᠯ ᠦᠰᠦᠭ\u202Fᠢ ᠰᠤᠷᠬᠤ ᠬᠦᠮᠦᠰ\u202Fᠲᠦ ᠵᠣᠷᠢᠶᠤᠯᠤᠭᠰᠠᠨ ᠰᠤᠷᠭᠠᠯᠲᠠᠨ\u202Fᠤ ᠨᠣᠮ᠃', '面向学习蒙古文的人的教材。', 'A textbook for those who learn the Mongolian script.'],
  food: ['ᠡᠷᠲᠡᠨ\u202Fᠦ ᠤᠯᠠᠮᠵᠢᠯᠠᠯᠲᠤ ᠢᠳᠡᠭᠡᠨ\u202Fᠢ ᠬᠢᠬᠦ ᠠᠷᠭ\u180Eᠠ\u202Fᠶᠢ ᠨᠢᠭᠡ ᠨᠢᠭᠡ\u202Fᠪᠡᠷ ᠲᠠᠨᠢᠯᠴᠠᠭᠤᠯᠤᠨ\u180Eᠠ᠃', '逐一介绍传统食品的做法。', 'It describes one by one how traditional food is made.'],
  nature: ['ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠪᠠᠶᠢᠭᠠᠯᠢ ᠣᠷᠴᠢᠨ\u202Fᠢ ᠬᠠᠮᠠᠭᠠᠯᠠᠬᠤ\u202Fᠶᠢᠨ ᠴᠢᠬᠤᠯᠠ\u202Fᠶᠢ ᠬᠡᠦᠬᠡᠳ\u202Fᠲᠦ ᠣᠶᠢᠯᠭᠠᠭᠤᠯᠤᠨ\u180Eᠠ᠃', '让孩子懂得保护家乡环境的重要性。', 'It teaches children why the land around their home must be protected.'],
  selection: ['ᠡᠨᠡ ᠪᠣᠭᠣᠨᠢ ᠦᠯᠢᠭᠡᠷ\u202Fᠦᠨ ᠰᠣᠩᠭᠣᠮᠠᠯ\u202Fᠳᠤ ᠠᠷᠪᠠᠨ ᠵᠣᠬᠢᠶᠠᠭᠴᠢ\u202Fᠶᠢᠨ ᠪᠦᠲᠦᠭᠡᠯ ᠣᠷᠣᠵᠠᠢ᠃', '这本短篇小说选收入十位作者的作品。', 'This selection of short stories holds works by ten authors.'],
  fiddle: ['ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ\u202Fᠤᠨ ᠲᠡᠦᠬᠡ᠂ ᠡᠭᠡᠰᠢᠭ ᠪᠠ ᠰᠤᠷᠭᠠᠯᠲᠠ\u202Fᠶᠢ ᠨᠢᠭᠡ ᠨᠣᠮ\u202Fᠳᠤ ᠴᠢᠭᠤᠯᠭᠠᠪᠠ᠃', '把马头琴的历史、旋律和教学汇于一书。', 'The history, the melodies and the teaching of the horse-head fiddle in one book.'],
  proverbs: ['ᠵᠦᠢᠷ ᠰᠡᠴᠡᠨ ᠦᠭᠡ ᠪᠣᠯ ᠠᠷᠠᠳ\u202Fᠤᠨ ᠤᠬᠠᠭᠠᠨ\u202Fᠤ ᠰᠠᠩ ᠮᠥᠨ᠃', '谚语是人民智慧的宝库。', 'Proverbs are the treasure house of the people’s wisdom.'],
  seasons: ['ᠰᠢᠯᠦᠭᠴᠢ ᠲᠠᠯ\u180Eᠠ\u202Fᠶᠢᠨ ᠳᠥᠷᠪᠡᠨ ᠤᠯᠠᠷᠢᠯ\u202Fᠢ ᠳᠥᠷᠪᠡᠨ ᠪᠦᠯᠦᠭ ᠰᠢᠯᠦᠭ\u202Fᠢᠶᠡᠷ ᠳᠠᠭᠤᠯᠠᠵᠠᠢ᠃', '诗人用四组诗歌唱草原的四季。', 'The poet sings of the four seasons of the steppe in four groups of poems.'],
} satisfies Record<string, [mn: string, zh: string, en: string]>

/**
 * Follows the table by itself: a new sentence can be named at once, and removing or renaming one
 * breaks the build wherever it is still used. Annotating the table as a plain `Record<string, …>`
 * would widen this to `string` and lose that check.
 */
export type Said = keyof typeof sentences

/**
 * Sentences come out in the order of `said`, and a key given twice is said twice. They are joined
 * with nothing between them, since each brings its own full stop: ['proverbs', 'family'] gives
 * '谚语是人民智慧的宝库。适合父母与孩子一起阅读的书。' as `zh`. An empty list gives two empty strings.
 */
export const introduction = (said: Said[]): Bilingual => ({
  mn: said.map((name) => sentences[name][0]).join(''),
  zh: said.map((name) => sentences[name][1]).join(''),
})
