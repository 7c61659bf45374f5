import type { Plugin } from 'vite'
import { readAddress } from '../src/core/language/text.ts'
import { ofBackend, settings } from '../src/settings.ts'

type Environment = Record<string, string | undefined>

/** Relative ones lie on the application's own server. */
const read = (address: string) => readAddress(address, 'https://application.example/')
const isThisMachine = ({ hostname }: URL) => /^(?:localhost|127\.[\d.]+|\[::1\])$/.test(hostname)

function address(value: string) {
  const named = read(value)
  return named?.protocol === 'https:' || (named?.protocol === 'http:' && isThisMachine(named)) ? '' : 'is no https address'
}

const standIn = [settings.requestKey, settings.requestVector, settings.responseKey, settings.routeKey]
const key = (value: string) => (standIn.includes(value) ? 'is the stand-in\'s own' : /^[ -~]{16}$/.test(value) ? '' : 'isn\'t sixteen characters long')

const rules: Record<string, (value: string) => string> = {
  BACKEND: address, OFFICE_BACKEND: address, SHARE_SITE: address, DOWNLOAD_SITE: address, FILING_SITE: address, WEIXIN_PROFILE: address, MAP_SERVICE: address,
  REQUEST_KEY: key, REQUEST_VECTOR: key, RESPONSE_KEY: key, ROUTE_KEY: key,
}

/** What is wrong with the settings of a build for a real back-end. */
export function settingFaults(env: Environment): string[] {
  if (!env.VITE_BACKEND) return []
  return [...new Set([...ofBackend, ...Object.keys(rules)])].flatMap((name) => {
    const value = env[`VITE_${name}`]
    const fault = value ? rules[name]?.(value) : ofBackend.includes(name) && 'is missing'
    return fault ? `VITE_${name} ${fault}` : []
  })
}

/** The servers of this machine that the settings name: they speak plain http. */
export const plainServers = (env: Environment) => [...new Set(Object.keys(rules).flatMap((name) => read(env[`VITE_${name}`] ?? '') ?? [])
  .filter(({ protocol }) => protocol === 'http:').map(({ origin }) => origin))]

/** Says so before readers' names and numbers travel with them. */
export const completeSettings = (): Plugin => ({
  name: 'complete-settings',
  configResolved({ env }) {
    const faults = settingFaults(env)
    if (faults.length) throw new Error(`VITE_BACKEND names a back-end, but these settings won't do: ${faults.join(', ')}`)
  },
})
