import { computed, reactive, ref, shallowRef } from 'vue'
import { readable } from '@/core/clients/codec'
import { covered, say } from '@/core/feedback'
import { isOnline, mayUseConnection } from '@/core/phone/connection'
import { $t } from '@/core/language/messages'
import { $goWurl } from '@/core/entrance/outside'
import { currentQuery } from '@/core/navigation/router'
import { $getDirectoryResources, $getResources } from '@/core/library/resources'
import type { Id, Lang } from '@/core/store/types'
import { buyDigital, isLocked } from '@/shell/purchase'
import type { ItemPlace } from './api'
import { entryKinds, fileOf, nothing, openDocument, openEntryFile, type CatalogueEntry } from './entries'
import { flatten } from './tree'

export interface ItemFile {
  name?: string
  url?: string
  size?: number
  voratime?: string
  /** 1 a document for the reader, 2 a web page */
  lx?: Id
  resources_id?: Id
  isfree?: Id
  ispay?: Id
  price?: string
}

/** What each kind of item calls its files: towards the back-end, in an order, in the reader. */
export const fileKinds = {
  book: {
    model: 'Book', name: '书籍详情pdf按钮', type1: 1, directory: 1, productlx: 9, reading: 'book', topic: 24,
  },
  /** Read from its first page to its last: a single free file opens at once. */
  pictureBook: {
    model: 'Book', name: '绘本详情pdf按钮', type1: 1, directory: null, productlx: 9, reading: 'book', topic: 24,
  },
  periodical: {
    model: 'QiKan', name: '期刊详情pdf按钮', type1: 2, directory: 2, productlx: 11, reading: 'qk', topic: 25,
  },
} as const

export type Choice =
  | { kind: 'file', file: ItemFile }
  | { kind: 'entry', entry: CatalogueEntry, depth: number }

/** What a sheet of files needs to know. */
export interface FileChoices {
  shown: boolean
  choices: readonly Choice[]
  choose: (choice: Choice) => unknown
  close: () => void
  incomplete?: boolean
  /** Everything in the topic can be bought at once. */
  topicOffered?: boolean
  buyTopic?: () => unknown
}

/**
 * The files of an item and of its catalogue: asked for together, chosen from one list, bought where they must be,
 * and opened in the reader of the edition.
 */
export function useFiles(kindOf: keyof typeof fileKinds, edition: Lang | 'child', place: () => ItemPlace, ztisfree: () => unknown) {
  const kind = fileKinds[kindOf]
  const shown = ref(false)
  const choices = shallowRef<Choice[]>([])
  /** Whose files are listed: the screen may go on to another item. */
  let listed = place()
  /** A part of them couldn't be asked for. */
  const incomplete = ref(false)

  const topicOffered = computed(() => {
    const [first] = choices.value
    return Number(ztisfree()) === 2 && isLocked(first?.kind === 'file' ? first.file : first?.entry)
  })

  async function open() {
    if (!isOnline()) return
    const asked = place()
    const { id, library_id, isshowpdf, libidarr, priceclassId } = asked
    const [[files, catalogue], here] = await covered(() => Promise.all([
      $getResources<ItemFile[]>({
        model: kind.model, filetype: 'File', id, type1: kind.type1, name: kind.name, isshowpdf, libidarr, ztisfree: ztisfree(), priceclass_id: priceclassId,
      }),
      kind.directory === null ? [] : $getDirectoryResources<CatalogueEntry[]>({ library_id: library_id as Id, type: kind.directory, book_id: id, isshowpdf, libidarr, priceclass_id: priceclassId }),
    ]), 12_000)
    if (!here) return
    listed = asked
    choices.value = [
      ...(files ?? []).map((file): Choice => ({ kind: 'file', file })),
      ...flatten(catalogue ?? []).map(({ node, depth }): Choice => ({ kind: 'entry', entry: node, depth })),
    ]
    incomplete.value = !files || !catalogue
    const [only, ...others] = choices.value
    if (kind.directory === null && only?.kind === 'file' && !others.length && Number(ztisfree()) === 1 && Number(only.file.isfree) === 1) await chooseFile(only.file)
    else if (only) shown.value = true
    // A refusal has been told already.
    else if (files && catalogue) say(nothing)
  }

  const topic = () => ({ productlx: kind.topic, book_id: listed.priceclassId as Id, ztable_id: listed.id })
  const buy = (order: { productlx: number, book_id: Id, ztable_id: Id }) => {
    shown.value = false
    return buyDigital(order, { query: currentQuery(), within: [topic()] })
  }

  async function chooseFile(file: ItemFile) {
    if (isLocked(file)) {
      if (Number(file.isfree) === 2) return buy({ productlx: kind.productlx, book_id: listed.id, ztable_id: '' })
      return say({ mn: $t('m.please_buy_special'), zh: '请购买此专题' }, 1000)
    }
    shown.value = false
    const address = readable(file.url)
    if (Number(file.lx) !== 2) return openDocument(edition, address, { reading: kind.reading, id: file.resources_id, priceclassId: listed.priceclassId })
    if (await mayUseConnection()) await $goWurl(address)
  }

  async function chooseEntry(entry: CatalogueEntry) {
    const { directory_id, book_id } = entry
    const file = fileOf(entry)
    if (kind.directory === null || !file) return
    if (file === 'locked') return buy({ productlx: entryKinds[kind.directory].productlx, book_id: directory_id, ztable_id: book_id })
    shown.value = false
    await openEntryFile(edition, kind.directory, directory_id, listed)
  }

  return reactive({
    shown,
    choices,
    incomplete,
    topicOffered,
    open,
    close: () => void (shown.value = false),
    choose: (choice: Choice) => (choice.kind === 'file' ? chooseFile(choice.file) : chooseEntry(choice.entry)),
    buyTopic: () => buy(topic()),
  })
}
