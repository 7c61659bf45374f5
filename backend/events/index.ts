import type { Room } from '../resources'
import { recitationSounds, recitationsSold, reciting } from './recitation/works'
import { reviewing } from './reviews'
import { visits } from './visits'

export const events: Room = {
  endpoints: { ...reviewing, ...reciting },
  resources: recitationSounds,
  sold: recitationsSold,
  visits,
}
