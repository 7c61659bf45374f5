import { beforeEach, describe, expect, test } from 'vitest'
import { nextTick } from 'vue'
import { distanceMetres } from '../phone/distance'
import { $getDisPage, $MenuData, followPlace } from './menu'
import { store } from '../store'
import type { MenuAccessRule, MenuItem } from '../store/types'
import { visit } from '../navigation/visit'

const entry = (extra: Partial<MenuItem>): MenuItem => ({ index_id: 1, name: '', path: '/Books', lang: 2, version: 1, type: 1, sharetype: ['no'], ...extra })

beforeEach(() => {
  store.$patch({ uuid: 'lent', clientIp: '10.0.0.1', latlon: '40.8,111.7' })
})

describe('entries for this device', () => {
  const here = { lat: 111.7, lon: 40.8, range: 500 }
  const away = { lat: 116, lon: 40.8, range: 500 }
  const listed = { devicewhite: ['lent'], ipwhite: ['10.0.0.1'] }
  test.each<[MenuAccessRule, boolean]>([
    [{ sharetype: ['device', 'ip', 'position'], ...listed, ...away }, true],
    [{ sharetype: ['device', 'ip', 'position'], ...listed, ...away, ipwhite: [] }, false],
    [{ sharetype: 'device,position', ...listed, ...here }, true],
    [{ sharetype: ['device', 'position'], ...here }, false],
    [{ sharetype: ['device', 'ip'], ...listed }, true],
    [{ sharetype: ['device'], ...listed }, false],
    [{ sharetype: ['ip', 'position'], ...away, ipwhite: ['10.0.0.1'] }, true],
    [{ sharetype: ['position'], ...here }, true],
    [{ sharetype: ['position'], ...away }, false],
    [{ sharetype: ['ip'], ipwhite: ['10.0.0.2'] }, false],
    [{ sharetype: [] }, false],
  ])('%o passes: %s', (rule, passes) => {
    expect($MenuData([entry({ sharetype: ['yes'], isfhidcard: 1, lib: [rule] })])).toHaveLength(passes ? 1 : 0)
  })

  test('of the asked language, in any order, with their sub-entries', () => {
    const items = [entry({ lang: 1 }), entry({ index_id: 4 }), entry({ index_id: 3, child: [entry({ index_id: 9 })] }), entry({ sharetype: undefined })]
    expect($MenuData(items, 2).map(({ index_id, children }) => [index_id, children?.length])).toEqual([[4, 0], [3, 1]])
    expect($MenuData(items)).toHaveLength(3)
  })
})

test('the homes show what is open where the device is', async () => {
  const here = entry({ sharetype: ['ip'], isfhidcard: 1, lib: [{ sharetype: ['ip'], ipwhite: ['10.0.0.2'] }] })
  store.keep('allMenu', [here, entry({})])
  await followPlace()
  expect(store.indexList).toHaveLength(1)
  store.clientIp = '10.0.0.2'
  await nextTick()
  expect(store.indexList).toHaveLength(2)
})

test('a distance pairs the place\'s lat with the device\'s longitude', () => {
  expect(distanceMetres('40.8,111.7', { lat: '111.7', lon: '40.8' })).toBe(0)
  expect(distanceMetres('0,0', { lat: 0, lon: 1 })).toBeCloseTo(111319.5, 0)
})

test('a tablet asks for as many rows as it shows', () => {
  localStorage.setItem('maxDisMn', '1000')
  store.lang = 'mn'
  visit.$terminal = 10
  expect($getDisPage(125, 12)).toBe(10)
  visit.$terminal = 1
  expect($getDisPage(125, 12)).toBe(12)
})
