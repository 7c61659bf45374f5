/*
 * Names a recording, either by title alone or joined with its author and readers, leaving out
 * empty parts.
 */
import { pick, type Text } from '@/core/language/texts'
import type { Lang } from '@/core/store/types'
import type { ListenBook } from './api'

/**
 * With both mn and zh empty, titlelang is passed over for name.
 */
export const titleOf = ({ titlelang, name }: ListenBook): Text => (titlelang?.mn || titlelang?.zh ? titlelang : name)

/** A recording with who wrote and who reads it. */
export const fullName = (recording: ListenBook, lang: Lang) =>
  [titleOf(recording), recording.authorlang, ...(recording.reader_list ?? []).map(({ reader_name }) => reader_name)]
    .map((text) => pick(text, lang).text.slice(0, 100)).filter(Boolean).join(' — ')
