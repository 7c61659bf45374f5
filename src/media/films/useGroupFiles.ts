/*
 * Fetches the documents of a film class, offers them in a chooser and opens the one picked. open
 * must run before choose, since it stores the class id that choose passes on with the document.
 * The chooser appears only when there is something to choose; otherwise a message is said.
 */
import { reactive, ref, shallowRef } from 'vue'
import { readable } from '@/core/clients/codec'
import { covered, say } from '@/core/feedback'
import { $getResources } from '@/core/library/resources'
import { isOnline } from '@/core/phone/connection'
import type { Id, Lang } from '@/core/store/types'
import { nothing, openDocument } from '@/shell/detail/entries'
import type { Choice, FileChoices } from '@/shell/detail/useFiles'
import type { FilmGroup } from './api'
import { filesOf, type GroupFiles } from './groups'

/** The documents that go with a class of films. */
export function useGroupFiles(lang: Lang, priceClass: () => string) {
  const shown = ref(false)
  const choices = shallowRef<Choice[]>([])
  // Not reactive: it is only handed to requests, never shown.
  let id: Id = ''

  async function open({ fidlist, child }: FilmGroup) {
    if (!isOnline()) return
    id = fidlist?.videos_category_id ?? ''
    const [files, here] = await covered(() => $getResources<GroupFiles>({ model: 'VideoCategory', filetype: 'File', id, type1: 57, name: '视频分类pdf按钮', libidarr: child?.[0]?.libidarr }), 12_000)
    // Without an answer, or once the reader has gone elsewhere, the chooser stays as it was.
    if (!files || !here) return
    choices.value = filesOf(files)
    shown.value = choices.value.length > 0
    if (!shown.value) say(nothing)
  }

  const close = () => void (shown.value = false)
  const choose: FileChoices['choose'] = (choice) => {
    if (choice.kind !== 'file') return
    close()
    // The url stays encrypted in the choices and is made readable only here.
    return openDocument(lang, readable(choice.file.url), { reading: 'videoclass', id, priceclassId: priceClass() })
  }

  return reactive({ shown, choices, open, close, choose })
}
