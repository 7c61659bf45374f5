import { computed, reactive, ref, shallowRef } from 'vue'
import { failed, succeeded, tellRefusal } from '@/core/clients'
import { $Tishi, showToastMask } from '@/core/feedback'
import { currentQuery } from '@/core/navigation/router'
import { onLoginReset } from '@/core/reader/session'
import { store } from '@/core/store'
import type { Id, Lang } from '@/core/store/types'
import { visit } from '@/core/navigation/visit'
import { askContent, askStyle, keepStyle, recordReading, type ContentPage, type ReaderStyle } from '../api'

const blank: ReaderStyle = { color: '#333', background: '', font_size: '1.6rem' }
export const textColors = ['#333', '#DAA55E', '#91949B', '#fff', '#9A4C51', '#337A7D', '#B65155', '#04A69B', '#EDEDED']
export const backgrounds = ['#fff', '#ceefcf', '#82171E', '#00668d', '#252B39', '#9A4C51', '#337A7D', '#B65155', '#04A69B', '#EDEDED']
const smallest = 1
const largest = 4

/** The page that a text was left at, by the page that its address opens: whoever comes back goes on there. */
const left = new Map<Id, Id>()
onLoginReset(() => left.clear())

/** A text that comes page by page; each page that was shown is remembered. */
export function useText(lang: Lang) {
  const { content_id, directory_id = '', libidarr = '', type, ispayTure } = currentQuery()
  const opened = content_id as Id
  const page = shallowRef<ContentPage | null>(null)
  const state = ref<'loading' | 'shown' | 'empty' | 'offline'>('loading')
  const comesBack = visit.returned || Boolean(ispayTure)
  let wanted = (comesBack && left.get(opened)) || opened
  /** The page on show. */
  let read = wanted
  let newest = 0

  async function remember() {
    const shown = page.value
    if (!shown) return
    const reply = await recordReading({ book_id: shown.book_id, content_id: read, type })
    if (!succeeded(reply) || !reply.data) return
    const { book_id, content_id } = reply.data
    store.books = [...store.books.filter((book) => String(book.book_id) !== String(book_id)), { book_id, content_id, directory_id }]
  }

  async function load(id: Id = wanted) {
    if (page.value && !navigator.onLine) return $Tishi()
    const asked = ++newest
    wanted = id
    state.value = 'loading'
    showToastMask(true)
    const reply = await askContent(id, { directory_id, libidarr })
    if (asked !== newest) return
    showToastMask(false)
    if (succeeded(reply) && reply.data) {
      page.value = reply.data
      read = id
      left.set(opened, id)
      state.value = 'shown'
      void remember()
      return
    }
    tellRefusal(reply)
    // The page on show stays when another doesn't come.
    state.value = page.value ? 'shown' : failed(reply) ? 'offline' : 'empty'
  }

  const other = lang === 'mn' ? 'zh' : 'mn'
  const html = computed(() => (page.value?.contentlist ?? []).map((paragraph) => paragraph[lang] || paragraph[other] || '').join('<br/>'))

  return reactive({
    page,
    state,
    html,
    load,
    remember,
    /** Stops what is under way; the answer of a page that was left doesn't count. */
    leave: () => void (newest += 1),
    previous: computed(() => page.value?.last_id || null),
    next: computed(() => page.value?.next_id || null),
  })
}

/** Colours and print size, kept for each member. */
export function useReaderStyle() {
  const style = reactive({ ...blank })

  async function load() {
    const reply = await askStyle()
    if (!succeeded(reply) || !reply.data) return
    const { color, background, font_size } = reply.data
    const size = Number.parseFloat(font_size ?? '')
    Object.assign(style, { color: color || blank.color, background: background || '', font_size: size >= smallest ? font_size : blank.font_size })
  }

  async function save() {
    showToastMask(true)
    await keepStyle(style)
    showToastMask(false)
  }

  /** Print stays legible, however often the button is pressed. */
  function enlarge(step: number) {
    const size = Math.min(largest, Math.max(smallest, Number.parseFloat(style.font_size) + step))
    style.font_size = `${size.toFixed(1)}rem`
  }

  return { style, load, save, enlarge }
}
