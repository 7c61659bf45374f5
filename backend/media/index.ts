/*
 * Joins the endpoints, resources, goods and visits of the media parts into one room.
 */
import { instrumentRoom } from './instruments'
import { stationRoom } from './stations'
import type { Room } from '../resources'
import { filmFiles, filmRoom, filmsSold } from './films'
import { listenBookRoom, listenBooksSold, listenBookSounds } from './listenBooks'
import { albumPictures, albumRoom, albumsSold } from './albums'
import { songRoom, songsSold, songSounds } from './songs'
import { visits } from './visits'

/**
 * Where two parts share a key, the later spread replaces the earlier one whole, so keys must
 * differ between parts.
 */
export const media: Room = {
  endpoints: { ...songRoom, ...albumRoom, ...stationRoom, ...instrumentRoom, ...filmRoom, ...listenBookRoom },
  resources: { ...songSounds, ...albumPictures, ...filmFiles, ...listenBookSounds },
  sold: { ...songsSold, ...albumsSold, ...filmsSold, ...listenBooksSold },
  visits,
}
