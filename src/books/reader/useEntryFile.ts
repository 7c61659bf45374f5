import { computed, reactive, ref } from 'vue'
import { readable } from '@/core/codec'
import { showToastMask } from '@/core/feedback'
import { currentQuery, push } from '@/core/router'
import { $getResources } from '@/core/resources'
import type { Id, Lang } from '@/core/types'

/** The file behind a catalogue entry, by the kind of what is read. */
export const entryFiles: Record<string, { model: string, name: string, reading: string, productlx?: number }> = {
  1: { model: 'BookMuLu', name: '书籍目录文字内容pdf', reading: 'bookmlcontent', productlx: 13 },
  2: { model: 'QiKanMuLu', name: '期刊目录文字内容pdf', reading: 'qkmlcontent', productlx: 14 },
  3: { model: 'NewsPaperMuLu', name: '报刊目录文字内容pdf', reading: 'bkmlcontent' },
}

export const pdfReaders: Record<Lang, string> = { mn: '/PdfView', zh: '/zhPdfView' }

const is = (value: unknown, wanted: string) => String(value) === wanted

/** Opens the file of the text that is read, after a purchase where it has to be bought. */
export function useEntryFile(lang: Lang) {
  const query = ref(currentQuery())
  const type = String(query.value.type)
  const sold = type === '1' || type === '2'
  const offered = computed(() => is(sold ? query.value.isannx : query.value.pdfurl, 'true') || (sold && Boolean(query.value.isannx) && !is(query.value.isannx, 'false')))

  async function open() {
    const { model = '', name = '', reading = '' } = entryFiles[type] ?? {}
    const { directory_id, libidarr } = query.value
    showToastMask(true, 12_000)
    const address = await $getResources({ model, filetype: 'File', id: directory_id as Id, type1: 12, name, libidarr })
    showToastMask(false)
    if (address) await push({ path: pdfReaders[lang], query: { url: readable(address), type: reading, id: directory_id } })
  }

  return reactive({ offered, open })
}
