/*
 * Pins the borders between units: one byte below a megabyte still reads as 1024.00KB.
 */
import { expect, test } from 'vitest'
import { sizeText } from './cache'

test.each([[0, '0B'], [512, '512B'], [1536, '1.50KB'], [1_048_575, '1024.00KB'], [1_048_576, '1.00MB'], [3 * 1024 ** 3, '3.00GB']])('%i bytes read %s', (bytes, text) => {
  expect(sizeText(bytes)).toBe(text)
})
