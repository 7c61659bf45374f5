import type { Lang } from '@/core/store/types'

/** Where the three editions differ around their screens. */
export interface EditionFrame {
  id: string
  /** The language of its screens; that of the reader may be another in the children's edition. */
  lang: Lang
  /** Screens with the tab bar below them. */
  tabPages: (path: string) => boolean
  /** Screens without a title bar, or with one of their own. */
  bare: string[]
  /** Space that a screen leaves free at the bottom. */
  reserve: Record<string, string>
  /** Screens that reach under the phone's lower edge. */
  edgeless: (path: string) => boolean
  /** Names of the screens that stay as they were left. */
  kept: readonly KeptName[]
  /** Screens whose query changes within one instance; elsewhere each address has its own. */
  reused: (path: string) => boolean
}

const among = (paths: string[]) => (path: string) => paths.includes(path)

const mongolianKept = [
  'bsound', 'book_list_gong', 'Index', 'e_book_list', 'm_book_list', 'author_list', 'personal', 'borrowdata', 'videos', 'mtidingslist',
  'bookinfo', 'rwlist', 'mn_sloganlist', 'mn_gloriouslist', 'GloriousYears', 'book_collected', 'Readed', 'Reded_periodical',
  'book_borrowing', 'book_reservation', 'mainfo', 'sourceMaterialName', 'MaterialclassificationName', 'CataloguName', 'proverbName',
  'newspaperlistName', 'classIndexName', 'newspaperInforName', 'ClassicalListName', 'folkMusicName', 'composeName', 'questionBankName',
  'bookShop_mn_name', 'myOrderName', 'hospital_name', 'kesi_name', 'doctorListName', 'druglist_name', 'prescriptionList_name',
  'DiseaseBankList_name', 'SymptomLibraryList_name', 'TreatmentList_name', 'paperListName', 'translatename', 'AudioReadname',
  'readbookactivity_name', 'readbookactivityDetails_name', 'PaperInfo_name', 'AuthorDetailzname', 'articleindex_name',
  'specialistindex_name', 'goodsIndexMnname', 'myOrderName_mn', 'KeywordName', 'relatedName', 'oldeventindex_name', 'CollectRecordName',
  'ReadedRecordName', 'albumName', 'paperDetailsNaame', 'albumDetails_name', 'aboutme_mn', 'audiolistMn_name', 'FullTextSearchMn_name',
  'FullTextListMn_name',
] as const

const chineseKept = [
  'bsound_zh', 'zhbookinfo', 'zh_book_list_gong_gong', 'Indexzh', 'zhMagazineList', 'zhPersonal', 'Readedzh', 'Collectedzh',
  'Collected_Periodicalzh', 'Readed_Periodicalzh', 'ztidingslist', 'zhauthor_list', 'zhshipin', 'slogan_zh', 'gloriousmoment_zh',
  'rwlist_zh', 'Gloriousyears', 'CataloguName_zh', 'proverbNameZh', 'MaterialClassificationName_zh', 'newspaperlistName_zh', 'newspaperInforName_zh',
  'classIndexZhName', 'zhClassicalListName', 'zhFolkMusicName', 'zhcomposeName', 'questionBankZhName', 'bookShop_zh_name',
  'maOrderzhname', 'translateZhname', 'AudioReadZhname', 'readbookactivityZh_name', 'readbookactivityDetailsZh_name',
  'zhPeriodicalList', 'mainfo_name', 'zhMagazineInfoname', 'zhAuthorDetailname', 'articleindexZhName', 'specialistindexZhname',
  'myOrderName_zh', 'hospitalListZhName', 'kesi_name_zh', 'doctor_name_zh', 'drug_name_zh', 'prescription_name_zh',
  'diseaseBank_name_zh', 'Symptom_name_zh', 'Treatment_name_zh', 'paper_name_zh', 'keywordIndexName_zh', 'relatedName_zh',
  'oldeventindex_name_zh', 'CollectRecordNamezh', 'ReadedRecordNamezh', 'Albumname', 'paperDetailsNaame', 'goodsIndexZhName',
  'sourceMaterialName_zh', 'albumDetailsZh_name', 'aboutme_zh', 'Borrowingzh_name', 'Reservationzh_name', 'borrowdatazh_name',
  'audiolistZh_name',
] as const

const childrensKept = [
  'childindex_name', 'PictureBooks_name', 'audiocard_name', 'videocard_name', 'PictureBooksDetails_name', 'maOrderzhname',
  'myOrderName_zh', 'childClassicalListName', 'aboutme_zh',
] as const

/** The names by which screens are kept; the login is kept around all frames. */
export type KeptName = typeof mongolianKept[number] | typeof chineseKept[number] | typeof childrensKept[number] | 'signinVlm_name'

const competition = ['/KnowledgeCompetition', '/Answer', '/RankingList', '/Result']

export const mongolian: EditionFrame = {
  id: 'lay_content_all',
  lang: 'mn',
  tabPages: among(['/', '/Books', '/personal', '/ClassicalList', '/BSound', '/ShoppingMall', '/AlbumMn', '/BookElectron']),
  bare: [
    '/PdfView', '/FolkMusic', '/KnowledgeCompetition', '/RankingList', '/PeriodicalList', '/newslist', '/newsListSideView',
    '/BookTopics', '/SecondList', '/painting', '/ShoppingCart', '/myOrder', '/myNumberOrder',
  ],
  reserve: {},
  edgeless: among(competition),
  reused: among(['/AuthorListNew', '/BookTopics', '/SecondList', '/painting', '/ShoppingCart', '/myOrder']),
  kept: mongolianKept,
}

export const chinese: EditionFrame = {
  id: 'lay_content_all1',
  lang: 'zh',
  tabPages: among(['/zh', '/zhBookList', '/zhPersonal', '/zhClassicalList', '/BSound_zh', '/ShoppingMallZh', '/AlbumZh', '/zhBookElectron']),
  bare: [
    '/zhPdfView', '/KnowledgeCompetitionZh', '/RankingListZh', '/zhPeriodicalList', '/zhMagazineList', '/zhMagazineSideView',
    '/BookTopicsZh', '/SecondListZh', '/zhpainting', '/ShoppingCartZh', '/myOrderZh', '/myNumberOrderZh', '/vlmOrder',
  ],
  reserve: { '/privacy': '4.6rem', '/readbookactivityCreateZh': '4.6rem' },
  edgeless: (path) => !['/Zharticledeail', '/zhBookInfo'].includes(path) && !chinese.tabPages(path),
  // Readers go from list to book or doctor to list, down the menu, and back through all of them.
  reused: (path) => !['/zhBookList', '/zhBookLisGongGong', '/zhBookSideView', '/zhBookElectron', '/BookMedListZh', '/zhSublevel', '/doctorListZh'].includes(path),
  kept: chineseKept,
}

export const childrens: EditionFrame = {
  id: 'lay_content_children_all',
  lang: 'zh',
  tabPages: (path) => !['/AudioCardDetails', '/CompletePersonalInfoCld'].includes(path),
  bare: ['/PdfViewChild', '/myOrderChild'],
  reserve: {},
  edgeless: () => false,
  reused: (path) => path !== '/SublevelChild',
  kept: childrensKept,
}
