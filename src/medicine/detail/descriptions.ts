/*
 * Describes for each kind of medical record how its detail is asked for and what it shows: title,
 * pictures, facts, sections, lists and what is shared. A description is data with small functions
 * that take the loaded record; lists may send a further request of their own. The labels of the
 * facts are built once, when the module loads, while the values are read from the record at hand.
 * Two empty results differ throughout: a fact with null is left out, but one with an undefined
 * value keeps its label.
 */
import { succeeded, type ClientReply } from '@/core/clients'
import { readableText } from '@/core/clients/codec'
import { $t, label } from '@/core/language/messages'
import type { Text } from '@/core/language/texts'
import type { Id, Lang } from '@/core/store/types'
import * as api from '../api'
import { fact, inEdition, inLine, section, type Description, type Entry } from './description'
import { monograph } from './monograph'

/**
 * A picture without a url becomes an empty address instead of being dropped, so positions are
 * kept: `[{ url: 'a' }, {}]` gives `['a', '']`. A missing list gives no addresses.
 */
const addresses = (pictures: { url?: string }[] | null | undefined) => (pictures ?? []).map(({ url }) => url ?? '')

/**
 * Makes entries of the rows of a related list. A failed reply gives null, so that it can be told
 * from a list that is empty. Without `idOf` the entries have no id and lead nowhere, as with the
 * departments of a hospital.
 */
async function named<Row extends { titlelang?: Text }>(answer: Promise<ClientReply<Row[] | null>>, idOf?: (row: Row) => Id): Promise<Entry[] | null> {
  const reply = await answer
  return succeeded(reply) ? (reply.data ?? []).map((row) => ({ names: [row.titlelang], id: idOf?.(row) })) : null
}

/**
 * The address may be enciphered, so both editions read it with `readableText`; for sections
 * `textsOf` does this. Mongolian gets the address in whatever languages it has. Chinese takes only
 * the Chinese one, and `|| null` removes the fact with its label when there is none; an address
 * that is a bare string counts for both.
 */
const hospital: Description<api.HospitalRecord> = {
  ask: api.askHospital,
  crumb: 'm.hospital',
  title: ({ titlelang }) => titlelang,
  // Without pictures there is still one empty address, so a hospital, unlike a drug, has at least
  // one item here.
  pictures: ({ img }) => (img?.length ? img : ['']),
  facts: {
    mn: [
      [`${$t('m.hospital_Address')} :`, ({ locationlang }) => readableText(locationlang)],
      [`${$t('m.contact_number')} :`, ({ phone }) => phone],
      [`${$t('m.newspaper_url')} :`, ({ url }) => url],
    ],
    zh: [
      ['医院地址 :', ({ locationlang }) => inEdition(readableText(locationlang), 'zh').zh || null],
      ['联系方式 :', ({ phone }) => phone],
      ['网址 :', ({ url }) => url],
    ],
  },
  sections: [
    section('contentlang', 'm.introduction', '简介'),
    section('appointmentlang', 'm.Appointment_Guide', '预约指南'),
    section('achievementlang', 'm.Scientific', '科研成果'),
    section('honorlang', 'm.Awards', '获得荣誉'),
    section('equipmentlang', 'm.loginlog_equipment', '先进设备'),
  ],
  lists: [{ heading: label('m.department', '科室'), entries: ({ hospital_id }) => named(api.askDepartmentsOf({ hospital_id })) }],
  doctors: ({ hospital_id }) => ({ hospital_id }),
  share: { text: ({ contentlang }) => contentlang, picture: ({ imgthumb }) => imgthumb },
}

const department: Description<api.DepartmentRecord> = {
  ask: api.askDepartment,
  crumb: 'm.department',
  title: ({ titlelang }) => titlelang,
  sections: [section('contentlang', 'm.introduction', '简介'), { heading: { mn: 'ᠡᠮᠴᠢᠯᠡᠬᠦ ᠬᠡᠪᠴᠢᠶ\u180Eᠡ', zh: '治疗范围' }, text: (item) => item.scope_of_treatmentlang }],
  share: { text: ({ contentlang }) => contentlang },
}

const drug: Description<api.DrugRecord> = {
  ask: api.askDrug,
  crumb: 'm.drug',
  title: ({ namelang }) => namelang,
  pictures: ({ imgs }) => addresses(imgs),
  facts: {
    mn: [
      [fact('m.Drugname', 'm.Latin'), ({ namelang }) => namelang?.ld],
      [fact('m.Drugname', 'm.chinese'), ({ namelang }) => namelang?.zh],
      [fact('m.Mongolian_Chinese'), ({ namelang }) => namelang?.mnzh],
      [fact('m.alias', 'm.Chinese_Mongolian'), ({ aliaslang }) => aliaslang?.mn],
      [fact('m.alias', 'm.chinese'), ({ aliaslang }) => aliaslang?.zh],
      [fact('m.alias', 'm.New_Mongolian'), ({ aliaslang }) => aliaslang?.xmn],
      [fact('m.classification', 'm.Chinese_Mongolian'), (item) => classesOf(item).mn],
      [fact('m.classification', 'm.chinese'), (item) => classesOf(item).zh],
    ],
    zh: [
      ['【药名（拉丁文）】', ({ namelang }) => namelang?.ld],
      ['【药名（蒙古语）】', ({ namelang }) => namelang?.mn],
      ['【药名（蒙古语汉音译）】', ({ namelang }) => namelang?.mnzh],
      ['【别名（中文）】', ({ aliaslang }) => aliaslang?.zh],
      ['【别名（蒙古语）】', ({ aliaslang }) => aliaslang?.mn],
      ['【别名（新蒙古语）】', ({ aliaslang }) => aliaslang?.xmn],
      ['【分类】', (item) => classesOf(item).zh],
    ],
  },
  sections: monograph,
  attachments: ({ imgsc }) => imgsc ?? [],
  share: { text: ({ effectlang }) => effectlang, picture: ({ imgthumb }) => imgthumb?.[0]?.url },
}
/** Chinese needs no blank between its words. */
function classesOf({ categoryname }: api.DrugRecord) {
  // `inLine` uses one mark for both languages, hence two calls of which each gives one half: the
  // classes A and B become "A B" in Mongolian and "AB" in Chinese.
  const names = (categoryname ?? []).map(({ namelang }) => namelang)
  return { mn: inLine(names, ' ').mn, zh: inLine(names, '').zh }
}

/**
 * The sections are `both`, so Mongolian readers get two texts where the languages differ. The list
 * of medicines does the same with names: known in both languages they become two names, otherwise
 * the name is passed on whole, with whatever language it has. A missing amount becomes an empty
 * string, without the unit.
 */
const prescription: Description<api.PrescriptionRecord> = {
  ask: api.askPrescription,
  crumb: 'm.prescription',
  title: ({ namelang }) => namelang,
  pictures: ({ imgs }) => addresses(imgs),
  facts: {
    mn: [
      [fact('m.prescription', 'm.chinese'), ({ namelang }) => namelang?.zh],
      [fact('m.Mongolian_Chinese'), ({ namelang }) => namelang?.mnzh],
      [fact('m.alias', 'm.Chinese_Mongolian'), ({ aliaslang }) => aliaslang?.mn],
      [fact('m.alias', 'm.chinese'), ({ aliaslang }) => aliaslang?.zh],
      [fact('m.alias', 'm.New_Mongolian'), ({ aliaslang }) => aliaslang?.xmn],
      [fact('m.classification', 'm.Chinese_Mongolian'), ({ categorynamelang }) => categorynamelang?.mn],
      [fact('m.classification', 'm.chinese'), ({ categorynamelang }) => categorynamelang?.zh],
    ],
    zh: [
      ['【方剂名（蒙古语）】', ({ namelang }) => namelang?.mn],
      ['【方剂名（蒙古语汉音译）】', ({ namelang }) => namelang?.mnzh],
      ['【别名（中文）】', ({ aliaslang }) => aliaslang?.zh],
      ['【别名（蒙古语）】', ({ aliaslang }) => aliaslang?.mn],
      ['【别名（新蒙古语）】', ({ aliaslang }) => aliaslang?.xmn],
      ['【分类】', ({ categorynamelang }) => categorynamelang?.zh],
    ],
  },
  sections: [
    section('sourcelang', 'm.Base_source', '基源', { both: true, plain: true }),
    section('dosagelang', 'm.Dosage_form', '剂型', { both: true, plain: true }),
    section('effectlang', 'm.effect', '功效', { both: true, plain: true }),
    section('indicationslang', 'm.Indications', '主治', { both: true, plain: true }),
    section('usetolang', 'm.usage', '用法', { both: true, plain: true }),
    section('marklang', 'm.remarks', '备注', { both: true, plain: true }),
    section('fromnamelang', 'm.sources', '来源', { both: true, plain: true }),
  ],
  attachments: ({ imgsc }) => imgsc ?? [],
  lists: [{
    heading: label('m.prescriptions', '处方'),
    // An amount never stands without its drug: where one name is missing, the other is told.
    entries: ({ medicinelist }, lang) => (medicinelist ?? []).map(({ name, amount }) =>
      ({ names: lang === 'mn' && name?.mn && name.zh ? [{ mn: name.mn }, { zh: name.zh }] : [name], amount: amount ? `${amount} g` : '' })),
  }],
  share: { text: ({ effectlang }) => effectlang },
}

/**
 * One list holds all relations of a disease, told apart by `type`. It is compared as a string, so
 * that 2 and '2' both match the kind '2'.
 */
const relations = ({ otherlist }: api.DiseaseRecord, kind: string) => (otherlist ?? []).filter(({ type }) => String(type) === kind)
/**
 * Gives an empty string for a language without names; the facts turn that into null, since
 * otherwise the label would stand alone.
 */
const namesOf = (item: api.DiseaseRecord, kind: string) => inLine(relations(item, kind).map(({ titlelang }) => titlelang))
/** Whom a disease befalls: nobody is left out for want of a Mongolian name. */
function befallen(item: api.DiseaseRecord, kind: string) {
  const names = relations(item, kind).map(({ titlelang }) => titlelang)
  const { mn, zh } = inLine(names)
  // The second pass runs only if some Mongolian name is known, and fills the gaps with Chinese.
  // For { mn: 'A', zh: 'B' } and { mn: '', zh: 'C' } the first pass gives "A" and "B  ,  C", the
  // second makes the Mongolian line "A  ,  C". If no name is Mongolian, `mn` stays empty and isn't
  // filled with Chinese.
  return { mn: mn && inLine(names.map((name) => ({ mn: name?.mn || name?.zh }))).mn, zh }
}
/**
 * A missing value becomes NaN and so counts as not infectious.
 */
const isInfectious = ({ is_infect }: api.DiseaseRecord) => Number(is_infect) === 1

/**
 * Body parts, sexes, ages, symptoms and departments all come from `otherlist`, so the lists need
 * no further request. Only the symptoms carry an id and open a record of their own.
 */
const disease: Description<api.DiseaseRecord> = {
  ask: api.askDisease,
  crumb: 'm.disease',
  title: ({ titlelang }) => titlelang,
  facts: {
    mn: [
      [fact('m.disease', 'm.Chinese_Mongolian'), ({ titlelang }) => titlelang?.mn],
      [fact('m.disease', 'm.chinese'), ({ titlelang }) => titlelang?.zh],
      [fact('m.alias', 'm.Chinese_Mongolian'), ({ aliaslang }) => aliaslang?.mn],
      [fact('m.alias', 'm.chinese'), ({ aliaslang }) => aliaslang?.zh],
      [fact('m.infectivity'), (item) => $t(isInfectious(item) ? 'm.userdata_yes' : 'm.userdata_no')],
      [fact('m.curerate'), ({ cure }) => cure],
      [fact('m.LocationOfDisease', 'm.Chinese_Mongolian'), (item) => namesOf(item, 'part').mn || null],
      [fact('m.LocationOfDisease', 'm.chinese'), (item) => namesOf(item, 'part').zh || null],
    ],
    zh: [
      ['【病症（汉语）】', ({ titlelang }) => titlelang?.zh],
      ['【病症（蒙古语）】', ({ titlelang }) => titlelang?.mn],
      ['【别名（汉语）】', ({ aliaslang }) => aliaslang?.zh],
      ['【别名（蒙古语）】', ({ aliaslang }) => aliaslang?.mn],
      ['【传染性】', (item) => (isInfectious(item) ? '是' : '否')],
      ['【治愈率】', ({ cure }) => cure],
      ['【发病部位】', (item) => namesOf(item, 'part').zh || null],
    ],
  },
  sections: [
    section('crowdlang', 'm.Multiple_population', '多发人群', { both: true, plain: true }),
    { heading: label('m.Gender', '性别'), text: (item) => befallen(item, 'sex'), plain: true },
    { heading: label('m.age_group', '年龄段'), text: (item) => befallen(item, 'generation'), plain: true },
    section('contentlang', 'm.introduction', '简介', { both: true }),
    section('causelang', 'm.pathogeny', '病因', { both: true }),
    section('preventionlang', 'm.prevention', '预防', { both: true }),
    section('clinical_manifestationslang', 'm.clinical_manifestation', '临床表现', { both: true }),
    section('treatlang', 'm.treatment', '治疗', { both: true }),
    section('fromnamelang', 'm.sources', '来源', { plain: true }),
  ],
  lists: [
    { heading: label('m.symptom', '症状'), entries: (item) => relations(item, '2').map(({ titlelang, other_id }) => ({ names: [titlelang], id: other_id })), opens: 'symptom' },
    { heading: label('m.department', '科室'), entries: (item) => relations(item, '1').map(({ titlelang }) => ({ names: [titlelang] })) },
  ],
  // Null says that there is nothing to ask doctors by, where a condition with an undefined id
  // would name no disease.
  doctors: ({ disease_id }) => (disease_id ? { disease_id } : null),
  share: { text: ({ contentlang }) => contentlang },
}

const symptom: Description<api.SymptomRecord> = {
  ask: api.askSymptom,
  crumb: 'm.disease',
  title: ({ titlelang }) => titlelang,
  facts: {
    mn: [[fact('m.symptom', 'm.Chinese_Mongolian'), ({ titlelang }) => titlelang?.mn], [fact('m.symptom', 'm.chinese'), ({ titlelang }) => titlelang?.zh]],
    zh: [['【症状（汉语）】', ({ titlelang }) => titlelang?.zh], ['【症状（蒙语）】', ({ titlelang }) => titlelang?.mn]],
  },
  sections: [
    section('contentlang', 'm.introduction', '简介', { both: true, plain: true }),
    section('causelang', 'm.cause', '起因', { both: true, plain: true }),
    section('dilationlang', 'm.Diagnostic_details', '诊断详述', { both: true, plain: true }),
  ],
  lists: [{
    heading: label('m.Symptomatic', '病症'),
    // Without an id no request is sent, and the result is an empty list; null would say that the
    // diseases couldn't be had.
    entries: ({ symptom_id }) => (symptom_id ? named(api.askDiseasesOf({ symptom_id }), ({ disease_id }) => disease_id) : []),
    opens: 'disease',
  }],
  share: { text: ({ contentlang }) => contentlang },
}

/**
 * Each kind falls back on its own to Chinese and then to Mongolian, so a kind with any of these
 * names is told. For { mn: 'A', zh: 'B' } and { mn: 'C' } the Chinese line is "B  ,  C", where
 * `inLine` would give only "B". Kinds without a name are dropped.
 */
const kindsOf = ({ classifylist }: api.TreatmentRecord, lang: Lang) => (classifylist ?? []).map((kind) => kind?.[lang] || kind?.zh || kind?.mn).filter(Boolean).join('  ,  ')

const treatment: Description<api.TreatmentRecord> = {
  ask: api.askTreatment,
  crumb: 'm.treatment_title',
  title: ({ titlelang }) => titlelang,
  facts: {
    mn: [
      [fact('m.treatment', 'm.Chinese_Mongolian'), ({ titlelang }) => titlelang?.mn],
      [fact('m.treatment', 'm.chinese'), ({ titlelang }) => titlelang?.zh],
      [fact('m.treatment_type'), (item) => kindsOf(item, 'mn') || null],
      [fact('m.source', 'm.Chinese_Mongolian'), ({ fromnamelang }) => fromnamelang?.mn],
      [fact('m.source', 'm.chinese'), ({ fromnamelang }) => fromnamelang?.zh],
    ],
    zh: [
      ['【治疗（汉语）】', ({ titlelang }) => titlelang?.zh],
      ['【治疗（蒙语）】', ({ titlelang }) => titlelang?.mn],
      ['【治疗类型】', (item) => kindsOf(item, 'zh') || null],
      ['【出处（汉语）】', ({ fromnamelang }) => fromnamelang?.zh],
      ['【出处（蒙语）】', ({ fromnamelang }) => fromnamelang?.mn],
    ],
  },
  sections: [section('contentlang', 'm.introduction', '简介', { both: true })],
  share: { text: ({ contentlang }) => contentlang },
}

/**
 * No common type is set, so each description keeps the type of its own record; code that picks one
 * by a variable key has to widen it to `Description`, as the tests do.
 */
export const descriptions = { hospital, department, drug, prescription, disease, symptom, treatment }
