import { store } from '../store'
import type { Edition } from '../store/types'
import type { RoutePath } from './routes'

/** The screens of one thing. */
export type Thing = { mn: RoutePath, zh: RoutePath, child?: RoutePath }

/** Each thing and its screen in every edition. */
export const things = {
  home: { mn: '/', zh: '/zh', child: '/child' },
  orders: { mn: '/myOrder', zh: '/myOrderZh', child: '/myOrderChild' },
  order: { mn: '/OrderDetails', zh: '/OrderDetailsZh', child: '/OrderDetailsChild' },
  membership: { mn: '/vip', zh: '/vipZh', child: '/vipChild' },
  member: { mn: '/personal', zh: '/zhPersonal', child: '/Personal_child' },
  book: { mn: '/BookInfo', zh: '/zhBookInfo', child: '/PictureBooksDetails' },
  reader: { mn: '/LiteratureContent', zh: '/LiteratureContentZh' },
  goods: { mn: '/goodsDetails', zh: '/goodsDetailsZh' },
  video: { mn: '/BookTopicsDetails', zh: '/BookTopicsDetailsZh', child: '/VideoCardDetails' },
  videoTopic: { mn: '/BookTopics', zh: '/BookTopicsZh' },
  audioBook: { mn: '/AudioReadDetails', zh: '/AudioReadDetailsZh' },
  audioTopic: { mn: '/AudioRead', zh: '/AudioReadZh' },
  song: { mn: '/ListenFolkSong', zh: '/ListenFolkSongZh', child: '/AudioCardDetails' },
  recitation: { mn: '/Audition', zh: '/Audition_zh' },
  drafts: { mn: '/Drafts', zh: '/Drafts_zh' },
  published: { mn: '/Published', zh: '/Published_zh' },
  album: { mn: '/albumDetailsMn', zh: '/albumDetailsZh' },
  paintings: { mn: '/painting', zh: '/zhpainting', child: '/ImagePainting' },
  periodical: { mn: '/MagazineInfo', zh: '/zhPeriodicalInfo' },
  periodicalEntry: { mn: '/PaperInfo', zh: '/zhMagazineInfo' },
  sublevel: { mn: '/Sublevel', zh: '/zhSublevel', child: '/SublevelChild' },
  document: { mn: '/PdfView', zh: '/zhPdfView', child: '/PdfViewChild' },
  cart: { mn: '/ShoppingCart', zh: '/ShoppingCartZh' },
  goodsList: { mn: '/goodsIndex', zh: '/goodsIndexZh' },
  bookShop: { mn: '/ShoppingMall', zh: '/ShoppingMallZh' },
  audioBooks: { mn: '/BSound', zh: '/BSound_zh' },
  albums: { mn: '/AlbumMn', zh: '/AlbumZh' },
  activities: { mn: '/readbookactivity', zh: '/readbookactivityZh' },
  newActivity: { mn: '/readbookactivityCreate', zh: '/readbookactivityCreateZh' },
  feedbackForm: { mn: '/FeedBackOperation', zh: '/zhFeedBackOperation' },
  feedbacks: { mn: '/FeedBack', zh: '/zhFeedBack' },
  paper: { mn: '/paperDetails', zh: '/paperDetailsZh' },
  newspaper: { mn: '/NewspapersInfor', zh: '/NewspapersInforZh' },
  person: { mn: '/AuthorDetailz', zh: '/zhAuthorDetail' },
  question: { mn: '/questionDetails', zh: '/questionDetailsZh' },
  drug: { mn: '/drugDetails', zh: '/drugDetailsZh' },
  news: { mn: '/mtidingsdetail', zh: '/ztidingsdetail' },
  newReflection: { mn: '/New_comments', zh: '/New_commentsZh' },
  books: { mn: '/Books', zh: '/zhBookList' },
  foundBooks: { mn: '/BookLisGongGong', zh: '/zhBookLisGongGong' },
  aboutMe: { mn: '/aboutme', zh: '/aboutmezh', child: '/aboutmechild' },
  interests: { mn: '/CompletePersonalInfoMn', zh: '/CompletePersonalInfoZh', child: '/CompletePersonalInfoCld' },
} satisfies Record<string, Thing>

export const isScreenOf = (thing: Thing, path: string) => Object.values<string>(thing).includes(path)
export const isHome = (path: string) => isScreenOf(things.home, path)

/** The edition that the reader has chosen. */
export const editionNow = (): Edition => (store.lang === 'zh' && store.mode_version === 'cld' ? 'child' : store.lang)

/** Where the children's edition has no screen of its own, it uses the Chinese one. */
export const screenOf = (thing: Thing, edition = editionNow()): RoutePath => thing[edition] ?? thing.zh
