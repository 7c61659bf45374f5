import type { Bilingual, Edition } from '../store/types'

/** What a screen is. Who wants to know asks here, and keeps no list of paths. */
interface Marks {
  /** Which member of the query names the item that it shows. */
  item?: string
  /** Open to guests as well, or to members alone even while the application is in review. */
  entry?: 'guest' | 'member'
  /** Opened from inside alone, never by a link: it trusts what its query says. */
  inside?: boolean
  /** Shows a text or a document of the screen before it, which stays what is shared. */
  reader?: boolean
  /** Its visits are counted by the requests for its files. */
  silent?: boolean
  /** With the tab bar below it: there is nothing to go back to. */
  tabs?: boolean
  /** With a title bar of its own, or none. */
  bare?: boolean
  /** Reaches under the phone's lower edge. */
  edgeless?: boolean
  /** Space that it leaves free at the bottom. */
  foot?: string
  /** Its query changes within one instance; elsewhere each address has its own. */
  reused?: boolean
  /** Its title bar opens the search of books, and the scanner. */
  filter?: boolean
  scan?: boolean
}

export interface ScreenMeta extends Marks {
  /** What the Chinese and the children's title bar show. */
  title: string
  /** What the records of visits and searches call the screen. */
  mark: string
  /** Content category, known to the back-end. */
  type: number
}

declare module 'vue-router' {
  interface RouteMeta extends Partial<ScreenMeta> {
    title?: string
    /** Nobody could say what a shared address shows; what the back-end said instead. */
    refusal?: string | Bilingual
  }
}

type Row<Path = string> = readonly [path: Path, type: number, mark: string, title?: string, marks?: Marks]

/**
 * The screens of each edition; those of `top` stand outside the layouts. The home comes first.
 * Menus and shared links of the back-end open them by their paths, also those that nothing here names.
 */
const table = {
  mn: [
    ['/', 0, '首页', '', { entry: 'guest', tabs: true, reused: true }],
    ['/ClassicalList', 0, 'Velmora ᠡᠬᠢ ᠰᠤᠷᠪᠤᠯᠵᠢ', '资源库', { entry: 'member', tabs: true }],
    ['/Sublevel', 0, 'Velmora ᠡᠬᠢ ᠰᠤᠷᠪᠤᠯᠵᠢ', '资源库', { entry: 'member', inside: true }],
    ['/personal', 0, 'ᠬᠤᠪᠢ\u202Fᠶᠢᠨ ᠲᠥᠪ', '个人中心', { entry: 'member', tabs: true }],
    ['/CollectRecord', 0, '收藏记录', '收藏记录'],
    ['/ReadedRecord', 0, '阅读记录', '阅读记录'],
    ['/Browse', 0, '浏览记录', '浏览记录'],
    ['/aboutme', 0, 'ᠮᠢᠨᠦ ᠲᠤᠬᠠᠢ', '我的信息'],
    ['/borrowing', 0, '在借记录'],
    ['/reservation', 0, '预约记录'],
    ['/borrowdata', 0, '借阅记录'],
    ['/Site', 0, 'ᠲᠣᠬᠢᠷᠠᠭᠤᠯᠤᠯᠲᠠ', ' 设置'],
    ['/CaringModeMn', 0, '关怀模式'],
    ['/introductionM', 0, 'ᠲᠠᠨᠢᠯᠴᠠᠭᠤᠯᠭ\u180Eᠠ', '蒙语馆藏简介'],
    ['/painting', 0, 'ᠵᠢᠷᠤᠭ', '画', { bare: true, reused: true }],
    ['/KnowledgeCompetition', 0, 'ᠮᠡᠳᠡᠯᠭᠡ\u202Fᠶᠢᠨ ᠤᠷᠤᠯᠳᠤᠭᠠᠨ', '知识竞赛', { bare: true, edgeless: true }],
    ['/Answer', 0, 'ᠰᠡᠳᠦᠪ ᠬᠠᠷᠢᠭᠤᠯᠬᠤ', '答题', { inside: true, edgeless: true }],
    ['/Result', 0, 'ᠰᠡᠳᠦᠪ ᠬᠠᠷᠢᠭᠤᠯᠲᠠ ᠦᠵᠡᠬᠦ', '查看答案', { edgeless: true }],
    ['/RankingList', 0, 'ᠤᠷᠤᠯᠳᠤᠭᠠᠨ\u202Fᠤ ᠳ\u180Bᠤᠭᠠᠷ', '排行榜', { bare: true, edgeless: true }],
    ['/vip', 0, 'ᠭᠡᠰᠢᠭᠦᠨ\u202Fᠦ ᠲᠥᠪ', '会员中心', { reused: true }],
    ['/radistationMn', 0, '广播电台'],
    ['/FeedBack', 0, '反馈历史'],
    ['/FeedBackOperation', 0, '我要反馈-提交'],
    ['/RealNameMn', 0, '实名认证'],
    ['/CompletePersonalInfoMn', 0, '完善个人信息', '', { entry: 'guest' }],
    ['/IntTranslationMn', 0, 'ᠣᠶᠣᠨ ᠣᠷᠴᠢᠭᠤᠯᠭ\u180Eᠠ', '智能翻译'],
    ['/FullTextSearchMn', 0, '全文检索', '全文检索'],
    ['/FullTextListMn', 0, '全文检索列表', '全文检索列表'],
    ['/Books', 1, 'ᠨᠣᠮ', '书籍', { tabs: true, filter: true, scan: true }],
    ['/BookLisGongGong', 1, 'ᠨᠣᠮ', '书籍', { filter: true }],
    ['/BookInfo', 1, '书籍详情页', '', { item: 'id', entry: 'member' }],
    ['/Collected', 1, 'ᠬᠠᠳᠠᠭᠠᠯᠠᠭᠰᠠᠨ ᠨᠣᠮ', '收藏的书籍'],
    ['/Readed', 1, 'ᠤᠩᠰᠢᠭᠰᠠᠨ ᠨᠣᠮ', '读过的书籍'],
    ['/New_comments', 1, '发布读后感', '', { entry: 'member' }],
    ['/Party_index', 1, 'ᠨᠠᠮ ᠪᠠᠶᠢᠭᠤᠯᠤᠭᠳᠠᠭᠰᠠᠨ ᠪᠠᠶᠠᠷ 100 ᠵᠢᠯ', '建党100周年'],
    ['/BSound', 1, 'ᠳᠠᠭᠤᠲᠤ ᠨᠣᠮ', '有声书', { tabs: true }],
    ['/ShoppingMall', 1, 'Velmora ᠨᠣᠮ ᠪᠢᠴᠢᠭ ᠡᠬᠢ ᠰᠤᠷᠪᠤᠯᠵᠢ', '书店', { tabs: true, filter: true }],
    ['/BookMedList', 1, 'ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ\u202Fᠶᠢᠨ ᠨᠣᠮ', '蒙医书籍', { filter: true }],
    ['/BookElectron', 1, 'ᠴᠠᠬᠢᠮ ᠨᠣᠮ', '电子书', { tabs: true, filter: true }],
    ['/BookSideView', 1, 'ᠨᠣᠮ', '书籍', { filter: true }],
    ['/newslist', 2, 'ᠰᠡᠳᠬᠦᠯ', '杂志', { bare: true }],
    ['/newsListSideView', 2, 'ᠰᠡᠳᠬᠦᠯ', '杂志', { bare: true }],
    ['/PeriodicalList', 2, '期刊列表', '', { item: 'id', bare: true }],
    ['/MagazineInfo', 2, '期刊详情', '', { item: 'id', entry: 'member' }],
    ['/Collected_Periodical', 2, 'ᠬᠠᠳᠠᠭᠠᠯᠠᠭᠰᠠᠨ ᠰᠡᠳᠬᠦᠯ', '收藏的期刊'],
    ['/Readed_Periodical', 2, 'ᠤᠩᠰᠢᠭᠰᠠᠨ ᠰᠡᠳᠬᠦᠯ', '读过的期刊'],
    ['/Slogan', 4, 'ᠤᠬᠠᠭᠤᠯᠭ\u180Eᠠ\u202Fᠶᠢᠨ ᠤᠷᠢᠶ\u180Eᠠ', '宣传语', { item: 'id' }],
    ['/Slogan_list', 4, ':ᠤᠬᠠᠭᠤᠯᠭ\u180Eᠠ\u202Fᠶᠢᠨ ᠤᠷᠢᠶ\u180Eᠠ', '宣传语列表'],
    ['/Character', 5, 'ᠨᠡᠷᠡᠲᠦ ᠬᠥᠮᠦᠰ', '人物列表', { item: 'id' }],
    ['/InforCharacter', 5, 'ᠨᠡᠷᠡᠲᠦ ᠬᠥᠮᠦᠰ', '人物列表详情', { item: 'id' }],
    ['/GloriousMoment', 6, 'ᠢᠷᠠᠭᠤ ᠠᠯᠳᠠᠷᠲᠤ ᠣᠨ ᠰᠠᠷ\u180Eᠠ', '光辉时刻（金句）', { item: 'id' }],
    ['/GloriousMoment_list', 6, 'ᠢᠷᠠᠭᠤ ᠠᠯᠳᠠᠷᠲᠤ ᠣᠨ ᠰᠠᠷ\u180Eᠠ', '光辉时刻列表', { item: 'id' }],
    ['/GloriousYears', 7, 'ᠭᠡᠷᠡᠯ ᠰᠠᠴᠤᠷᠠᠩᠭᠤᠢ ᠥᠩᠭᠡᠷᠡᠯᠲᠡ', '光辉岁月（历史）'],
    ['/InforGloriousYears', 7, '光辉岁月列表详情', '', { item: 'id' }],
    ['/AuthorDetailz', 9, '人物详情', '', { item: 'id' }],
    ['/AuthorListNew', 9, 'ᠵᠣᠬᠢᠶᠠᠯᠴᠢ', '蒙语作者列表', { reused: true, filter: true }],
    ['/doctorList', 9, 'ᠡᠮᠴᠢ', '医生列表'],
    ['/doctorDetails', 9, 'ᠡᠮᠴᠢ', '医生详情', { item: 'id' }],
    ['/specialistindex', 9, '评委列表'],
    ['/librarylistmn', 10, 'ᠨᠣᠮ\u202Fᠤᠨ ᠰᠠᠩ', '全国图书馆'],
    ['/Materialclassification', 11, 'ᠳᠠᠭᠤᠲᠤ ᠡᠬᠢ ᠰᠤᠷᠪᠤᠯᠵᠢ', '有声读物'],
    ['/sourceMaterial', 11, 'Velmora ᠳᠠᠭᠤᠲᠤ ᠡᠬᠢ ᠰᠤᠷᠪᠤᠯᠵᠢ', '素材列表'],
    ['/Sound', 11, 'ᠤᠩᠰᠢᠬᠤ', '朗诵', { item: 'id', entry: 'member' }],
    ['/Audition', 11, 'ᠪᠤᠰᠤᠳ\u202Fᠤᠨ ᠪᠦᠲᠦᠭᠡᠯ\u202Fᠢ ᠰᠣᠨᠢᠷᠬᠠᠬᠤ', '试听'],
    ['/Drafts', 11, '朗诵作品', '草稿箱'],
    ['/Published', 11, 'ᠨᠢᠭᠡᠨᠲᠡ ᠨᠡᠶᠢᠲᠡᠯᠡᠭᠰᠡᠨ ᠪᠦᠲᠦᠭᠡᠯ', '朗诵发布的作品'],
    ['/PaperInfo', 12, '期刊目录详情页', '', { item: 'directory_id' }],
    ['/Catalogue', 12, 'ᠭᠠᠷᠴᠠᠭ\u202Fᠤᠨ ᠬᠥᠮᠥᠷᠭᠡ', '目录数据库'],
    ['/paperList', 12, 'ᠥᠭᠦᠯᠡᠯ', '论文列表'],
    ['/paperDetails', 12, 'ᠥᠭᠦᠯᠡᠯ', '论文详情', { item: 'id' }],
    ['/proverb', 13, 'ᠵᠦᠢᠷ ᠰᠡᠴᠡᠨ ᠦᠭᠡ\u202Fᠶᠢᠨ ᠬᠥᠮᠥᠷᠭᠡ', '谚语'],
    ['/riddle', 13, 'ᠣᠨᠢᠰᠤᠭ\u180Eᠠ\u202Fᠶᠢᠨ ᠬᠥᠮᠥᠷᠭᠡ', '谜语'],
    ['/couplet', 13, 'ᠬᠣᠣᠰ ᠤᠶᠠᠩᠭ\u180Eᠠ\u202Fᠶᠢᠨ ᠬᠥᠮᠥᠷᠭᠡ', '对联'],
    ['/classIndex', 17, 'ᠰᠣᠨᠢᠨ', '报刊'],
    ['/NewspapersList', 17, 'ᠰᠣᠨᠢᠨ', '报刊列表', { item: 'id' }],
    ['/FolkSong', 18, 'ᠠᠷᠠᠳ\u202Fᠤᠨ ᠳᠠᠭᠤᠤ', '民歌'],
    ['/ListenFolkSong', 18, '歌曲详情', '', { item: 'id' }],
    ['/Uliger', 18, 'ᠦᠯᠢᠭᠡᠷ', '乌力格尔'],
    ['/ComposeSongs', 18, 'ᠵᠣᠬᠢᠶᠠᠮᠠᠯ ᠳᠠᠭᠤᠤ', '原创歌曲'],
    ['/questionBank', 20, 'ᠮᠡᠳᠡᠯᠭᠡ\u202Fᠶᠢᠨ ᠬᠥᠮᠥᠷᠭᠡ', '知识库'],
    ['/questionDetails', 20, 'ᠮᠡᠳᠡᠯᠭᠡ\u202Fᠶᠢᠨ ᠬᠥᠮᠥᠷᠭᠡ', '知识库详情', { item: 'stem_id' }],
    ['/FolkMusic', 23, 'ᠠᠷᠠᠳ\u202Fᠤᠨ ᠬᠥᠭᠵᠢᠮ', '民乐', { bare: true }],
    ['/FolkIntroduction', 23, '民乐', '民乐介绍', { item: 'id' }],
    ['/hospitalList', 26, 'ᠡᠮᠨᠡᠯᠭᠡ', '医院列表'],
    ['/hospitalDetails', 26, 'ᠡᠮᠨᠡᠯᠭᠡ', '医院详情', { item: 'hospital_id' }],
    ['/keshiList', 27, 'ᠰᠠᠯᠪᠤᠷᠢ', '科室列表'],
    ['/KeshiDetails', 27, 'ᠰᠠᠯᠪᠤᠷᠢ', '科室详情', { item: 'keshi_id' }],
    ['/drugList', 28, 'ᠡᠮ', '药列表'],
    ['/drugDetails', 28, 'ᠡᠮ', '药详情', { item: 'id' }],
    ['/prescriptionList', 29, 'ᠵᠣᠷ', '方剂列表'],
    ['/prescriptionDetails', 29, 'ᠵᠣᠷ', '方剂详情', { item: 'id' }],
    ['/DiseaseBankList', 30, 'ᠡᠪᠡᠳᠴᠢᠨ', '病库列表'],
    ['/DiseaseBankDetail', 30, 'ᠡᠪᠡᠳᠴᠢᠨ', '病库详情', { item: 'id' }],
    ['/SymptomLibraryList', 31, 'ᠡᠪᠡᠳᠴᠢᠨ\u202Fᠦ ᠢᠯᠡᠷᠡᠯ', '症状列表'],
    ['/SymptomLibraryDetails', 31, 'ᠡᠪᠡᠳᠴᠢᠨ\u202Fᠦ ᠢᠯᠡᠷᠡᠯ', '症状列表', { item: 'id' }],
    ['/TreatmentList', 32, 'ᠵᠠᠰᠠᠯ', '治疗列表'],
    ['/TreatmentDetails', 32, 'ᠵᠠᠰᠠᠯ', '治疗详情', { item: 'id' }],
    ['/PdfView', 34, '查看pdf', '', { inside: true, reader: true, silent: true, bare: true }],
    ['/NewspapersInfor', 35, '报刊详情', '', { item: 'id' }],
    ['/ShoppingCart', 37, 'ᠰᠠᠭᠰᠤ', '购物车', { entry: 'member', bare: true, reused: true }],
    ['/myOrder', 38, '订单管理', '', { bare: true, reused: true }],
    ['/myNumberOrder', 38, 'ᠲᠣᠭᠠᠨ ᠵᠠᠬᠢᠶᠠᠯᠠᠭ\u180Eᠠ', '数字订单', { bare: true }],
    ['/OrderDetails', 38, '订单详情', '', { item: 'id' }],
    ['/AddressList', 39, '地址管理', '地址管理'],
    ['/audiolist', 40, '音频', '音频'],
    ['/BookTopics', 40, 'ᠳᠦᠷᠰᠦ ᠪᠢᠴᠢᠯᠭᠡ\u202Fᠶᠢᠨ ᠬᠥᠮᠥᠷᠭᠡ', '影像数据库', { bare: true, reused: true }],
    ['/SecondList', 40, 'ᠳᠦᠷᠰᠦ ᠪᠢᠴᠢᠯᠭᠡ\u202Fᠶᠢᠨ ᠬᠥᠮᠥᠷᠭᠡ', '影像数据库', { bare: true, reused: true }],
    ['/BookTopicsDetails', 40, '音视频详情', '', { item: 'id' }],
    ['/AudioRead', 41, 'Velmora ᠰᠣᠨᠣᠰᠳᠠᠭ ᠨᠣᠮ', 'Velmora听书'],
    ['/AudioReadDetails', 41, 'Velmora听书详情', '', { item: 'videos_id' }],
    ['/readbookactivity', 43, 'ᠬᠥᠳᠡᠯᠭᠡᠭᠡᠨ', '阅读活动'],
    ['/readbookactivityDetails', 43, '阅读活动详情', '', { item: 'id' }],
    ['/readbookactivityCreate', 43, '创建活动'],
    ['/goodsIndex', 45, 'Velmora商城'],
    ['/goodsDetails', 45, 'Velmora商城详情', '', { item: 'product_id' }],
    ['/articleindex', 46, '作文列表'],
    ['/articledeailmn', 46, '作文详情', '', { item: 'id' }],
    ['/eventindex', 46, '赛事简介'],
    ['/mtidingsdetail', 47, 'ᠰᠢᠨᠡ ᠬᠥᠳᠡᠯᠦᠯ', '新闻/文章详情'],
    ['/mtidingslist', 47, 'ᠰᠢᠨᠡ ᠬᠥᠳᠡᠯᠦᠯ', '新闻/文章'],
    ['/keywordIndex', 47, '关键词'],
    ['/relatedContent', 47, '关键词(相关内容)'],
    ['/oldeventindex', 49, '往期赛事'],
    ['/oldeventcatalog', 49, '往期赛事目录', '', { item: 'match_id' }],
    ['/AlbumMn', 61, 'ᠳᠠᠭᠤ ᠳᠦᠷᠰᠦ\u202Fᠶᠢᠨ ᠬᠥᠮᠥᠷᠭᠡ', '音像库', { tabs: true }],
    ['/albumDetailsMn', 61, '音像库详情', '', { item: 'id' }],
    ['/translate', 64, 'ᠬᠢᠲᠠᠳ ᠮᠣᠩᠭᠣᠯ ᠣᠷᠴᠢᠭᠤᠯᠭ\u180Eᠠ\u202Fᠶᠢᠨ ᠬᠥᠮᠥᠷᠭᠡ', '翻译'],
    ['/LiteratureContent', 69, '文献阅读页面', '文献阅读页面', { item: 'content_id', reader: true }],
  ],
  zh: [
    ['/zh', 0, '中文首页', '中文首页', { entry: 'guest', tabs: true, reused: true }],
    ['/zhClassicalList', 0, '资源库', '资源数据库', { entry: 'member', tabs: true }],
    ['/zhSublevel', 0, '资源库', '', { entry: 'member', inside: true }],
    ['/zhPersonal', 0, '个人中心', '个人中心', { entry: 'member', tabs: true }],
    ['/CollectRecordzh', 0, '收藏记录'],
    ['/ReadedRecordzh', 0, '阅读记录'],
    ['/zhBrowse', 0, '浏览记录'],
    ['/aboutmezh', 0, '我的信息'],
    ['/borrowingzh', 0, '在借记录'],
    ['/reservationzh', 0, '预约记录'],
    ['/borrowdatazh', 0, '借阅记录'],
    ['/zhSite', 0, '设置'],
    ['/CaringModeZh', 0, '关怀模式'],
    ['/introductionZ', 0, '简介'],
    ['/zhpainting', 63, '画', '', { bare: true, reused: true }],
    ['/KnowledgeCompetitionZh', 0, '知识竞赛', '', { bare: true }],
    ['/AnswerZh', 0, '答题', '', { inside: true }],
    ['/ResultZh', 0, '查看答案'],
    ['/RankingListZh', 0, '排行榜', '', { bare: true }],
    ['/vipZh', 0, '会员中心', '', { reused: true }],
    ['/radistationZh', 0, '广播电台'],
    ['/zhFeedBack', 0, '我的反馈'],
    ['/zhFeedBackOperation', 0, '我的反馈-提交'],
    ['/RealNameZh', 0, '实名认证'],
    ['/CompletePersonalInfoZh', 0, '完善个人信息', '', { entry: 'guest' }],
    ['/IntTranslationZh', 0, '智能翻译'],
    ['/privacy', 0, '服务协议/隐私政策', '', { foot: '4.6rem' }],
    ['/h5Iframe', 0, 'h5页面查看', '', { inside: true, reader: true }],
    ['/zhBookList', 1, '书籍', '书籍文献', { tabs: true, filter: true, scan: true }],
    ['/zhBookLisGongGong', 1, '书籍', '', { filter: true }],
    ['/zhBookInfo', 1, '书籍详情页', '', { item: 'id', entry: 'member', edgeless: false }],
    ['/Collectedzh', 1, '收藏的书籍'],
    ['/Readedzh', 1, '读过的书籍'],
    ['/New_commentsZh', 1, '发布读后感', '', { entry: 'member' }],
    ['/Party_index_zh', 1, '建党100周年'],
    ['/BSound_zh', 1, '有声书', '有声书', { tabs: true }],
    ['/ShoppingMallZh', 1, '互联网书店', '', { tabs: true, filter: true }],
    ['/BookMedListZh', 1, '蒙医书籍', '', { filter: true }],
    ['/zhBookElectron', 1, '电子书', '', { tabs: true, filter: true }],
    ['/zhBookSideView', 1, '书籍', '', { filter: true }],
    ['/zhMagazineList', 2, '杂志', '', { bare: true }],
    ['/zhMagazineSideView', 2, '杂志', '', { bare: true }],
    ['/zhPeriodicalList', 2, '期刊列表', '', { item: 'id', bare: true }],
    ['/zhPeriodicalInfo', 2, '期刊详情', '', { item: 'id', entry: 'member' }],
    ['/Collected_Periodicalzh', 2, '收藏的期刊'],
    ['/Readed_Periodicalzh', 2, '读过的期刊'],
    ['/Slogan_zh', 4, '宣传语', '', { item: 'id' }],
    ['/Slogan_zh_list', 4, '宣传语列表'],
    ['/Character_zh', 5, '人物列表'],
    ['/InforCharacter_zh', 5, '人物详情', '', { item: 'id' }],
    ['/GloriousMoment_zh', 6, '光辉时刻', '', { item: 'id' }],
    ['/GloriousMoment_list_zh', 6, '光辉时刻列表'],
    ['/GloriousYears_zh', 7, '光辉岁月'],
    ['/InforGloriousYears_zh', 7, '光辉岁月', '', { item: 'id' }],
    ['/zhAuthorDetail', 9, '人物详情', '', { item: 'id' }],
    ['/zhAuthorListNew', 9, '作者', '', { reused: true }],
    ['/doctorListZh', 9, '医生列表'],
    ['/doctorDetailsZh', 9, '医生详情', '', { item: 'id' }],
    ['/specialistindexZh', 9, '评委列表'],
    ['/librarylist', 10, 'ᠨᠣᠮ\u202Fᠤᠨ ᠰᠠᠩ', '全国图书馆'],
    ['/MaterialClassification_zh', 11, '有声资源'],
    ['/sourceMaterial_zh', 11, '素材'],
    ['/Sound_zh', 11, '朗诵', '', { item: 'id', entry: 'member' }],
    ['/Audition_zh', 11, '试听'],
    ['/Drafts_zh', 11, '朗诵作品'],
    ['/Published_zh', 11, '朗诵发布的作品'],
    ['/zhMagazineInfo', 12, '期刊目录详情', '', { item: 'directory_id' }],
    ['/CatalogueZh', 12, '目录数据库'],
    ['/paperListZh', 12, '论文列表'],
    ['/paperDetailsZh', 12, '论文详情', '', { item: 'id' }],
    ['/proverbZh', 13, '谚语数据库'],
    ['/riddleZh', 13, '谜语数据库'],
    ['/coupletZh', 13, '对联数据库'],
    ['/classIndexZh', 17, '报刊'],
    ['/NewspapersListZh', 17, '报刊列表', '', { item: 'id' }],
    ['/FolkSongZh', 18, '民歌数据库'],
    ['/ListenFolkSongZh', 18, '歌曲详情', '', { item: 'id' }],
    ['/UligerZh', 18, '乌力格尔'],
    ['/ComposeSongsZh', 18, '原创歌曲'],
    ['/questionBankZh', 20, '知识数据库'],
    ['/questionDetailsZh', 20, '知识库详情', '', { item: 'stem_id' }],
    ['/FolkMusicZh', 23, '民乐数据库'],
    ['/FolkIntroductionZh', 23, '民乐介绍', '', { item: 'id' }],
    ['/hospitalListZh', 26, '医院列表'],
    ['/hospitalDetailsZh', 26, '医院详情', '', { item: 'hospital_id' }],
    ['/keshiListZh', 27, '科室列表'],
    ['/KeshiDetailsZh', 27, '科室详情', '', { item: 'keshi_id' }],
    ['/drugListZh', 28, '药列表'],
    ['/drugDetailsZh', 28, '药详情', '', { item: 'id' }],
    ['/prescriptionListZh', 29, '方剂列表'],
    ['/prescriptionDetailsZh', 29, '方剂详情', '', { item: 'id' }],
    ['/DiseaseBankListZh', 30, '病库列表'],
    ['/DiseaseBankDetailZh', 30, '病库详情', '', { item: 'id' }],
    ['/SymptomLibraryListZh', 31, '症状列表'],
    ['/SymptomLibraryDetailsZh', 31, '症状详情', '', { item: 'id' }],
    ['/TreatmentListZh', 32, '治疗列表'],
    ['/TreatmentDetailsZh', 32, '治疗详情', '', { item: 'id' }],
    ['/zhPdfView', 34, 'pdf', '', { inside: true, reader: true, silent: true, bare: true }],
    ['/NewspapersInforZh', 35, '报刊详情', '', { item: 'id' }],
    ['/ShoppingCartZh', 37, '购物车', '', { entry: 'member', bare: true, reused: true }],
    ['/myOrderZh', 38, '订单管理', '', { bare: true, reused: true }],
    ['/myNumberOrderZh', 38, '数字订单', '', { bare: true }],
    ['/OrderDetailsZh', 38, '订单详情', '', { item: 'id' }],
    ['/vlmOrder', 38, '订单管理', '', { bare: true }],
    ['/zhaudiolist', 40, '汉语音频'],
    ['/BookTopicsZh', 40, '影像数据库', '', { bare: true, reused: true }],
    ['/SecondListZh', 40, '影像数据库', '', { bare: true, reused: true }],
    ['/BookTopicsDetailsZh', 40, '音视频详情', '', { item: 'id' }],
    ['/AudioReadZh', 41, 'Velmora听书'],
    ['/AudioReadDetailsZh', 41, 'Velmora听书书详情', '', { item: 'videos_id' }],
    ['/readbookactivityZh', 43, '活动'],
    ['/readbookactivityDetailsZh', 43, '阅读活动详情', '', { item: 'id' }],
    ['/readbookactivityCreateZh', 43, '创建活动', '', { foot: '4.6rem' }],
    ['/goodsIndexZh', 45, 'Velmora商城'],
    ['/goodsDetailsZh', 45, 'Velmora商城详情', '', { item: 'product_id' }],
    ['/articleindexZh', 46, '作文列表'],
    ['/Zharticledeail', 46, '作文详情', '', { item: 'id', edgeless: false }],
    ['/eventindexZh', 46, '赛事简介'],
    ['/ztidingsdetail', 47, '新闻/文章详情'],
    ['/ztidingslist', 47, '新闻/文章'],
    ['/keywordIndexZh', 47, '关键词'],
    ['/relatedContentZh', 47, '关键词(相关内容)'],
    ['/oldeventindexZh', 49, '往期赛事'],
    ['/oldeventcatalogZh', 49, '往期赛事目录', '', { item: 'match_id' }],
    ['/AlbumZh', 61, '音像库列表', '', { tabs: true }],
    ['/albumDetailsZh', 61, '音像库详情', '', { item: 'id' }],
    ['/translateZh', 64, '汉蒙翻译数据库'],
    ['/LiteratureContentZh', 69, '文献阅读页面', '', { item: 'content_id', reader: true }],
  ],
  child: [
    ['/child', 0, '少儿版首页', 'Velmora少年', { entry: 'guest' }],
    ['/ClassificationChild', 0, '少儿版资源库'],
    ['/SublevelChild', 0, '少儿版资源库', '', { inside: true, reused: false }],
    ['/Personal_child', 0, '个人中心', '个人中心'],
    ['/aboutmechild', 0, '我的信息', '我的信息'],
    ['/Sittchild', 0, '设置', '设置'],
    ['/ImagePainting', 0, '图像', '图像'],
    ['/vipChild', 0, '会员中心', '会员中心'],
    ['/RealNameCld', 0, '实名认证'],
    ['/CompletePersonalInfoCld', 0, '完善个人信息', '', { entry: 'guest', tabs: false }],
    ['/PictureBooksDetails', 1, '绘本', '绘本', { item: 'id' }],
    ['/PictureBooks', 1, '绘本详情', '绘本'],
    ['/AudioCardDetails', 18, '音频详情', '音频', { item: 'id', tabs: false }],
    ['/AudioCard', 18, '音频', '音频'],
    ['/PdfViewChild', 34, 'pdf', '', { inside: true, reader: true, silent: true, bare: true }],
    ['/myOrderChild', 38, '订单管理', '订单管理', { bare: true }],
    ['/OrderDetailsChild', 38, '订单详情', '订单详情'],
    ['/VideoCardDetails', 40, '音视频详情', '音视频详情', { item: 'id' }],
    ['/VideoCard', 40, '视频', '视频'],
  ],
  top: [
    ['/404', 0, '404页面', '404'],
    ['/lang', 0, '语言选择', 'lang', { entry: 'guest' }],
    ['/login', 0, '登录页面', '', { entry: 'guest', inside: true }],
    ['/BindMobileNumber', 0, '绑定手机号', '', { entry: 'guest', inside: true }],
    ['/Protocol1', 0, '用户协议查看', '', { entry: 'guest' }],
  ],
} as const satisfies Record<Edition | 'top', readonly Row[]>

type Shelf = keyof typeof table

export type RoutePath = (typeof table)[Shelf][number][0]

export interface ScreenRoute {
  path: RoutePath
  name: string
  meta: ScreenMeta
}

/** Every other screen is named as its path, without the slash. */
const names: { [path in RoutePath]?: string } = {
  '/': 'Index',
  '/zh': 'Indexzh',
  '/child': 'Indexchild',
  '/Personal_child': 'Personalchild',
}

/** What most screens of an edition are; a row says where one differs. */
const usual: Record<Edition, Marks> = { mn: {}, zh: { edgeless: true }, child: { tabs: true, reused: true } }

const screens = (rows: readonly Row<RoutePath>[], marks: Marks = {}) =>
  rows.map(([path, type, mark, title = '', own]): ScreenRoute => ({ path, name: names[path] ?? path.slice(1), meta: { title, mark, type, ...marks, ...own } }))

export const routes: Record<Shelf, ScreenRoute[]> = {
  mn: screens(table.mn, usual.mn),
  zh: screens(table.zh, usual.zh),
  child: screens(table.child, usual.child),
  top: screens(table.top),
}

const known: ReadonlyMap<string, ScreenMeta> = new Map(Object.values(routes).flat().map(({ path, meta }) => [path, meta]))

export const isRoutePath = (path: string): path is RoutePath => known.has(path)

/** What the screen at a path is; nothing for a path that has none. */
export const screenAt = (path: string): Partial<ScreenMeta> => known.get(path) ?? {}
