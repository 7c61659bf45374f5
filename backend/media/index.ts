import { instrumentRoom } from './instruments'
import { stationRoom } from './stations'
import type { Room } from '../resources'
import { albumPictures, albumRoom, albumsSold } from './albums'
import { songRoom, songsSold, songSounds } from './songs'
import { visits } from './visits'

export const media: Room = {
  endpoints: { ...songRoom, ...albumRoom, ...stationRoom, ...instrumentRoom },
  resources: { ...songSounds, ...albumPictures },
  sold: { ...songsSold, ...albumsSold },
  visits,
}
