import type { Lang } from '@/core/store/types'

/** Which buttons a title bar has on which screens. */
export interface HeaderRecord {
  lang: Lang
  home: string
  /** The tab pages: nothing to go back to. */
  withoutBack: string[]
  /** A tab page only once the application is released. */
  listening: string
  scan: string[]
  shop: string
  cart: string
  goods: string
  filter: string[]
  albums: string
  activities: string
  newActivity: string
  feedbackForm: string
  feedbacks: string
}

export const headers: Record<Lang, HeaderRecord> = {
  mn: {
    lang: 'mn',
    home: '/',
    withoutBack: ['/Books', '/personal', '/', '/ClassicalList', '/ShoppingMall', '/AlbumMn', '/BookElectron'],
    listening: '/BSound',
    scan: ['/Books'],
    shop: '/ShoppingMall',
    cart: '/ShoppingCart',
    goods: '/goodsIndex',
    filter: ['/BookLisGongGong', '/ShoppingMall', '/AuthorListNew', '/Books', '/BookMedList', '/BookElectron', '/BookSideView'],
    albums: '/AlbumMn',
    activities: '/readbookactivity',
    newActivity: '/readbookactivityCreate',
    feedbackForm: '/FeedBackOperation',
    feedbacks: '/FeedBack',
  },
  zh: {
    lang: 'zh',
    home: '/zh',
    withoutBack: ['/zh', '/zhBookList', '/zhPersonal', '/zhClassicalList', '/ShoppingMallZh', '/AlbumZh', '/zhBookElectron'],
    listening: '/BSound_zh',
    scan: ['/zhBookList'],
    shop: '/ShoppingMallZh',
    cart: '/ShoppingCartZh',
    goods: '/goodsIndexZh',
    filter: ['/zhBookLisGongGong', '/ShoppingMallZh', '/zhBookList', '/zhBookElectron', '/zhBookSideView'],
    albums: '/AlbumZh',
    activities: '/readbookactivityZh',
    newActivity: '/readbookactivityCreateZh',
    feedbackForm: '/zhFeedBackOperation',
    feedbacks: '/zhFeedBack',
  },
}
