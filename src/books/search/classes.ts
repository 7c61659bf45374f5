import { $httpsencrypt, succeeded } from '@/core/clients'
import { pick } from '@/core/language/texts'
import { store } from '@/core/store'
import type { Bilingual, Id, Lang } from '@/core/store/types'
import type { Choice } from '@/shell/widgets/choices'

/** A class of the book classification. */
interface ClassNode {
  zhongtuclass_id: Id
  alis: string
  titlelang?: Partial<Bilingual>
  /** Number of classes below it. */
  child?: Id
}

/** The classes below one of the book classification, 0 for the topmost. Null when they can't be had. */
async function bookClasses(pid: Id, lang: Lang): Promise<ClassNode[] | null> {
  const reply = await $httpsencrypt.post<ClassNode[] | null>('api/base/v3/zhongtuclassweb/treeindex', { pid, lang })
  return succeeded(reply) ? reply.data ?? [] : null
}

/** Asks once; a failure or an empty answer asks again. */
function remembered<T>(load: () => Promise<T[] | null>) {
  let known: T[] = []
  return async () => (known.length ? known : (known = await load() ?? []))
}

/** The book classification as choices that bear the codes of their classes. */
export async function classChoices(pid: Id = 0, lang: Lang = store.lang): Promise<Choice[] | null> {
  const classes = await bookClasses(pid, lang)
  return classes && classes.map(({ alis, titlelang, child, zhongtuclass_id }) => ({
    label: `${alis} ${pick(titlelang, lang).text}`,
    value: alis,
    below: Number(child) > 0 ? remembered(() => classChoices(zhongtuclass_id, lang)) : undefined,
  }))
}
