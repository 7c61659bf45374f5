import { h, type VNode } from 'vue'
import portrait from '@/assets/portrait.svg'
import type { ClientReply, Params } from '@/core/clients'
import { $t } from '@/core/language/messages'
import type { Text } from '@/core/language/texts'
import { boundLibrary } from '@/core/store'
import type { Id, Lang } from '@/core/store/types'
import type { Choice, ClassField } from '@/shell/widgets/choices'
import Tile from '@/shell/widgets/Tile.vue'
import TitleCell from '@/shell/widgets/TitleCell.vue'
import * as api from '../api'
import * as choices from '../choices'
import { inEdition } from '../detail/description'
import { openDetail, type Kind } from '../open'
import HospitalCell from './HospitalCell.vue'

type Label = Record<Lang, string>

export interface Database<Row = unknown> {
  ask(condition: Params): Promise<ClientReply<Row[] | null>>
  draw(row: Row, lang: Lang, keyword?: string): VNode
  /** What every request carries. */
  always?(): Params
  /** The fields that a word is looked up in, one at a time; several have names to choose by. */
  words: Record<string, Label>
  selects?: Record<string, ClassField>
  /** Names to choose from in place of writing them. */
  known?: { label: Label, choices: () => Promise<Choice[] | null> }
  /** By what another screen may narrow the list that it opens. */
  openedBy?: string[]
  /** Of these, what has no field of its own, and the part of the address that names it to the reader. */
  unseen?: Record<string, string>
  placeholder: string
  /** The number of its searches in the reader's record. */
  search: number
  /** Pixels that a column takes on a tablet, rows of a page on a phone, rows of a column. */
  pageSize: { mn: [size: number, rows: number, perColumn: number], zh: number }
  /** Rows are small and share a line. */
  tiles?: true
}

const alone = (field: string) => ({ [field]: { mn: '', zh: '' } })

const titled = <Row>(kind: Kind, idOf: (row: Row) => Id, title: (row: Row) => Text, line?: (row: Row) => Text) => (row: Row, lang: Lang, keyword = '') =>
  h(TitleCell, { title: title(row), lines: [line?.(row)], keyword, lang, onOpen: () => openDetail(kind, idOf(row), lang) })

const hospitals: Database<api.HospitalRow> = {
  ask: api.askHospitals,
  draw: (row, lang) => h(HospitalCell, { row, lang, onClick: () => openDetail('hospital', row.hospital_id, lang) }),
  always: () => ({ province: '', city: '', area: '' }),
  words: alone('title'),
  known: { label: { mn: $t('m.Doctors_Hospital'), zh: '医院搜索' }, choices: choices.hospitals },
  placeholder: '输入医院名称',
  search: 11,
  pageSize: { mn: [155, 10, 1], zh: 12 },
}

const departments: Database<api.DepartmentRow> = {
  ask: api.askDepartments,
  draw: titled('department', ({ keshi_id }) => keshi_id, ({ titlelang }) => titlelang),
  words: alone('title'),
  selects: { hospital_id: { label: { mn: $t('m.Doctors_Hospital'), zh: '医院' }, choices: choices.hospitals } },
  placeholder: '输入科室名称',
  search: 12,
  pageSize: { mn: [62, 15, 1], zh: 28 },
}

const doctors: Database<api.DoctorRow> = {
  ask: api.askDoctors,
  draw: (row, lang) => h(Tile, { img: row.imgm || row.img, instead: portrait, name: row.name_lang, lang, onClick: () => openDetail('doctor', row.author_id, lang) }),
  always: () => ({ type: 3, library_id: boundLibrary() || 28 }),
  words: alone('name'),
  selects: {
    hospital_id: { label: { mn: $t('m.Doctors_Hospital'), zh: '医院' }, choices: choices.hospitals },
    keshi_id: { label: { mn: $t('m.Doctors_Department'), zh: '科室' }, choices: ({ hospital_id }) => choices.departments(hospital_id), after: 'hospital_id' },
    doctorType_id: { label: { mn: $t('m.doctor_type'), zh: '医生类型' }, choices: choices.doctorTypes },
  },
  openedBy: ['hospital_id', 'keshi_id', 'job_title_id'],
  unseen: { job_title_id: 'job_titlelang' },
  placeholder: '输入医生名称',
  search: 13,
  pageSize: { mn: [277, 16, 4], zh: 18 },
  tiles: true,
}

/** Where a drug is told of. */
function source(text: Text, lang: Lang): Text {
  const { mn, zh } = inEdition(text, lang)
  return { mn: mn && `${$t('m.sources')} : ${mn}`, zh: zh && `来源:${zh}` }
}

const drugs: Database<api.DrugRow> = {
  ask: api.askDrugs,
  draw: (row, lang) => h(Tile, { img: row.imgs?.[0]?.url, name: row.namelang, line: source(row.fromnamelang, lang), lang, onClick: () => openDetail('drug', row.mongolian_medicine_id, lang) }),
  words: { name: { mn: $t('m.drug_name'), zh: '药的名字' }, effect: { mn: $t('m.drug_action'), zh: '药的作用' } },
  selects: {
    gncategory_id: { label: { mn: $t('m.drugs_Functional_class'), zh: '药的功效分类' }, choices: choices.drugFunctions },
    zccategory_id: { label: { mn: $t('m.drugs_Composition_class'), zh: '药的组成分类' }, choices: choices.drugCompositions },
  },
  placeholder: '输入关键词',
  search: 14,
  pageSize: { mn: [295, 16, 4], zh: 15 },
  tiles: true,
}

const prescriptions: Database<api.PrescriptionRow> = {
  ask: api.askPrescriptions,
  draw: titled('prescription', (row) => row.mongolian_prescription_id, ({ namelang }) => namelang),
  words: { name: { mn: $t('m.prescription_name'), zh: '名称' }, effect: { mn: $t('m.prescription_action'), zh: '作用' } },
  selects: { category_id: { label: { mn: $t('m.prescription_class'), zh: '方剂分类' }, choices: choices.prescriptionClasses } },
  placeholder: '输入关键词',
  search: 15,
  pageSize: { mn: [63, 16, 1], zh: 28 },
}

const diseases: Database<api.DiseaseRow> = {
  ask: api.askDiseases,
  draw: titled('disease', ({ disease_id }) => disease_id, ({ titlelang }) => titlelang),
  words: alone('title'),
  selects: {
    symptom_id: { label: { mn: $t('m.Symptom_disease'), zh: '症状检索病' }, choices: choices.symptoms, multiple: true },
    classify_id: { label: { mn: $t('m.diseases_class'), zh: '病的分类' }, choices: choices.diseaseClasses },
  },
  placeholder: '输入病的名称',
  search: 16,
  pageSize: { mn: [63, 16, 1], zh: 28 },
}

const symptoms: Database<api.SymptomRow> = {
  ask: api.askSymptoms,
  draw: titled('symptom', ({ symptom_id }) => symptom_id, ({ titlelang }) => titlelang),
  words: alone('title'),
  placeholder: '输入症状名称',
  search: 17,
  pageSize: { mn: [63, 16, 1], zh: 28 },
}

const treatments: Database<api.TreatmentRow> = {
  ask: api.askTreatments,
  draw: titled('treatment', ({ therapy_id }) => therapy_id, ({ titlelang }) => titlelang, ({ fromnamelang }) => fromnamelang),
  words: { title: { mn: $t('m.treatment_title'), zh: '治疗' }, diseasetitle: { mn: $t('m.disease_treatment'), zh: '病搜索症状' } },
  placeholder: '输入关键词',
  search: 18,
  pageSize: { mn: [63, 16, 1], zh: 28 },
}

/** The eight lists, which differ in nothing else. */
export const databases = { hospitals, departments, doctors, drugs, prescriptions, diseases, symptoms, treatments }

export type DatabaseName = keyof typeof databases
