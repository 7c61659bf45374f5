import { watchThrottled } from '@vueuse/core'
import { computed, onBeforeUnmount, reactive, ref, shallowRef } from 'vue'
import { succeeded } from '@/core/clients'
import { covered, say } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import { currentQuery } from '@/core/navigation/router'
import { onLoginReset } from '@/core/reader/session'
import { store } from '@/core/store'
import { isSame } from '@/core/store/ids'
import type { Id, Lang, ReadingPlace } from '@/core/store/types'
import { useAwaited } from '@/shell/widgets/useAwaited'
import { askContent, askStyle, keepStyle, recordReading, type ContentPage, type ReaderStyle } from '../api'

const blank: ReaderStyle = { color: '#333', background: '', font_size: '1.6rem' }
export const textColors = ['#333', '#DAA55E', '#91949B', '#fff', '#9A4C51', '#337A7D', '#B65155', '#04A69B', '#EDEDED']
export const backgrounds = ['#fff', '#ceefcf', '#82171E', '#00668d', '#252B39', '#9A4C51', '#337A7D', '#B65155', '#04A69B', '#EDEDED']
const smallest = 1
const largest = 4

/** As many texts are remembered, with the line that each was left at. */
const remembered = 100

/** A text that comes page by page. It is known by the page that opens it, and goes on where it was left. */
export function useText(lang: Lang) {
  const { content_id, directory_id = '', libidarr = '', type } = currentQuery()
  const opened = content_id as Id
  const isThis = (text: { opened: Id }) => isSame(text.opened, opened)
  const page = shallowRef<ContentPage | null>(null)
  const { phase, reason, ask, again } = useAwaited<ContentPage | null>()
  const known = () => store.books.find(isThis)
  /** The page on show. */
  let read = opened
  const place = ref<ReadingPlace | null>(null)

  const report = () => page.value && void recordReading({ book_id: page.value.book_id, content_id: read, type })

  function remember() {
    if (!page.value) return
    const left = { book_id: page.value.book_id, content_id: read, opened, place: place.value }
    store.keep('books', [...store.books.filter((text) => !isThis(text)), left].slice(-remembered))
  }
  watchThrottled(place, remember, { throttle: 500 })

  function show(next: ContentPage, content_id: Id) {
    const last = known()
    place.value = isSame(last?.content_id, content_id) ? last?.place ?? null : null
    page.value = next
    read = content_id
    remember()
    report()
  }

  function load(id: Id): Promise<void> {
    const press = Boolean(page.value)
    const request = () => askContent(id, { directory_id, libidarr })
    return ask(press ? async () => (await covered(request))[0] : request, ({ data }) => {
      if (data) return show(data, id)
      // The page on show stays when another doesn't come.
      if (press) return say({ mn: $t('m.Nodata'), zh: '暂无数据' })
      // The text has changed since it was left.
      return id !== opened && load(opened)
    })
  }
  void load(known()?.content_id ?? opened)
  onBeforeUnmount(report)

  const other = lang === 'mn' ? 'zh' : 'mn'
  const html = computed(() => (page.value?.contentlist ?? []).map((paragraph) => paragraph[lang] || paragraph[other] || '').join('<br/>'))

  return reactive({
    page,
    phase,
    reason,
    html,
    place,
    load,
    again,
    previous: computed(() => page.value?.last_id || null),
    next: computed(() => page.value?.next_id || null),
  })
}

/** As the member last saw it: a dark page doesn't flash white before the back-end has answered. */
const style = reactive({ ...blank })
onLoginReset(() => Object.assign(style, blank))

/** Colours and print size, kept for each member. */
export function useReaderStyle() {
  async function load() {
    const reply = await askStyle()
    if (!succeeded(reply) || !reply.data) return
    const { color, background, font_size } = reply.data
    const size = Number.parseFloat(font_size ?? '')
    Object.assign(style, { color: color || blank.color, background: background || '', font_size: size >= smallest ? font_size : blank.font_size })
  }

  const save = () => covered(() => keepStyle(style))

  /** Print stays legible, however often the button is pressed. */
  function enlarge(step: number) {
    const size = Math.min(largest, Math.max(smallest, Number.parseFloat(style.font_size) + step))
    style.font_size = `${size.toFixed(1)}rem`
  }

  return { style, load, save, enlarge }
}
