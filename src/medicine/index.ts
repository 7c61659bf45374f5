import { $httpsencrypt, succeeded } from '@/core/clients'
import { store } from '@/core/store'

type Rows = Record<string, unknown>[]

async function load(field: 'hospitalList' | 'symptomList', path: string): Promise<Rows | null> {
  const reply = await $httpsencrypt.post<Rows>(path)
  if (!succeeded(reply)) return null
  return store[field] = Array.isArray(reply.data) ? reply.data : []
}

/** The choice lists of the searches, kept in the store; the application asks for the symptoms before anybody searches. */
export const getHospitalList = () => load('hospitalList', 'api/web/v3/hospital/index')
export const getSymptomList = () => load('symptomList', 'api/web/v3/symptoms/index')
