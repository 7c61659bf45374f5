import * as bookRoom from '@/books/collections'
import { label, type Message } from '@/core/language/messages'
import type { Lang } from '@/core/store/types'
import * as mediaRoom from '@/media/collections'
import { databaseOf } from '@/medicine/collections'
import * as periodicalRoom from '@/periodicals/collections'
import type { Collection } from '@/shell/list/collection'
import type { ClassField } from '@/shell/widgets/choices'
import * as cultureRoom from '../collections'
import { paintingClasses } from '../paintings/api'
import { meaningLanguages, wordLanguages } from '../words/dictionary/api'
import { choices, code, word, words, type Form, type Value } from './form'

export type Label = Record<Lang, string>

/** A collection in the results: under which name its query travels, and what is asked. */
export interface Result {
  record: string
  /** The model's own, where it has one result. */
  title?: Label
  query: Record<string, Value>
  collection: Collection
}

/** What the form offers under one title. */
export interface Model {
  key: string
  title: Label
  /** Fields in which the text is searched. */
  chips?: Record<string, Label>
  selects?: Record<string, ClassField>
  /** What the reader still has to say before anything can be searched. */
  missing?: (form: Form) => Message | null
  results: Result[]
}

const title = { title: label('m.name', '名称') }
const named = { title: label('m.name_title', '名称') }

const songs = (key: string, heading: Label, kind: Parameters<typeof mediaRoom.songChoices>[0]): Model => ({
  key,
  title: heading,
  chips: title,
  selects: {
    classify_id: { label: label('m.leixing_class', '类型分类'), choices: mediaRoom.songChoices(kind, 'classify_id') },
    leixing_id: { label: label('m.song_class', '歌分类'), choices: mediaRoom.songChoices(kind, 'leixing_id') },
    didai_id: { label: label('m.didai_class', '地带分类'), choices: mediaRoom.songChoices(kind, 'didai_id') },
  },
  results: [{ record: key, query: { ...words('title'), ...choices('classify_id', 'leixing_id', 'didai_id') }, collection: mediaRoom[kind] }],
})

const medical = (key: string, heading: Label, of: Parameters<typeof databaseOf>[0], chips: Record<string, Label>, always: Record<string, Value> = {}): Model => {
  const { collection, selects } = databaseOf(of)
  return { key, title: heading, chips, selects, results: [{ record: key, query: { ...words(...Object.keys(chips)), ...always, ...choices(...Object.keys(selects ?? {})) }, collection }] }
}

const saying = (record: string, chip: string, kind: number, heading: Label): Result =>
  ({ record, title: heading, query: { title: word(chip), class_id: code(kind, chip) }, collection: cultureRoom.sayings })

const sayings: Parameters<typeof saying>[] = [
  ['yanyu_cihai', 'class_id_yanyu', 152, label('m.proverb', '谚语')],
  ['miyu_cihai', 'class_id_miyu', 153, label('m.riddle', '谜语')],
  ['duilian_cihai', 'class_id_duilian', 151, label('m.couplet', '对联')],
]

const questions = label('m.knowledge_database', '知识数据库')

const catalogue = (record: string, chip: string, type: number, title: Label): Result =>
  ({ record, title, query: { type: code(type, chip), title: word(chip) }, collection: bookRoom.catalogue })

const catalogues: Parameters<typeof catalogue>[] = [
  ['book_catalogue', 'book_type', 1, label('m.book_catalogue', '书（目录）')],
  ['qikan_catalogue', 'qikan_type', 2, label('m.periodical', '期刊（目录）')],
  ['baokan_catalogue', 'bakan_type', 3, label('m.newspaper_catalogue', '报刊（目录）')],
  ['lunwen_catalogue', 'lunwen_type', 4, label('m.paper', '论文（目录）')],
]

/**
 * Everything that one word is searched in, in the order in which form and results show it. The keys are those of the
 * addresses that readers share and of the back-end's records.
 */
export const groups: { title?: Label, models: Model[] }[] = [
  {
    models: [
      {
        key: 'books',
        title: label('m.books', '书籍'),
        chips: {
          name: label('m.book_name', '书名'), isbn: label('m.isbn', '书号'), content: label('m.introduce', '简介'), publish_date_chu: label('m.press_time', '出版时间'),
          author: label('m.author', '作者'), press_name: label('m.press', '出版社'), subject: label('m.keyword', '关键词'),
        },
        results: [{ record: 'books', query: words('name', 'isbn', 'content', 'publish_date_chu', 'author', 'press_name', 'subject'), collection: bookRoom.books }],
      },
      {
        key: 'qikans',
        title: label('m.periodical_', '期刊'),
        chips: {
          title: label('m.journal_name', '期刊名称'), number: label('m.qishu', '期数'), author: label('m.mazy_autor', '作者'),
          keyword: label('m.book_paper_keyword', '关键词'), issn: { mn: 'ISSN', zh: 'ISSN' }, editor: label('m.chief_editor', '主编'), deputy_editor: label('m.deputy_chief_editor', '副主编'),
        },
        selects: { magazineclass_id: { label: label('m.classification', '分类'), choices: periodicalRoom.magazineClasses } },
        results: [{
          record: 'qikans',
          query: { ...words('title', 'keyword', 'issn', 'editor', 'deputy_editor', 'number', 'author'), ...choices('magazineclass_id') },
          collection: periodicalRoom.issues,
        }],
      },
      { key: 'baokans', title: label('m.newspaper_periodicals', '报刊'), chips: named, results: [{ record: 'baokan', query: words('title'), collection: periodicalRoom.layouts }] },
      {
        key: 'paper',
        title: label('m.order_lunwen', '论文'),
        chips: { title: label('m.papers', '论文名称'), summary: label('m.paper_introduction', '论文简介') },
        results: [{ record: 'paper', query: { ...words('title', 'summary'), type: code(4, 'title', 'summary') }, collection: periodicalRoom.papers }],
      },
      {
        key: 'CatalogDatabase',
        title: label('m.Catalog_new_database', '目录库'),
        chips: Object.fromEntries(catalogues.map(([, chip, , title]) => [chip, title])),
        results: catalogues.map((one) => catalogue(...one)),
      },
      {
        key: 'cihai',
        title: label('m.ci_hai', '词海'),
        chips: { ...Object.fromEntries(sayings.map(([, chip, , heading]) => [chip, heading])), title: questions },
        results: [...sayings.map((one) => saying(...one)), { record: 'knowledge', title: questions, query: words('title'), collection: cultureRoom.questions }],
      },
      {
        key: 'author',
        title: label('m.book_paper_author', '作者'),
        chips: { name: label('m.book_paper_author', '作者') },
        results: [{ record: 'Author', query: { ...words('name'), type: code(1, 'name') }, collection: cultureRoom.authors }],
      },
      {
        key: 'dictionary',
        title: label('m.dictionary_fanyi', '词典数据库'),
        selects: {
          language: { label: label('m.start_tc_lang', '头词语言'), choices: wordLanguages },
          conlanguage: { label: label('m.end_js_lang', '解释语言'), choices: meaningLanguages },
        },
        missing: ({ text, chosen }) => (chosen.language ? text ? null : 'm.content_Please' : chosen.conlanguage ? 'm.requiredlang' : null),
        results: [{
          record: 'dictionary',
          query: { ...choices('language', 'conlanguage'), title: ({ text, chosen }) => (chosen.language ? text : '') },
          collection: cultureRoom.dictionary,
        }],
      },
      {
        key: 'IntTranslation',
        title: label('m.intelligent_translation', '智能翻译'),
        selects: {
          from_lang: { label: label('m.originalLang', '原语言'), choices: cultureRoom.translationLanguages },
          to_lang: { label: label('m.targetLang', '目标语言'), choices: cultureRoom.translationLanguages },
        },
        missing: ({ written, chosen: { from_lang, to_lang } }) =>
          (from_lang && to_lang ? written.trim() ? null : 'm.content_Please' : to_lang ? 'm.please_toLang' : from_lang ? 'm.please_targetLang' : null),
        results: [{
          record: 'IntTranslation',
          // It is translated as it was written.
          query: { from: ({ written, chosen }) => (chosen.from_lang && chosen.to_lang ? written : ''), ...choices('from_lang', 'to_lang') },
          collection: cultureRoom.translation,
        }],
      },
    ],
  },
  {
    title: label('m.medicine_drug', '蒙医药资源库'),
    models: [
      medical('hospital', label('m.hospital', '医院'), 'hospitals', { title: label('m.hospital_name', '医院名称') }),
      medical('keshi', label('m.department', '科室'), 'departments', named),
      medical('doctors', label('m.Doctors', '医生'), 'doctors', { name: label('m.Doctors_name', '医生姓名') }, { type: code(3, 'name') }),
      medical('drug', label('m.drug', '药'), 'drugs', { name: label('m.drug_name', '药的名字'), effect: label('m.drug_action', '药的作用') }),
      medical('prescription', label('m.prescription', '方剂'), 'prescriptions', { name: label('m.prescription_name', '方剂名称'), effect: label('m.prescription_action', '方剂的作用') }),
      medical('disease', label('m.disease', '病症'), 'diseases', named),
      medical('symptom', label('m.symptom', '症状'), 'symptoms', named),
      medical('treatment', label('m.treatment', '治疗'), 'treatments', { title: label('m.treatment_title', '治疗'), diseasetitle: label('m.disease_treatment', '病的名称搜索症状') }),
    ],
  },
  {
    title: label('m.art_database', '艺术数据库'),
    models: [
      {
        key: 'artist',
        title: label('m.yiren', '艺人'),
        chips: { name: label('m.yiren', '艺人') },
        results: [{ record: 'artist', query: { ...words('name'), type: code(2, 'name') }, collection: cultureRoom.artists }],
      },
      songs('wuligeer', label('m.wuligeer', '乌力格尔'), 'uliger'),
      songs('minge', label('m.minge', '民歌'), 'folkSongs'),
      songs('originalSong', label('m.yuanchuang', '原创歌曲'), 'composedSongs'),
      { key: 'folkMusic', title: label('m.folk_music', '民乐'), chips: title, results: [{ record: 'folkMusic', query: words('title'), collection: mediaRoom.instruments }] },
      {
        key: 'paintings',
        title: label('m.order_pinner', '画'),
        chips: title,
        selects: { classify_id: { label: label('m.classification', '分类'), choices: paintingClasses } },
        results: [{ record: 'paintings', query: { ...words('title'), ...choices('classify_id') }, collection: cultureRoom.paintings }],
      },
    ],
  },
]

export const models = groups.flatMap((group) => group.models)
