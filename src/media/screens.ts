import type { Screens } from '@/core/navigation/router'
import { given, named } from '@/shell/named'

const stations = () => import('./stations/StationList.vue')
const instruments = () => import('./instruments/InstrumentList.vue')
const instrument = () => import('./instruments/InstrumentDetail.vue')

export const screens: Screens = {
  '/radistationMn': given(stations, { lang: 'mn' }),
  '/radistationZh': given(stations, { lang: 'zh' }),
  '/FolkMusic': named('folkMusicName', instruments, { lang: 'mn' }),
  '/FolkMusicZh': named('zhFolkMusicName', instruments, { lang: 'zh' }),
  '/FolkIntroduction': given(instrument, { lang: 'mn' }),
  '/FolkIntroductionZh': given(instrument, { lang: 'zh' }),
}
