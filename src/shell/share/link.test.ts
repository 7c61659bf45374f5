import { expect, test } from 'vitest'
import { settings } from '@/settings'
import { readShareLink, shareLink, shareQueryText } from './link'

const shared = { app_library_id: 28, priceclass_id: '', menu_id: '132', mode_version: 'gbt', urlSourceDet: 'fx2', paramPath: null }

test('a shared screen travels as its query and the share\'s own fields', () => {
  expect(shareQueryText({ query: { id: 12, library_id: 28 }, ...shared }))
    .toBe('id=12&library_id=28&app_library_id=28&priceclass_id=&menu_id=132&mode_version=gbt&urlSource=2&urlSourceDet=fx2')
  const again = { urlSource: 2, urlSourceDet: 'fx1', share_id: 5, lang: 'zh', isShare: '/BookInfo', id: 1 }
  expect(shareQueryText({ query: again, ...shared })).toMatch(/^id=1&app_library_id=28/)
})

test('a scanned link names its screen again', () => {
  const { link, recorded } = shareLink(shareQueryText({ query: { ShareTitle: '书 & 1', isShare: '/BookInfo', QRcode: true }, ...shared }))
  expect(readShareLink(link)).toMatchObject({ ShareTitle: '书 & 1', isShare: '/BookInfo', QRcode: true, urlSource: '2' })
  expect(readShareLink(recorded(77, 'mn', '/BookInfo'))).toEqual({ share_id: '77', lang: 'mn', isShare: '/BookInfo' })
})

test.each([
  '', 'no link', `${settings.shareSite}#/JudgeApp`, `${settings.shareSite.replace(/\/$/, '')}.evil.example/#/JudgeApp?newVal=%22isShare%3D%2FBooks%22`,
])('%s is no code of ours', (text) => expect(readShareLink(text)).toBeNull())
