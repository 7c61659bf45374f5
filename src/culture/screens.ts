import type { Screens } from '@/core/navigation/router'
import { given, named } from '@/shell/named'

const persons = () => import('./persons/PersonList.vue')
const person = () => import('./persons/PersonDetail.vue')
const news = () => import('./news/NewsList.vue')
const article = () => import('./news/NewsDetail.vue')
const paintings = () => import('./paintings/PaintingLibrary.vue')
const history = () => import('./history/HistoryIndex.vue')
const poster = () => import('./history/PosterCard.vue')
const posters = () => import('./history/PosterGrid.vue')
const events = () => import('./history/EventList.vue')
const event = () => import('./history/EventDetail.vue')
const characters = () => import('./history/CharacterGrid.vue')
const character = () => import('./history/CharacterDetail.vue')
const dictionary = () => import('./words/dictionary/Dictionary.vue')
const keywords = () => import('./words/keywords/KeywordIndex.vue')
const related = () => import('./words/keywords/RelatedContent.vue')
const questions = () => import('./words/questions/QuestionList.vue')
const question = () => import('./words/questions/QuestionDetail.vue')
const translation = () => import('./words/translation/Translation.vue')
const sayings = () => import('./words/sayings/SayingList.vue')

export const screens: Screens = {
  '/FullTextSearchMn': named('FullTextSearchMn_name', () => import('./fullText/FullTextSearch.vue')),
  '/FullTextListMn': named('FullTextListMn_name', () => import('./fullText/FullTextList.vue')),

  '/AuthorListNew': named('author_list', persons, { lang: 'mn' }),
  '/zhAuthorListNew': named('zhauthor_list', persons, { lang: 'zh' }),
  '/AuthorDetailz': named('AuthorDetailzname', person, { lang: 'mn' }),
  '/zhAuthorDetail': named('zhAuthorDetailname', person, { lang: 'zh' }),

  '/mtidingslist': named('mtidingslist', news, { lang: 'mn' }),
  '/ztidingslist': named('ztidingslist', news, { lang: 'zh' }),
  '/mtidingsdetail': given(article, { lang: 'mn' }),
  '/ztidingsdetail': given(article, { lang: 'zh' }),

  '/painting': paintings,
  '/zhpainting': paintings,
  '/ImagePainting': () => import('./paintings/ChildPaintings.vue'),

  '/Party_index': given(history, { lang: 'mn' }),
  '/Party_index_zh': given(history, { lang: 'zh' }),
  '/Slogan': given(poster, { kind: 'slogan', lang: 'mn' }),
  '/Slogan_zh': given(poster, { kind: 'slogan', lang: 'zh' }),
  '/GloriousMoment': given(poster, { kind: 'sentence', lang: 'mn' }),
  '/GloriousMoment_zh': given(poster, { kind: 'sentence', lang: 'zh' }),
  '/Slogan_list': named('mn_sloganlist', posters, { kind: 'slogan', lang: 'mn' }),
  '/Slogan_zh_list': named('slogan_zh', posters, { kind: 'slogan', lang: 'zh' }),
  '/GloriousMoment_list': named('mn_gloriouslist', posters, { kind: 'sentence', lang: 'mn' }),
  '/GloriousMoment_list_zh': named('gloriousmoment_zh', posters, { kind: 'sentence', lang: 'zh' }),
  '/GloriousYears': named('GloriousYears', events, { lang: 'mn' }),
  '/GloriousYears_zh': named('Gloriousyears', events, { lang: 'zh' }),
  '/InforGloriousYears': given(event, { lang: 'mn' }),
  '/InforGloriousYears_zh': given(event, { lang: 'zh' }),
  '/Character': named('rwlist', characters, { lang: 'mn' }),
  '/Character_zh': named('rwlist_zh', characters, { lang: 'zh' }),
  '/InforCharacter': given(character, { lang: 'mn' }),
  '/InforCharacter_zh': given(character, { lang: 'zh' }),

  '/proverb': named('proverbName', sayings, { lang: 'mn' }),
  '/riddle': named('proverbName', sayings, { lang: 'mn' }),
  '/couplet': named('proverbName', sayings, { lang: 'mn' }),
  '/proverbZh': named('proverbNameZh', sayings, { lang: 'zh' }),
  '/riddleZh': named('proverbNameZh', sayings, { lang: 'zh' }),
  '/coupletZh': named('proverbNameZh', sayings, { lang: 'zh' }),
  '/translate': named('translatename', dictionary, { lang: 'mn' }),
  '/translateZh': named('translateZhname', dictionary, { lang: 'zh' }),
  '/questionBank': named('questionBankName', questions, { lang: 'mn' }),
  '/questionBankZh': named('questionBankZhName', questions, { lang: 'zh' }),
  '/questionDetails': given(question, { lang: 'mn' }),
  '/questionDetailsZh': given(question, { lang: 'zh' }),
  '/keywordIndex': named('KeywordName', keywords, { lang: 'mn' }),
  '/keywordIndexZh': named('keywordIndexName_zh', keywords, { lang: 'zh' }),
  '/relatedContent': named('relatedName', related, { lang: 'mn' }),
  '/relatedContentZh': named('relatedName_zh', related, { lang: 'zh' }),
  '/IntTranslationMn': given(translation, { lang: 'mn' }),
  '/IntTranslationZh': given(translation, { lang: 'zh' }),
}
