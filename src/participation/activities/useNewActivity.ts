import { computed } from 'vue'
import { say } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import { pick } from '@/core/language/texts'
import { useFormState } from '@/core/navigation/left'
import type { Bilingual, Id, Lang } from '@/core/store/types'
import { useSending } from '@/shell/upload/useSending'
import { useUploads } from '@/shell/upload/useUploads'
import type { Choice } from '@/shell/widgets/choices'
import { useOffered } from '@/shell/widgets/useOffered'
import { askClasses, createActivity } from './api'
import { faultOf, isComplete, type ChosenPeriod } from './chosenPeriod'

/** An activity that an organiser sets up, in the language of the screen. */
export function useNewActivity(lang: Lang) {
  const { value: form } = useFormState('form', { title: '', content: '', books: [] as Id[], bookNames: [] as string[], classes: [] as Id[] })
  const { value: period } = useFormState<ChosenPeriod>('period', { startDate: '', startTime: '', endDate: '', endTime: '' })
  const pictures = useUploads('activityPictures')
  const cover = useUploads('activityCover')

  /** A choice that can't stand leaves its field empty. */
  function choose(part: keyof ChosenPeriod, value: string) {
    const fault = faultOf({ ...period, [part]: value }, part)
    period[part] = fault ? '' : value
    if (fault) say(fault, 2000)
  }

  const offered = useOffered('classes', askClasses)
  const classes = computed(() => offered.rows.map(({ gradeslang, classs }, value): Choice =>
    ({ value, label: gradeslang ? `${pick(gradeslang, lang).text} ${classs ?? ''}` : '' })))
  const chosenClasses = () => form.classes.flatMap((at) => offered.rows[Number(at)] ?? []).map(({ year, grade, class: room }) => ({ year, grade, class: room }))

  const inLanguage = (text: string): Bilingual => ({ mn: '', zh: '', en: '', [lang]: text })

  function missing(): Bilingual | false {
    if (!form.title.trim()) return { mn: $t('m.pleta_title'), zh: '请添加标题' }
    if (!isComplete(period)) return { mn: $t('m.pleta_wztime'), zh: '请选择完整的时间' }
    if (!chosenClasses().length) return { mn: $t('m.pleta_perple'), zh: '请选择参与人员' }
    return faultOf(period, 'endTime') ?? false
  }

  const { busy, send } = useSending({
    written: () => [form.title, form.content, form.books.length, form.classes.length, ...Object.values(period)].some(Boolean),
    missing,
    uploads: [pictures, cover],
    request: () => createActivity({
      title: inLanguage(form.title),
      content: inLanguage(form.content),
      start_time: `${period.startDate} ${period.startTime}`,
      end_time: `${period.endDate} ${period.endTime}`,
      cover_img: cover.ids[0] ?? '',
      imgs: pictures.ids,
      book_id: form.books,
      peoples: chosenClasses(),
    }),
    sent: () => say({ mn: $t('m.upSuess'), zh: '提交成功' }, 2000),
  })

  return { form, period, choose, classes, prepareClasses: offered.prepare, pictures, cover, busy, send }
}
