import { expect, test } from 'vitest'
import { keepWordsWhole } from './webkit'

const number = 'ᠳ\u180Bᠤᠭᠠᠷ'

test('texts with a form selector are laid as a whole, unless something in them has to stand upright', async () => {
  document.body.innerHTML = '<main></main>'
  const main = document.body.firstElementChild as HTMLElement
  keepWordsWhole()
  const wholeIn = async (html: string) => {
    main.innerHTML = html
    await new Promise((done) => setTimeout(done))
    return [...main.querySelectorAll('[data-whole]')].map(({ tagName }) => tagName).join()
  }
  expect(await wholeIn(`<section><p>${number}</p><h1>ᠨᠣᠮ</h1></section>`)).toBe('P')
  expect(await wholeIn(`<p>${number} 书</p>`)).toBe('')
  expect(await wholeIn(`<p>${number} <b>书</b></p>`)).toBe('P')
  expect(await wholeIn(`<div class="rich-text"><p>${number} 书 ${number}？</p></div>`)).toBe('P')
  expect(main.innerHTML).toContain(`${number} <span class="vlm_su">书</span> ${number}<span class="vlm_su">？</span>`)

  await wholeIn(`<p>${number}</p>`)
  const text = main.querySelector('p')?.firstChild
  if (text) text.textContent = `${number} 书`
  await new Promise((done) => setTimeout(done))
  expect(main.querySelector('[data-whole]')).toBeNull()
})
