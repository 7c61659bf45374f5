import type { Text } from '@/core/language/texts'
import type { Lang } from '@/core/store/types'
import type { Fact } from '@/shell/detail/Facts.vue'
import type { DetailTab } from '@/shell/detail/useDetailTabs'
import type { Issue, Layout } from '../api'

/** The tabs and the information of issues and pages, row by row. */

const facts = { id: 'facts', label: '详情', heading: 'ᠲᠠᠨᠢᠯᠴᠠᠭᠤᠯᠭ\u180Eᠠ' }
const contents = { id: 'contents', label: '目录', heading: 'ᠭᠠᠷᠴᠠᠭ', flag: 'ismulu' } as const

export const issueTabs: DetailTab[] = [
  { ...facts, icon: 'iconzazhijianjie', mark: '期刊详情基础信息按钮' },
  { ...contents, icon: 'iconzazhimulu', mark: '期刊详情目录按钮' },
  { id: 'pictures', icon: 'iconqita', label: '更多' },
]

export const pageTabs: DetailTab[] = [
  { ...facts, icon: 'iconzazhijianjie', mark: '报刊详情基础信息按钮' },
  { ...contents, icon: 'iconzazhimulu', mark: '报刊详情目录按钮' },
]

const name: Fact<Issue> = { label: { mn: 'ᠨᠡᠷ\u180Eᠡ', zh: '名称' }, value: ({ titlelang }) => titlelang }
const issn: Fact<Issue> = { label: { mn: 'ISSN', zh: 'ISSN' }, value: ({ issn }) => issn }
const cn: Fact<Issue> = { label: { mn: 'CN', zh: 'CN' }, value: ({ cn }) => cn }
const number: Fact<Issue> = { label: { mn: 'ᠬᠤᠭᠤᠴᠠᠭ\u180Eᠠ', zh: '期数' }, value: ({ number }) => number }
const editor: Fact<Issue> = { label: { mn: 'ᠡᠷᠬᠢᠯᠡᠨ ᠨᠠᠶᠢᠷᠠᠭᠤᠯᠤᠭᠴᠢ', zh: '主编' }, value: ({ editorlang }) => editorlang }
const deputy: Fact<Issue> = { label: { mn: 'ᠳᠡᠳ\u180B ᠡᠷᠬᠢᠯᠡᠨ ᠨᠠᠶᠢᠷᠠᠭᠤᠯᠤᠭᠴᠢ', zh: '副主编' }, value: ({ deputy_editorlang }) => deputy_editorlang }
const price: Fact<Issue> = { label: { mn: 'ᠦᠨ\u180Eᠡ', zh: '价格' }, value: ({ price }) => price }
const downloads: Fact<Issue> = { label: { mn: 'ᠪᠠᠭᠤᠯᠭᠠᠭᠰᠠᠨ ᠤᠳᠠᠭ\u180Eᠠ', zh: '下载量' }, value: ({ dowload }) => String(dowload ?? 0) }

/** Each edition calls another unit its sponsor. */
export const sponsorOf: Record<Lang, (issue: Issue) => Text> = {
  mn: ({ host_unitlang }) => host_unitlang,
  zh: ({ supervisor_unitlang }) => supervisor_unitlang,
}

/** The Chinese edition names fewer of those who make an issue, and some by other names. */
export const issueFacts: Record<Lang, Fact<Issue>[]> = {
  mn: [
    name, issn, cn, number,
    { label: { mn: 'ᠭᠣᠣᠯ ᠬᠠᠮᠢᠶᠠᠷᠬᠤ ᠨᠢᠭᠡᠴᠢ', zh: '主管单位' }, value: ({ supervisor_unitlang }) => supervisor_unitlang },
    { label: { mn: 'ᠡᠷᠬᠢᠯᠡᠭᠰᠡᠨ ᠨᠢᠭᠡᠴᠢ', zh: '主办单位' }, value: sponsorOf.mn },
    { label: { mn: 'ᠨᠠᠶᠢᠷᠠᠭᠤᠯᠤᠭᠰᠠᠨ ᠨᠢ', zh: '编辑' }, value: ({ edit_publishinglang }) => edit_publishinglang },
    { label: { mn: 'ᠬᠡᠪᠯᠡᠭᠦᠯᠦᠭᠰᠡᠨ ᠨᠢ', zh: '出版' }, value: ({ publishinglang }) => publishinglang },
    editor, deputy, price, downloads,
  ],
  zh: [
    name, issn, cn, number, editor, deputy,
    { label: { mn: '', zh: '出版社' }, value: ({ edit_publishinglang }) => edit_publishinglang },
    { label: { mn: '', zh: '主办单位' }, value: sponsorOf.zh },
    price, downloads,
  ],
}

export const pageFacts: Fact<Layout>[] = [
  { label: { mn: 'ᠰᠣᠨᠢᠨ ᠰᠡᠳᠬᠦᠯ\u202Fᠦᠨ ᠨᠡᠷ\u180Eᠡ', zh: '报刊名称' }, value: ({ periodicalstitlelang }) => periodicalstitlelang },
  { label: { mn: 'ᠬᠡᠪᠯᠡᠯ\u202Fᠦᠨ ᠨᠢᠭᠤᠷ\u202Fᠦᠨ ᠨᠡᠷ\u180Eᠡ', zh: '版面名称' }, value: ({ titlelang }) => titlelang },
  { label: { mn: 'ᠬᠡᠪᠯᠡᠯ\u202Fᠦᠨ ᠳ\u180Bᠤᠭᠠᠷ', zh: '版次' }, value: ({ edition }) => edition },
  { label: { mn: 'ᠬᠠᠷᠢᠭᠤᠴᠠᠭᠰᠠᠨ ᠡᠷᠬᠢᠯᠡᠭᠴᠢ ᠨᠠᠶᠢᠷᠠᠭᠤᠯᠤᠭᠴᠢ', zh: '责任主编' }, value: ({ responsibility_editorlang }) => responsibility_editorlang },
  { label: { mn: 'ᠤᠷᠠᠨ ᠵᠢᠷᠤᠭ\u202Fᠦᠨ ᠨᠠᠶᠢᠷᠠᠭᠤᠯᠤᠭᠴᠢ', zh: '美编' }, value: ({ art_editorlang }) => art_editorlang },
  { label: { mn: 'ᠬᠠᠷᠭᠤᠭᠤᠯᠤᠭᠴᠢ', zh: '校对' }, value: ({ proofreadlang }) => proofreadlang },
  { label: { mn: 'ᠪᠠᠷᠠᠯᠠᠯᠲᠠ', zh: '排版' }, value: ({ typesettinglang }) => typesettinglang },
]
