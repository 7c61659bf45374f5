/*
 * Answers questions about doctors: a filtered list, a single record and a short listing for a
 * room. The list and the record both build on doctorRow, so their common fields agree, while the
 * room endpoint shapes its own smaller row. The doctors themselves are only read here.
 */
import { number, text, type Call, type Endpoints } from '../endpoint'
import { has, search, within, type Filters } from '../search'
import { aboutDoctor, doctors, doctorTypes, type Doctor } from './data/doctors'
import { departments } from './data/hospitals'

const doctorFilters: Filters<Doctor> = {
  name: ({ name_lang }, words) => has(name_lang, words),
  // The record's number becomes text first, since a strict comparison between a number and a
  // string would fail.
  hospital_id: ({ hospital_id }, id) => text(hospital_id) === id,
  // One department in common is enough for a match.
  keshi_id: (doctor, id) => doctor.departments.some((one) => within(departments, 'keshi_id', id).includes(one)),
  job_title_id: ({ job_title_id }, id) => text(job_title_id) === id,
  doctorType_id: ({ doctorType_id }, id) => within(doctorTypes, 'medicine_data_dictionary_id', id).includes(doctorType_id),
}

const doctorRow = ({ author_id, name_lang, img, imgm }: Doctor) => ({ author_id, name_lang, img, imgm, library_id: 28, libidarr: '' })

/** Doctors are persons among others, and are asked for at the same address. */
export const doctorsFor = (params: Call['params']) => search(doctors, doctorFilters, params, ({ name_lang }) => name_lang).map(doctorRow)

/**
 * Gives undefined when no doctor has the id. Where both parts carry the same field, the one from
 * aboutDoctor wins.
 */
export function doctorRecord(id: unknown) {
  const doctor = doctors.find(({ author_id }) => author_id === number(id))
  return doctor && { ...doctorRow(doctor), ...aboutDoctor(doctor) }
}

/** Those of a hospital, or those who treat a disease. */
export const doctorRoom: Endpoints = {
  'api/web/v3/author/indexweb': ({ params }) => doctors
    .filter(({ hospital_id, diseases: treated }) => (params.hospital_id ? hospital_id === number(params.hospital_id) : treated.some(({ disease_id }) => disease_id === number(params.disease_id))))
    .map(({ author_id, name_lang, imgm }) => ({ author_id, name_lang, img: imgm })),
}
