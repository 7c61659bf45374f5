import { computed, watch } from 'vue'
import { say } from '@/core/feedback'
import { pick } from '@/core/language/texts'
import { useFormState } from '@/core/navigation/left'
import { useScreen } from '@/core/navigation/screen'
import { saveUserBehavior } from '@/core/reader/records'
import { boundLibrary, store } from '@/core/store'
import type { Bilingual, Id, Lang } from '@/core/store/types'
import { useSending } from '@/shell/upload/useSending'
import { useUploads } from '@/shell/upload/useUploads'
import type { Choice } from '@/shell/widgets/choices'
import { useOffered } from '@/shell/widgets/useOffered'
import { addReflection, askChildren } from './api'

/** What the screens that open the editor hand over. */
interface Arguments {
  /** 1 pictures, 2 a film, else neither. */
  mark?: Id
  /** Without an activity, the book that is written about; in one, the reader chooses. */
  book_id?: Id
  activity_id?: Id
  booklist?: { book_id: Id, namelang?: Partial<Bilingual> | null }[]
}

const parent = 5

/** One reflection being written: about a book, or in an activity. */
export function useReflection(lang: Lang) {
  const { path, query } = useScreen()
  const { mark, book_id = '', activity_id = '', booklist } = query.value as Arguments
  const offered = activity_id && Array.isArray(booklist) ? booklist : []

  const { value: form } = useFormState<{ content: string, address: string, book_id: Id | null, child: Id | null }>('form', {
    content: '', address: '', book_id: activity_id ? offered[0]?.book_id ?? '' : book_id, child: '',
  })
  const attachment = Number(mark) === 1 ? useUploads('reflectionPictures') : Number(mark) === 2 ? useUploads('reflectionFilm') : null

  const books = offered.map(({ book_id: value, namelang: label }): Choice => ({ value, label }))

  const children = activity_id && Number(store.userInfos?.user_type) === parent ? useOffered('children', () => askChildren(activity_id)) : null
  watch(() => children?.rows[0], (first) => (form.child ||= first?.member_id ?? ''), { immediate: true })

  const childChoices = computed(() => children?.rows.map(({ member_id: value, name, gradeslang, class: room }): Choice =>
    ({ value, label: `${name ?? ''} (${pick(gradeslang, lang).text} ${room ?? ''})` })))

  const { busy, send } = useSending({
    written: () => Boolean(form.content || form.address),
    missing: () => !form.content && { mn: 'ᠲᠥᠷᠥᠭᠳᠡᠯ\u202Fᠢᠶᠡᠨ ᠪᠢᠴᠢᠭᠡᠷᠡᠢ', zh: '请填写内容！' },
    uploads: attachment ? [attachment] : [],
    request: () => addReflection({
      library_id: boundLibrary() || null,
      book_id: form.book_id ?? '',
      activity_id,
      content: form.content,
      address: form.address,
      imgs: attachment?.kind === 'picture' ? attachment.ids : [],
      video: attachment?.kind === 'film' ? attachment.ids.at(-1) ?? '' : '',
    }),
    sent: () => say({ mn: 'ᠠᠮᠵᠢᠯᠲᠠ\u202Fᠲᠠᠢ ᠳᠡᠪᠰᠢᠭᠦᠯᠵᠡᠢ', zh: '发布成功！' }, lang === 'mn' ? 1500 : 2000),
  })

  function submit() {
    saveUserBehavior({ book_id: activity_id || book_id, type: activity_id ? 43 : 1, path, mark: '点击提交读后感按钮' })
    return send()
  }

  return { form, attachment, books, children, childChoices, busy, submit }
}
