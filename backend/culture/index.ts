/*
 * Joins the culture endpoints, media resources, paintings on sale and visits into one Room, so
 * that whoever mounts it needs only this object.
 */
import type { Room } from '../resources'
import { dictionaryMedia, dictionaryRoom } from './dictionary'
import { historyRoom } from './history'
import { keywordRoom } from './keywords'
import { newsRoom } from './news'
import { paintingPictures, paintingRoom, paintingsSold } from './paintings'
import { personRoom } from './persons'
import { questionRoom } from './questions'
import { sayingRoom } from './sayings'
import { translating } from './translation'
import { visits } from './visits'

/**
 * Spreads are merged from left to right: if two rooms declared the same path, the later one would
 * win.
 */
export const culture: Room = {
  endpoints: { ...translating, ...personRoom, ...newsRoom, ...paintingRoom, ...historyRoom, ...sayingRoom, ...dictionaryRoom, ...questionRoom, ...keywordRoom },
  resources: { ...paintingPictures, ...dictionaryMedia },
  sold: paintingsSold,
  visits,
}
