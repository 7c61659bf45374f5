import { computed, reactive, ref, shallowRef } from 'vue'
import { readable } from '@/core/clients/codec'
import { showToastMask, say } from '@/core/feedback'
import { isOnline, mayUseConnection } from '@/core/phone/connection'
import { $t } from '@/core/language/messages'
import { $goWurl } from '@/core/entrance/outside'
import { currentQuery, push } from '@/core/navigation/router'
import { $getDirectoryResources, $getResources } from '@/core/library/resources'
import type { Bilingual, Id, Lang } from '@/core/store/types'
import { buyDigital } from '@/shell/purchase'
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

export interface CatalogueFile {
  directory_id: Id
  book_id: Id
  titlelang?: Partial<Bilingual> | null
  page?: Id
  isfree?: Id
  ispay?: Id
  price?: string
  isannx?: unknown
  original?: unknown
  child?: CatalogueFile[]
}

/** What each kind of item calls its files: towards the back-end, in an order, in the reader. */
export const fileKinds = {
  book: {
    model: 'Book', name: '书籍详情pdf按钮', type1: 1, directory: 1, productlx: 9, reading: 'book', topic: 24,
    entry: { model: 'BookMuLu', name: '书籍目录pdf', productlx: 13, reading: 'bookmu' },
  },
  periodical: {
    model: 'QiKan', name: '期刊详情pdf按钮', type1: 2, directory: 2, productlx: 11, reading: 'qk', topic: 25,
    entry: { model: 'QiKanMuLu', name: '期刊目录pdf', productlx: 14, reading: 'qkmu' },
  },
} as const

export type Choice =
  | { kind: 'file', file: ItemFile }
  | { kind: 'entry', entry: CatalogueFile, depth: number }

export interface FilePlace {
  id: Id
  library_id: unknown
  isshowpdf: unknown
  libidarr: unknown
  priceclassId: unknown
}

const readers = { mn: '/PdfView', zh: '/zhPdfView', child: '/PdfViewChild' }

const nothing = { mn: $t('m.Nodata'), zh: '暂无数据' }

const isLocked = (ispay: unknown) => Number(ispay) === 1

/**
 * The files of an item and of its catalogue: asked for together, chosen from one list, bought where they must be,
 * and opened in the reader of the edition.
 */
export function useFiles(kindOf: keyof typeof fileKinds, edition: Lang | 'child', place: () => FilePlace, ztisfree: () => unknown) {
  const kind = fileKinds[kindOf]
  const shown = ref(false)
  const choices = shallowRef<Choice[]>([])
  const busy = ref(false)

  const topicOffered = computed(() => {
    const [first] = choices.value
    const ispay = first?.kind === 'file' ? first.file.ispay : first?.entry.ispay
    return Number(ztisfree()) === 2 && isLocked(ispay)
  })

  async function open() {
    if (!isOnline()) return
    if (busy.value) return
    busy.value = true
    showToastMask(true, 12_000)
    const { id, library_id, isshowpdf, libidarr, priceclassId } = place()
    const [files, catalogue] = await Promise.all([
      $getResources<ItemFile[]>({
        model: kind.model, filetype: 'File', id, type1: kind.type1, name: kind.name, isshowpdf, libidarr, ztisfree: ztisfree(), priceclass_id: priceclassId,
      }),
      $getDirectoryResources<CatalogueFile[]>({ library_id: library_id as Id, type: kind.directory, book_id: id, isshowpdf, libidarr, priceclass_id: priceclassId }),
    ])
    showToastMask(false)
    busy.value = false
    choices.value = [
      ...(files ?? []).map((file): Choice => ({ kind: 'file', file })),
      ...flatten(catalogue ?? []).map(({ node, depth }): Choice => ({ kind: 'entry', entry: node, depth })),
    ]
    if (choices.value.length) shown.value = true
    // A refusal has been told already.
    else if (files && catalogue) say(nothing)
  }

  const buy = (order: { productlx: number, book_id: Id, ztable_id: Id }) => {
    shown.value = false
    return buyDigital(order, { query: currentQuery() })
  }

  /** Closes the sheet and goes to a file's address, if the reader may and wants to load it. */
  async function follow(address: string, go: () => unknown) {
    shown.value = false
    if (!address) return say(nothing)
    if (await mayUseConnection()) await go()
  }

  const read = (url: string, id: Id | undefined, reading: string) =>
    follow(url, () => push({ path: readers[edition], query: { url, id, type: reading, priceclass_id: place().priceclassId } }))

  async function chooseFile(file: ItemFile) {
    if (isLocked(file.ispay)) {
      if (Number(file.isfree) === 2) return buy({ productlx: kind.productlx, book_id: place().id, ztable_id: '' })
      return say({ mn: $t('m.please_buy_special'), zh: '请购买此专题' }, 1000)
    }
    const address = readable(file.url)
    return Number(file.lx) === 2 ? follow(address, () => $goWurl(address)) : read(address, file.resources_id, kind.reading)
  }

  async function chooseEntry({ directory_id, book_id, isannx, original, ispay }: CatalogueFile) {
    const { model, name, productlx, reading } = kind.entry
    if (isannx && isLocked(ispay)) return buy({ productlx, book_id: directory_id, ztable_id: book_id })
    if (!isannx || !original || Number(ispay) !== 2) return
    showToastMask(true, 12_000)
    const address = await $getResources({ model, filetype: 'File', id: directory_id, type1: 12, name, libidarr: place().libidarr })
    showToastMask(false)
    if (address) await read(readable(address), directory_id, reading)
  }

  return reactive({
    shown,
    choices,
    topicOffered,
    open,
    close: () => void (shown.value = false),
    choose: (choice: Choice) => (choice.kind === 'file' ? chooseFile(choice.file) : chooseEntry(choice.entry)),
    buyTopic: () => buy({ productlx: kind.topic, book_id: place().priceclassId as Id, ztable_id: place().id }),
  })
}

export type Files = ReturnType<typeof useFiles>
