import { $t } from '@/core/language/messages'
import type { Bilingual } from '@/core/store/types'

/** The times of a new activity as they are chosen, "2026-01-31" and "09:05:00"; empty until then. As texts they order like times. */
export interface ChosenPeriod {
  startDate: string
  startTime: string
  endDate: string
  endTime: string
}

/** Why a choice can't stand; null when it can. */
export function faultOf({ startDate, startTime, endDate, endTime }: ChosenPeriod, chosen: keyof ChosenPeriod): Bilingual | null {
  if (chosen === 'endDate' && endDate && !(startDate && startTime)) return { mn: $t('m.pleate_start_time'), zh: '请选择开始时间' }
  if (chosen === 'endTime' && endTime && !endDate) return { mn: $t('m.pleta_wztime'), zh: '请选择结束日期' }
  if (startDate && endDate && endDate < startDate) return { mn: $t('m.pleate_dyStime'), zh: '请大于开始日期' }
  if (startDate && startDate === endDate && endTime && endTime <= startTime) return { mn: $t('m.pleate_dyStime'), zh: '请大于开始时间' }
  return null
}

export const isComplete = (period: ChosenPeriod) => Object.values(period).every(Boolean)
