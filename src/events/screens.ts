import type { Screens } from '@/core/navigation/router'
import { screens as recitation } from './recitation/screens'

export const screens: Screens = { ...recitation }
