import { until } from '@vueuse/core'
import { computed, onBeforeUnmount, reactive } from 'vue'
import { say } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import { useFormState } from '@/core/navigation/left'
import type { Bilingual } from '@/core/store/types'
import { upload, type UploadKind, type UploadReply } from './upload'

interface Use {
  kind: UploadKind
  most: number
  /** Said instead of taking one more; without it, a new file takes the place of the old one. */
  full?: Bilingual
  /** Said of a file that may not be sent. */
  wrong?: (file: File) => Bilingual | null
  /** Said of each file that has arrived. */
  arrived?: Bilingual
}

const atMost = (most: number, end = '') => ({
  mn: `ᠬᠠᠮᠤᠭ ᠠᠷᠪᠢᠨ\u202Fᠳᠤ\u202Fᠪᠠᠨ ${most} ᠵᠢᠷᠤᠭ ᠳᠡᠪᠰᠢᠭᠦᠯᠵᠦ ᠪᠣᠯᠤᠨ\u180Eᠠ`,
  zh: `最多上传${most}张图片${end}`,
})
const arrived = 'ᠠᠮᠵᠢᠯᠲᠠ\u202Fᠲᠠᠢ ᠳᠡᠪᠰᠢᠭᠦᠯᠵᠡᠢ'
const onlyJpg = { mn: 'jpg ᠬᠡᠯᠪᠡᠷᠢ\u202Fᠶᠢᠨ ᠵᠢᠷᠤᠭ\u202Fᠢ ᠳᠡᠪᠰᠢᠭᠦᠯᠦᠭᠡᠷᠡᠢ', zh: '请上传 jpg 格式的图片' }

/** What the forms take. */
const uses = {
  activityPictures: { kind: 'picture', most: 4, full: atMost(4) },
  activityCover: { kind: 'cover', most: 1, full: atMost(1), wrong: ({ name }) => (/(jpg|JPG)$/.test(name) ? null : onlyJpg) },
  reflectionPictures: { kind: 'picture', most: 10, full: atMost(10, '！'), arrived: { mn: arrived, zh: '' } },
  reflectionFilm: { kind: 'film', most: 1, arrived: { mn: arrived, zh: '上传成功！' } },
  screenshots: { kind: 'picture', most: 4, full: atMost(4), arrived: { mn: $t('m.upload_successful'), zh: '上传成功' } },
} satisfies Record<string, Use>

export interface Attached {
  file: File
  /** Where the device shows it from. */
  address: string
  phase: 'sending' | 'stored' | 'failed'
  stored: UploadReply | null
}

/** The files of one form field, in the order in which they are shown. Who comes back to the form finds them again. */
export function useUploads(name: keyof typeof uses) {
  const use: Use = uses[name]
  const files = useFormState<Attached[]>(name, [])
  // What the last screen showed them by went with it.
  files.value.forEach((one) => (one.address = URL.createObjectURL(one.file)))

  async function send(one: Attached) {
    one.phase = 'sending'
    one.stored = await upload(use.kind, one.file)
    one.phase = one.stored ? 'stored' : 'failed'
    if (!one.stored || !files.value.includes(one)) return
    if (use.arrived) say(use.arrived)
    if (!use.full) files.value.slice(0, files.value.indexOf(one)).forEach(remove)
  }

  /** Whether there is room for one more; if not, the reader is told. */
  function hasRoom() {
    const room = !use.full || files.value.length < use.most
    if (!room && use.full) say(use.full)
    return room
  }

  function add(file: File) {
    const wrong = use.wrong?.(file)
    if (wrong) return say(wrong, 2000)
    const one = reactive<Attached>({ file, address: URL.createObjectURL(file), phase: 'sending', stored: null })
    files.value.push(one)
    return send(one)
  }

  function remove(one: Attached) {
    URL.revokeObjectURL(one.address)
    files.value = files.value.filter((other) => other !== one)
  }

  /** Waits for what is on its way, and tries once more what failed. False: something isn't there yet. */
  async function settle() {
    files.value.filter(({ phase }) => phase === 'failed').forEach(send)
    await until(() => files.value.some(({ phase }) => phase === 'sending')).toBe(false)
    return files.value.every(({ stored }) => stored)
  }

  onBeforeUnmount(() => files.value.forEach(({ address }) => URL.revokeObjectURL(address)))

  /** By these the back-end knows them. */
  const ids = computed(() => files.value.flatMap(({ stored }) => stored?.id ?? []))
  return reactive({ kind: use.kind, most: use.most, files, ids, hasRoom, add, remove, send, settle })
}

export type Uploads = ReturnType<typeof useUploads>
