import aboutMnOn from '@/assets/competition/jianjieh.svg'
import aboutZhOn from '@/assets/competition/jianjieh_zh.svg'
import aboutMn from '@/assets/competition/jianjiem.svg'
import aboutZh from '@/assets/competition/jianjiem_zh.svg'
import prizesMnOn from '@/assets/competition/jiangjinh.svg'
import prizesZhOn from '@/assets/competition/jiangjinh_zh.svg'
import prizesMn from '@/assets/competition/jiangjinm.svg'
import prizesZh from '@/assets/competition/jiangjinm_zh.svg'
import resultsMnOn from '@/assets/competition/jieguoh.svg'
import resultsZhOn from '@/assets/competition/jieguoh_zh.svg'
import resultsMn from '@/assets/competition/jieguom.svg'
import resultsZh from '@/assets/competition/jieguom_zh.svg'
import rulesMnOn from '@/assets/competition/guizhangh.svg'
import rulesZhOn from '@/assets/competition/guizhangh_zh.svg'
import rulesMn from '@/assets/competition/guizhangm.svg'
import rulesZh from '@/assets/competition/guizhangm_zh.svg'
import type { Bilingual, Lang } from '@/core/store/types'
import type { MatchPage } from './api'

interface Page {
  id: MatchPage
  label: Bilingual
  pictures: Record<Lang, { icony: string, iconh: string }>
}

/** The pages of an introduction, each behind a picture of its own. */
export const pages: readonly [Page, ...Page[]] = [
  { id: 'contentlang', label: { mn: 'ᠤᠷᠤᠯᠳᠤᠭᠠᠨ\u202Fᠤ ᠲᠠᠨᠢᠯᠴᠠᠭᠤᠯᠭ\u180Eᠠ', zh: '赛事简介' }, pictures: { mn: { icony: aboutMn, iconh: aboutMnOn }, zh: { icony: aboutZh, iconh: aboutZhOn } } },
  { id: 'rulelang', label: { mn: 'ᠤᠷᠤᠯᠳᠤᠭᠠᠨ\u202Fᠤ ᠳᠦᠷᠢᠮ ᠲᠣᠭᠲᠠᠭᠠᠯ', zh: '赛事规则' }, pictures: { mn: { icony: rulesMn, iconh: rulesMnOn }, zh: { icony: rulesZh, iconh: rulesZhOn } } },
  { id: 'rewardlang', label: { mn: 'ᠤᠷᠤᠯᠳᠤᠭᠠᠨ\u202Fᠤ ᠱᠠᠩᠨᠠᠯ', zh: '赛事奖品' }, pictures: { mn: { icony: prizesMn, iconh: prizesMnOn }, zh: { icony: prizesZh, iconh: prizesZhOn } } },
  { id: 'resultlang', label: { mn: 'ᠤᠷᠤᠯᠳᠤᠭᠠᠨ\u202Fᠤ ᠦᠷ\u180Eᠡ ᠳ\u180Bᠦᠩ', zh: '赛事结果' }, pictures: { mn: { icony: resultsMn, iconh: resultsMnOn }, zh: { icony: resultsZh, iconh: resultsZhOn } } },
]
