/*
 * Holds the symptoms, diseases and treatments of the medical part and builds the texts that
 * describe them. The tables refer to each other by number: a disease lists symptom ids and
 * department ids, and treatments find their disease by its place. Ids are given by position when
 * the module loads, so the order of the rows is part of the data. The symptoms must stand before
 * the diseases text and the diseases before the treatments, which copy disease names while they
 * are being built.
 */
import type { Bilingual } from '../../endpoint'
import { article, classOf, names, nothing, sample } from './words'

/* Symptoms */

export interface Symptom {
  symptom_id: number
  titlelang: Bilingual
}

/**
 * An id is the place in this list plus one, and the diseases below name symptoms by it: 1 is the
 * headache, 3 the fever, 32 the sneezing. Inserting a row in the middle would silently give those
 * diseases other symptoms. A row added at the end becomes the new last symptom, the one that
 * aboutSymptom leaves without texts, and the former last one gains them.
 */
export const symptoms: Symptom[] = [
  ['ᠲᠣᠯᠣᠭᠠᠢ ᠡᠪᠡᠳᠬᠦ', '头痛'], ['ᠬᠠᠨᠢᠶᠠᠬᠤ', '咳嗽'], ['ᠬᠠᠯᠠᠭᠤᠷᠠᠬᠤ', '发热'], ['ᠪᠥᠭᠡᠯᠵᠢᠬᠦ', '呕吐'], ['ᠭᠡᠳᠡᠰᠦ ᠡᠪᠡᠳᠬᠦ', '腹痛'], ['ᠬᠣᠳᠣᠭᠣᠳᠣ ᠡᠪᠡᠳᠬᠦ', '胃痛'],
  ['ᠭᠡᠳᠡᠰᠦ ᠭᠦᠶᠢᠯᠭᠡᠬᠦ', '腹泻'], ['ᠪᠠᠭᠠᠰᠤ ᠬᠠᠲᠠᠬᠤ', '便秘'], ['ᠨᠣᠶᠢᠷ ᠬᠦᠷᠬᠦ ᠦᠭᠡᠢ', '失眠'], ['ᠲᠣᠯᠣᠭᠠᠢ ᠡᠷᠭᠢᠬᠦ', '头晕'], ['ᠶᠠᠳᠠᠷᠠᠬᠤ', '疲乏'], ['ᠠᠮᠢᠰᠬᠤᠯ ᠳᠠᠪᠴᠢᠳᠠᠬᠤ', '气短'],
  ['ᠴᠡᠭᠡᠵᠢ ᠡᠪᠡᠳᠬᠦ', '胸痛'], ['ᠨᠢᠷᠤᠭᠤ ᠡᠪᠡᠳᠬᠦ', '腰背痛'], ['ᠦᠶ\u180Eᠡ ᠡᠪᠡᠳᠬᠦ', '关节痛'], ['ᠬᠠᠪᠤᠳᠬᠤ', '肿胀'], ['ᠵᠠᠭᠠᠲᠤᠨᠠᠬᠤ', '瘙痒'], ['ᠬᠠᠮᠠᠷ\u202Fᠠᠴᠠ ᠴᠢᠰᠤ ᠭᠠᠷᠬᠤ', '流鼻血'],
  ['ᠨᠢᠰᠤ ᠭᠣᠣᠵᠢᠬᠤ', '流鼻涕'], ['ᠬᠣᠭᠣᠯᠠᠢ ᠡᠪᠡᠳᠬᠦ', '咽痛'], ['ᠴᠢᠬᠢ ᠱᠤᠤᠭᠢᠬᠤ', '耳鸣'], ['ᠨᠢᠳᠦ ᠪᠦᠷᠦᠯᠵᠡᠬᠦ', '视物模糊'], ['ᠠᠮᠠ ᠬᠠᠲᠠᠬᠤ', '口干'], ['ᠬᠣᠭᠣᠯᠠᠨ\u202Fᠳᠤ ᠳᠤᠷ\u180Eᠠ ᠦᠭᠡᠢ', '食欲不振'],
  ['ᠵᠢᠷᠦᠬᠡ ᠳᠡᠯᠰᠡᠬᠦ', '心悸'], ['ᠬᠥᠯᠦᠷᠡᠬᠦ', '多汗'], ['ᠴᠢᠴᠢᠷᠡᠬᠦ', '寒战'], ['ᠰᠢᠳᠦ ᠡᠪᠡᠳᠬᠦ', '牙痛'], ['ᠪᠠᠳᠠᠶᠢᠷᠠᠬᠤ', '麻木'], ['ᠠᠷᠠᠰᠤ ᠤᠯᠠᠶᠢᠬᠤ', '皮肤发红'], ['ᠬᠡᠬᠡᠷᠡᠬᠦ', '嗳气'], ['ᠨᠠᠶᠢᠲᠠᠬᠤ', '打喷嚏'], ['', '手脚冰凉'],
].map(([mn = '', zh = ''], index) => ({ symptom_id: index + 1, titlelang: names(mn, zh) }))

/** The last symptom has nothing but its name. */
export const aboutSymptom = ({ symptom_id, titlelang: { mn, zh } }: Symptom) => (symptom_id === symptoms.length ? [nothing, nothing, nothing] : [
  names(`${mn} ᠪᠣᠯ ᠣᠯᠠᠨ ᠵᠦᠢᠯ\u202Fᠦᠨ ᠡᠪᠡᠳᠴᠢᠨ\u202Fᠳᠦ ᠦᠵᠡᠭᠳᠡᠳᠡᠭ ᠢᠯᠡᠷᠡᠯ᠃ ${sample.mn}`, `${zh}是多种疾病都会出现的表现。${sample.zh}`),
  names('ᠶᠠᠳᠠᠷᠠᠬᠤ᠂ ᠬᠦᠢᠲᠡᠨ ᠴᠣᠬᠢᠬᠤ ᠵᠡᠷᠭᠡ\u202Fᠡᠴᠡ ᠪᠣᠯᠳᠠᠭ᠃', '劳累、受凉等都可能引起。'),
  names('ᠡᠳᠦᠷ ᠬᠣᠭᠣᠷᠣᠨᠳᠣ ᠠᠷᠢᠯᠬᠤ ᠦᠭᠡᠢ ᠪᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ\u202Fᠳᠦ ᠣᠴᠢᠵᠤ ᠦᠵᠡᠭᠦᠯᠦᠭᠡᠷᠡᠢ᠃', '几天不见好转，请到医院检查。'),
])

/* Diseases */

const kind = classOf('medicine_data_dictionary_id')

/**
 * The diseases below carry these ids as classify_id, at either level: 561 is used directly, and so
 * are its children 562 to 564. Class 565 also decides whether a disease counts as infectious.
 */
export const diseaseClasses = [
  kind(561, 'ᠳᠣᠲᠣᠷ\u202Fᠤᠨ ᠡᠪᠡᠳᠴᠢᠨ', '内科病', [kind(562, 'ᠬᠣᠳᠣᠭᠣᠳᠣ ᠭᠡᠳᠡᠰᠦᠨ\u202Fᠦ ᠡᠪᠡᠳᠴᠢᠨ', '脾胃病'), kind(563, 'ᠵᠢᠷᠦᠬᠡᠨ ᠰᠤᠳᠠᠰᠤᠨ\u202Fᠤ ᠡᠪᠡᠳᠴᠢᠨ', '心血管病'), kind(564, 'ᠠᠮᠢᠰᠬᠤᠯ\u202Fᠤᠨ ᠡᠪᠡᠳᠴᠢᠨ', '呼吸病')]),
  kind(565, 'ᠬᠠᠯᠳᠠᠪᠤᠷᠢᠲᠤ ᠡᠪᠡᠳᠴᠢᠨ', '传染病'),
  kind(566, 'ᠭᠠᠳᠠᠭᠠᠳᠤ ᠡᠪᠡᠳᠴᠢᠨ', '外科病', [kind(567, 'ᠶᠠᠰᠤ ᠦᠶ\u180Eᠡ\u202Fᠶᠢᠨ ᠡᠪᠡᠳᠴᠢᠨ', '骨关节病'), kind(568, 'ᠠᠷᠠᠰᠤᠨ\u202Fᠤ ᠡᠪᠡᠳᠴᠢᠨ', '皮肤病')]),
  kind(569, 'ᠨᠢᠳᠦ ᠴᠢᠬᠢ ᠬᠠᠮᠠᠷ\u202Fᠤᠨ ᠡᠪᠡᠳᠴᠢᠨ', '五官病'),
]

/**
 * Diseases name their body parts by these keys, so a misspelt part fails the type check instead of
 * leaving a gap in the record.
 */
const parts = {
  head: names('ᠲᠣᠯᠣᠭᠠᠢ', '头部'), throat: names('ᠬᠣᠭᠣᠯᠠᠢ', '咽喉'), chest: names('ᠴᠡᠭᠡᠵᠢ', '胸部'), belly: names('ᠬᠡᠪᠡᠯᠢ', '腹部'), waist: names('ᠨᠢᠷᠤᠭᠤ', '腰背'), joints: names('ᠦᠶ\u180Eᠡ', '关节'), skin: names('ᠠᠷᠠᠰᠤ', '皮肤'), blood: names('ᠴᠢᠰᠤ', '血液'),
}
type Part = keyof typeof parts

/** Age groups and sexes that a disease prefers. */
export const ages = { children: names('ᠬᠡᠦᠬᠡᠳ', '儿童'), grown: names('ᠨᠠᠰᠤᠨ\u202Fᠤ ᠬᠦᠮᠦᠰ', '成年人'), old: names('ᠠᠬᠢᠮᠠᠳ', '老年人') }
export const sexes = { men: names('ᠡᠷᠡᠭᠲᠡᠢ', '男'), women: names('ᠡᠮᠡᠭᠲᠡᠢ', '女') }

export interface Disease {
  disease_id: number
  titlelang: Bilingual
  classify_id: number
  /**
   * Ids from the symptoms list; their order here is not the order in which aboutDisease prints
   * them.
   */
  symptoms: number[]
  /**
   * Ids of departments, compared one to one with those of the doctors. A parent does not stand for
   * its children, so a disease that both should see lists both, as the stomach inflammation does
   * with 1 and 12.
   */
  departments: number[]
  parts: Bilingual[]
  is_infect: number
}

/**
 * Makes a record without an id, since that depends on the place in the list. The parts come last
 * so that there can be several of them. Only class 565 itself sets is_infect to 1; a class added
 * beneath it would need its own case here.
 */
const disease = (mn: string, zh: string, classify_id: number, symptoms: number[], departments: number[], ...where: Part[]) =>
  ({ titlelang: names(mn, zh), classify_id, symptoms, departments, parts: where.map((part) => parts[part]), is_infect: classify_id === 565 ? 1 : 0 })

/**
 * Numbered from 1 in this order, 34 in number. The pairs of treatments further down count on these
 * places, and the first nineteen also lend their names to the general treatments, so add new
 * diseases at the end.
 */
export const diseases: Disease[] = [
  disease('ᠬᠠᠨᠢᠶᠠᠳᠤ', '感冒', 564, [1, 2, 3, 19, 20, 32], [1, 13], 'head', 'throat'),
  disease('ᠬᠣᠳᠣᠭᠣᠳᠣ\u202Fᠶᠢᠨ ᠦᠷᠡᠪᠰᠦᠯ', '胃炎', 562, [4, 6, 24, 31], [1, 12], 'belly'),
  disease('ᠠᠭᠤᠰᠬᠢ\u202Fᠶᠢᠨ ᠦᠷᠡᠪᠰᠦᠯ', '肺炎', 564, [2, 3, 12, 13], [1, 13], 'chest'),
  disease('ᠡᠯᠢᠭᠡᠨ\u202Fᠦ ᠦᠷᠡᠪᠰᠦᠯ', '肝炎', 565, [3, 11, 24], [1], 'belly'),
  disease('ᠪᠥᠭᠡᠷ\u180Eᠡ\u202Fᠶᠢᠨ ᠦᠷᠡᠪᠰᠦᠯ', '肾炎', 561, [14, 16, 11], [14], 'waist'),
  disease('ᠴᠥᠰᠦᠨ\u202Fᠦ ᠦᠷᠡᠪᠰᠦᠯ', '胆囊炎', 562, [4, 5, 3], [12], 'belly'),
  disease('ᠭᠡᠳᠡᠰᠦᠨ\u202Fᠦ ᠦᠷᠡᠪᠰᠦᠯ', '肠炎', 562, [5, 7, 3], [12], 'belly'),
  disease('ᠦᠶ\u180Eᠡ\u202Fᠶᠢᠨ ᠦᠷᠡᠪᠰᠦᠯ', '关节炎', 567, [15, 16], [2, 21, 6], 'joints'),
  disease('ᠬᠣᠭᠣᠯᠠᠢ\u202Fᠶᠢᠨ ᠦᠷᠡᠪᠰᠦᠯ', '咽炎', 569, [2, 20], [5], 'throat'),
  disease('ᠴᠢᠬᠢᠨ\u202Fᠦ ᠦᠷᠡᠪᠰᠦᠯ', '中耳炎', 569, [21, 3, 10], [5], 'head'),
  disease('ᠬᠠᠮᠠᠷ\u202Fᠤᠨ ᠦᠷᠡᠪᠰᠦᠯ', '鼻炎', 569, [19, 32, 1], [5], 'head'),
  disease('ᠠᠷᠠᠰᠤᠨ\u202Fᠤ ᠦᠷᠡᠪᠰᠦᠯ', '皮炎', 568, [17, 30], [22], 'skin'),
  disease('ᠪᠤᠶᠢᠯ\u202Fᠤᠨ ᠦᠷᠡᠪᠰᠦᠯ', '牙龈炎', 569, [28, 16], [5], 'head'),
  disease('ᠴᠢᠰᠤᠨ\u202Fᠤ ᠳᠠᠷᠤᠯᠲᠠ ᠥᠨᠳᠥᠷᠰᠢᠬᠦ', '高血压', 563, [1, 10, 21, 25], [11], 'blood', 'head'),
  disease('ᠴᠢᠬᠢᠷ\u202Fᠦᠨ ᠰᠢᠵᠢᠩ', '糖尿病', 561, [11, 23, 22], [1, 7], 'blood'),
  disease('ᠲᠢᠲᠢᠮ ᠰᠤᠳᠠᠰᠤᠨ\u202Fᠤ ᠡᠪᠡᠳᠴᠢᠨ', '冠心病', 563, [12, 13, 25], [11], 'chest'),
  disease('ᠬᠤᠶᠠᠩ', '风湿病', 567, [15, 29, 16], [1, 6], 'joints'),
  disease('ᠲᠤᠯᠠᠢ', '痛风', 567, [15, 16, 30], [1, 21], 'joints'),
  disease('ᠪᠠᠭᠲᠠᠷᠠᠭ\u180Eᠠ', '哮喘', 564, [2, 12], [13], 'chest'),
  disease('ᠴᠢᠰᠤ ᠪᠠᠭᠠᠳᠠᠬᠤ', '贫血', 561, [10, 11, 25], [1, 7], 'blood'),
  disease('ᠲᠠᠯ\u180Eᠠ ᠲᠣᠯᠣᠭᠠᠢ\u202Fᠶᠢᠨ ᠡᠪᠡᠳᠴᠢᠨ', '偏头痛', 561, [1, 4, 22], [1, 6], 'head'),
  disease('ᠬᠣᠳᠣᠭᠣᠳᠣ\u202Fᠶᠢᠨ ᠰᠢᠷᠬ\u180Eᠠ', '胃溃疡', 562, [6, 31, 24], [12], 'belly'),
  disease('ᠶᠠᠰᠤ ᠬᠤᠭᠤᠷᠠᠬᠤ', '骨折', 567, [16, 15], [21], 'joints'),
  disease('ᠦᠶ\u180Eᠡ ᠮᠤᠯᠲᠤᠷᠠᠬᠤ', '脱臼', 567, [15, 16], [21], 'joints'),
  disease('ᠤᠰᠤᠨ ᠴᠡᠴᠡᠭ', '水痘', 565, [3, 17, 30], [4], 'skin'),
  disease('ᠤᠯᠠᠭᠠᠨ ᠪᠤᠷᠬᠠᠨ', '麻疹', 565, [3, 2, 30], [4], 'skin'),
  disease('ᠬᠠᠯᠳᠠᠪᠤᠷᠢᠲᠤ ᠬᠠᠨᠢᠶᠠᠳᠤ', '流行性感冒', 565, [1, 2, 3, 11, 27], [13, 4], 'head', 'chest'),
  disease('ᠰᠦᠷᠢᠶ\u180Eᠡ', '结核病', 565, [2, 3, 26, 11], [13], 'chest'),
  disease('ᠴᠢᠰᠤᠨ ᠰᠠᠭᠤᠯᠭ\u180Eᠠ', '痢疾', 565, [5, 7, 3], [12], 'belly'),
  disease('ᠨᠣᠶᠢᠷ ᠦᠭᠡᠢᠳᠡᠬᠦ ᠡᠪᠡᠳᠴᠢᠨ', '失眠症', 561, [9, 11, 25], [1, 6], 'head'),
  disease('ᠰᠢᠩᠭᠡᠯᠲᠡ ᠮᠠᠭᠤᠳᠠᠬᠤ', '消化不良', 562, [24, 31, 5, 8], [12, 7], 'belly'),
  disease('ᠴᠠᠭᠠᠨ ᠰᠤᠳᠠᠰᠤᠨ\u202Fᠤ ᠡᠪᠡᠳᠴᠢᠨ', '白脉病', 561, [29, 10], [1, 6], 'head', 'joints'),
  disease('ᠮᠥᠭᠡᠷᠡᠰᠦᠨ ᠬᠣᠭᠣᠯᠠᠢ\u202Fᠶᠢᠨ ᠦᠷᠡᠪᠰᠦᠯ', '气管炎', 564, [2, 12], [13], 'chest'),
  disease('', '腱鞘炎', 567, [15], [21], 'joints'),
].map((one, index) => ({ disease_id: index + 1, ...one }))

/**
 * The guard on the Mongolian name keeps a disease that has none, like the last one, from getting a
 * sentence with no subject.
 */
const introduced = ({ mn, zh }: Bilingual) => names(mn && `${mn} ᠪᠣᠯ ᠡᠳᠦᠷ ᠲᠤᠲᠤᠮ ᠲᠣᠬᠢᠶᠠᠯᠳᠤᠳᠠᠭ ᠡᠪᠡᠳᠴᠢᠨ᠃`, `${zh}在门诊中较为常见。`)

/**
 * The disease's own list is renamed to shown because the full symptoms table is needed under its
 * own name in the next step.
 */
export function aboutDisease({ titlelang, symptoms: shown }: Disease) {
  // Filtering the table rather than looking up each id gives the signs in table order and drops
  // unknown ids. A disease with 4, 5 and 3 therefore shows fever, vomiting and belly pain, in the
  // order 3, 4, 5. Signs without a Mongolian name are left out of the Mongolian sentence later but
  // stay in the Chinese one.
  const signs = symptoms.filter(({ symptom_id }) => shown.includes(symptom_id)).map((one) => one.titlelang)
  return {
    contentlang: article(introduced(titlelang), sample),
    causelang: article(names('ᠬᠦᠢᠲᠡᠨ ᠬᠠᠯᠠᠭᠤᠨ ᠲᠡᠩᠴᠡᠭᠦᠷᠢ ᠠᠯᠳᠠᠭᠳᠠᠬᠤ᠂ ᠶᠠᠳᠠᠷᠠᠬᠤ\u202Fᠠᠴᠠ ᠪᠣᠯᠵᠤ ᠡᠭᠦᠰᠦᠳᠡᠭ ᠭᠡᠳᠡᠭ᠃', '蒙医认为与寒热失衡、劳累有关。')),
    preventionlang: article(names('ᠬᠠᠩᠭᠠᠯᠲᠠᠲᠠᠢ ᠠᠮᠠᠷᠠᠵᠤ᠂ ᠭᠠᠷ\u202Fᠢᠶᠠᠨ ᠤᠭᠠᠭᠠᠵᠤ᠂ ᠴᠡᠪᠡᠷ ᠤᠰᠤ ᠤᠤᠭᠤᠭᠠᠷᠠᠢ᠃', '充分休息，勤洗手，喝干净的水。')),
    clinical_manifestationslang: article(names(`${signs.flatMap(({ mn }) => mn || []).join('᠂ ')}᠃`, `${signs.map(({ zh }) => zh).join('、')}。`)),
    treatlang: article(names('ᠡᠮᠴᠢ\u202Fᠶᠢᠨ ᠵᠢᠭᠠᠪᠤᠷᠢ\u202Fᠪᠠᠷ ᠵᠠᠰᠠᠭᠤᠯᠤᠭᠠᠷᠠᠢ᠃', '请到医院就诊，遵医嘱治疗。')),
  }
}

/* Treatments */

const [needles, warmth, hands, waters, living] = [names('ᠵᠡᠭᠦᠦ ᠬᠠᠨᠠᠭᠤᠷ\u202Fᠤᠨ ᠵᠠᠰᠠᠯ', '针刺放血'), names('ᠬᠠᠯᠠᠭᠤᠨ ᠵᠠᠰᠠᠯ', '热疗'), names('ᠭᠠᠷ\u202Fᠤᠨ ᠵᠠᠰᠠᠯ', '手法'), names('ᠤᠰᠤᠨ ᠵᠠᠰᠠᠯ', '水疗'), names('ᠠᠮᠢᠳᠤᠷᠠᠯ\u202Fᠤᠨ ᠵᠠᠰᠠᠯ', '起居')]

export interface Treatment {
  therapy_id: number
  titlelang: Bilingual
  types: Bilingual[]
  /** The disease that it is for. */
  disease: Bilingual
}

/**
 * The place of a row matters twice: pairs point at it, counting from 0, and it picks the disease
 * with the same place in the diseases list. The kinds of treatment follow the two names, as many
 * as apply.
 */
const ways: [mn: string, zh: string, ...types: Bilingual[]][] = [
  ['ᠵᠡᠭᠦᠦ ᠲᠠᠯᠪᠢᠬᠤ', '针刺', needles], ['ᠲᠥᠭᠡᠨᠡ ᠲᠠᠯᠪᠢᠬᠤ', '艾灸', warmth], ['ᠬᠠᠨᠠᠬᠤ', '放血疗法', needles], ['ᠶᠠᠰᠤ ᠪᠠᠷᠢᠬᠤ', '整骨', hands], ['ᠪᠠᠷᠢᠶ\u180Eᠠ ᠵᠠᠰᠠᠯ', '推拿', hands, living],
  ['ᠷᠠᠱᠢᠶᠠᠨ ᠵᠠᠰᠠᠯ', '温泉疗法', waters, warmth, living], ['ᠳᠡᠪᠲᠡᠭᠡᠯᠭᠡ ᠵᠠᠰᠠᠯ', '药浴', waters, warmth], ['ᠡᠯᠡᠰᠦᠨ ᠵᠠᠰᠠᠯ', '沙疗', warmth], ['ᠰᠢᠪᠠᠷ ᠵᠠᠰᠠᠯ', '泥疗', warmth], ['ᠵᠢᠭᠨᠡᠬᠦ ᠵᠠᠰᠠᠯ', '热敷', warmth],
  ['ᠬᠦᠢᠲᠡᠨ ᠵᠠᠰᠠᠯ', '冷敷', waters], ['ᠳᠣᠯᠭᠢᠶᠠᠬᠤ ᠵᠠᠰᠠᠯ', '震动疗法', hands], ['ᠴᠡᠭᠡᠨ ᠵᠠᠰᠠᠯ', '马奶疗法', living], ['ᠢᠳᠡᠭᠡ ᠤᠮᠳᠠᠭᠠᠨ\u202Fᠤ ᠵᠠᠰᠠᠯ', '饮食疗法', living], ['ᠬᠥᠭᠵᠢᠮ ᠵᠠᠰᠠᠯ', '音乐疗法', living],
  ['ᠳᠠᠪᠤᠰᠤᠨ ᠵᠠᠰᠠᠯ', '盐疗', warmth], ['ᠰᠡᠪᠡᠰᠦᠨ ᠵᠠᠰᠠᠯ', '瑟博素疗法', warmth], ['ᠤᠲᠤᠭᠠᠨ ᠵᠠᠰᠠᠯ', '药熏', warmth], ['ᠰᠡᠳᠬᠢᠯ ᠵᠠᠰᠠᠯ', '心身疗法', living],
]
/**
 * Each pair is a disease id, counted from 1, and a place in ways, counted from 0. So [8, 5] joins
 * the joint inflammation with the hot spring treatment.
 */
const pairs = [[8, 5], [17, 5], [18, 6], [2, 13], [30, 14], [1, 1], [21, 0], [32, 1], [23, 3], [24, 3], [31, 13], [12, 6]] as const

/**
 * Ids are given after the three groups are joined: 1 to 19 for the general ways, 20 to 31 for the
 * pairs, 32 for the last one, which has neither kinds nor a disease. One more way would shift the
 * ids of everything after it.
 */
export const treatments: Treatment[] = [
  ...ways.map(([mn, zh, ...types], index) => ({ titlelang: names(mn, zh), types, disease: diseases[index]?.titlelang ?? nothing })),
  ...pairs.flatMap(([id, way]) => {
    const [found, [mn, zh, ...types] = ['', '']] = [diseases[id - 1], ways[way]]
    // A pair whose disease does not exist is dropped, and the ids then close up without a gap.
    return found ? [{ titlelang: names(`${found.titlelang.mn} ᠂ ${mn}`, `${found.titlelang.zh}的${zh}`), types, disease: found.titlelang }] : []
  }),
  { titlelang: names('', '示例体操'), types: [], disease: nothing },
].map((one, index) => ({ therapy_id: index + 1, ...one }))
