import { $httpsencrypt, succeeded } from '@/core/clients'
import { store } from '@/core/store'

type Rows = Record<string, unknown>[]

async function load(path: string): Promise<Rows> {
  const reply = await $httpsencrypt.post<Rows>(path)
  return succeeded(reply) && Array.isArray(reply.data) ? reply.data : []
}

/** The choice lists of the searches, kept in the store; the application asks for the symptoms before anybody searches. */
export const getHospitalList = async () => (store.hospitalList = await load('api/web/v3/hospital/index'))
export const getSymptomList = async () => (store.symptomList = await load('api/web/v3/symptoms/index'))
