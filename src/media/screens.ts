import type { Screens } from '@/core/navigation/router'
import { given, named } from '@/shell/named'
import type { SongListPath } from './songs/kinds'

const stations = () => import('./stations/StationList.vue')
const song = () => import('./songs/SongDetail.vue')
const albums = () => import('./albums/AlbumList.vue')
const album = () => import('./albums/AlbumDetail.vue')
const filmGroups = () => import('./films/FilmGroups.vue')
const film = () => import('./films/FilmDetail.vue')
const filmGrid = () => import('./films/FilmGrid.vue')
const filmCards = () => import('./films/FilmCards.vue')
const sounds = () => import('./films/SoundList.vue')
const audioBooks = () => import('./listenBooks/AudioBookList.vue')
const listenBooks = () => import('./listenBooks/ListenBookList.vue')
const listenBook = () => import('./listenBooks/ListenBookDetail.vue')
const instruments = () => import('./instruments/InstrumentList.vue')
const instrument = () => import('./instruments/InstrumentDetail.vue')

/** Which name each layout keeps a list of songs under. */
const songLists = {
  '/FolkSong': 'composeName',
  '/Uliger': 'composeName',
  '/ComposeSongs': 'composeName',
  '/FolkSongZh': 'zhcomposeName',
  '/UligerZh': 'zhcomposeName',
  '/ComposeSongsZh': 'zhcomposeName',
  '/AudioCard': 'audiocard_name',
} satisfies Record<SongListPath, string>

export const screens: Screens = {
  ...Object.fromEntries(Object.entries(songLists).map(([path, name]) => [path, named(name, () => import('./songs/SongList.vue'), { path })])),
  '/ListenFolkSong': given(song, { lang: 'mn' }),
  '/ListenFolkSongZh': given(song, { lang: 'zh' }),
  '/AudioCardDetails': given(song, { lang: 'zh' }),
  '/AlbumMn': named('albumName', albums, { lang: 'mn' }),
  '/AlbumZh': named('Albumname', albums, { lang: 'zh' }),
  '/albumDetailsMn': named('albumDetails_name', album, { lang: 'mn' }),
  '/albumDetailsZh': named('albumDetailsZh_name', album, { lang: 'zh' }),
  '/BookTopics': named('videos', filmGroups, { lang: 'mn' }),
  '/BookTopicsZh': named('zhshipin', filmGroups, { lang: 'zh' }),
  '/SecondList': named('videos', filmGrid, { lang: 'mn' }),
  '/SecondListZh': named('zhshipin', filmGrid, { lang: 'zh' }),
  '/BookTopicsDetails': given(film, { lang: 'mn' }),
  '/BookTopicsDetailsZh': given(film, { lang: 'zh' }),
  '/VideoCardDetails': given(film, { lang: 'zh' }),
  '/VideoCard': named('videocard_name', filmCards),
  '/audiolist': named('audiolistMn_name', sounds, { lang: 'mn' }),
  '/zhaudiolist': named('audiolistZh_name', sounds, { lang: 'zh' }),
  '/BSound': named('bsound', audioBooks, { lang: 'mn' }),
  '/BSound_zh': named('bsound_zh', audioBooks, { lang: 'zh' }),
  '/AudioRead': named('AudioReadname', listenBooks, { lang: 'mn' }),
  '/AudioReadZh': named('AudioReadZhname', listenBooks, { lang: 'zh' }),
  '/AudioReadDetails': given(listenBook, { lang: 'mn' }),
  '/AudioReadDetailsZh': given(listenBook, { lang: 'zh' }),
  '/radistationMn': given(stations, { lang: 'mn' }),
  '/radistationZh': given(stations, { lang: 'zh' }),
  '/FolkMusic': named('folkMusicName', instruments, { lang: 'mn' }),
  '/FolkMusicZh': named('zhFolkMusicName', instruments, { lang: 'zh' }),
  '/FolkIntroduction': given(instrument, { lang: 'mn' }),
  '/FolkIntroductionZh': given(instrument, { lang: 'zh' }),
}
