import { push } from '@/core/navigation/router'
import { things } from '@/core/navigation/things'
import { isOnline } from '@/core/phone/connection'
import type { Id, Lang } from '@/core/store/types'
import type { Person } from './api'

export const openPerson = ({ author_id, libidarr = '', library_id = '' }: Person, lang: Lang, type: Id) =>
  isOnline() && push({ path: things.person[lang], query: { id: author_id, type, libidarr, library_id } })
