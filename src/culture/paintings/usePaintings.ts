import { computed } from 'vue'
import { memberId } from '@/core/clients'
import { askAddress } from '@/core/library/resources'
import { menuValues } from '@/core/navigation/parameters'
import { currentPath } from '@/core/navigation/router'
import { useScreen } from '@/core/navigation/screen'
import { isOnline } from '@/core/phone/connection'
import { saveUserBehavior } from '@/core/reader/records'
import type { Id, Lang } from '@/core/store/types'
import { menuCondition } from '@/shell/list/menuCondition'
import { usePagedList, type PagedOptions } from '@/shell/list/usePagedList'
import { isLocked, offer, onPaid } from '@/shell/purchase'
import { previewPictures } from '@/shell/widgets/preview'
import { askAlbums, type Album, type Painting } from './api'

/** What the reader narrows the library by. */
export interface Sought {
  title: string
  classify_id: Id | null
}

/** What a tap on a painting does, here and wherever else paintings are shown: it is seen large, or bought first. */
export function usePainting(lang: Lang, priceClass: () => unknown, libraries: () => unknown = () => undefined) {
  async function open(painting: Painting) {
    const { picalbum_id, resources_id } = painting
    if (!isOnline()) return
    const record = (mark: string) => saveUserBehavior({ type: 63, path: currentPath(), book_id: resources_id, mark })
    if (isLocked(painting)) {
      offer({ family: 'Painting', id: picalbum_id, topic: priceClass(), prices: painting }, lang)
      record('购买页面')
      return
    }
    const address = await askAddress({ model: 'Painting', filetype: 'Image', id: resources_id, type1: 63, lang, libidarr: libraries(), name: '点击预览画' })
    if (!address) return
    previewPictures([address])
    record('预览画')
  }

  return { open }
}

/** Every picture is a row of its own: an album gives all of its pictures, or none. */
export const paintingsOf = ({ imglist, ...album }: Album): Painting[] => (imglist ?? []).map((picture) => ({ ...album, resources_id: '', ...picture }))

export function usePaintings(lang: Lang, sought: Sought, beside: Pick<PagedOptions<Album, Painting>, 'begins' | 'kept'> = {}) {
  const { query } = useScreen()
  const priceClass = computed(() => menuValues(query.value.parameter).priceclass_id ?? '')

  const list = usePagedList<Album, Painting>({
    ...beside,
    condition: () => ({ ...menuCondition(query.value, { per_page: 10, classify_id: '', member_id: memberId() || null }), ...sought.classify_id === '' ? {} : { classify_id: sought.classify_id }, title: sought.title }),
    request: askAlbums,
    row: paintingsOf,
    entry: () => query.value.parameter ?? null,
  })
  onPaid(list.renew)

  return { list, priceClass, ...usePainting(lang, () => priceClass.value) }
}
