import { $httpsencrypt, succeeded, type Params } from '@/core/clients'
import type { Bilingual, Id } from '@/core/store/types'
import { treeChoices, type Choice } from '@/shell/widgets/choices'

/** A picture of an album; what it doesn't say itself its album says. */
export interface Painting {
  picalbum_id: Id
  resources_id: Id
  /** Encrypted addresses for phones and for tablets. */
  thumb?: string
  thumbpaid?: string
  /** 2: can be bought by itself, or with its topic. */
  isfree?: Id
  ztisfree?: Id
  /** 1: must be bought. */
  ispay?: Id
}

export interface Album extends Omit<Painting, 'resources_id'> {
  imglist?: Partial<Painting>[] | null
}

interface PaintingClass {
  custom_id: Id
  titlelang?: Partial<Bilingual>
  child?: PaintingClass[]
}

export const askAlbums = (condition: Params) => $httpsencrypt.post<Album[]>('api/web/v3/bookpicalbum/list', condition)

export async function paintingClasses(): Promise<Choice[] | null> {
  const reply = await $httpsencrypt.post<PaintingClass[] | null>('api/web/v3/bookpicalbum/newsclassify', { pid: 0 })
  return succeeded(reply) ? treeChoices(reply.data ?? [], ({ custom_id, titlelang }) => ({ value: custom_id, label: titlelang })) : null
}
