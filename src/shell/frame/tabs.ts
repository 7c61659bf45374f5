import { computed } from 'vue'
import { appStatus } from '@/core/clients'
import { asVip } from '@/core/entrance/members'
import { $getRoutName } from '@/core/navigation/parameters'
import { $MenuData } from '@/core/library/menu'
import { currentPath, currentQuery, push, router } from '@/core/navigation/router'
import { store } from '@/core/store'
import type { MenuItem } from '@/core/store/types'
import { visit } from '@/core/navigation/visit'

/** One that only holds classes may have no path. */
type Tab = Pick<MenuItem, 'icon' | 'name' | 'parameter' | 'children' | 'index_ids' | 'is_vip'> & { path?: string | null }

export interface TabRecord {
  /** The tabs of the library's menu. */
  list: 'footerList' | 'childFooterList'
  lang: 2 | 3
  /** What the edition has without a menu: its home and its personal centre. */
  fixed: Tab[]
  classes: string
  vip: string
  /** Shows the menu's tabs while the application is in review. */
  always: boolean
  /** Several tabs may lead to one screen, told apart by their parameters. */
  byParameter: boolean
}

export const tabBars: Record<'mn' | 'zh' | 'child', TabRecord> = {
  mn: {
    list: 'footerList',
    lang: 2,
    fixed: [{ icon: 'iconshouye', name: '首页', path: '/' }, { icon: 'iconguanyuwo', name: '个人中心', path: '/personal' }],
    classes: '/ClassicalList',
    vip: '/vip',
    always: false,
    byParameter: false,
  },
  zh: {
    list: 'footerList',
    lang: 3,
    fixed: [{ icon: 'iconshouye1', name: '中文首页', path: '/zh' }, { icon: 'iconguanyuwo1', name: '个人中心', path: '/zhPersonal' }],
    classes: '/zhClassicalList',
    vip: '/vipZh',
    always: false,
    byParameter: false,
  },
  child: {
    list: 'childFooterList',
    lang: 3,
    fixed: [{ icon: 'iconshouye4', name: '首页', path: '/child' }, { icon: 'icongerenzhongxin2', name: '个人中心', path: '/Personal_child' }],
    classes: '/ClassificationChild',
    vip: '/vipChild',
    always: true,
    byParameter: true,
  },
}

const parameterText = ({ parameter }: Tab) => JSON.stringify(parameter?.length ? parameter : [])
const shownParameter = () => {
  const { parameter } = currentQuery()
  return typeof parameter === 'string' ? parameter : JSON.stringify(parameter ?? [])
}

const isOf = (tab: Tab, path: string, byParameter: boolean) =>
  tab.path?.split('?')[0] === path && (!byParameter || !currentQuery().parameter || parameterText(tab) === shownParameter())

export function useTabs(record: TabRecord) {
  const tabs = computed<Tab[]>(() => {
    const mayShow = record.always || appStatus() === '2' || visit.$EquipmentType === 'Android'
    const items = mayShow ? $MenuData(store[record.list], record.lang) : []
    return items.length ? items : record.fixed
  })
  const active = computed(() => {
    const { path } = router.currentRoute.value
    return tabs.value.findIndex((tab) => isOf(tab, path, record.byParameter))
  })

  function go(tab: Tab) {
    const query = { ShareTitle: tab.name || '', indexIds: tab.index_ids ?? '' }
    const here = tab.path === currentPath()
    if (!here && tab.children?.length) return push({ path: record.classes, query: { classList: JSON.stringify(tab.children), ...query } })
    if (tab.parameter?.length) {
      const parameter = JSON.stringify(tab.parameter)
      if (!here || parameter !== shownParameter()) return push({ path: $getRoutName(tab.path) ?? '/', query: { parameter, ...query } })
    } else if (!here && tab.path) return push({ path: tab.path, query })
  }

  const open = (tab: Tab) => (Number(tab.is_vip) === 2 ? asVip(record.vip, () => go(tab)) : go(tab))

  return { tabs, active, open }
}
