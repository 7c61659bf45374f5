import { $t } from '@/core/language/messages'
import type { Fact } from '@/shell/detail/Facts.vue'
import type { DetailTab } from '@/shell/detail/useDetailTabs'
import type { AlbumRecord } from './api'

export const albumTabs: DetailTab[] = [
  { id: 'facts', icon: 'iconyinxiangkujianjie1', label: '详情', heading: $t('m.introductionAVL'), mark: '音像库基础信息按钮' },
  { id: 'contents', icon: 'iconyinxiangkumulu1', label: '目录', heading: $t('m.directoryAVL'), mark: '音像库详情目录按钮', flag: 'ismulu' },
  { id: 'pictures', icon: 'iconqita2', label: '更多' },
]

export const albumFacts: Fact<AlbumRecord>[] = [
  { label: { mn: 'ᠨᠡᠷ\u180Eᠡ', zh: '标题' }, value: ({ titlelang }) => titlelang },
  { label: { mn: 'ISRC', zh: 'ISRC' }, value: ({ isrc }) => isrc },
  { label: { mn: 'ᠵᠤᠬᠢᠶᠠᠭᠴᠢ', zh: '作者' }, value: ({ authorlang }) => authorlang },
  { label: { mn: $t('m.producer_maker'), zh: '制作者' }, value: ({ zauthorlang }) => zauthorlang },
  { label: { mn: $t('m.publishing_distribution_unit'), zh: '出版发行单位' }, value: ({ pub_dis_unitlang }) => pub_dis_unitlang },
  { label: { mn: $t('m.producer'), zh: '出品人' }, value: ({ produce_renlang }) => produce_renlang },
  { label: { mn: $t('m.product_unit'), zh: '出品单位' }, value: ({ produce_unitlang }) => produce_unitlang },
]
