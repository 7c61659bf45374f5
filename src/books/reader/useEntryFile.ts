import { computed, reactive } from 'vue'
import { readable } from '@/core/clients/codec'
import { showToastMask } from '@/core/feedback'
import { push, useQuery } from '@/core/navigation/router'
import { $getResources } from '@/core/library/resources'
import type { Id, Lang } from '@/core/store/types'
import { buyDigital } from '@/shell/purchase'

/** The file behind a catalogue entry, by the kind of what is read. */
export const entryFiles: Record<string, { model: string, name: string, reading: string, productlx?: number }> = {
  1: { model: 'BookMuLu', name: '书籍目录文字内容pdf', reading: 'bookmlcontent', productlx: 13 },
  2: { model: 'QiKanMuLu', name: '期刊目录文字内容pdf', reading: 'qkmlcontent', productlx: 14 },
  3: { model: 'NewsPaperMuLu', name: '报刊目录文字内容pdf', reading: 'bkmlcontent' },
}

export const pdfReaders: Record<Lang, string> = { mn: '/PdfView', zh: '/zhPdfView' }

const isSet = (value: unknown) => Boolean(value) && value !== 'false'

/** The file of the text that is read: opened, or bought first. */
export function useEntryFile(lang: Lang) {
  const query = useQuery()
  const kind = entryFiles[String(query.value.type)]
  const offered = computed(() => Boolean(kind) && isSet(kind?.productlx ? query.value.isannx : query.value.pdfurl))

  async function open() {
    const { directory_id, ztable_id, libidarr, isfree, pdfurl } = query.value
    if (!kind) return
    if (kind.productlx && Number(isfree) === 2 && !isSet(pdfurl)) {
      await buyDigital({ productlx: kind.productlx, book_id: directory_id as Id, ztable_id: ztable_id as Id }, { query: query.value, literature: true })
      return
    }
    showToastMask(true, 12_000)
    const address = await $getResources({ model: kind.model, filetype: 'File', id: directory_id as Id, type1: 12, name: kind.name, libidarr })
    showToastMask(false)
    if (address) await push({ path: pdfReaders[lang], query: { url: readable(address), type: kind.reading, id: directory_id } })
  }

  return reactive({ offered, open })
}
