import { push } from '@/core/navigation/router'
import { isOnline } from '@/core/phone/connection'
import type { Id, Lang } from '@/core/store/types'
import type { Person } from './api'

const detail: Record<Lang, string> = { mn: '/AuthorDetailz', zh: '/zhAuthorDetail' }

export const openPerson = ({ author_id, libidarr = '', library_id = '' }: Person, lang: Lang, type: Id) =>
  isOnline() && push({ path: detail[lang], query: { id: author_id, type, libidarr, library_id } })
