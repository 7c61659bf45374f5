/*
 * Builds the goods of the two shops from one hand-written catalogue. Each entry tells of a thing
 * once, with a price for every shop that sells it, and `goodsOf` turns it into one record per
 * shop. Those records share number, pictures, texts and stock, and differ in shop, batch and
 * price. Numbers follow from the place in the catalogue, so its order is part of the data.
 */
import type { Bilingual } from '../../endpoint'
import type { Scene } from '../../made/drawing'
import { thing } from '../../made/pictures'
import type { Thing } from '../../made/things'
import { seal } from '../../protocol'

/** Goods as one shop sells them: another shop may sell the same at a price and from a batch of its own. */
export interface Goods {
  /**
   * The place in the catalogue, counted from 1. It is the same in both shops, so it names a single
   * record only together with `library_id`.
   */
  product_id: number
  /**
   * Differs by shop: product 4 has batch 9004 in shop 28 and 9104 in shop 31.
   */
  purchase_batch_id: number
  library_id: number
  titlelang: Bilingual
  /** Markup. */
  contentlang: Bilingual
  class_id: number
  /** Encrypted addresses. */
  img: string
  /**
   * Three views of the thing; `img` and `imgthumb` are both the first of them.
   */
  imgs: string[]
  imgthumb: string
  /**
   * A text with two decimals, as is the discount price.
   */
  price: string
  /** Empty when nothing is taken off. */
  discount_price: string
  /**
   * How many there are; 0 when sold out.
   */
  reserve: number
  /** Can be ordered here; the others are only shown. */
  isStore: boolean
}

/** What is said of goods, in every language. */
const sentences = {
  steppe: ['ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠵᠢᠷᠤᠭ\u202Fᠲᠠᠢ᠃', '印有草原风景，由本馆画家绘制。'],
  handmade: ['ᠭᠠᠷ\u202Fᠢᠶᠠᠷ ᠬᠢᠭᠰᠡᠨ ᠪᠦᠲᠦᠭᠡᠯ᠃', '手工制作，每一件都略有不同。'],
  wool: ['ᠨᠣᠣᠰᠤ\u202Fᠪᠠᠷ ᠬᠢᠭᠰᠡᠨ᠂ ᠳᠤᠯᠠᠭᠠᠨ᠂ ᠵᠥᠭᠡᠯᠡᠨ᠃', '选用本地羊毛，温暖柔软。'],
  wood: ['ᠮᠣᠳᠤ\u202Fᠪᠠᠷ ᠬᠢᠭᠰᠡᠨ᠃', '桦木制成，打磨后上蜂蜡。'],
  children: ['ᠬᠡᠦᠬᠡᠳ\u202Fᠲᠦ ᠲᠣᠬᠢᠷᠠᠮᠵᠢᠲᠠᠢ᠃', '适合六岁以上的孩子。'],
  gift: ['ᠨᠠᠶᠢᠵᠠ ᠨᠥᠬᠥᠳ\u202Fᠲᠦ ᠪᠡᠯᠡᠭ ᠪᠣᠯᠭᠠᠬᠤ\u202Fᠳᠤ ᠲᠣᠬᠢᠷᠠᠮᠵᠢᠲᠠᠢ᠃', '配礼盒，适合送给朋友。'],
  books: ['ᠣᠯᠤᠭᠰᠠᠨ ᠮᠥᠩᠭᠥ\u202Fᠪᠡᠷ ᠰᠢᠨ\u180Eᠡ ᠨᠣᠮ ᠬᠤᠳᠠᠯᠳᠤᠨ ᠠᠪᠤᠨ\u180Eᠠ᠃', '所得收入用于为读者购买新书。'],
} satisfies Record<string, [mn: string, zh: string]>

/**
 * One thing as it is written down by hand, before it is split by shop.
 */
interface Entry {
  /**
   * Without it the Mongolian title and description are both empty, even though the sentences exist
   * in Mongolian.
   */
  mn?: string
  zh: string
  /**
   * What is drawn, and the scene that goes with it.
   */
  looks: [Thing, Scene]
  class: number
  /**
   * Keys of `sentences`, in the order in which they are to be read; a misspelt one fails the type
   * check.
   */
  says: (keyof typeof sentences)[]
  /** Its price, and the price when something is taken off, by shop. */
  price: Partial<Record<28 | 31, [price: string, discount_price?: string]>>
  /**
   * Counts for each shop in full: the notebook's 120 stand in both. Left out, it is 0.
   */
  stock?: number
  /**
   * Turns `isStore` off; the thing is still listed with its price.
   */
  notSold?: true
}

/**
 * New entries belong at the end. One put in between would shift the numbers of all that follow,
 * and the cart's first lines refer to things by these numbers, such as 4 for the notebook and 8
 * for the badge that has sold out.
 */
const catalogue: Entry[] = [
  { mn: 'ᠲᠠᠯ\u180Eᠠ\u202Fᠶᠢᠨ ᠪᠥᠰ ᠴᠦᠩᠬᠦ', zh: '草原帆布袋', looks: ['bag', 'hills'], class: 57, says: ['steppe', 'books'], price: { 28: ['39.90', '29.90'] }, stock: 60 },
  { mn: 'ᠠᠭᠤᠯᠠ\u202Fᠶᠢᠨ ᠵᠢᠷᠤᠭᠲᠤ ᠠᠶᠠᠭ\u180Eᠠ', zh: '远山马克杯', looks: ['cup', 'mountains'], class: 56, says: ['steppe', 'gift'], price: { 28: ['45.00'] }, stock: 3 },
  { mn: 'ᠮᠣᠳᠣᠨ ᠠᠶᠠᠭ\u180Eᠠ', zh: '桦木奶茶碗', looks: ['bowl', 'meander'], class: 56, says: ['wood', 'handmade'], price: { 28: ['88.00', '79.20'] }, stock: 12 },
  { mn: 'ᠲᠡᠮᠳᠡᠭᠯᠡᠯ\u202Fᠦᠨ ᠳᠡᠪᠲᠡᠷ', zh: '读书笔记本', looks: ['notebook', 'camp'], class: 52, says: ['steppe', 'books'], price: { 28: ['19.90'], 31: ['18.80', '16.90'] }, stock: 120 },
  { mn: 'ᠨᠣᠮ\u202Fᠤᠨ ᠬᠠᠪᠴᠢᠭᠤᠷᠭ\u180Eᠠ', zh: '白桦林书签（三枚）', looks: ['slips', 'birches'], class: 53, says: ['steppe', 'books'], price: { 28: ['9.90', '0.57'] }, stock: 300 },
  { mn: 'ᠨᠣᠣᠰᠤᠨ ᠣᠷᠢᠶᠠᠯᠲᠠ', zh: '星空羊毛围巾', looks: ['scarf', 'stars'], class: 57, says: ['wool', 'gift'], price: { 28: ['168.00', '138.00'] }, stock: 8 },
  { mn: 'ᠢᠯᠡ ᠵᠠᠬᠢᠳᠠᠯ', zh: '草原四季明信片', looks: ['cards', 'grass'], class: 59, says: ['steppe', 'books'], price: { 28: ['15.00'], 31: ['15.00'] }, stock: 90 },
  { mn: 'ᠨᠣᠮ\u202Fᠤᠨ ᠰᠠᠩ\u202Fᠤᠨ ᠲᠡᠮᠳᠡᠭ', zh: '图书馆纪念徽章', looks: ['badge', 'meander'], class: 59, says: ['gift'], price: { 28: ['12.50'] }, stock: 0 },
  { mn: 'ᠡᠰᠡᠭᠡᠢ ᠳᠡᠷᠡ', zh: '毡绣靠垫', looks: ['cushion', 'grass'], class: 57, says: ['wool', 'handmade'], price: { 28: ['118.00'] }, stock: 6 },
  { mn: 'ᠡᠪᠯᠡᠭᠦᠯᠬᠦ ᠵᠢᠷᠤᠭ', zh: '彩虹草原拼图', looks: ['puzzle', 'arches'], class: 58, says: ['wood', 'children'], price: { 28: ['49.00', '39.00'] }, stock: 25 },
  { zh: '草原物候台历', looks: ['calendar', 'leaves'], class: 52, says: ['steppe'], price: { 28: ['36.00', '12.00'] }, stock: 40 },
  { mn: 'ᠴᠠᠢ\u202Fᠶᠢᠨ ᠰᠠᠪᠠ', zh: '河湾茶叶罐', looks: ['tin', 'river'], class: 56, says: ['steppe', 'gift'], price: { 28: ['56.00'] }, stock: 15 },
  { mn: 'ᠥᠩᠭᠡᠲᠦ ᠬᠠᠷᠠᠨᠳᠠ', zh: '草原七色铅笔', looks: ['pencils', 'hills'], class: 54, says: ['wood', 'children'], price: { 28: ['22.00'] }, stock: 80 },
  { mn: 'ᠮᠣᠩᠭᠣᠯ ᠰᠢᠲᠠᠷ\u180Eᠠ', zh: '蒙古象棋', looks: ['board', 'hills'], class: 58, says: ['wood', 'children', 'gift'], price: { 28: ['128.00', '108.80'] }, stock: 10 },
  { mn: 'ᠮᠣᠳᠣᠨ ᠭᠡᠷ', zh: '蒙古包积木', looks: ['tent', 'meander'], class: 58, says: ['wood', 'children'], price: { 28: ['76.00'] }, stock: 18 },
  { zh: '古籍书影布袋（展品）', looks: ['bag', 'waves'], class: 57, says: ['handmade'], price: { 28: ['260.00'] }, notSold: true },
  { mn: 'ᠣᠳᠣᠲᠤ ᠲᠡᠩᠷᠢ\u202Fᠶᠢᠨ ᠠᠶᠠᠭ\u180Eᠠ', zh: '北斗马克杯', looks: ['cup', 'stars'], class: 56, says: ['gift'], price: { 28: ['45.00', '38.50'] }, stock: 22 },
  { zh: '带着书去看云、去看河、去看远处慢慢走过来的羊群：草原旅行手账本', looks: ['notebook', 'river'], class: 52, says: ['steppe', 'gift', 'books'], price: { 28: ['58.00'] }, stock: 33 },
  { mn: 'ᠬᠥᠬᠡᠬᠣᠲᠠ\u202Fᠶᠢᠨ ᠢᠯᠡ ᠵᠠᠬᠢᠳᠠᠯ', zh: '青城老街明信片', looks: ['cards', 'camp'], class: 59, says: ['books'], price: { 31: ['16.00'] }, stock: 70 },
  { mn: 'ᠬᠥᠬᠡ ᠴᠦᠩᠬᠦ', zh: '青色借书袋', looks: ['bag', 'meander'], class: 57, says: ['handmade', 'books'], price: { 31: ['32.00', '25.60'] }, stock: 45 },
  { mn: 'ᠠᠭᠤᠯᠠ\u202Fᠶᠢᠨ ᠬᠠᠪᠴᠢᠭᠤᠷᠭ\u180Eᠠ', zh: '大青山书签', looks: ['slips', 'mountains'], class: 53, says: ['steppe'], price: { 31: ['8.80'] }, stock: 200 },
  { zh: '读者纪念徽章', looks: ['badge', 'arches'], class: 59, says: ['gift'], price: { 31: ['10.00'] }, stock: 55 },
  { mn: 'ᠨᠠᠷᠠᠨ\u202Fᠤ ᠠᠶᠠᠭ\u180Eᠠ', zh: '日出茶杯', looks: ['cup', 'hills'], class: 56, says: ['steppe', 'gift'], price: { 31: ['42.00'] }, stock: 16 },
  { mn: 'ᠬᠡᠦᠬᠡᠳ\u202Fᠦᠨ ᠡᠪᠯᠡᠭᠦᠯᠬᠦ ᠵᠢᠷᠤᠭ', zh: '小马驹拼图', looks: ['puzzle', 'camp'], class: 58, says: ['children'], price: { 31: ['35.00', '28.00'] }, stock: 0 },
  { zh: '青城台历', looks: ['calendar', 'mountains'], class: 52, says: ['books'], price: { 31: ['30.00', '9.90'] }, stock: 14 },
  { mn: 'ᠨᠣᠣᠰᠤᠨ ᠳᠡᠷᠡ', zh: '羊毛午睡枕', looks: ['cushion', 'stars'], class: 57, says: ['wool'], price: { 31: ['95.00'] }, stock: 9 },
  { zh: '木版活字茶罐', looks: ['tin', 'waves'], class: 56, says: ['handmade', 'gift'], price: { 31: ['66.00'] }, stock: 11 },
  { zh: '阅览室同款铅笔', looks: ['pencils', 'waves'], class: 54, says: ['wood', 'books'], price: { 31: ['18.00'] }, stock: 150 },
]

/** The batches of the first shop are numbered like those of its books. */
export const batchOf = (productlx: number, id: number, library_id: number) => (productlx === 1 || library_id === 28 ? 9000 : 9100) + id

/**
 * Every sentence becomes a paragraph of its own, with nothing between them.
 */
const markup = (texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('')

function goodsOf({ mn = '', zh, looks: [kind, scene], class: class_id, says, price, stock = 0, notSold }: Entry, index: number): Goods[] {
  const product_id = index + 1
  // Drawn and sealed once per thing, before the split, so both shops show the same pictures. The
  // last argument differs from view to view: for product 4 it is 8, 11 and 14.
  const pictures = [0, 1, 2].map((at) => seal(thing(`goods/${product_id}-${at + 1}`, kind, scene, product_id * 2 + at * 3)))
  // Object keys are texts, so the shop is turned back into a number wherever it is used. A price
  // without a second part gets an empty discount.
  return Object.entries(price).map(([library, [full, discount_price = '']]) => ({
    product_id,
    purchase_batch_id: batchOf(2, product_id, Number(library)),
    library_id: Number(library),
    titlelang: { mn, zh },
    contentlang: { mn: mn && markup(says.map((name) => sentences[name][0])), zh: markup(says.map((name) => sentences[name][1])) },
    class_id,
    img: pictures[0] ?? '',
    imgs: pictures,
    imgthumb: pictures[0] ?? '',
    price: full,
    discount_price,
    reserve: stock,
    isStore: !notSold,
  }))
}

/**
 * The 28 entries give 30 records, because the notebook and the postcards of the four seasons are
 * sold in both shops.
 */
export const goods: Goods[] = catalogue.flatMap(goodsOf)
