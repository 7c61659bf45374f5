import { store } from './store'
import type { NowPlaying, RadioItem } from './types'

/** Makes an item the one that the bar shows; the player itself is moved by `shell/player`. */
export function playAudioBook(item: NowPlaying | null) {
  document.title = item?.name ?? ''
  store.SET_AudioInfor(item)
}

export function playRadio(station: RadioItem | null) {
  document.title = station?.name ?? ''
  store.SET_RadioInfor(station)
}
