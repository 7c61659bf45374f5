import { expect, test } from 'vitest'
import { $dataLight, markWords } from './words'

test('searched words shine, and the text around them stays as it is', () => {
  const lit = (text: string, lang: string, keyword: string) =>
    $dataLight(text, lang, keyword).filter(({ word }) => word).map((part) => part.text)
  expect(lit('abc  abd xyz', 'mn', 'ab c')).toEqual(['abc', 'abd'])
  expect(lit('a(b(c', 'zh', '(')).toEqual(['(', '('])
  expect(lit('abc', 'zh', ' ')).toEqual([])
  expect($dataLight('a  <b>x</b>', 'zh', 'x').map(({ text }) => text).join('')).toBe('a  <b>x</b>')
})

test('in markup only text is marked, the longest word first, and never inside a link', () => {
  const template = document.createElement('template')
  template.innerHTML = '<p title="流感">流感病毒与<b>流感</b>，<a href="x">流感</a>&lt;</p>'
  markWords(template.content, [{ text: '流感', id: 1 }, { text: '流感病毒', id: 2 }])
  expect(template.innerHTML).toBe('<p title="流感"><a data-word="2">流感病毒</a>与<b><a data-word="1">流感</a></b>，<a href="x">流感</a>&lt;</p>')
})
