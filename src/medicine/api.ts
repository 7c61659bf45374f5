/*
 * Sends the requests of the medical pages and gives their answers a type. The lists and trees take
 * a free condition, while a detail takes one id and answers with a fuller record; ids in such a
 * record then serve to ask for what belongs to it, such as the departments of a hospital. All
 * requests go through one helper, so they share the client and the method POST. Texts typed Sealed
 * have to pass through `readableText` before use, whereas those typed Names are read directly by
 * language.
 */
import { $httpsencrypt, type Params } from '@/core/clients'
import type { Text } from '@/core/language/texts'
import type { Id } from '@/core/store/types'

/** A text that may have come enciphered, as a whole or in its parts: `readableText` reads it. */
export type Sealed = unknown

/**
 * Takes the path first and the parameters later, so nothing is sent until the returned function is
 * called. The answer type must be written out, since no argument reveals it, and nothing checks it
 * at run time. Null belongs to the type, so a reply that succeeded can still have no data: callers
 * write `reply.data ?? []` or the like.
 */
const asks = <Answer>(path: string) => (params: Params) => $httpsencrypt.post<Answer | null>(path, params)

/* Lists */

export interface HospitalRow {
  hospital_id: Id
  titlelang?: Text
  locationlang?: Sealed
  phone?: string
  img?: string[]
}
export const askHospitals = asks<HospitalRow[]>('api/web/v3/hospital/list')

export interface DepartmentRow {
  keshi_id: Id
  titlelang?: Text
}
export const askDepartments = asks<DepartmentRow[]>('api/web/v3/keshi/list')

export interface DoctorRow {
  author_id: Id
  name_lang?: Text
  /** `imgm` is the enciphered address and goes first. */
  img?: string
  imgm?: string
}
export const askDoctors = asks<DoctorRow[]>('api/web/v3/author/newslist')

export interface DrugRow {
  mongolian_medicine_id: Id
  namelang?: Text
  fromnamelang?: Text
  imgs?: { url?: string }[]
}
export const askDrugs = asks<DrugRow[]>('api/web/v3/mongolianmedicine/list')

export interface PrescriptionRow {
  mongolian_prescription_id: Id
  namelang?: Text
}
export const askPrescriptions = asks<PrescriptionRow[]>('api/web/v3/prescription/list')

export interface DiseaseRow {
  disease_id: Id
  titlelang?: Text
}
export const askDiseases = asks<DiseaseRow[]>('api/web/v3/disease/list')

export interface SymptomRow {
  symptom_id: Id
  titlelang?: Text
}
export const askSymptoms = asks<SymptomRow[]>('api/web/v3/symptoms/list')

export interface TreatmentRow {
  therapy_id: Id
  titlelang?: Text
  fromnamelang?: Text
}
export const askTreatments = asks<TreatmentRow[]>('api/web/v3/therapys/list')

/* Classes */

/** A class of any tree; each tree has its own name for the id and for the title. */
export interface ClassNode {
  /**
   * The three ids are optional because a node has the one of its own tree; `tree` in choices.ts
   * takes the first that is present, in this order.
   */
  keshi_id?: Id
  medicine_data_dictionary_id?: Id
  mongolian_medicine_category_id?: Id
  titlelang?: Text
  namelang?: Text
  child?: ClassNode[] | null
}
export const askDepartmentTree = asks<ClassNode[]>('api/web/v3/keshi/treeindex')
export const askDictionaryTree = asks<ClassNode[]>('api/web/v3/medicinedatadictionary/treeindex')
export const askCategoryTree = asks<ClassNode[]>('api/web/v3/mongolianmedicinecategory/treeindex')

/* Details */

export type Names = Partial<Record<'mn' | 'zh' | 'mnzh' | 'xmn' | 'ld', string>> | null

export interface HospitalRecord {
  hospital_id: Id
  titlelang?: Text
  locationlang?: Sealed
  phone?: string
  url?: string
  contentlang?: Sealed
  appointmentlang?: Sealed
  achievementlang?: Sealed
  honorlang?: Sealed
  equipmentlang?: Sealed
  img?: string[]
  imgthumb?: string
}
/**
 * Details wrap the bare id under the name that their path takes: `id` here, but `author_id` for a
 * doctor and `mongolian_medicine_id` for a drug. The value is passed on unconverted.
 */
export const askHospital = (id: unknown) => asks<HospitalRecord>('api/web/v3/hospital/find')({ id })

export interface DepartmentRecord {
  titlelang?: Text
  contentlang?: Sealed
  scope_of_treatmentlang?: Sealed
}
export const askDepartment = (id: unknown) => asks<DepartmentRecord>('api/web/v3/keshi/find')({ id })

/**
 * Has the fields of a list row as well, so code that draws a row can also take the whole record.
 */
export interface DoctorRecord extends DoctorRow {
  imgthumbm?: string
  job_title_id?: Id
  job_titlelang?: Text
  hospital_id?: Id
  hospitallang?: Text
  keshilist?: DepartmentRow[] | null
  diseaselist?: DiseaseRow[] | null
  advantagelang?: Sealed
  experiencelang?: Sealed
  content_lang?: Sealed
}
export const askDoctor = (author_id: unknown) => asks<DoctorRecord>('api/web/v3/author/newsinfo')({ author_id })

interface Titled {
  titlelang?: Names
}

/**
 * The index signature lets a field that ends in "lang" be used without a declaration of its own,
 * and the monograph relies on this. The price is that a misspelt name still compiles and reads as
 * undefined. Declaring `namelang` and `aliaslang` as Names narrows them from unknown, so that a
 * language can be read from them directly.
 */
export interface DrugRecord {
  /** The texts of the monograph. */
  [text: `${string}lang`]: Sealed
  namelang?: Names
  aliaslang?: Names
  categoryname?: { namelang?: Names }[] | null
  imgs?: { url?: string }[] | null
  imgthumb?: { url?: string }[] | null
  imgsc?: string[] | null
  /** Natures and tastes (sexualTaste), ways of preparation (concoctingMethod), and others. */
  data_dictionary?: ({ type?: string } & Titled)[] | null
  /** Family and genus of the plant or animal. */
  zhiwukename?: Titled[] | null
  zhiwushuname?: Titled[] | null
}
export const askDrug = (mongolian_medicine_id: unknown) => asks<DrugRecord>('api/web/v3/mongolianmedicine/find')({ mongolian_medicine_id })

export interface PrescriptionRecord {
  namelang?: Names
  aliaslang?: Names
  categorynamelang?: Names
  sourcelang?: Sealed
  dosagelang?: Sealed
  effectlang?: Sealed
  indicationslang?: Sealed
  usetolang?: Sealed
  marklang?: Sealed
  fromnamelang?: Sealed
  imgs?: { url?: string }[] | null
  imgsc?: string[] | null
  /**
   * The amount is a bare quantity; the detail adds the unit, so 3 is shown as "3 g".
   */
  medicinelist?: { name?: Names, amount?: string | number }[] | null
}
export const askPrescription = (mongolian_prescription_id: unknown) => asks<PrescriptionRecord>('api/web/v3/prescription/find')({ mongolian_prescription_id })

export interface DiseaseRecord {
  disease_id?: Id
  titlelang?: Names
  aliaslang?: Names
  is_infect?: Id
  cure?: string
  crowdlang?: Sealed
  contentlang?: Sealed
  causelang?: Sealed
  preventionlang?: Sealed
  clinical_manifestationslang?: Sealed
  treatlang?: Sealed
  fromnamelang?: Sealed
  /** By type: body parts (part), ages (generation), sexes (sex), departments (1), symptoms (2). */
  otherlist?: { type: Id, titlelang?: Names, other_id?: Id }[] | null
}
export const askDisease = (id: unknown) => asks<DiseaseRecord>('api/web/v3/disease/find')({ id })

export interface SymptomRecord {
  /**
   * The symptom's detail asks for its diseases by this id, and lists none without it.
   */
  symptom_id?: Id
  titlelang?: Names
  contentlang?: Sealed
  causelang?: Sealed
  dilationlang?: Sealed
}
export const askSymptom = (id: unknown) => asks<SymptomRecord>('api/web/v3/symptoms/info')({ id })

export interface TreatmentRecord {
  titlelang?: Names
  classifylist?: Names[] | null
  fromnamelang?: Names
  contentlang?: Sealed
}
export const askTreatment = (id: unknown) => asks<TreatmentRecord>('api/web/v3/therapys/find')({ id })

/* What belongs to a record */

export const askDepartmentsOf = asks<DepartmentRow[]>('api/web/v3/keshi/index')
/**
 * The condition names another record: the symptom's detail passes `symptom_id` and makes each row
 * an entry that opens a disease.
 */
export const askDiseasesOf = asks<DiseaseRow[]>('api/web/v3/disease/index')
export const askDoctorsOf = asks<DoctorRow[]>('api/web/v3/author/indexweb')
