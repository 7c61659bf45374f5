import { phone } from '@/platform'
import { $httpsencrypt, patience } from '@/core/clients'
import { boundLibrary } from '@/core/store'
import type { EditionOption } from '@/core/store/types'
import { visit } from '@/core/navigation/visit'

/** The editions and languages that the library offers to this version. */
export const askEditions = async () => $httpsencrypt.post<EditionOption[]>('api/web/v3/appindex/appverlang', {
  library_id: boundLibrary(),
  terminal: visit.$terminal,
  ver: await phone.appVersion(),
}, { timeout: patience })
