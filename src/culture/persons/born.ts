import type { Bilingual } from '@/core/store/types'

/** "1946 年"; nothing for a person whose year isn't known. */
export const born = (year: string | undefined): Partial<Bilingual> => (year ? { mn: `${year} ᠤᠨ`, zh: `${year} 年` } : {})
