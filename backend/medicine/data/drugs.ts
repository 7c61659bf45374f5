/*
 * Holds the drugs, their classes and the mixtures made of them, and fills the long texts of a
 * monograph. Each drug row is widened with an id from its place, two categories, a drawn picture
 * and a short effect. The prescriptions are then computed from the drugs alone, by stepping
 * through the list with remainders, so they are the same on each start but change when drugs are
 * reordered. Tags and passages are likewise worked out from numbers instead of being stored.
 */
import type { Bilingual } from '../../endpoint'
import { herb, type Shape } from '../pictures'
import { article, classOf, names, sample } from './words'

const kind = classOf('mongolian_medicine_category_id')

/** What drugs do, and what they are made of. */
export const functions = [
  kind(631, 'ᠬᠠᠯᠠᠭᠤᠨ ᠠᠷᠢᠯᠭᠠᠬᠤ ᠡᠮ', '清热药'), kind(632, 'ᠬᠦᠢᠲᠡᠨ ᠠᠷᠢᠯᠭᠠᠬᠤ ᠡᠮ', '祛寒药'),
  kind(633, 'ᠰᠢᠩᠭᠡᠭᠡᠬᠦ ᠡᠮ', '消食药'), kind(634, 'ᠲᠡᠵᠢᠭᠡᠬᠦ ᠡᠮ', '滋补药', [kind(635, 'ᠰᠡᠳᠬᠢᠯ ᠲᠣᠭᠲᠠᠭᠠᠬᠤ ᠡᠮ', '安神药')]),
]
export const compositions = [
  kind(641, 'ᠤᠷᠭᠤᠮᠠᠯ ᠡᠮ', '植物药', [kind(642, 'ᠴᠡᠴᠡᠭ', '花类'), kind(643, 'ᠵᠢᠮᠢᠰ', '果实类'), kind(644, 'ᠦᠨᠳᠦᠰᠦ', '根茎类')]),
  kind(645, 'ᠡᠷᠳᠡᠰ ᠡᠮ', '矿物药'),
]
/**
 * Leads from the shape of a drug to its class of composition. Being a Record over Shape, it forces
 * a new shape to name its class as well.
 */
const made: Record<Shape, number> = { flower: 642, fruit: 643, root: 644, mineral: 645 }

export interface Drug {
  mongolian_medicine_id: number
  namelang: Bilingual & { ld: string, mnzh: string }
  shape: Shape
  /**
   * First the id of what the drug does, then the id of what it is made of: the first drug has 631
   * and 642.
   */
  categories: number[]
  picture: string
  effect: Bilingual
}

/**
 * Keyed by the ids in functions. A function without an entry here still type-checks, but its drugs
 * end up with a blank effect.
 */
const effects: Record<number, Bilingual> = {
  631: names('ᠬᠠᠯᠠᠭᠤᠨ ᠠᠷᠢᠯᠭᠠᠨ\u180Eᠠ᠃', '清热。'), 632: names('ᠬᠦᠢᠲᠡᠨ ᠠᠷᠢᠯᠭᠠᠨ\u180Eᠠ᠃', '祛寒。'), 633: names('ᠬᠣᠭᠣᠯᠠ ᠰᠢᠩᠭᠡᠭᠡᠨ\u180Eᠡ᠃', '消食。'), 634: names('ᠪᠡᠶ\u180Eᠡ ᠲᠡᠵᠢᠭᠡᠨ\u180Eᠡ᠃', '滋补。'), 635: names('ᠰᠡᠳᠬᠢᠯ ᠲᠣᠭᠲᠠᠭᠠᠨ\u180Eᠠ᠃', '安神。'),
}

/** The last ones have no picture. */
const unseen = ['红柳', '示例药材']

/**
 * The ids are places counted from 1, and they also seed the pictures and choose the tags. The
 * prescriptions start from the first 30 rows and take ingredients from the first 36, so a row put
 * in the middle changes many mixtures. The two names in unseen stand after those 36 and never
 * become an ingredient.
 */
export const drugs: Drug[] = ([
  ['ᠭᠦᠷᠭᠦᠮ', '红花', '古日古木', 'Carthamus tinctorius', 'flower', 631], ['ᠠᠷᠤᠷ\u180Eᠠ', '诃子', '阿如拉', 'Terminalia chebula', 'fruit', 634], ['ᠪᠠᠷᠤᠷ\u180Eᠠ', '毛诃子', '巴如拉', 'Terminalia bellirica', 'fruit', 631],
  ['ᠵᠤᠷᠤᠷ\u180Eᠠ', '栀子', '朱如拉', 'Gardenia jasminoides', 'fruit', 631], ['ᠴᠢᠬᠢᠷ ᠡᠪᠡᠰᠦ', '甘草', '希和日额布斯', 'Glycyrrhiza uralensis', 'root', 634], ['ᠴᠢᠴᠠᠷᠭᠠᠨ\u180Eᠠ', '沙棘', '其查日嘎纳', 'Hippophae rhamnoides', 'fruit', 633],
  ['ᠵᠠᠳᠢ', '肉豆蔻', '扎迪', 'Myristica fragrans', 'fruit', 635], ['ᠯᠢᠱᠢ', '丁香', '里西', 'Syzygium aromaticum', 'flower', 632], ['ᠭᠠᠭᠤᠯ\u180Eᠠ', '草果', '嘎古拉', 'Amomum tsaoko', 'fruit', 632],
  ['ᠰᠤᠭᠮᠡᠯ', '白豆蔻', '苏格木勒', 'Amomum kravanh', 'fruit', 632], ['ᠷᠤᠳᠠ', '木香', '如达', 'Aucklandia lappa', 'root', 633], ['ᠪᠢᠪᠢᠯᠢᠩ', '荜茇', '毕毕灵', 'Piper longum', 'fruit', 632],
  ['ᠠᠨᠠᠷ', '石榴', '阿那日', 'Punica granatum', 'fruit', 633], ['ᠳᠣᠭᠣᠯ ᠡᠪᠡᠰᠦ', '苦参', '道古勒额布斯', 'Sophora flavescens', 'root', 631], ['ᠤᠳᠪᠠᠯ ᠴᠡᠴᠡᠭ', '菊花', '乌达巴拉其其格', 'Chrysanthemum morifolium', 'flower', 631],
  ['ᠪᠠᠭᠪᠠᠭᠠᠢ ᠴᠡᠴᠡᠭ', '蒲公英', '巴嘎巴盖其其格', 'Taraxacum mongolicum', 'flower', 631], ['ᠳᠥᠷᠪᠡᠯᠵᠢᠨ ᠡᠪᠡᠰᠦ', '益母草', '都日伯乐吉额布斯', 'Leonurus japonicus', 'flower', 634], ['ᠬᠤᠨᠴᠢᠷ', '黄芪', '混其日', 'Astragalus mongholicus', 'root', 634],
  ['ᠬᠦᠮᠦᠨ ᠣᠷᠬᠣᠳᠠᠢ', '人参', '洪奥日呼代', 'Panax ginseng', 'root', 634], ['ᠵᠡᠭᠡᠷᠭᠡᠨ\u180Eᠡ', '麻黄', '哲日根', 'Ephedra sinica', 'root', 631], ['ᠭᠡᠰᠢᠭᠦᠨ\u180Eᠡ', '大黄', '给希古讷', 'Rheum palmatum', 'root', 633],
  ['ᠮᠠᠷᠢᠨ\u180Eᠠ', '茜草', '玛日纳', 'Rubia cordifolia', 'root', 631], ['ᠰᠥᠳᠦ ᠡᠪᠡᠰᠦ', '地榆', '苏都额布斯', 'Sanguisorba officinalis', 'root', 631], ['ᠰᠠᠷᠨᠠᠢ ᠴᠡᠴᠡᠭ', '玫瑰花', '萨日乃其其格', 'Rosa rugosa', 'flower', 635],
  ['ᠭᠦᠶᠢᠯᠡᠰᠦ', '山杏', '归勒斯', 'Prunus sibirica', 'fruit', 633], ['ᠳᠣᠯᠣᠭᠠᠨ\u180Eᠠ', '山楂', '道老纳', 'Crataegus pinnatifida', 'fruit', 633], ['ᠨᠠᠷᠠᠰᠤ', '油松节', '那日苏', 'Pinus tabuliformis', 'root', 632],
  ['ᠠᠷᠴ\u180Eᠠ', '圆柏', '阿日查', 'Juniperus chinensis', 'fruit', 631], ['ᠰᠠᠷᠢᠮᠰᠠᠭ', '大蒜', '萨日木萨嘎', 'Allium sativum', 'root', 632], ['ᠭᠠᠭ\u180Eᠠ', '生姜', '嘎', 'Zingiber officinale', 'root', 632],
  ['ᠵᠤᠩᠰᠢ', '寒水石', '壮西', 'Calcitum', 'mineral', 633], ['ᠰᠤᠪᠤᠳ', '珍珠', '苏布德', 'Margarita', 'mineral', 635], ['ᠰᠢᠷᠦ', '珊瑚', '舒如', 'Corallium', 'mineral', 635],
  ['ᠣᠶᠤ', '绿松石', '敖尤', 'Turquoise', 'mineral', 631], ['ᠴᠠᠭᠠᠨ ᠵᠠᠨᠳᠠᠨ', '檀香', '查干赞丹', 'Santalum album', 'root', 635], ['ᠠᠭᠠᠷᠤ', '沉香', '阿嘎如', 'Aquilaria sinensis', 'root', 635],
  ['ᠤᠯᠠᠭᠠᠨ ᠪᠤᠷᠭᠠᠰᠤ', '红柳', '乌兰布日嘎斯', 'Tamarix chinensis', 'flower', 632], ['', '示例药材', '', '', 'root', 634],
] satisfies [string, string, string, string, Shape, number][]).map(([mn, zh, mnzh, ld, shape, function_id], index) => ({
  mongolian_medicine_id: index + 1,
  namelang: { mn, zh, mnzh, ld },
  shape,
  categories: [function_id, made[shape]],
  picture: unseen.includes(zh) ? '' : herb(`drug/${index + 1}`, shape),
  effect: names(effects[function_id]?.mn ?? '', effects[function_id]?.zh ?? ''),
}))

const tastes = [names('ᠭᠠᠰᠢᠭᠤᠨ', '苦'), names('ᠠᠮᠲᠠᠲᠠᠢᠬᠠᠨ', '甘'), names('ᠬᠠᠯᠠᠭᠤᠨ', '辛'), names('', '平')]
const family = names('ᠵᠢᠱᠢᠶ\u180Eᠡ ᠣᠪᠣᠭ', '示例科')
const genus = names('ᠵᠢᠱᠢᠶ\u180Eᠡ ᠲᠥᠷᠥᠯ', '示例属')
const roasted = names('', '炒制')

/**
 * Two neighbouring tastes are picked by the id, wrapping after the fourth. Drug 1 gets tastes 1
 * and 2, counted from 0, and since 1 % 3 is 1 it is also marked as roasted; drug 3 gets tastes 3
 * and 0 and no such mark. Minerals have neither family nor genus.
 */
export const tagsOf = ({ mongolian_medicine_id: id, shape }: Drug) => ({
  data_dictionary: [
    ...[tastes[id % 4], tastes[(id + 1) % 4]].map((titlelang) => ({ type: 'sexualTaste', titlelang })),
    ...(id % 3 === 1 ? [{ type: 'concoctingMethod', titlelang: roasted }] : []),
  ],
  zhiwukename: shape === 'mineral' ? [] : [{ titlelang: family }],
  zhiwushuname: shape === 'mineral' ? [] : [{ titlelang: genus }],
})

/** Of plants, harvests and old books: what a monograph is filled with. */
const sentences = [
  names('ᠨᠠᠮᠤᠷ\u202Fᠤᠨ ᠰᠡᠭᠦᠯ\u202Fᠳᠦ ᠤᠷᠭᠤᠮᠠᠯ\u202Fᠢ ᠬᠤᠷᠢᠶᠠᠵᠤ᠂ ᠰᠡᠭᠦᠳᠡᠷ\u202Fᠲᠦ ᠬᠠᠲᠠᠭᠠᠨ\u180Eᠠ᠃', '秋末采收，去净泥土，放在阴凉通风的地方慢慢晾干。'),
  names('ᠠᠭᠤᠯᠠ\u202Fᠶᠢᠨ ᠡᠩᠭᠡᠷ᠂ ᠭᠣᠣᠯ\u202Fᠤᠨ ᠬᠥᠪᠡᠭᠡ\u202Fᠪᠡᠷ ᠤᠷᠭᠤᠳᠠᠭ᠃', '多生于向阳的山坡和河岸，耐寒，也耐旱。'),
  names('ᠡᠷᠲᠡᠨ\u202Fᠦ ᠨᠣᠮ\u202Fᠳᠤ ᠡᠨᠡ ᠲᠤᠬᠠᠢ ᠲᠡᠮᠳᠡᠭᠯᠡᠭᠰᠡᠨ ᠪᠤᠢ᠃', '旧书中已有记载，各家说法略有不同。'),
  names('ᠨᠠᠪᠴᠢ ᠨᠢ ᠨᠣᠭᠣᠭᠠᠨ᠂ ᠴᠡᠴᠡᠭ ᠨᠢ ᠵᠤᠨ\u202Fᠤ ᠴᠠᠭ\u202Fᠲᠤ ᠳᠡᠯᠭᠡᠷᠡᠨ\u180Eᠡ᠃', '叶色青绿，夏季开花，花期约一个月。'),
  sample,
]

/** So many paragraphs, each begun at another place. */
export const passage = (start: number, paragraphs: number): Bilingual => article(...Array.from({ length: paragraphs }, (_, at) => {
  // Takes three sentences in a row, wrapping after the fifth. With start 3 and two paragraphs, the
  // first holds sentences 3, 4 and 0 and the second 4, 0 and 1. A negative start would fall back
  // to the sample.
  const said = [0, 1, 2].map((next) => sentences[(start + at + next) % sentences.length] ?? sample)
  // Mongolian sentences need a space between them; Chinese ones end in their own full stop and are
  // joined directly.
  return names(said.map(({ mn }) => mn).join(' '), said.map(({ zh }) => zh).join(''))
}))

/** Texts of a monograph that travel enciphered, and those that don't. */
export const sealedTexts = ['sourcelang', 'effectlang', 'compatibilitylang', 'animal_plant_formlang', 'attachmentlang']
/**
 * The text must begin and end with a name right at the quotes: a space or line break there would
 * make split yield an empty name.
 */
export const openTexts = `fromnamelang animal_plant_resourceslang animal_plant_surroundingslang animal_plant_feedinglang animal_plant_storagelang medicinal_sitelang
  medicinal_identificationlang chemical_compositionlang chemical_identificationlang structural_formulalang pharmaceutical_processlang pharmacokineticslang toxicologylang
  dru_screeninglang drug_evaluationlang drug_screeninglang animal_breedlang formula_compositionlang dru_dosagelang dosagelang precautionslang researchlang referenceslang
  toxicitylang adverse_reactionslang use_classlang chemical_numberlang molecular_weightlang molecular_formulalang chemical_structurelang each_discussionlang
  application_identificationlang pharmacologica_effectlang originlang chemica_compositionlang indicationslang drug_effectlang sales_regionslang physical_naturelang
  pharmacological_actionlang protected_specieslang`.split(/\s+/)

/* Prescriptions */

export const forms = [kind(11, 'ᠲᠠᠯᠬ\u180Eᠠ', '散剂'), kind(12, 'ᠲᠠᠩ', '汤剂'), kind(13, 'ᠦᠷᠢᠯ', '丸剂', [kind(14, 'ᠪᠠᠯᠲᠤ ᠦᠷᠢᠯ', '蜜丸')])]
/**
 * Lays the forms out flat, with the honey pill taken from beneath the pill, so that the
 * prescriptions can run through four of them.
 */
const formOf = [forms[0], forms[1], forms[2], forms[2]?.child[0]]
/**
 * Must keep step with the number of ingredients, which is 3 + index % 3 below: the words for
 * three, four and five, in that order.
 */
const counts = [['ᠭᠤᠷᠪᠠᠨ', '三'], ['ᠳᠥᠷᠪᠡᠨ', '四'], ['ᠲᠠᠪᠤᠨ', '五']] as const

export interface Prescription {
  mongolian_prescription_id: number
  namelang: Bilingual & { mnzh: string }
  form: typeof forms[number] | undefined
  ingredients: { drug: Drug, amount: string }[]
}

/** Thirty mixtures that nobody ever used. */
export const prescriptions: Prescription[] = drugs.slice(0, 30).map((first, index) => {
  const [mn, zh] = counts[index % 3] ?? counts[0]
  const form = formOf[index % 4]
  // Steps five drugs onward for each ingredient, so the first is the drug that names the mixture.
  // At most five are taken, which spans 20 places and so cannot meet the same drug twice within
  // 36. The last mixture, index 29, takes places 29, 34, 3, 8 and 13.
  const ingredients = Array.from({ length: 3 + index % 3 }, (_, at) => drugs[(index + at * 5) % 36] ?? first)
  // The name joins the first drug, the count and the first character of the form: index 0 gives
  // 红花三味散. The amounts are simply 1, 2, 3 and so on, except that the third ingredient of the
  // second prescription has none.
  return {
    mongolian_prescription_id: index + 1,
    namelang: { mn: `${first.namelang.mn} ${mn} ᠠᠮᠲᠠᠲᠤ ${form?.namelang.mn}`, zh: `${first.namelang.zh}${zh}味${form?.namelang.zh.slice(0, 1)}`, mnzh: `${first.namelang.mnzh}${zh}味` },
    form,
    ingredients: ingredients.map((drug, at) => ({ drug, amount: index === 1 && at === 2 ? '' : String(1 + at) })),
  }
})
