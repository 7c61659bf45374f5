import { $httpsencrypt, memberId } from '@/core/clients'
import { visit } from '@/core/navigation/visit'

/** As much of a reader's own text is translated. */
export const longest = 500

/** Asks the back-end for a text in another language. */
export const translate = (from: string, from_lang: string, to_lang: string) =>
  $httpsencrypt.post<{ to?: string } | null>('api/web/v3/fanyi/translate', { from, from_lang, to_lang, member_id: memberId() || null, terminal: visit.$terminal })
