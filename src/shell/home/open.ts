import { memberId } from '@/core/clients'
import { $goWurl } from '@/core/entrance/outside'
import { push } from '@/core/navigation/router'
import { things } from '@/core/navigation/things'
import { isOnline } from '@/core/phone/connection'
import { blankSearch, boundLibrary, store } from '@/core/store'
import type { AwardClass, BookSearchCondition, HomeActivity, HomeBook, Lang, Slide } from '@/core/store/types'

const competition = { mn: '/KnowledgeCompetition', zh: '/KnowledgeCompetitionZh' }

/** What the parts of a home lead to; without a network a tap only says so. */
export function useHomeTargets(lang: Lang) {
  const online = <Item>(open: (item: Item) => unknown) => (item: Item) => isOnline() && open(item)

  return {
    slide: online((slide: Slide) => {
      const address = slide.path?.[lang]
      if (!address) return
      return Number(slide.islink) === 1 ? push(address) : $goWurl(address, slide)
    }),

    award: online(({ class_id }: AwardClass) => {
      const parameter = JSON.stringify([{ key: 'type', val: '1' }, { key: 'awardclass_id', val: class_id }])
      return push({ path: things.books[lang], query: { parameter } })
    }),

    newBook: online(({ book_id }: HomeBook) => push({ path: things.book[lang], query: { id: book_id } })),

    viewedBook: online(({ book_id, library_id, library_lx }: HomeBook) =>
      push({ path: things.book[lang], query: { id: book_id, library_id, library_lx } })),

    /** Members only; a check-in stays on the home. */
    activity: (checkIn: (activity: HomeActivity) => unknown) => online((activity: HomeActivity) => {
      if (!memberId()) return push('/login')
      if (Number(activity.type) === 1) return checkIn(activity)
      if (Number(activity.type) === 2) return push({ path: competition[lang], query: { activity_id: activity.activity_id } })
    }),

    search(condition: Partial<BookSearchCondition>) {
      store.search = { ...blankSearch(), ...condition, library_id: boundLibrary() }
      return push({ path: things.foundBooks[lang], query: { parameter: JSON.stringify([{ key: 'type', val: '1' }]), cread: '1' } })
    },
  }
}
