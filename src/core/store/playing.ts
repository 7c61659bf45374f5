import { store } from '.'
import type { NowPlaying, PlayedByScreen, RadioItem } from './types'

/** What is heard, for the document's title and the state that outlives a reload. Only the player in `shell/player` tells it, and reads it again. */
export function playAudioBook(item: NowPlaying | PlayedByScreen | null) {
  document.title = item?.name ?? ''
  store.audioInfor = item
}

export function playRadio(station: RadioItem | null) {
  document.title = station?.name ?? ''
  store.RadioInfor = station
}
