import { settings } from '@/settings'
import { Media, number, refuse, text, type Call, type Endpoint, type Endpoints } from './endpoint'
import { state, type World } from './world'

interface Upload {
  type: string
  data: Uint8Array
}

/** What readers sent: pictures, films and recordings. */
const uploads = state(() => new Map<number, Upload>())

/** Records name what was sent before by its number. */
export const addressOf = (id: unknown) => `${settings.backend}uploads/${number(id)}`

/** Keeps a file under a number and an address. */
export function keepFile(world: World, file: Upload) {
  const id = 8001 + uploads(world).size
  uploads(world).set(id, file)
  return { id, file_url: addressOf(id) }
}

const fileOf = ({ world, params }: Call) => uploads(world).get(number(params.rest))

const two = (value: number) => String(value).padStart(2, '0')

/** Recorders write some sixteen kilobytes a second; nobody here opens the file to know it better. */
const lengthOf = (size: number) => {
  const seconds = Math.max(1, Math.round(size / 16_000))
  return `${two(Math.floor(seconds / 60))}:${two(seconds % 60)}`
}

const upload: Endpoint = ({ files: { file }, params, world }) => {
  if (!file?.data.length) throw refuse({ mn: 'ᠹᠠᠶᠢᠯ ᠦᠭᠡᠢ', zh: '没有收到文件' })
  const kept = keepFile(world, file)
  return text(params.filetype) === 'audio' ? { ...kept, voratime: lengthOf(file.data.length), size: file.data.length } : kept
}

export const uploading: Endpoints = {
  'api/user/uploadoss': upload,
  'api/user/uploadossthumb': upload,
  'uploads/': (call) => {
    const file = fileOf(call)
    if (!file) throw refuse('没有这个文件', 404)
    return new Media(file.type, file.data)
  },
}
