import axios, { type AxiosRequestConfig } from 'axios'
import { fields, withoutNulls } from './form'

export interface Outgoing extends Omit<AxiosRequestConfig, 'paramsSerializer'> {
  /** Sent as the fields of a form, nested ones in brackets. */
  form?: object
}

const typeOfForms = 'application/x-www-form-urlencoded; charset=UTF-8'

/**
 * While one is on its way, browsers keep others of its address waiting for what it leaves in the cache. A name of the
 * client's own, which an iPhone would send, is refused by back-ends of another origin.
 */
const freshly = { adapter: 'fetch', fetchOptions: { cache: 'no-store' }, headers: { 'User-Agent': false } }

export async function transmit<T>({ form, timeout = 100_000, ...request }: Outgoing): Promise<T> {
  const { data } = await axios.request<T>({
    timeout,
    ...(request.method ?? 'get') === 'get' && freshly,
    paramsSerializer: { serialize: (params) => fields(withoutNulls(params)) },
    ...form && { data: fields(form), headers: { 'Content-Type': typeOfForms } },
    ...request,
  })
  return data
}
