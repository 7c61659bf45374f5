/*
 * Maps seven page paths to three shared parameter objects, with nested values already turned into
 * JSON text, as a page's own parameters.
 */
import type { Visits } from '../resources'

const song = { id: 1, ItemInfor: JSON.stringify({ song_base_id: 1 }) }

const recording = { videos_id: 6001 }
const group = { parameter: JSON.stringify([{ key: 'pid', val: 82 }]), contentVla: JSON.stringify({ name_mn: 'ᠬᠥᠭᠵᠢᠮ ᠪᠦᠵᠢᠭ', name_zh: '音乐舞蹈' }) }

export const visits: Visits = {
  '/ListenFolkSong': song, '/ListenFolkSongZh': song, '/AudioCardDetails': song,
  '/SecondList': group, '/SecondListZh': group,
  '/AudioReadDetails': recording, '/AudioReadDetailsZh': recording,
}
