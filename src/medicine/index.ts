import { $httpsencrypt, succeeded } from '../clients'
import { store } from '../store'

type Rows = Record<string, unknown>[]

async function load(path: string): Promise<Rows> {
  const reply = await $httpsencrypt.post<Rows>(path)
  return succeeded(reply) && Array.isArray(reply.data) ? reply.data : []
}

/** The choice lists of the medicine searches; screens of several rooms read them. */
export const getHospitalList = async () => (store.hospitalList = await load('api/web/v3/hospital/index'))
export const getSymptomList = async () => (store.symptomList = await load('api/web/v3/symptoms/index'))
