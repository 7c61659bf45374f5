/*
 * Serves the medical reference: hospitals, departments, drugs, prescriptions, diseases, symptoms
 * and treatments. A list request runs search over an array with that subject's filters, usually
 * trims the rows to a few fields and hands them to paged. A detail request goes through find,
 * which throws the refusal for an unknown id, and the record is then put together with many of its
 * texts and pictures sealed. The endpoint tables are merged into one room at the end, along with
 * the doctors' endpoints.
 */
import { number, paged, refuse, text, type Endpoints } from '../endpoint'
import { seal } from '../protocol'
import type { Room } from '../resources'
import { has, inWords, search, within, type Filters } from '../search'
import { aboutDisease, aboutSymptom, ages, diseaseClasses, diseases, sexes, symptoms, treatments, type Disease, type Symptom, type Treatment } from './data/diseases'
import { doctorTypes } from './data/doctors'
import { compositions, drugs, forms, functions, openTexts, passage, prescriptions, sealedTexts, tagsOf, type Drug, type Prescription } from './data/drugs'
import { aboutDepartment, departments, everyDepartment, hospitals, type Hospital } from './data/hospitals'
import { article, names, nothing, sample, sampleSource } from './data/words'
import { doctorRoom } from './doctors'

/**
 * Built once when the module loads; find throws this same value for every miss.
 */
const missing = refuse({ mn: 'ᠲᠣᠭ\u180Eᠠ ᠪᠠᠷᠢᠮᠲᠠ ᠣᠯᠳᠠᠭᠰᠠᠨ ᠦᠭᠡᠢ', zh: '没有找到这条数据' }, 400)

/** The one record that a request names. */
function find<Row>(rows: readonly Row[], idOf: (row: Row) => number, asked: unknown): Row {
  // The asked id goes through number before the strict comparison, so idOf has to return a number
  // as well.
  const row = rows.find((one) => idOf(one) === number(asked))
  if (!row) throw missing
  return row
}

const titleOf = ({ titlelang }: { titlelang: typeof nothing }) => titlelang
const nameOf = ({ namelang }: { namelang: typeof nothing }) => namelang

/* Hospitals and departments */

const hospitalFilters: Filters<Hospital> = { title: ({ titlelang }, words) => has(titlelang, words) }

/**
 * An id that matches no hospital gives the whole top level of departments instead of an empty
 * list. A known hospital keeps only those it holds, in the order of the departments array and not
 * of its own list.
 */
const departmentsOf = (hospital_id: unknown) => {
  const held = hospitals.find((one) => one.hospital_id === number(hospital_id))?.departments
  return held ? departments.filter(({ keshi_id }) => held.includes(keshi_id)) : departments
}

function hospitalRecord({ hospital_id, titlelang, location, phone, url, pictures, texts }: Hospital) {
  // The entries of texts are spread last, so one named like an earlier field would replace it. The
  // location is sealed here, while the list endpoint sends it as it is.
  return {
    hospital_id, titlelang, phone, url,
    locationlang: seal(location),
    img: pictures.map(seal),
    imgthumb: pictures[0] ? seal(pictures[0]) : '',
    ...Object.fromEntries(Object.entries(texts).map(([field, said]) => [field, seal(said)])),
  }
}

const places: Endpoints = {
  'api/web/v3/hospital/index': () => hospitals.map(({ hospital_id, titlelang }) => ({ hospital_id, titlelang })),
  'api/web/v3/hospital/list': ({ params }) => paged(search(hospitals, hospitalFilters, params, titleOf).map(({ hospital_id, titlelang, location, phone, pictures }) =>
    ({ hospital_id, titlelang, locationlang: location, phone, img: pictures.map(seal) })), params),
  'api/web/v3/hospital/find': ({ params }) => hospitalRecord(find(hospitals, ({ hospital_id }) => hospital_id, params.id)),

  'api/web/v3/keshi/treeindex': ({ params }) => departmentsOf(params.hospital_id),
  'api/web/v3/keshi/index': ({ params }) => departmentsOf(params.hospital_id).map(({ keshi_id, titlelang }) => ({ keshi_id, titlelang })),
  'api/web/v3/keshi/list': ({ params }) => {
    // Puts each department before its direct children, so that the title search reaches both
    // levels. One with two children takes three places before filtering.
    const held = departmentsOf(params.hospital_id).flatMap((one) => [one, ...one.child])
    return paged(search(held, { title: ({ titlelang }, words) => has(titlelang, words) }, params, titleOf).map(({ keshi_id, titlelang }) => ({ keshi_id, titlelang })), params)
  },
  'api/web/v3/keshi/find': ({ params }) => {
    // Looks through everyDepartment and not departmentsOf, so a hospital named in the request
    // plays no part.
    const found = find(everyDepartment, ({ keshi_id }) => keshi_id, params.id)
    return { keshi_id: found.keshi_id, titlelang: found.titlelang, ...aboutDepartment(found) }
  },
}

/* Drugs and prescriptions */

const drugFilters: Filters<Drug> = {
  name: inWords(({ namelang }, words) => has(namelang, words)),
  effect: inWords(({ effect }, words) => has(effect, words)),
  // A drug passes if it bears at least one of the category ids that within gives for the asked
  // one. The next filter does the same with the other tree.
  gncategory_id: ({ categories }, id) => within(functions, 'mongolian_medicine_category_id', id).some((one) => categories.includes(one)),
  zccategory_id: ({ categories }, id) => within(compositions, 'mongolian_medicine_category_id', id).some((one) => categories.includes(one)),
}

/**
 * Both trees flattened by one level, so that a drug's category ids can be turned into names
 * whether they belong to a top class or to one of its children.
 */
const drugClasses = [...functions, ...compositions].flatMap((one) => [one, ...one.child])

/** The first drug has a monograph with everything; the others a few sections. */
function drugRecord(drug: Drug) {
  const { mongolian_medicine_id: id, namelang, categories, picture, effect } = drug
  const whole = id === 1
  // Makes one entry per field name. For the whole drug the position chooses the passage and its
  // second argument: position 4 asks for passage(4, 4), since 3 + 4 % 3 is 4. For other drugs,
  // form is compared with seal itself to choose the blank, an empty string for sealed fields and
  // an empty pair for open ones. So seal must be passed directly; wrapped in an arrow function it
  // would get the wrong blank.
  const texts = (fields: string[], form: (said: typeof nothing) => unknown) =>
    Object.fromEntries(fields.map((field, at) => [field, whole ? form(passage(at, 3 + at % 3)) : form === seal ? '' : nothing]))
  // The order of the spreads matters: the last one lays three passages over whatever those fields
  // held before. Drug 5 takes passages 5, 6 and 7, the second without its Mongolian and the third
  // without its Chinese.
  return {
    mongolian_medicine_id: id,
    namelang,
    aliaslang: { mn: '', zh: '', xmn: '', ...(whole ? { mn: 'ᠤᠯᠠᠭᠠᠨ ᠴᠡᠴᠡᠭ', zh: '草红花', xmn: 'гүргэм' } : {}) },
    categoryname: drugClasses.filter((one) => categories.includes(one.mongolian_medicine_category_id)).map((one) => ({ namelang: one.namelang })),
    imgs: picture ? [{ url: seal(picture) }] : [],
    imgthumb: picture ? [{ url: seal(picture) }] : [],
    imgsc: whole ? [seal(picture), seal(drugs[1]?.picture)] : [],
    ...texts(openTexts, (said) => said),
    ...texts(sealedTexts, seal),
    ...tagsOf(drug),
    effectlang: seal(article(effect, sample)),
    fromnamelang: sampleSource,
    ...(whole ? {} : { originlang: passage(id, 1), animal_plant_storagelang: { ...passage(id + 1, 1), mn: '' }, researchlang: { ...passage(id + 2, 1), zh: '' } }),
  }
}

const prescriptionFilters: Filters<Prescription> = {
  name: inWords(({ namelang }, words) => has(namelang, words)),
  effect: inWords(({ ingredients: [first] }, words) => Boolean(first && has(first.drug.effect, words))),
  // A prescription without a form fits no category.
  category_id: ({ form }, id) => Boolean(form && within(forms, 'mongolian_medicine_category_id', id).includes(form.mongolian_medicine_category_id)),
}

function prescriptionRecord({ mongolian_prescription_id, namelang, form, ingredients }: Prescription) {
  // The first ingredient stands for the whole prescription: its picture and effect are used, just
  // as the effect filter looks at it alone. With no ingredients this is undefined and both image
  // lists stay empty.
  const picture = ingredients[0]?.drug.picture
  // The form's name serves as category and as dosage, so both are undefined for a prescription
  // without a form.
  return {
    mongolian_prescription_id,
    namelang,
    aliaslang: { mn: '', zh: '', xmn: '' },
    categorynamelang: form?.namelang,
    sourcelang: names('', '由示例药材配成。'),
    dosagelang: form?.namelang,
    effectlang: ingredients[0]?.drug.effect,
    indicationslang: nothing,
    usetolang: names('ᠡᠮᠴᠢ\u202Fᠶᠢᠨ ᠵᠢᠭᠠᠪᠤᠷᠢ\u202Fᠪᠠᠷ ᠬᠡᠷᠡᠭᠯᠡᠨ\u180Eᠡ᠃', '遵医嘱。'),
    marklang: sample,
    fromnamelang: sampleSource,
    imgs: picture ? [{ url: seal(picture) }] : [],
    imgsc: mongolian_prescription_id === 1 && picture ? [seal(picture)] : [],
    // The last ingredient of some is known in Mongolian only.
    medicinelist: ingredients.map(({ drug, amount }, at) => ({ name: { mn: drug.namelang.mn, zh: mongolian_prescription_id === 2 && at === 1 ? '' : drug.namelang.zh }, amount })),
  }
}

/**
 * In the category tree, parent 63 gives functions and 64 gives compositions; another value falls
 * through to forms. The keys of the lookup are strings, which is why parent_id goes through text.
 */
const remedies: Endpoints = {
  'api/web/v3/mongolianmedicinecategory/treeindex': ({ params }) => ({ 63: functions, 64: compositions })[text(params.parent_id)] ?? forms,
  'api/web/v3/mongolianmedicine/list': ({ params }) => paged(search(drugs, drugFilters, params, nameOf).map(({ mongolian_medicine_id, namelang, picture }) =>
    ({ mongolian_medicine_id, namelang, fromnamelang: sampleSource, imgs: picture ? [{ url: seal(picture) }] : [] })), params),
  'api/web/v3/mongolianmedicine/find': ({ params }) => drugRecord(find(drugs, ({ mongolian_medicine_id }) => mongolian_medicine_id, params.mongolian_medicine_id)),
  'api/web/v3/prescription/list': ({ params }) => paged(search(prescriptions, prescriptionFilters, params, nameOf).map(({ mongolian_prescription_id, namelang }) => ({ mongolian_prescription_id, namelang })), params),
  'api/web/v3/prescription/find': ({ params }) => prescriptionRecord(find(prescriptions, ({ mongolian_prescription_id }) => mongolian_prescription_id, params.mongolian_prescription_id)),
}

/* Diseases, symptoms, treatments */

const diseaseFilters: Filters<Disease> = {
  title: ({ titlelang }, words) => has(titlelang, words),
  classify_id: ({ classify_id }, id) => within(diseaseClasses, 'medicine_data_dictionary_id', id).includes(classify_id),
}

/** With all of the symptoms. */
const diseasesWith = (wanted: unknown) => diseases.filter((one) => [wanted ?? []].flat().every((id) => one.symptoms.includes(number(id))))

function diseaseRecord(disease: Disease) {
  const { disease_id, titlelang, is_infect, parts } = disease
  // other_id stays 0 for relations that point to no record, such as parts, ages and sexes.
  // Departments and symptoms pass their own id.
  const relation = (type: unknown, titlelang: typeof nothing | undefined, other_id = 0) => ({ type, titlelang, other_id })
  // The id alone decides some fields. Disease 6 is even and divisible by three, so its cure is 90%
  // and its generation is children; disease 5 has an empty cure and gets both grown and old.
  // Departments are typed with the string '1' and symptoms with the number 2. An id without a
  // record leaves titlelang undefined, but the relation stays in the list.
  return {
    disease_id, titlelang, is_infect,
    aliaslang: nothing,
    cure: disease_id % 2 ? '' : '90%',
    crowdlang: names('ᠬᠠᠮᠤᠭ ᠬᠦᠮᠦᠰ', '各类人群'),
    ...Object.fromEntries(Object.entries(aboutDisease(disease)).map(([field, said]) => [field, seal(said)])),
    fromnamelang: sampleSource,
    otherlist: [
      ...parts.map((part) => relation('part', part)),
      ...(disease_id % 3 ? [relation('generation', ages.grown), relation('generation', ages.old)] : [relation('generation', ages.children)]),
      relation('sex', sexes.men), relation('sex', sexes.women),
      ...disease.departments.map((id) => relation('1', everyDepartment.find(({ keshi_id }) => keshi_id === id)?.titlelang, id)),
      ...disease.symptoms.map((id) => relation(2, symptoms.find(({ symptom_id }) => symptom_id === id)?.titlelang, id)),
    ],
  }
}

const symptomFilters: Filters<Symptom> = { title: ({ titlelang }, words) => has(titlelang, words) }

/**
 * A treatment can be found by its own title or by the disease it is for.
 */
const treatmentFilters: Filters<Treatment> = {
  title: inWords(({ titlelang }, words) => has(titlelang, words)),
  diseasetitle: inWords(({ disease }, words) => has(disease, words)),
}

/**
 * diseasesWith narrows the diseases by symptom before the search. Without a symptom_id its list of
 * wanted ids is empty, so every disease passes. In the treatment list, ids that are multiples of
 * four carry a blank source.
 */
const illnesses: Endpoints = {
  'api/web/v3/medicinedatadictionary/treeindex': ({ params }) => (params.type === 'doctorType' ? doctorTypes : diseaseClasses),
  'api/web/v3/disease/list': ({ params }) => paged(search(diseasesWith(params.symptom_id), diseaseFilters, params, titleOf).map(({ disease_id, titlelang }) => ({ disease_id, titlelang })), params),
  'api/web/v3/disease/index': ({ params }) => diseasesWith(params.symptom_id).map(({ disease_id, titlelang }) => ({ disease_id, titlelang })),
  'api/web/v3/disease/find': ({ params }) => diseaseRecord(find(diseases, ({ disease_id }) => disease_id, params.id)),

  'api/web/v3/symptoms/index': () => symptoms,
  'api/web/v3/symptoms/list': ({ params }) => paged(search(symptoms, symptomFilters, params, titleOf), params),
  'api/web/v3/symptoms/info': ({ params }) => {
    const found = find(symptoms, ({ symptom_id }) => symptom_id, params.id)
    // The texts are told apart by position only, so the order here has to follow the order in
    // which aboutSymptom returns them.
    const [contentlang, causelang, dilationlang] = aboutSymptom(found).map(seal)
    return { ...found, contentlang, causelang, dilationlang }
  },

  'api/web/v3/therapys/list': ({ params }) => paged(search(treatments, treatmentFilters, params, titleOf).map(({ therapy_id, titlelang }) =>
    ({ therapy_id, titlelang, fromnamelang: therapy_id % 4 ? sampleSource : nothing })), params),
  'api/web/v3/therapys/find': ({ params }) => {
    const { therapy_id, titlelang, types } = find(treatments, (one) => one.therapy_id, params.id)
    // The Mongolian sentence is built only around an existing Mongolian title. A blank one is
    // passed on as it is, and article then leaves that language with the sample paragraph alone.
    return { therapy_id, titlelang, classifylist: types, fromnamelang: sampleSource, contentlang: seal(article(names(titlelang.mn && `${titlelang.mn} ᠪᠣᠯ ᠡᠷᠲᠡᠨ\u202Fᠡᠴᠡ ᠤᠯᠠᠮᠵᠢᠯᠠᠭᠰᠠᠨ ᠠᠷᠭ\u180Eᠠ᠃`, `${titlelang.zh}是流传已久的方法。`), sample)) }
  },
}

/**
 * The tables merge by address, so an address repeated in a later one would replace the earlier
 * endpoint.
 */
export const medicine: Room = {
  endpoints: { ...places, ...remedies, ...illnesses, ...doctorRoom },
  visits: { '/doctorDetails': { id: 301 }, '/doctorDetailsZh': { id: 301 } },
}
