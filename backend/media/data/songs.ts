/*
 * Builds the song catalogue once, when the module loads. The shelves table lists the songs in
 * groups that share a class, a manner of singing and a usual theme; songOf turns each entry into a
 * full Song, taking words from the verses, people from the singers and recordings from
 * recordingsOf. A song's number is its place in that table, and its recording numbers, lengths and
 * region are reckoned from it, so the order of the table is part of the data. Callers read the
 * finished list, or look up one song or one recording by number.
 */
import { formatDuration } from '@/core/language/text'
import { authors } from '../../books/data/authors'
import { priceClasses, type PriceClass } from '../../core/priceClasses'
import type { Bilingual } from '../../endpoint'
import { asMarkup, wordsOf, type Theme } from './verses'

/** The classes of the song base; a menu entry names one, and what stands under it can be chosen. */
export interface SongClass {
  culture_type_id: number
  lang: Bilingual
  child: SongClass[]
}

/**
 * A class made without children gets an empty list, so code that walks the tree can read child on
 * a leaf without testing for it.
 */
const songClass = (culture_type_id: number, mn: string, zh: string, child: SongClass[] = []): SongClass => ({ culture_type_id, lang: { mn, zh }, child })

/**
 * The shelves below name the lower numbers, 201 to 223, as their classify_id. A number changed
 * here must be changed on its shelf too, or those songs belong to no class of this tree.
 */
export const songClasses: SongClass[] = [
  songClass(141, 'ᠠᠷᠠᠳ\u202Fᠤᠨ ᠳᠠᠭᠤᠤ', '民歌', [
    songClass(201, 'ᠮᠠᠯᠴᠢᠨ\u202Fᠤ ᠳᠠᠭᠤᠤ', '牧歌'),
    songClass(202, 'ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠳᠠᠭᠤᠤ', '思乡歌'),
    songClass(203, 'ᠨᠠᠶᠢᠷ\u202Fᠤᠨ ᠳᠠᠭᠤᠤ', '宴歌'),
    songClass(204, 'ᠶᠠᠩᠭ\u180Eᠠ ᠳᠠᠭᠤᠤ', '情歌'),
    songClass(205, 'ᠬᠡᠦᠬᠡᠳ\u202Fᠦᠨ ᠳᠠᠭᠤᠤ', '童谣'),
  ]),
  songClass(251, 'ᠦᠯᠢᠭᠡᠷ', '乌力格尔', [songClass(211, 'ᠪᠠᠭᠠᠲᠤᠷ\u202Fᠤᠨ ᠦᠯᠢᠭᠡᠷ', '英雄故事'), songClass(212, 'ᠠᠷᠠᠳ\u202Fᠤᠨ ᠦᠯᠢᠭᠡᠷ', '民间故事')]),
  songClass(241, 'ᠵᠣᠬᠢᠶᠠᠮᠠᠯ ᠳᠠᠭᠤᠤ', '创作歌曲', [songClass(221, 'ᠡᠵᠢ\u202Fᠶᠢᠨ ᠳᠠᠭᠤᠤ', '献给母亲'), songClass(222, 'ᠳᠥᠷᠪᠡᠨ ᠴᠠᠭ', '四季'), songClass(223, 'ᠵᠠᠮ\u202Fᠤᠨ ᠳᠠᠭᠤᠤ', '路上的歌')]),
]

export interface DictionaryEntry {
  folkart_data_dictionary_id: number
  parent_id: 0
  titlelang: Bilingual
}

/**
 * Numbers follow the order of the names: counted from 401, the third name gets 403. A name put in
 * the middle moves those after it, while the shelves and songOf hold their numbers as plain
 * figures.
 */
const dictionary = (from: number, names: [mn: string, zh: string][]) =>
  names.map(([mn, zh], at): DictionaryEntry => ({ folkart_data_dictionary_id: from + at, parent_id: 0, titlelang: { mn, zh } }))

/** How songs are sung, and where. */
export const songDictionaries: Record<string, DictionaryEntry[]> = {
  leixing: dictionary(301, [['ᠤᠷᠲᠤ ᠳᠠᠭᠤᠤ', '长调'], ['ᠪᠣᠭᠣᠨᠢ ᠳᠠᠭᠤᠤ', '短调'], ['ᠬᠤᠭᠤᠷ\u202Fᠤᠨ ᠦᠯᠢᠭᠡᠷ', '说唱'], ['ᠬᠤᠭᠤᠷ\u202Fᠤᠨ ᠠᠶ\u180Eᠠ', '琴曲'], ['ᠣᠷᠴᠢᠨ ᠦᠶ\u180Eᠡ\u202Fᠶᠢᠨ ᠳᠠᠭᠤᠤ', '现代歌曲']]),
  didai: dictionary(401, [['ᠰᠢᠯᠢ\u202Fᠶᠢᠨ ᠭᠣᠣᠯ', '锡林郭勒'], ['ᠬᠣᠷᠴᠢᠨ', '科尔沁'], ['ᠣᠷᠳᠣᠰ', '鄂尔多斯'], ['ᠬᠥᠯᠥᠨ ᠪᠤᠶᠢᠷ', '呼伦贝尔'], ['ᠠᠯᠠᠱᠠᠨ', '阿拉善']]),
}

/**
 * Authors stand before the extra singers, and people takes the first match, so an author wins over
 * an extra singer with the same Chinese name.
 */
const singers: Bilingual[] = [
  ...authors.map(({ name_lang }) => name_lang),
  ...[['ᠰᠠᠷᠠᠨ', '萨仁'], ['ᠪᠠᠭᠠᠲᠤᠷ', '巴特尔'], ['ᠨᠠᠷᠠᠨ', '娜仁'], ['ᠠᠯᠲᠠᠨᠰᠤᠪᠤᠳ', '阿拉坦苏布德'], ['ᠪᠤᠶᠠᠨ', '宝音'], ['ᠴᠡᠴᠡᠭ', '其其格']].map(([mn = '', zh = '']) => ({ mn, zh })),
]
/**
 * Names are parted by one space and matched whole against the Chinese name. One that is not found
 * gives an empty list, which flatMap drops, so the result can be shorter than the names given.
 */
export const people = (names: string) => names.split(' ').flatMap((name) => singers.find(({ zh }) => zh === name) ?? [])
const joined = (names: string): Bilingual => ({ mn: people(names).map(({ mn }) => mn).join('᠂ '), zh: people(names).map(({ zh }) => zh).join('，') })

export interface Recording {
  /**
   * Ten times the song's number plus the place of the take, counted from one: the second recording
   * of song 14 is 142. An eleventh take would get 151, which is the first of song 15.
   */
  song_annex_id: number
  take: Bilingual
  voratime: string
  size: number
  /** 2: a tune without its singer */
  lx: 1 | 2
  /** Sold by itself; empty when anyone may hear it. */
  price: string
}

/** A song with what lists and the player tell of it, under the names that they ask for. */
export interface Song {
  song_base_id: number
  titlelang: Bilingual
  /** Lines, or markup. */
  wordlang: Bilingual
  /**
   * The same people as in authorlang, one by one instead of joined into a single text.
   */
  authorlist: { name: Bilingual }[]
  authorlang: Bilingual
  lyricistlang: Bilingual
  composerlang: Bilingual
  translatorlang: Bilingual
  classify_id: number
  leixing_id: number
  didai_id: number
  library_id: number
  libidarr: string
  /**
   * Handed on from the shelf; when set, it decides what the recordings cost.
   */
  topic?: PriceClass
  /**
   * Can be empty: an entry with an explicit empty list gets no recording, while one that leaves
   * the list out gets a single sung one.
   */
  recordings: Recording[]
}

/**
 * The keys are the only words an entry may use in its recordings, so a new kind of take starts
 * here. The key tune also decides lx.
 */
const takes = {
  sung: { mn: 'ᠭᠠᠭᠴᠠ ᠳᠠᠭᠤᠤ', zh: '独唱' },
  together: { mn: 'ᠬᠠᠮᠲᠤ ᠳᠠᠭᠤᠤ', zh: '合唱' },
  tune: { mn: 'ᠬᠥᠭᠵᠢᠮ', zh: '伴奏' },
}

interface Entry {
  /**
   * A title left out in one language also leaves the words of that language empty.
   */
  mn?: string
  zh?: string
  /**
   * Chinese names with one space between them, spelled as in singers; a misspelt name vanishes
   * from the song without an error.
   */
  by: string
  /** Null: it has no words. */
  theme?: Theme | null
  /** The singer's alone, where nothing is said. */
  recordings?: (keyof typeof takes)[]
  /** Where a topic is sold: anyone may hear the first recording. */
  sample?: true
  /**
   * Holds for all recordings of the entry, but is not read on a shelf that has a topic.
   */
  price?: string
  /** Its words come as markup. */
  markup?: true
}

interface Shelf {
  classify_id: number
  leixing_id: number
  /**
   * Used by entries that name no theme of their own.
   */
  theme: Theme
  topic?: PriceClass
  songs: Entry[]
}

/**
 * Songs are numbered straight through all shelves: the first holds six, so the second begins with
 * song 7. An entry added anywhere but at the very end renumbers all songs after it, and with them
 * their recordings, lengths and regions.
 */
const shelves: Shelf[] = [
  { classify_id: 201, leixing_id: 301, theme: 'horse', songs: [
    { mn: 'ᠡᠷᠲᠡᠨ\u202Fᠦ ᠰᠠᠶᠢᠬᠠᠨ', zh: '古老的美好', by: '朝格图', theme: 'homeland', recordings: ['sung', 'together', 'tune'] },
    { mn: 'ᠪᠣᠷᠣ ᠮᠣᠷᠢ', zh: '青灰马', by: '萨仁' },
    { mn: 'ᠨᠠᠮᠤᠷ\u202Fᠤᠨ ᠠᠳᠤᠭᠤ', zh: '秋天的马群', by: '巴特尔', recordings: ['sung', 'tune'] },
    { mn: 'ᠬᠣᠩᠭᠣᠷ ᠳᠠᠭᠠᠭ\u180Eᠠ', zh: '淡黄的小马驹', by: '萨仁 宝音' },
    { mn: 'ᠠᠳᠤᠭᠤᠴᠢ\u202Fᠶᠢᠨ ᠣᠷᠣᠢ', zh: '牧马人的傍晚', by: '宝音', price: '2.00' },
    { mn: 'ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ\u202Fᠤᠨ ᠠᠶ\u180Eᠠ', by: '朝格图', theme: null, recordings: ['tune'] },
  ] },
  { classify_id: 202, leixing_id: 301, theme: 'homeland', songs: [
    { mn: 'ᠤᠷᠲᠤ ᠭᠣᠣᠯ', zh: '长长的河', by: '阿拉坦苏布德', theme: 'river', recordings: ['sung', 'tune'] },
    { mn: 'ᠡᠮᠦᠨ\u180Eᠡ ᠵᠦᠭ\u202Fᠦᠨ ᠭᠠᠯᠠᠭᠤ', zh: '南去的雁', by: '娜仁', theme: 'birds' },
    { mn: 'ᠠᠷᠤ ᠠᠭᠤᠯᠠ', zh: '北山', by: '巴特尔', markup: true },
    { mn: 'ᠭᠡᠷ\u202Fᠦᠨ ᠤᠲᠤᠭ\u180Eᠠ', zh: '毡房的炊烟', by: '其其格' },
    { mn: 'ᠴᠠᠭᠠᠨ ᠨᠠᠭᠤᠷ', zh: '白色的湖', by: '阿拉坦苏布德', theme: 'birds', recordings: [] },
    { zh: '敕勒川的雪', by: '娜仁', theme: 'seasons' },
    { mn: 'ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠰᠠᠯᠬᠢ', by: '宝音' },
  ] },
  { classify_id: 203, leixing_id: 302, theme: 'feast', songs: [
    { mn: 'ᠠᠯᠲᠠᠨ ᠠᠶᠠᠭ\u180Eᠠ', zh: '金碗', by: '巴特尔 宝音', recordings: ['sung', 'together', 'tune'] },
    { mn: 'ᠵᠣᠴᠢᠨ ᠢᠷᠡᠪᠡ', zh: '客人来了', by: '其其格' },
    { mn: 'ᠬᠤᠭᠤᠷ\u202Fᠤᠨ ᠬᠣᠶᠠᠷ ᠤᠲᠠᠰᠤ', zh: '琴有两根弦', by: '朝格图', recordings: ['sung', 'tune'] },
    { mn: 'ᠶᠡᠬᠡ ᠨᠠᠶᠢᠷ', zh: '大宴', by: '阿拉坦苏布德 巴特尔 宝音' },
    { mn: 'ᠶᠡᠷᠥᠭᠡᠯ', zh: '祝词', by: '乌力吉' },
  ] },
  { classify_id: 204, leixing_id: 302, theme: 'love', songs: [
    { mn: 'ᠠᠯᠢᠮ\u180Eᠠ ᠮᠣᠳᠣ', zh: '苹果树', by: '萨仁' },
    { mn: 'ᠭᠣᠣᠯ\u202Fᠤᠨ ᠡᠷᠭᠢ', zh: '河岸', by: '娜仁 巴特尔', theme: 'river' },
    { mn: 'ᠬᠠᠳᠠᠭ', zh: '哈达', by: '萨仁', recordings: ['sung', 'tune'] },
    { mn: 'ᠬᠣᠶᠠᠷ ᠠᠭᠤᠯᠠ', zh: '两座山', by: '宝音', price: '2.00' },
    { mn: 'ᠪᠣᠷᠣᠭ\u180Eᠠ\u202Fᠲᠠᠢ ᠰᠥᠨᠢ', zh: '下雨的夜', by: '其其格' },
  ] },
  { classify_id: 205, leixing_id: 302, theme: 'children', songs: [
    { mn: 'ᠬᠤᠷᠠᠭ\u180Eᠠ ᠢᠷᠡᠭᠡᠷᠡᠢ', zh: '小羊羔快过来', by: '其其格', recordings: ['sung', 'tune'] },
    { mn: 'ᠨᠢᠭᠡ ᠬᠣᠶᠠᠷ ᠭᠤᠷᠪᠠ', zh: '一二三', by: '其其格' },
    { mn: 'ᠲᠡᠮᠡᠭᠡ\u202Fᠶᠢᠨ ᠬᠣᠶᠠᠷ ᠪᠥᠬᠡ', zh: '骆驼的驼峰', by: '萨仁' },
    { mn: 'ᠪᠦᠪᠡᠢ ᠳᠠᠭᠤᠤ', zh: '摇篮曲', by: '萨仁' },
    { mn: 'ᠮᠢᠨᠦ ᠨᠣᠬᠠᠢ', zh: '我的小狗', by: '其其格' },
    { mn: 'ᠰᠣᠯᠣᠩᠭ\u180Eᠠ', zh: '彩虹', by: '娜仁', theme: 'seasons' },
    { mn: 'ᠰᠠᠷᠠᠨ ᠡᠮᠡᠭᠡ', zh: '月亮奶奶', by: '萨仁', theme: 'night' },
    { mn: 'ᠲᠡᠷᠭᠡ', zh: '勒勒车', by: '宝音' },
    { mn: 'ᠴᠠᠰᠤ ᠣᠷᠣᠪᠠ', zh: '下雪了', by: '其其格', theme: 'seasons' },
    { mn: 'ᠭᠠᠯᠠᠭᠤ ᠭᠠᠯᠠᠭᠤ', zh: '大雁大雁', by: '娜仁', theme: 'birds' },
    { mn: 'ᠪᠣᠯᠵᠣᠮᠣᠷ', zh: '百灵鸟', by: '其其格', theme: 'birds' },
    { mn: 'ᠮᠢᠨᠦ ᠪᠠᠭ\u180Eᠠ ᠮᠣᠷᠢ', zh: '我的小马', by: '宝音', theme: 'horse' },
    { mn: 'ᠣᠳᠣᠨ ᠲᠣᠭᠠᠯᠠᠶ\u180Eᠠ', zh: '数星星', by: '萨仁', theme: 'night' },
    { mn: 'ᠡᠵᠢ\u202Fᠶᠢᠨ ᠴᠠᠢ', zh: '妈妈的奶茶', by: '娜仁', theme: 'mother' },
    { zh: '上学路上', by: '其其格', theme: 'road' },
    { zh: '大风车', by: '其其格' },
    { zh: '夏天的雨', by: '娜仁', theme: 'seasons', price: '1.00' },
  ] },
  { classify_id: 211, leixing_id: 303, theme: 'tale', topic: priceClasses.tales, songs: [
    { mn: 'ᠪᠣᠷᠣ ᠮᠣᠷᠢᠲᠤ ᠪᠠᠭᠠᠲᠤᠷ', zh: '骑青灰马的勇士', by: '乌力吉', recordings: ['sung', 'together', 'tune'], sample: true },
    { mn: 'ᠠᠯᠲᠠᠨ ᠨᠤᠮᠤ', zh: '金弓记', by: '乌力吉' },
    { mn: 'ᠳᠣᠯᠣᠭᠠᠨ ᠳᠠᠪᠠᠭ\u180Eᠠ', zh: '七座山岭', by: '乌力吉' },
    { mn: 'ᠳᠣᠯᠣᠭᠠᠨ ᠳᠠᠪᠠᠭ\u180Eᠠ ᠳᠠᠪᠠᠭᠰᠠᠨ ᠪᠣᠷᠣ ᠮᠣᠷᠢᠲᠤ ᠪᠠᠭᠠᠲᠤᠷ\u202Fᠤᠨ ᠲᠠᠪᠤᠳᠤᠭᠠᠷ ᠪᠦᠯᠦᠭ', zh: '七座山岭记第五回：勇士夜渡七条大河，青灰马在青山脚下开口说话', by: '乌力吉 朝格图' },
    { mn: 'ᠬᠥᠬᠡ ᠠᠭᠤᠯᠠ\u202Fᠶᠢᠨ ᠴᠠᠭᠠᠨ\u180Eᠠ', zh: '青山那边', by: '乌力吉' },
    { mn: 'ᠬᠠᠷ\u180Eᠠ ᠴᠢᠨᠤ\u180Eᠠ', zh: '黑狼', by: '宝音' },
  ] },
  { classify_id: 212, leixing_id: 303, theme: 'tale', topic: priceClasses.tales, songs: [
    { mn: 'ᠠᠬ\u180Eᠠ ᠳᠡᠭᠦᠦ ᠭᠤᠷᠪᠠᠭᠤᠯᠠ', zh: '三兄弟', by: '乌力吉' },
    { mn: 'ᠴᠠᠭᠠᠨ ᠬᠤᠩ\u202Fᠤᠨ ᠦᠯᠢᠭᠡᠷ', zh: '白天鹅的故事', by: '宝音' },
    { mn: 'ᠨᠠᠷᠠᠨ ᠬᠡᠦᠬᠡᠨ', zh: '太阳姑娘', by: '乌力吉' },
    { mn: 'ᠮᠣᠳᠣᠨ ᠮᠣᠷᠢ', zh: '木马', by: '宝音' },
    { mn: 'ᠤᠬᠠᠭᠠᠲᠤ ᠡᠮᠡᠭᠡ', zh: '聪明的老奶奶', by: '乌力吉' },
    { mn: 'ᠮᠥᠩᠭᠥᠨ ᠬᠤᠭᠤᠷ', zh: '银琴', by: '朝格图' },
  ] },
  { classify_id: 221, leixing_id: 305, theme: 'mother', songs: [
    { mn: 'ᠡᠵᠢ ᠮᠢᠨᠦ', zh: '我的母亲', by: '娜仁', recordings: ['sung', 'tune'] },
    { mn: 'ᠬᠠᠯᠠᠭᠤᠨ ᠴᠠᠢ', zh: '滚烫的奶茶', by: '阿拉坦苏布德' },
    { mn: 'ᠴᠠᠰᠤᠨ\u202Fᠳᠤ ᠭᠠᠷᠤᠭᠰᠠᠨ ᠡᠵᠢ', zh: '雪中的母亲', by: '巴特尔', price: '2.00' },
    { mn: 'ᠵᠠᠬᠢᠳᠠᠯ', zh: '家书', by: '娜仁', markup: true },
  ] },
  { classify_id: 222, leixing_id: 305, theme: 'seasons', songs: [
    { mn: 'ᠬᠠᠪᠤᠷ ᠢᠷᠡᠪᠡ', zh: '春天来了', by: '其其格', theme: 'river' },
    { mn: 'ᠵᠤᠨ\u202Fᠤ ᠳᠠᠭᠤᠤ', zh: '夏天的歌', by: '萨仁' },
    { mn: 'ᠨᠠᠮᠤᠷ\u202Fᠤᠨ ᠵᠠᠮ', zh: '秋天的路', by: '巴特尔' },
    { mn: 'ᠡᠪᠦᠯ\u202Fᠦᠨ ᠣᠷᠣᠢ', zh: '冬天的傍晚', by: '阿拉坦苏布德', theme: 'night' },
    { mn: 'ᠨᠠᠭᠤᠷ\u202Fᠤᠨ ᠲᠣᠯᠢ', zh: '湖的镜子', by: '娜仁', theme: 'birds', recordings: ['sung', 'tune'] },
  ] },
  { classify_id: 223, leixing_id: 305, theme: 'road', songs: [
    { mn: 'ᠭᠠᠯᠲᠤ ᠲᠡᠷᠭᠡ', zh: '远去的火车', by: '巴特尔', recordings: ['sung', 'together', 'tune'] },
    { mn: 'ᠬᠣᠲᠠ\u202Fᠶᠢᠨ ᠣᠳᠣᠨ', zh: '城里的星星', by: '萨仁 巴特尔' },
    { mn: 'ᠨᠥᠬᠥᠷ', zh: '朋友', by: '宝音 巴特尔' },
    { mn: 'ᠮᠠᠷᠭᠠᠰᠢ\u202Fᠶᠢᠨ ᠳᠠᠭᠤᠤ', zh: '明天的歌', by: '娜仁' },
    { mn: 'ᠭᠡᠷ ᠮᠢᠨᠦ', zh: '我的家', by: '阿拉坦苏布德', theme: 'night' },
    { mn: 'ᠰᠠᠷᠠᠨ\u202Fᠤ ᠭᠡᠷᠡᠯ', zh: '月光', by: '萨仁', theme: 'love' },
    { zh: '北方以北', by: '巴特尔' },
  ] },
]

/**
 * One object shared by the songs that lack words, a lyricist, a composer or a translator, so it
 * must not be changed in place.
 */
const none: Bilingual = { mn: '', zh: '' }

/** Short, and each of another length: a wrong one is seen as well as heard. */
const recordingsOf = (song: number, { recordings = ['sung'], sample, price = '' }: Entry, topic?: PriceClass) => recordings.map((take, at): Recording => {
  // Stays between 24 and 83. The first take of song 1 gives 24 + 7 = 31 seconds, the second 24 +
  // 18 = 42. Both voratime and size come from this figure, so they agree.
  const seconds = 24 + (song * 7 + at * 11) % 60
  // Without a topic the entry's price holds for all takes. With one, each take costs 3.00, except
  // the first of an entry marked as a sample: song 41 has a free first recording and two that are
  // sold.
  return {
    song_annex_id: song * 10 + at + 1,
    take: takes[take],
    voratime: formatDuration(seconds),
    size: seconds * 16_000,
    lx: take === 'tune' ? 2 : 1,
    price: !topic ? price : sample && !at ? '' : '3.00',
  }
})

function songOf({ classify_id, leixing_id, theme: usual, topic }: Shelf, entry: Entry, song: number): Song {
  // The default replaces only a theme that was left out. Null passes through, which is how an
  // entry says that it has no words.
  const { mn = '', zh = '', by, theme = usual, markup } = entry
  const written = theme ? wordsOf(theme, song) : none
  // A song speaks the languages of its title.
  const words = { mn: mn && written.mn, zh: zh && written.zh }
  // True for the shelves 221 to 223, whose songs are given a lyricist and a composer; the lower
  // classes get empty names there.
  const recent = classify_id > 220
  // A translator is named only for a recent song with both titles and an odd number, such as 53. A
  // song without words is filed under 304 whatever its shelf says. The region runs through 401 to
  // 405 by the remainder of five: song 53 gets 404.
  return {
    song_base_id: song,
    titlelang: { mn, zh },
    wordlang: markup ? asMarkup(words) : words,
    authorlist: people(by).map((name) => ({ name })),
    authorlang: joined(by),
    lyricistlang: recent ? joined('娜仁花') : none,
    composerlang: recent ? joined('朝格图') : none,
    translatorlang: mn && zh && recent && song % 2 ? joined('斯钦') : none,
    classify_id,
    leixing_id: theme ? leixing_id : 304,
    didai_id: 401 + song % 5,
    library_id: 28,
    libidarr: '',
    topic,
    recordings: recordingsOf(song, entry, topic),
  }
}

/**
 * The shelves are flattened before they are numbered, because the index has to run on from one
 * shelf to the next.
 */
export const songs = shelves.flatMap((shelf) => shelf.songs.map((entry) => ({ shelf, entry })))
  .map(({ shelf, entry }, at) => songOf(shelf, entry, at + 1))

/**
 * The id may come as text. What is not a number becomes NaN, which equals nothing, so the result
 * is undefined.
 */
export const songOfId = (id: unknown) => songs.find(({ song_base_id }) => song_base_id === Number(id))
/**
 * A recording does not know its song, so both are returned together.
 */
export const recordingOfId = (id: unknown) => songs.flatMap((song) => song.recordings.map((recording) => ({ song, recording })))
  .find(({ recording }) => recording.song_annex_id === Number(id))
