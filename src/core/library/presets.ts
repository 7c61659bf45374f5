import copyrightH from '@/assets/copyright-zh.svg'
import copyrightM from '@/assets/copyright-mn.svg'
import headerimg from '@/assets/header-mn.svg'
import headerimgH from '@/assets/header-zh.svg'
import introductionH from '@/assets/introduction-zh.svg'
import introductionM from '@/assets/introduction-mn.svg'
import { settings } from '@/settings'

export interface PresetEntry {
  path: string
  /** Icon-font class. */
  Src: string
  title: string
  id?: number
}

export interface Preset {
  number: string
  name: string
  name_mn: string
  myLists: PresetEntry[]
  myListsZh: PresetEntry[]
  introductionM: string
  introductionH: string
  copyrightM: string
  copyrightH: string
  headerimg: string
  headerimgH: string
}

/** What a build shows of its own library, by library number. */
export const $newsdata: Preset[] = [
  {
    number: settings.libraryNumber,
    name: 'Velmora文化艺术',
    name_mn: 'Velmora ᠰᠣᠶᠣᠯ ᠤᠷᠠᠯᠢᠭ',
    myLists: [
      { path: '/CollectRecord', Src: 'iconshoucangshu', id: 1, title: 'ᠬᠠᠳᠠᠭᠠᠯᠠᠭᠰᠠᠨ ᠲᠡᠮᠳᠡᠭᠯᠡᠯ' },
      { path: '/ReadedRecord', Src: 'iconyuedushu', id: 2, title: 'ᠤᠩᠰᠢᠭᠰᠠᠨ ᠲᠡᠮᠳᠡᠭᠯᠡᠯ' },
      { path: '/Browse', Src: 'iconliulanjilusel', id: 5, title: 'ᠦᠵᠡᠭᠰᠡᠨ ᠲᠡᠮᠳᠡᠭᠯᠡᠯ' },
      { path: '/borrowing', Src: 'iconbook-information-i-borrow', id: 6, title: 'ᠵᠢᠭᠡᠯᠡᠵᠦ ᠪᠠᠶᠢᠭ\u180Eᠠ ᠲᠡᠮᠳᠡᠭᠯᠡᠯ' },
      { path: '/reservation', Src: 'iconyuyuetixing', id: 7, title: 'ᠪᠣᠯᠵᠣᠭᠰᠠᠨ ᠲᠡᠮᠳᠡᠭᠯᠡᠯ' },
      { path: '/borrowdata', Src: 'iconfile-management-borrowed-record', id: 8, title: 'ᠵᠢᠭᠡᠯᠡᠭᠰᠡᠨ ᠲᠡᠮᠳᠡᠭᠯᠡᠯ' },
      { path: '/ShoppingCart', Src: 'icongouwuchekong', id: 10, title: 'ᠰᠠᠭᠰᠤ' },
      { path: '/myOrder', Src: 'icongerenzhongxinwodedingdan', id: 9, title: 'ᠵᠠᠬᠢᠶᠠᠯᠠᠭ\u180Eᠠ\u202Fᠶᠢᠨ ᠬᠠᠮᠢᠶᠠᠷᠤᠯᠲᠠ' },
      { path: '/AddressList', Src: 'icondizhi', id: 11, title: 'ᠬᠠᠶ\u180Bᠢᠭ\u202Fᠦᠨ ᠬᠠᠮᠢᠶᠠᠷᠤᠯᠲᠠ' },
      { path: '/Drafts', Src: 'iconhuatong', id: 12, title: 'ᠤᠶᠠᠩᠭᠠᠯᠠᠭᠰᠠᠨ ᠪᠦᠲᠦᠭᠡᠯ' },
      { path: '/Published', Src: 'iconyinleduwu', id: 13, title: 'ᠤᠶᠠᠩᠭᠠᠯᠠᠵᠤ ᠨᠡᠶᠢᠲᠡᠯᠡᠭᠰᠡᠨ ᠪᠦᠲᠦᠭᠡᠯ' },
      { path: '/aboutme', Src: 'icondanwei', id: 14, title: 'ᠮᠢᠨᠦ ᠲᠤᠬᠠᠢ' },
      { path: '/vip', Src: 'iconVIP1', id: 15, title: 'ᠭᠡᠰᠢᠭᠦᠨ\u202Fᠦ ᠲᠥᠪ' },
    ],
    myListsZh: [
      { path: '/CollectRecordzh', Src: 'iconshoucangshu', title: ' 收藏记录' },
      { path: '/ReadedRecordzh', Src: 'iconyuedushu', title: '阅读记录' },
      { path: '/zhBrowse', Src: 'iconliulanjilusel', title: '浏览记录' },
      { path: '/borrowingzh', Src: 'iconbook-information-i-borrow', title: '在借记录' },
      { path: '/reservationzh', Src: 'iconyuyuetixing', title: '预约记录' },
      { path: '/borrowdatazh', Src: 'iconfile-management-borrowed-record', title: '借阅记录' },
      { path: '/ShoppingCartZh', Src: 'icongouwuchekong', title: '购物车' },
      { path: '/myOrderZh', Src: 'iconfile-management-borrowed-record', title: '订单管理' },
      { path: '/AddressList', Src: 'icondizhi', title: '地址管理' },
      { path: '/Drafts_zh', Src: 'iconhuatong', title: '朗诵作品' },
      { path: '/Published_zh', Src: 'iconyinleduwu', title: '朗诵发布的作品' },
      { path: '/aboutmezh', Src: 'icondanwei', title: '我的信息' },
      { path: '/vipZh', Src: 'iconVIP1', title: '会员中心' },
    ],
    introductionM,
    introductionH,
    copyrightM,
    copyrightH,
    headerimg,
    headerimgH,
  },
]

const own = $newsdata.find(({ number }) => number === settings.libraryNumber)
if (!own) throw new Error(`No preset for the library ${settings.libraryNumber}`)

/** The row of this build, whatever library the device is bound to. */
export const preset: Preset = own
