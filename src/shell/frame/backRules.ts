import { settings } from '@/settings'
import type { Query } from '@/core/navigation/query'
import { back, currentPath, currentQuery, push, router } from '@/core/navigation/router'

export interface Place {
  path: string
  query: Query
  /** The screen before this one, and the one that was opened from there. */
  from: string
  to: string
}

/** A path to open, or how many steps to go back in the history. */
type Way = string | number
type Rule = [applies: (place: Place) => boolean, way: Way]

const on = (...paths: string[]) => ({ path }: Place) => paths.includes(path)
const paid = ({ query }: Place) => Boolean(query.ispayTure)
const both = (...tests: ((place: Place) => boolean)[]) => (place: Place) => tests.every((test) => test(place))
const after = (from: string, to: string) => (place: Place) => place.from === from && place.to === to
const asked = (key: string) => ({ query }: Place) => Boolean(query[key])

/** The first rule that applies tells where "back" leads. */
export const backRules: Record<'mn' | 'zh', Rule[]> = {
  mn: [
    [on('/Slogan', '/GloriousMoment'), '/Party_index'],
    [on('/Party_index'), settings.secondLibraryNumber ? '/' : '/ClassicalList'],
    [after('/Sound', '/Drafts'), '/personal'],
    [on('/myOrder'), '/personal'],
    [both(on('/BookInfo'), ({ from }) => from === '/BookInfo', asked('QRcode')), '/'],
    [both(on('/BookInfo'), ({ from, query }) => from === '/BookInfo' && !query.ispayTure && !query.library_lx), '/BSound'],
    [both(on('/myNumberOrder'), asked('ispay')), '/personal'],
    [both(on('/MagazineInfo', '/BookInfo', '/ListenFolkSong', '/painting', '/PaperInfo', '/NewspapersInfor', '/paperDetails'), paid), '/'],
    [on('/BookLisGongGong'), '/'],
    [on('/FeedBackOperation'), '/Site'],
    [on('/Site'), '/personal'],
  ],
  zh: [
    [on('/Slogan_zh', '/GloriousMoment_zh'), '/Party_index_zh'],
    [on('/Party_index_zh'), settings.secondLibraryNumber ? '/zh' : '/zhClassicalList'],
    [after('/Sound_zh', '/Drafts_zh'), '/zhPersonal'],
    [on('/myOrderZh'), '/zhPersonal'],
    [both(on('/zhBookInfo'), ({ from }) => from === '/zhBookInfo', asked('QRcode')), '/zh'],
    [both(on('/zhBookInfo'), ({ from, query }) => from === '/zhBookInfo' && !query.ispayTure && !query.library_lx), '/BSound_zh'],
    [both(on('/myNumberOrderZh'), asked('ispay')), '/zhPersonal'],
    [both(on('/zhPeriodicalInfo', '/zhBookInfo', '/ListenFolkSongZh', '/zhpainting', '/zhMagazineInfo', '/NewspapersInforZh', '/paperDetailsZh'), paid), '/zh'],
    [on('/zhBookLisGongGong'), '/zh'],
    [on('/zhSite'), '/zhPersonal'],
  ],
}

export const wayBack = (rules: Rule[], place: Place): Way => rules.find(([applies]) => applies(place))?.[1] ?? 1

/** Where a title bar's back button leads; the bar remembers the last change of screen that it saw. */
export function useWayBack(lang: 'mn' | 'zh') {
  let last = { from: '', to: '' }
  const stop = router.afterEach((to, from, failure) => {
    if (!failure) last = { from: from.path, to: to.path }
  })

  function goBack() {
    const way = wayBack(backRules[lang], { path: currentPath(), query: currentQuery(), ...last })
    if (typeof way === 'string') void push(way)
    else if (way === 1) back()
    else router.go(-way)
  }
  return { goBack, stop }
}
