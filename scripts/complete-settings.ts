import type { Plugin } from 'vite'
import { ofBackend } from '../src/settings.ts'

/** Says what a build for a real back-end lacks, before it speaks to it with the stand-in's keys. */
export const completeSettings = (): Plugin => ({
  name: 'complete-settings',
  configResolved({ env }) {
    const missing = env.VITE_BACKEND ? ofBackend.map((name) => `VITE_${name}`).filter((name) => !env[name]) : []
    if (missing.length) throw new Error(`VITE_BACKEND names a back-end, but these of its settings are missing: ${missing.join(', ')}`)
  },
})
