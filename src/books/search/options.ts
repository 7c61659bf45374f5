import { $httpsencrypt, succeeded, type Params } from '@/core/clients'
import { store } from '@/core/store'
import { pick, type Text } from '@/core/language/texts'
import type { Lang } from '@/core/store/types'
import type { Choice } from '@/shell/widgets/choices'

type Node = Record<string, unknown> & { child?: Node[] }

interface Source {
  path: string
  params?: Params
  id: string
  name: string
  /** Lists that stay the same are asked for once a run. */
  kept?: 'prizeList'
}

/** The classes that a search chooses from. */
const sources = {
  press_id: { path: 'api/web/v3/press/newindex', id: 'press_id', name: 'press_name_lang' },
  culture_id: { path: 'api/base/v3/culture/slugfind', params: { slug: 'all' }, id: 'culture_type_id', name: 'name_lang' },
  awardclass_id: { path: 'api/base/v3/multilevelclass/indextree', params: { alias: 'awardclass', type: 1, isshow: 2 }, id: 'class_id', name: 'titlelang', kept: 'prizeList' },
  custom_id: { path: 'api/base/v3/custom/newindex', params: { type: 3 }, id: 'custom_id', name: 'titlelang' },
} satisfies Record<string, Source>

export type ClassField = keyof typeof sources

/** A tree as one list; deeper classes stand behind dashes. */
function choicesOf(nodes: Node[], { id, name }: Source, lang: Lang, depth = 0): Choice[] {
  return nodes.flatMap((node) => [
    { value: Number(node[id]), label: `${'——'.repeat(depth)}${depth ? ' ' : ''}${pick(node[name] as Text, lang).text}` },
    ...choicesOf(node.child ?? [], { id, name, path: '' }, lang, depth + 1),
  ])
}

async function askNodes({ path, params, kept }: Source): Promise<Node[] | null> {
  if (kept && store[kept].length) return store[kept]
  const reply = await $httpsencrypt.post<Node[]>(path, params)
  if (!succeeded(reply)) return null
  const nodes = Array.isArray(reply.data) ? reply.data : []
  if (kept) store[kept] = nodes
  return nodes
}

/** Taking a class back drops the menu entry's own one as well; in Chinese that is a choice of its own. */
export const anyClass = { id: 0, text: '全部' }

export async function askChoices(field: ClassField, lang: Lang): Promise<Choice[] | null> {
  const source: Source = sources[field]
  const nodes = await askNodes(source)
  if (!nodes) return null
  const choices = choicesOf(nodes, source, lang)
  return lang === 'zh' && choices.length ? [{ value: anyClass.id, label: anyClass.text }, ...choices] : choices
}

/** In the order in which the search shows them. */
export const classFields: Record<Lang, ClassField[]> = {
  mn: ['culture_id', 'press_id', 'awardclass_id', 'custom_id'],
  zh: ['press_id', 'culture_id', 'awardclass_id', 'custom_id'],
}
