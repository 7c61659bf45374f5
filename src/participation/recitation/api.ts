import { $http, $httpsencrypt, memberId, type ClientReply, type Params } from '@/core/clients'
import { boundLibrary } from '@/core/store'
import type { Id, Lang, Texts } from '@/core/store/types'
import type { PlaylistEntry } from '@/shell/player/playlists'
import type { UploadReply } from '@/shell/upload/upload'

const studio = 'api/web/v3/readingpavilionapplets/'

const reader = () => ({ library_id: boundLibrary(), member_id: memberId() || null })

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

/** A piece of music to recite over. */
export interface Soundtrack {
  soundtrack_id: Id
  titlelang?: Texts
  /** Says that there is something to hear. */
  file?: string
}

export const askSoundtrackClasses = () => $httpsencrypt.post<MaterialClass[] | null>(`${studio}treeindex`, { type: 2, pid: 0 })

export const askSoundtracks = (classify_id: unknown) => $httpsencrypt.post<Soundtrack[] | null>(`${studio}soundtrackApplets`, { classify_id })

interface NewWork extends Omit<UploadReply, 'id'> {
  material_id: Id
  soundtrack_id: Id
}

export const addWork = ({ material_id, soundtrack_id, file_url, voratime, size }: NewWork) => $httpsencrypt.post(`${studio}workaddApplets`, {
  ...reader(), material_id, soundtrack_id, file: file_url, time: voratime, size,
  type: 1, videoimg: '', device_id: '01',
})

/** A recitation, with its text. */
export interface RecitationWork extends PlaylistEntry {
  work_id: Id
  material_id: Id
}

/** 1 drafts, 2 published */
export const askOwnWorks = (status: 1 | 2, lang: Lang) =>
  $httpsencrypt.post<RecitationWork[] | null>(`${studio}worklistApplets`, { ...reader(), status, language_id: lang === 'mn' ? 310 : 311 })

export interface MaterialWorks {
  info?: RecitationMaterial | null
  data?: RecitationWork[] | null
}

export const askMaterialWorks = (material_id: unknown) => $httpsencrypt.post<MaterialWorks | null>(`${studio}materialworklistAppletsCon`, { ...reader(), material_id })

export const countPlay = (work_id: Id) => $httpsencrypt.post(`${studio}playrecordApplets`, { ...reader(), work_id })

const changes = { publish: 'workpublishApplets', takeDown: 'workdownApplets', remove: 'workdelApplets' }
export type WorkChange = keyof typeof changes

export const changeWork = (change: WorkChange, work_id: Id) => $httpsencrypt.post(studio + changes[change], { work_id })
