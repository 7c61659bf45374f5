import { onLoginReset } from '@/core/reader/session'
import type { OutsideAccount } from '../api'

const nothing = { tel: '', account: null as OutsideAccount | null }

/**
 * What the back-end has confirmed in this run. An address may carry a phone number or an outside account
 * from one screen to the next; only what also stands here counts.
 */
export const confirmed = { ...nothing }

onLoginReset(() => Object.assign(confirmed, nothing))
