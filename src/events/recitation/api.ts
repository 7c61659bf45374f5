import { $http, $httpsencrypt, type ClientReply, type Params } from '@/core/clients'
import type { Bilingual, Id } from '@/core/store/types'

type Texts = Partial<Bilingual> | null | undefined

const studio = 'api/web/v3/readingpavilionapplets/'

export interface MaterialClass {
  classify_id: Id
  titlelang?: Texts
  /** Encrypted. */
  img?: string
}

export const askMaterialClasses = () => $httpsencrypt.post<MaterialClass[] | null>(`${studio}treeindex`, { pid: 0, type: 1 })

/** A class of culture; texts are found by them as well. */
export interface CultureClass {
  culture_type_id: Id
  name_lang?: Texts
}

export const askCultureClasses = (cid: unknown) => $http.get<CultureClass[] | null>(`api/base/v1/web/pidFind/${encodeURIComponent(String(cid))}`)

/** A text to recite. */
export interface RecitationMaterial {
  material_id: Id
  titlelang?: Texts
  authorlang?: Texts
  /** Lines, or markup. */
  contentlang?: Texts
  /** How many have recited it. */
  readcount?: Id
}

export const askMaterials = (condition: Params): Promise<ClientReply<RecitationMaterial[]>> => $httpsencrypt.post(`${studio}materialApplets`, condition)
