import { reactive, ref } from 'vue'
import { phone } from '@/platform'
import { $Confirms, say } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import { $saveSearchCondition } from '@/core/reader/records'
import { currentPath, router } from '@/core/navigation/router'
import { blankSearch, store } from '@/core/store'
import type { Lang } from '@/core/store/types'
import { useChoices } from '@/shell/widgets/useChoices'
import { classChoices } from './classes'
import { askChoices, classFields, type ClassField } from './options'
import { isEmptySearch, periodProblem, searchedFields, type PeriodProblem, type SearchedFields } from './rules'

const problems: Record<PeriodProblem, Record<Lang, string>> = {
  noEnd: { mn: 'ᠲᠡᠭᠦᠰᠬᠡᠯ\u202Fᠦᠨ ᠴᠠᠭ\u202Fᠢᠶᠡᠨ ᠰᠣᠩᠭᠣᠭᠠᠷᠠᠢ', zh: '请选择结束时间!' },
  noStart: { mn: 'ᠡᠬᠢᠯᠡᠯᠲᠡ\u202Fᠶᠢᠨ ᠴᠠᠭ\u202Fᠢᠶᠡᠨ ᠰᠣᠩᠭᠣᠭᠠᠷᠠᠢ', zh: '请选择开始时间!' },
  reversed: { mn: 'ᠡᠬᠢᠯᠡᠯᠲᠡ\u202Fᠶᠢᠨ ᠴᠠᠭ ᠨᠢ ᠲᠡᠭᠦᠰᠬᠡᠯ\u202Fᠦᠨ ᠴᠠᠭ\u202Fᠡᠴᠡ ᠡᠮᠦᠨ\u180Eᠡ ᠪᠠᠶᠢᠬᠤ ᠬᠡᠷᠡᠭᠲᠡᠢ', zh: '开始时间必须小于结束时间!' },
}

function tell(text: Record<Lang, string>, lang: Lang) {
  if (lang === 'mn') $Confirms({ isAlert: true, msg: text.mn, cancelTitle: $t('m.confirm_ok') })
  else void phone.alert(text.zh, { title: '提示', button: '确定' })
}

/** The form of the book searches: what is chosen, the classes to choose from, and whether it makes a search. */
export function useSearchForm(lang: Lang) {
  const form = reactive(searchedFields(blankSearch()))
  /** The classes that can be chosen here. */
  const fields = ref<ClassField[]>([])
  const { offered, offer, prepare } = useChoices({
    ...Object.fromEntries(classFields[lang].map((field) => [field, { choices: () => askChoices(field, lang) }])),
    book_type: { choices: () => classChoices(0, lang) },
  }, () => ({}))
  const authors = ref(false)

  /** The search that the list on show has. */
  const inForce = () => (authors.value ? store.searchAuthor : searchedFields(store.search ?? blankSearch()))

  function open() {
    const path = currentPath()
    authors.value = path === '/AuthorListNew'
    Object.assign(form, searchedFields(blankSearch()), inForce())
    // The entry of the medical books names their culture.
    fields.value = authors.value ? [] : classFields[lang].filter((field) => path !== '/BookMedList' || field !== 'culture_id')
    fields.value.forEach((field) => void offer(field))
  }

  /** The fields searched for; null when something is missing, and the reader knows what. */
  function submit(): Partial<SearchedFields> | null {
    const problem = authors.value ? null : periodProblem(form)
    if (problem) {
      tell(problems[problem], lang)
      return null
    }
    const sought = authors.value ? { name: form.name } : { ...form }
    if (isEmptySearch(sought)) {
      // An emptied search is taken back; a first one says what is looked for.
      if (!isEmptySearch(inForce())) return sought
      say({ mn: $t('m.content_no_kong'), zh: '内容不得为空' })
      return null
    }
    const { path, name } = router.currentRoute.value
    $saveSearchCondition({ lang, type: authors.value ? 6 : 1, path, name: String(name ?? ''), content: sought })
    return sought
  }

  return reactive({ form, fields, offered, prepare, authors, open, submit })
}
