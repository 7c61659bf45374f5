import type { ItemFamily } from '@/shell/purchase'
import type { ReadType } from './api'

/** How each kind of recording is sold, and what its sounds are called. */
export const families: Record<ReadType, { family: ItemFamily, model: string }> = {
  1: { family: 'intensiveReade', model: 'ReadBook' },
  2: { family: 'intensiveSpeak', model: 'SpeakBook' },
}
