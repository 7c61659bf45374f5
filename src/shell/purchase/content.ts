import type { RoutePath } from '@/core/navigation/routes'

/** The editions by their screens. */
export type Side = 'mn' | 'zh' | 'child'

/** The screens of one thing. */
export type Screen = { mn: RoutePath, zh: RoutePath, child?: RoutePath }

/** Where things that can be bought are read, heard and seen. */
export const content = {
  home: { mn: '/', zh: '/zh' },
  orders: { mn: '/myOrder', zh: '/myOrderZh', child: '/myOrderChild' },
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
  paper: { mn: '/paperDetails', zh: '/paperDetailsZh' },
  newspaper: { mn: '/NewspapersInfor', zh: '/NewspapersInforZh' },
} satisfies Record<string, Screen>

/** After a payment the children's edition uses the Chinese screen where it has none of its own. */
export const screenOf = (screen: Screen, side: Side | null) => (side ? screen[side] ?? screen.zh : '/')
