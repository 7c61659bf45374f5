import type { Visits } from '../resources'

const first = { id: 1 }
const song = { ...first, ItemInfor: JSON.stringify({ song_base_id: 1 }) }

export const visits: Visits = {
  '/ListenFolkSong': song, '/ListenFolkSongZh': song, '/AudioCardDetails': song,
  '/albumDetailsMn': first, '/albumDetailsZh': first,
  '/FolkIntroduction': first, '/FolkIntroductionZh': first,
}
