/*
 * Builds the invented doctors from short rows and tells what a doctor's page shows. A row gives
 * only names, a hospital and departments; the id, job title, type and treated diseases are worked
 * out from these or from the place in the list. The diseases come from sharing a department, which
 * ties this list to the department ids in the diseases and hospitals data. The page text then
 * looks the hospital and departments up again by id.
 */
import type { Bilingual } from '../../endpoint'
import { portrait } from '../../made/pictures'
import { seal } from '../../protocol'
import { diseases, type Disease } from './diseases'
import { departmentOf, hospitalOf } from './hospitals'
import { article, classOf, names, sample } from './words'

const kind = classOf('medicine_data_dictionary_id')

export const doctorTypes = [
  kind(680, 'ᠮᠣᠩᠭᠣᠯ ᠡᠮᠴᠢ', '蒙医师', [kind(681, 'ᠪᠠᠷᠢᠶᠠᠴᠢ', '整骨医师')]),
  kind(682, 'ᠠᠷᠠᠳ\u202Fᠤᠨ ᠡᠮᠴᠢ', '民间医师'),
]

const jobTitles = [names('ᠡᠷᠬᠢᠯᠡᠭᠴᠢ ᠡᠮᠴᠢ', '主任医师'), names('ᠳᠡᠳ ᠡᠷᠬᠢᠯᠡᠭᠴᠢ ᠡᠮᠴᠢ', '副主任医师'), names('ᠭᠣᠣᠯᠯᠠᠨ ᠵᠠᠰᠠᠬᠤ ᠡᠮᠴᠢ', '主治医师')]

export interface Doctor {
  author_id: number
  name_lang: Bilingual
  img: string
  imgm: string
  hospital_id: number
  departments: number[]
  job_title_id: number
  doctorType_id: number
  diseases: Disease[]
}

/** Eleven of them work in the first hospital. They treat what their departments see. */
export const doctors: Doctor[] = ([
  ['ᠰᠡᠴᠡᠨᠪᠢᠯᠢᠭ', '斯琴毕力格', 1, [12, 1]], ['ᠠᠯᠲᠠᠨᠴᠡᠴᠡᠭ', '阿拉坦其其格', 1, [13]], ['ᠪᠠᠶᠠᠷᠲᠤ', '巴雅尔图', 1, [11]], ['ᠨᠠᠷᠠᠨᠲᠤᠶᠠᠭ\u180Eᠠ', '娜仁图雅', 1, [4]], ['ᠮᠥᠩᠬᠡᠪᠠᠶᠠᠷ', '孟克巴雅尔', 1, [21]], ['ᠰᠠᠷᠠᠨᠲᠤᠶᠠᠭ\u180Eᠠ', '萨仁图雅', 1, [22]],
  ['ᠪᠠᠲᠤᠪᠠᠶᠠᠷ', '巴图巴雅尔', 1, [14]], ['ᠬᠠᠰᠴᠢᠯᠠᠭᠤ', '哈斯朝鲁', 1, [5]], ['ᠣᠳᠣᠨᠴᠡᠴᠡᠭ', '敖登其其格', 1, [3]], ['ᠲᠡᠭᠦᠰᠪᠠᠶᠠᠷ', '特古斯巴雅尔', 1, [6]], ['ᠨᠣᠮᠢᠨ', '诺敏', 1, [13, 1]],
  ['ᠥᠯᠵᠡᠢᠪᠠᠶᠠᠷ', '乌力吉巴雅尔', 2, [1]], ['ᠬᠤᠷᠴᠠ', '胡日查', 2, [21, 2]], ['ᠣᠶᠤᠨᠴᠢᠮᠡᠭ', '敖云其木格', 2, [4]], ['ᠡᠩᠬᠡᠪᠠᠶᠠᠷ', '恩和巴雅尔', 3, [1]], ['ᠠᠮᠤᠭᠤᠯᠠᠩ', '阿木古楞', 4, [6]], ['ᠪᠤᠶᠠᠨᠲᠤ', '宝音图', 5, [21]],
  ['ᠳᠡᠯᠭᠡᠷ', '德力格尔', 5, [21]], ['ᠰᠦᠯᠳᠡ', '苏勒德', 6, [6]], ['ᠬᠠᠰᠡᠷᠳᠡᠨᠢ', '哈斯额尔德尼', 7, [12]], ['', '许静安', 12, [12]], ['', '方知行', 9, [5]], ['ᠮᠠᠩᠯᠠᠢ', '芒来', 13, [1]], ['ᠴᠡᠴᠡᠭᠮ\u180Eᠠ', '其其格玛', 14, [3, 4]],
] satisfies [string, string, number, number[]][]).map(([mn, zh, hospital_id, departments], index) => {
  const img = portrait(`doctor/${index + 1}`)
  // The first doctor gets id 301 and job title 1, and titles repeat after three. Department 21
  // makes a bonesetter whatever the place; otherwise each seventh row is a folk doctor. The fifth
  // doctor, with department 21 alone, has title 2, type 681 and the diseases 8, 18, 23, 24 and 34.
  return {
    author_id: 301 + index,
    name_lang: names(mn, zh),
    img,
    imgm: seal(img),
    hospital_id,
    departments,
    job_title_id: 1 + index % 3,
    doctorType_id: departments.includes(21) ? 681 : index % 7 === 6 ? 682 : 680,
    diseases: diseases.filter((disease) => disease.departments.some((id) => departments.includes(id))),
  }
})

/**
 * Names missing in the asked language are dropped before joining, so no two marks stand side by
 * side.
 */
const listed = (diseases: Disease[], lang: keyof Bilingual, mark: string) => diseases.map(({ titlelang }) => titlelang[lang]).filter(Boolean).join(mark)

/** What a doctor says of himself; one has only worked, and two know Chinese only. */
export function aboutDoctor({ author_id, name_lang: { mn, zh }, hospital_id, departments, job_title_id, diseases: treated, imgm }: Doctor) {
  // Doctor 303 is the one without a specialty. For a doctor without a Mongolian name the Mongolian
  // half of the sample is blanked too, or the filler would stand there alone.
  const advantagelang = author_id === 303 ? names('', '') : article(names(
    mn && `${listed(treated, 'mn', '᠂ ')} ᠵᠡᠷᠭᠡ ᠡᠪᠡᠳᠴᠢᠨ\u202Fᠢ ᠵᠠᠰᠠᠳᠠᠭ᠃`, `擅长诊治${listed(treated, 'zh', '、')}。`), mn ? sample : { ...sample, mn: '' })
  // Departments that cannot be found are left out, while an unknown hospital leaves hospitallang
  // undefined. Job titles count from 1, hence the step back by one.
  return {
    job_title_id,
    job_titlelang: jobTitles[job_title_id - 1],
    hospital_id,
    hospitallang: hospitalOf(hospital_id)?.titlelang,
    keshilist: departments.flatMap((id) => departmentOf(id) ?? []).map(({ keshi_id, titlelang }) => ({ keshi_id, titlelang })),
    diseaselist: treated.map(({ disease_id, titlelang }) => ({ disease_id, titlelang })),
    advantagelang,
    experiencelang: article(names(mn && 'ᠬᠣᠷᠢᠨ ᠵᠢᠯ ᠡᠮᠴᠢᠯᠡᠭᠰᠡᠨ᠂ ᠰᠢᠨ\u180Eᠡ ᠡᠮᠴᠢ ᠨᠠᠷ\u202Fᠢ ᠰᠤᠷᠭᠠᠳᠠᠭ᠃', '行医二十年，带教年轻医师。')),
    content_lang: seal(article(names(mn && `${mn} ᠪᠣᠯ ᠵᠢᠱᠢᠶ\u180Eᠡ ᠡᠮᠴᠢ ᠮᠥᠨ᠃`, `${zh}是虚构的示例人物。`))),
    imgthumbm: imgm,
  }
}
