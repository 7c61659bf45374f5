import { describe, expect, test } from 'vitest'
import { seal, open } from '../../../backend/protocol'
import { $cryptoRouter, $webcrypto, readable } from './codec'

describe('the codec', () => {
  test('speaks with the back-end in both directions', async () => {
    const sent = { name: 'ᠨᠣᠮ 书', page: 3, ids: [1, 2], none: null }
    const form = $webcrypto.set(sent)
    expect(form.page).toBe(3)
    expect(open(form[0])).toEqual(sent)
    expect($webcrypto.get(seal({ rows: ['ᠨᠣᠮ'] }))).toEqual({ rows: ['ᠨᠣᠮ'] })
    expect(await $webcrypto.open(seal({ rows: ['ᠨᠣᠮ'] }))).toEqual({ rows: ['ᠨᠣᠮ'] })
  })

  test('sends page 0 inside the secret part only', () => {
    const form = $webcrypto.set({ page: 0 })
    expect(form.page).toBeNull()
    expect(open(form[0])).toEqual({ page: 0 })
  })

  test.each(['not json', '["AAAA"]', '["!!","!!"]', JSON.stringify([btoa('short'), btoa('0123456789abcdef')])])('refuses %s, and shows nothing for it', async (text) => {
    expect(() => $webcrypto.get(text)).toThrow()
    await expect($webcrypto.open(text)).rejects.toThrow()
    expect(readable(text)).toBe(text.startsWith('[') ? '' : text)
  })

  test('reads an address that was sealed twice, and leaves empty ones alone', () => {
    expect(readable(seal(seal('/cover.png')))).toBe('/cover.png')
    expect(readable(null)).toBe('')
    expect($webcrypto.get('')).toBe('')
  })

  test('leaves plain texts of the route codec as they are', () => {
    expect($cryptoRouter.get($cryptoRouter.set('ᠨᠣᠮ'))).toBe('ᠨᠣᠮ')
    expect($cryptoRouter.get('a,b')).toBe('a,b')
  })
})
