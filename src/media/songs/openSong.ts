/*
 * Leads from a song's row to the page at the given path, with its ids in the query; without a
 * connection it doesn't navigate.
 */
import { push } from '@/core/navigation/router'
import type { RoutePath } from '@/core/navigation/routes'
import { isOnline } from '@/core/phone/connection'
import type { SongRow } from './api'

export function openSong({ song_base_id, libidarr, library_id }: SongRow, path: RoutePath, priceclassId = '') {
  if (!isOnline()) return
  void push({ path, query: { ItemInfor: JSON.stringify({ song_base_id }), id: song_base_id, priceclassId, libidarr, library_id: library_id ?? '' } })
}
