/*
 * Holds the tree of departments and the invented hospitals, with the texts that both show.
 * Departments are looked up in a flat list made from the tree, so that a child can be found as
 * easily as its parent. Hospitals are built from an id, two names and department ids, and any
 * field can be replaced for those that should lack something. Doctors and diseases point here by
 * the same ids.
 */
import type { Bilingual } from '../../endpoint'
import { seal } from '../../protocol'
import { building } from '../pictures'
import { article, classOf, names, nothing, sample, sampleSource } from './words'

/* Departments */

const department = classOf('keshi_id')

export const departments = [
  department(1, 'ᠳᠣᠲᠣᠷ\u202Fᠤᠨ ᠡᠪᠡᠳᠴᠢᠨ\u202Fᠦ ᠰᠠᠯᠪᠤᠷᠢ', '内科', [
    department(11, 'ᠵᠢᠷᠦᠬᠡᠨ ᠰᠤᠳᠠᠰᠤᠨ\u202Fᠤ ᠰᠠᠯᠪᠤᠷᠢ', '心血管科'),
    department(12, 'ᠬᠣᠳᠣᠭᠣᠳᠣ ᠭᠡᠳᠡᠰᠦᠨ\u202Fᠦ ᠰᠠᠯᠪᠤᠷᠢ', '脾胃科'),
    department(13, 'ᠠᠮᠢᠰᠬᠤᠯ\u202Fᠤᠨ ᠰᠠᠯᠪᠤᠷᠢ', '呼吸科'),
    department(14, 'ᠪᠥᠭᠡᠷ\u180Eᠡ\u202Fᠶᠢᠨ ᠰᠠᠯᠪᠤᠷᠢ', '肾病科'),
  ]),
  department(2, 'ᠭᠠᠳᠠᠭᠠᠳᠤ ᠡᠪᠡᠳᠴᠢᠨ\u202Fᠦ ᠰᠠᠯᠪᠤᠷᠢ', '外科', [
    department(21, 'ᠶᠠᠰᠤ ᠪᠠᠷᠢᠬᠤ ᠰᠠᠯᠪᠤᠷᠢ', '整骨科'),
    department(22, 'ᠠᠷᠠᠰᠤᠨ\u202Fᠤ ᠰᠠᠯᠪᠤᠷᠢ', '皮肤科'),
  ]),
  department(3, 'ᠡᠮᠡᠭᠲᠡᠢᠴᠦᠳ\u202Fᠦᠨ ᠰᠠᠯᠪᠤᠷᠢ', '妇科'),
  department(4, 'ᠬᠡᠦᠬᠡᠳ\u202Fᠦᠨ ᠰᠠᠯᠪᠤᠷᠢ', '儿科'),
  department(5, 'ᠨᠢᠳᠦ ᠴᠢᠬᠢᠨ\u202Fᠦ ᠰᠠᠯᠪᠤᠷᠢ', '五官科'),
  department(6, 'ᠤᠯᠠᠮᠵᠢᠯᠠᠯᠲᠤ ᠵᠠᠰᠠᠯ\u202Fᠤᠨ ᠰᠠᠯᠪᠤᠷᠢ', '传统疗术科'),
  department(7, '', '营养科'),
]
/**
 * Puts each department right before its children, 1, 11, 12 and so on. It opens one level only, so
 * a third level would not be found by departmentOf.
 */
export const everyDepartment = departments.flatMap((one) => [one, ...one.child])
export const departmentOf = (id: number) => everyDepartment.find(({ keshi_id }) => keshi_id === id)

/** What a department says of itself; the last one has nothing to say, and another speaks Chinese only. */
export function aboutDepartment({ keshi_id, titlelang: { mn, zh } }: typeof departments[number]) {
  // Returns before anything is sealed, so department 7 answers with plain strings where the others
  // give sealed texts.
  if (keshi_id === 7) return { contentlang: '', scope_of_treatmentlang: '' }
  const introduction = article(names(mn && `${mn} ᠡᠳᠦᠷ ᠪᠦᠷᠢ ᠡᠪᠡᠳᠴᠢᠲᠡᠨ ᠦᠵᠡᠳᠡᠭ᠃`, `${zh}每天接诊，先到先看。`), sample)
  // Department 6 loses its Mongolian introduction here, before sealing, because the sealed result
  // can no longer be edited as an object. Its scope of treatment keeps both languages.
  return {
    contentlang: seal(keshi_id === 6 ? { ...introduction, mn: '' } : introduction),
    scope_of_treatmentlang: seal(article(names('ᠡᠪᠡᠳᠴᠢᠨ ᠣᠨᠣᠰᠢᠯᠠᠬᠤ᠂ ᠵᠠᠰᠠᠬᠤ᠂ ᠡᠳᠡᠭᠡᠭᠰᠡᠨ\u202Fᠦ ᠳᠠᠷᠠᠭᠠᠬᠢ ᠠᠰᠠᠷᠠᠮᠵᠢ᠃', '诊断、治疗和康复后的照护。'), sample)),
  }
}

/* Hospitals */

export interface Hospital {
  hospital_id: number
  titlelang: Bilingual
  location: Bilingual
  phone: string
  url: string
  pictures: string[]
  texts: Record<'contentlang' | 'appointmentlang' | 'achievementlang' | 'honorlang' | 'equipmentlang', Bilingual>
  /**
   * Top-level departments only, whereas doctors may carry the id of a child: the first hospital
   * lists 1 to 7, yet its first doctor has 12. Comparing the two lists directly would miss such
   * doctors.
   */
  departments: number[]
}

const texts = (mn: string, zh: string): Hospital['texts'] => ({
  contentlang: article(names(mn && `${mn} ᠪᠣᠯ ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ\u202Fᠶᠢᠨ ᠵᠢᠱᠢᠶ\u180Eᠡ ᠡᠮᠨᠡᠯᠭᠡ ᠮᠥᠨ᠃`, `${zh}是虚构的示例机构，以蒙医为主，门诊、住院和康复在同一个院子里。`), sample),
  appointmentlang: article(names('ᠥᠷᠯᠥᠭᠡ ᠪᠦᠷᠢ ᠨᠠᠢᠮᠠᠨ ᠴᠠᠭ\u202Fᠠᠴᠠ ᠡᠪᠡᠳᠴᠢᠨ ᠦᠵᠡᠨ\u180Eᠡ᠃ ᠤᠲᠠᠰᠤ\u202Fᠪᠠᠷ ᠴᠠᠭ ᠪᠣᠯᠵᠣᠵᠤ ᠪᠣᠯᠤᠨ\u180Eᠠ᠃', '每天上午八点开诊，可提前一周电话预约。')),
  achievementlang: article(names('ᠡᠷᠲᠡᠨ\u202Fᠦ ᠡᠮᠨᠡᠯᠭᠡ\u202Fᠶᠢᠨ ᠨᠣᠮ\u202Fᠢ ᠰᠤᠳᠤᠯᠤᠭᠠᠳ ᠳᠥᠷᠪᠡᠨ ᠨᠣᠮ ᠬᠡᠪᠯᠡᠭᠦᠯᠦᠭᠰᠡᠨ᠃', '整理蒙医古籍，出版资料集四册。')),
  honorlang: article(names('ᠰᠠᠶᠢᠨ ᠦᠢᠯᠡᠴᠢᠯᠡᠭᠡᠲᠦ ᠡᠮᠨᠡᠯᠭᠡ᠃', '示例评选：服务好的医院。')),
  equipmentlang: article(names('ᠰᠢᠨ\u180Eᠡ ᠮᠠᠶᠢᠭ\u202Fᠤᠨ ᠲᠥᠬᠥᠭᠡᠷᠦᠮᠵᠢ\u202Fᠲᠡᠢ᠃', '药浴室、理疗室和化验室设备齐全。')),
})

/**
 * The address, phone and pictures follow from the id: hospital 3 stands at number 24 and its phone
 * ends in 03. Whatever is in more is spread last and replaces a field whole, without merging, so a
 * hospital that changes one text has to bring the other four along.
 */
const hospital = (hospital_id: number, mn: string, zh: string, departments: number[], more: Partial<Hospital> = {}): Hospital => ({
  hospital_id,
  titlelang: names(mn, zh),
  location: names(`${sampleSource.mn} ᠵᠡᠭᠡᠯᠢ ${hospital_id}`, `示例市草原路 ${hospital_id * 8} 号`),
  phone: `0000-10000${String(hospital_id).padStart(2, '0')}`,
  url: `https://hospital-${hospital_id}.example`,
  pictures: [building(`hospital/${hospital_id}`), building(`hospital/${hospital_id}`, 1)],
  texts: texts(mn, zh),
  departments,
  ...more,
})

const all = [1, 2, 3, 4, 5, 6, 7]
/**
 * The base for hospitals 12 and 13, which spread it and then fill in a single text each.
 */
const silent: Hospital['texts'] = { contentlang: nothing, appointmentlang: nothing, achievementlang: nothing, honorlang: nothing, equipmentlang: nothing }

/** Invented, like everyone who works there. */
export const hospitals: Hospital[] = [
  hospital(1, 'ᠨᠣᠭᠣᠭᠠᠨ ᠲᠠᠯ\u180Eᠠ\u202Fᠶᠢᠨ ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ', '青原蒙医医院', all),
  hospital(2, 'ᠮᠥᠩᠭᠥᠨ ᠭᠣᠣᠯ\u202Fᠤᠨ ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ', '银河湾蒙医医院', [1, 2, 4, 6]),
  hospital(3, 'ᠬᠤᠰᠤᠨ ᠣᠢ\u202Fᠶᠢᠨ ᠡᠮᠨᠡᠯᠭᠡ', '白桦林医院', [1, 3], { pictures: [] }),
  hospital(4, 'ᠥᠷᠯᠥᠭᠡᠨ\u202Fᠦ ᠭᠡᠷᠡᠯ ᠡᠮᠨᠡᠯᠭᠡ', '晨光康复医院', [2, 6]),
  hospital(5, 'ᠴᠠᠰᠤᠲᠤ ᠠᠭᠤᠯᠠ\u202Fᠶᠢᠨ ᠶᠠᠰᠤ ᠪᠠᠷᠢᠬᠤ ᠡᠮᠨᠡᠯᠭᠡ', '雪山整骨医院', [2]),
  hospital(6, 'ᠠᠯᠲᠠᠨ ᠷᠠᠱᠢᠶᠠᠨ\u202Fᠤ ᠡᠮᠨᠡᠯᠭᠡ', '金泉温泉医院', [6, 7], { location: names('', '示例市温泉镇 3 号') }),
  hospital(7, 'ᠪᠠᠭ\u180Eᠠ ᠨᠠᠭᠤᠷ\u202Fᠤᠨ ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ', '小湖蒙医医院', [1, 4]),
  hospital(8, 'ᠲᠡᠮᠡᠭᠡᠨ ᠠᠭᠤᠯᠠ\u202Fᠶᠢᠨ ᠡᠮᠨᠡᠯᠭᠡ', '驼山医院', [1, 2]),
  hospital(9, 'ᠴᠠᠭᠠᠨ ᠪᠤᠭᠤ\u202Fᠶᠢᠨ ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ', '白鹿蒙医医院', [1, 5]),
  hospital(10, 'ᠤᠯᠠᠭᠠᠨ ᠪᠤᠷᠭᠠᠰᠤᠨ\u202Fᠤ ᠡᠮᠨᠡᠯᠭᠡ', '红柳滩医院', [1]),
  hospital(11, 'ᠣᠳᠣᠲᠤ ᠲᠠᠯ\u180Eᠠ\u202Fᠶᠢᠨ ᠬᠡᠦᠬᠡᠳ\u202Fᠦᠨ ᠡᠮᠨᠡᠯᠭᠡ', '星野妇儿医院', [3, 4]),
  hospital(12, '', '城南示例门诊部', [1], { location: names('', ''), texts: { ...silent, appointmentlang: article(names('', '周一至周五上午开诊。')) } }),
  hospital(13, 'ᠮᠠᠯᠴᠢᠳ\u202Fᠤᠨ ᠡᠮᠨᠡᠯᠭᠡ', '', [1, 2], { texts: { ...silent, contentlang: article(names('ᠮᠠᠯᠴᠢᠳ\u202Fᠤᠨ ᠨᠤᠲᠤᠭ\u202Fᠲᠤ ᠪᠠᠶᠢᠳᠠᠭ ᠡᠮᠨᠡᠯᠭᠡ᠃', '')) } }),
  hospital(14, 'ᠬᠠᠪᠤᠷ\u202Fᠤᠨ ᠰᠠᠯᠬᠢ ᠡᠮᠨᠡᠯᠭᠡ', '春风医院', [1, 3, 4]),
]
/**
 * Gives undefined for an unknown id, which aboutDoctor allows for.
 */
export const hospitalOf = (id: number) => hospitals.find(({ hospital_id }) => hospital_id === id)
