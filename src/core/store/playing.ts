import { store } from '.'
import type { NowPlaying, PlayedByScreen, RadioItem } from './types'

/** What is heard, as other screens read it. Only the player in `shell/player` writes it. */
export function playAudioBook(item: NowPlaying | PlayedByScreen | null) {
  document.title = item?.name ?? ''
  store.audioInfor = item
}

export function playRadio(station: RadioItem | null) {
  document.title = station?.name ?? ''
  store.RadioInfor = station
}
