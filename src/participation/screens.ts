import type { Screens } from '@/core/navigation/router'
import { screens as activities } from './activities/screens'
import { screens as competitions } from './competitions/screens'
import { screens as feedback } from './feedback/screens'
import { screens as recitation } from './recitation/screens'
import { screens as reflections } from './reflections/screens'

export const screens: Screens = { ...activities, ...competitions, ...feedback, ...recitation, ...reflections }
