/*
 * Ties the route paths of the media screens to the components that draw them. Each component sits
 * behind a function, so its code is loaded only when that function is called. Paths for different
 * languages mostly share one component, and many are wrapped by named, which gives them the name
 * that belongs to the path. The song lists are generated from a small table and merged with the
 * entries written out by hand.
 */
import type { Screens } from '@/core/navigation/router'
import { named } from '@/shell/named'
import type { SongListPath } from './songs/kinds'

const stations = () => import('./stations/StationList.vue')
const song = () => import('./songs/SongDetail.vue')
/**
 * Its two names, albumName and Albumname, differ only in capitals and are still two separate
 * names.
 */
const albums = () => import('./albums/AlbumList.vue')
const album = () => import('./albums/AlbumDetail.vue')
/**
 * Shares the names videos and zhshipin with filmGrid, so a name alone doesn't tell these two
 * screens apart.
 */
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

/**
 * The spread gives every song list the same component with its own path as a prop: '/Uliger'
 * becomes named('composeName', …, { path: '/Uliger' }). An entry below with the same path would
 * replace it.
 */
export const screens: Screens = {
  ...Object.fromEntries(Object.entries(songLists).map(([path, name]) => [path, named(name, () => import('./songs/SongList.vue'), { path })])),
  '/ListenFolkSong': song,
  '/ListenFolkSongZh': song,
  '/AudioCardDetails': song,
  '/AlbumMn': named('albumName', albums),
  '/AlbumZh': named('Albumname', albums),
  '/albumDetailsMn': named('albumDetails_name', album),
  '/albumDetailsZh': named('albumDetailsZh_name', album),
  '/BookTopics': named('videos', filmGroups),
  '/BookTopicsZh': named('zhshipin', filmGroups),
  '/SecondList': named('videos', filmGrid),
  '/SecondListZh': named('zhshipin', filmGrid),
  '/BookTopicsDetails': film,
  '/BookTopicsDetailsZh': film,
  '/VideoCardDetails': film,
  '/VideoCard': named('videocard_name', filmCards),
  '/audiolist': named('audiolistMn_name', sounds),
  '/zhaudiolist': named('audiolistZh_name', sounds),
  '/BSound': named('bsound', audioBooks),
  '/BSound_zh': named('bsound_zh', audioBooks),
  '/AudioRead': named('AudioReadname', listenBooks),
  '/AudioReadZh': named('AudioReadZhname', listenBooks),
  '/AudioReadDetails': listenBook,
  '/AudioReadDetailsZh': listenBook,
  '/radistationMn': stations,
  '/radistationZh': stations,
  '/FolkMusic': named('folkMusicName', instruments),
  '/FolkMusicZh': named('zhFolkMusicName', instruments),
  '/FolkIntroduction': instrument,
  '/FolkIntroductionZh': instrument,
}
