import axios, { type AxiosRequestConfig } from 'axios'
import type { ServerEnvelope } from './reply'

/** Sends a request as it is: no common parameters, no messages. Rejects when no answer comes. */
export const send = <T = ServerEnvelope>(config: AxiosRequestConfig): Promise<T> =>
  axios.request<T>({ timeout: 100_000, ...config }).then(({ data }) => data)
