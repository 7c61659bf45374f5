/*
 * Starts from one valid period and changes a little of it in each case. The field named first is
 * the one just chosen, which matters because some faults are told only for that field.
 */
import { expect, test } from 'vitest'
import { faultOf, type ChosenPeriod } from './chosenPeriod'

/**
 * One second long: with equal times the period is refused.
 */
const day = { startDate: '2026-03-10', startTime: '10:00:00', endDate: '2026-03-10', endTime: '10:00:01' }

test.each<[keyof ChosenPeriod, Partial<ChosenPeriod>, string | undefined]>([
  ['endTime', {}, undefined],
  ['endTime', { endTime: '10:00:00' }, '请大于开始时间'],
  ['startTime', { startTime: '11:00:00' }, '请大于开始时间'],
  // Yesterday's hour was earlier, and now it is the same day.
  ['endDate', { endTime: '09:00:00' }, '请大于开始时间'],
  ['startDate', { startDate: '2026-03-11' }, '请大于开始日期'],
  ['endDate', { startTime: '' }, '请选择开始时间'],
  ['endTime', { endDate: '' }, '请选择结束日期'],
  ['startDate', { endDate: '', endTime: '' }, undefined],
])('%s with %j: %s', (chosen, change, fault) => {
  expect(faultOf({ ...day, ...change }, chosen)?.zh).toBe(fault)
})
