import { send, textOf, type ServerEnvelope } from '@/core/clients'
import { $Tishi, $toast, deviceLang } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import type { Id } from '@/core/store/types'
import { settings } from '@/settings'
import { withoutPlace } from './place'

interface Kind {
  filetype: 'images' | 'video' | 'audio'
  model: 'book_afterRead' | 'av'
  path: string
}

const picture: Kind = { filetype: 'images', model: 'book_afterRead', path: 'api/user/uploadoss' }

/** What readers send, and what it is for. */
const kinds = {
  picture,
  /** The back-end keeps a small one beside it. */
  cover: { ...picture, path: 'api/user/uploadossthumb' },
  film: { ...picture, filetype: 'video' },
  recording: { ...picture, filetype: 'audio', model: 'av' },
} satisfies Record<string, Kind>

export type UploadKind = keyof typeof kinds

/** A file as the back-end has stored it: records name it by its id, a recitation by its address. */
export interface UploadReply {
  id?: Id
  file_url: string
  /** Length and size of a recording, to be passed on as they are. */
  voratime?: Id
  size?: Id
}

const isStored = (data: unknown, kind: UploadKind): data is UploadReply => typeof data === 'object' && data !== null
  && 'file_url' in data && Boolean(data.file_url) && (kind === 'recording' || ('id' in data && Boolean(data.id)))

function tellFailure(message?: ServerEnvelope['message']) {
  const lang = deviceLang()
  if (!message && !navigator.onLine) return $Tishi()
  $toast(textOf(message, lang) || (lang === 'mn' ? $t('m.upload_failed') : '上传失败'), 2000, lang)
}

/** In ms: a minute, and what the slowest network needs, sixteen bytes in each. */
const patienceFor = ({ size }: Blob) => 60_000 + size / 16

/** Stores a file at the back-end. Null: it isn't there, and the reader has been told why. */
export async function upload(kind: UploadKind, file: File): Promise<UploadReply | null> {
  const { path, filetype, model } = kinds[kind]
  const data = new FormData()
  data.append('file', await withoutPlace(file))
  data.append('filetype', filetype)
  data.append('model', model)
  data.append('apiterminal', settings.apiterminal)
  try {
    const answer = await send({ method: 'post', url: settings.backend + path, data, timeout: patienceFor(file) })
    if (answer.code === 200 && isStored(answer.data, kind)) return answer.data
    tellFailure(answer.code === 200 ? '' : answer.message)
  } catch {
    tellFailure()
  }
  return null
}
