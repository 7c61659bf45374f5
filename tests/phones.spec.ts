import { randomUUID } from 'node:crypto'
import { expect, test } from '@playwright/test'
import { hasWebkit } from '../scripts/browser.mjs'
import { routes } from '../src/core/navigation/routes'
import { openChromium } from './phones/chromium'
import { walk, type Visit } from './phones/walk'
import { openWebkit } from './phones/webkit'
import { settled } from './support/devices'

// The oldest phones that readers hold show every screen, new ones as soon as a route leads to them.
const phones = { 'Chromium 92': openChromium, 'an older iPhone': openWebkit }
const readers = { mn: { lang: 'mn' }, zh: { lang: 'zh' }, child: { mode_version: 'cld' } }
const member = JSON.stringify({ member_id: 501, login_id: 1 })

for (const [name, openPhone] of Object.entries(phones)) {
  for (const edition of ['mn', 'zh', 'child'] as const) {
    test(`no screen fails, no word lies on its side, nothing is lost: ${edition}, ${name}`, async ({ baseURL, request }) => {
      test.skip(openPhone === openWebkit && !hasWebkit(), 'There is no WebKit here')
      test.setTimeout(900_000)
      const { data: queries } = await (await request.get('/backend/__visits')).json()
      const visits = [...routes[edition], ...edition === 'child' ? [] : routes.top].map(({ path, meta: { item } }): Visit => ({ path, query: queries[path] ?? (item && { [item]: 1 }) }))

      const phone = await openPhone()
      try {
        await phone.open(`${baseURL}/backend/`)
        await phone.run((values) => {
          Object.assign(localStorage, values)
          document.cookie = `world=${values.uuid}; path=/`
        }, { ...settled, ...readers[edition], userInfoMemberId: member, uuid: randomUUID() })
        await phone.open(`${baseURL}/`)
        expect(await phone.run(walk, visits)).toEqual([])
      } finally {
        await phone.close()
      }
    })
  }
}
