import { $t } from '@/core/language/messages'
import type { Lang } from '@/core/store/types'

/** What issues are searched by; empty fields say nothing. */
export type PeriodicalSearchCondition = Record<'title' | 'number' | 'author' | 'keyword' | 'issn' | 'editor' | 'deputy_editor' | 'magazineclass_id', string>

type SearchField = keyof PeriodicalSearchCondition

interface TextField {
  name: SearchField
  label: Record<Lang, string>
  /** Stays as it is typed. */
  exact?: boolean
}

/** In the order in which the search shows them; the class comes last. */
export const searchFields: TextField[] = [
  { name: 'title', label: { mn: $t('m.journal_name'), zh: '期刊名称' } },
  { name: 'number', label: { mn: $t('m.qishu'), zh: '期数' }, exact: true },
  { name: 'author', label: { mn: $t('m.mazy_autor'), zh: '作者' } },
  { name: 'keyword', label: { mn: $t('m.book_paper_keyword'), zh: '关键词' } },
  { name: 'issn', label: { mn: 'ISSN', zh: 'ISSN' }, exact: true },
  { name: 'editor', label: { mn: $t('m.chief_editor'), zh: '主编' } },
  { name: 'deputy_editor', label: { mn: $t('m.deputy_chief_editor'), zh: '副主编' } },
]

/** The fields of a search; what something else names already is taken from there. */
export function searchOf(known: Partial<Record<SearchField, unknown>> = {}): PeriodicalSearchCondition {
  const of = (name: SearchField) => String(known[name] ?? '')
  return {
    title: of('title'), number: of('number'), author: of('author'), keyword: of('keyword'),
    issn: of('issn'), editor: of('editor'), deputy_editor: of('deputy_editor'), magazineclass_id: of('magazineclass_id'),
  }
}
