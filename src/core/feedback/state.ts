import { reactive } from 'vue'
import type { Lang } from '../store/types'

export interface Toast {
  showToast: boolean
  message: string
  icon: string
  lang: Lang
}

const toast = (): Toast => ({ showToast: false, message: '', icon: '', lang: 'mn' })

/** What the confirm popup says where nobody says something else. */
export const confirmTexts = {
  tipTitle: 'ᠰᠠᠨᠠᠭᠤᠯᠬᠤ ᠦᠭᠡ',
  okTitle: 'ᠲᠡᠭᠡᠶ\u180Eᠡ',
  cancelTitle: 'ᠪᠤᠴᠠᠶ\u180Eᠠ',
}

export const closedConfirm = () => ({
  ...confirmTexts,
  IsShow: false,
  /** Only the closing button. */
  isAlert: false,
  showClose: true,
  /** What is asked for loses something. */
  grave: false,
  message: '',
  /** The permission that the reader is asked to allow. */
  permission: '',
  /** "phone": go back one screen after OK. */
  returnPage: '',
  /** A question of `ask`: its answer instead of the phone's settings. */
  answer: null as ((yes: boolean) => void) | null,
})

/** What the surfaces over all screens show. */
export const surfaces = reactive({
  timed: toast(),
  held: toast(),
  mask: false,
  confirm: closedConfirm(),
})
