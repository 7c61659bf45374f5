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

  '/AuthorListNew': named('author_list', persons),
  '/zhAuthorListNew': named('zhauthor_list', persons),
  '/AuthorDetailz': named('AuthorDetailzname', person),
  '/zhAuthorDetail': named('zhAuthorDetailname', person),

  '/mtidingslist': named('mtidingslist', news),
  '/ztidingslist': named('ztidingslist', news),
  '/mtidingsdetail': article,
  '/ztidingsdetail': article,

  '/painting': paintings,
  '/zhpainting': paintings,
  '/ImagePainting': () => import('./paintings/ChildPaintings.vue'),

  '/Party_index': history,
  '/Party_index_zh': history,
  '/Slogan': given(poster, { kind: 'slogan' }),
  '/Slogan_zh': given(poster, { kind: 'slogan' }),
  '/GloriousMoment': given(poster, { kind: 'sentence' }),
  '/GloriousMoment_zh': given(poster, { kind: 'sentence' }),
  '/Slogan_list': named('mn_sloganlist', posters, { kind: 'slogan' }),
  '/Slogan_zh_list': named('slogan_zh', posters, { kind: 'slogan' }),
  '/GloriousMoment_list': named('mn_gloriouslist', posters, { kind: 'sentence' }),
  '/GloriousMoment_list_zh': named('gloriousmoment_zh', posters, { kind: 'sentence' }),
  '/GloriousYears': named('GloriousYears', events),
  '/GloriousYears_zh': named('Gloriousyears', events),
  '/InforGloriousYears': event,
  '/InforGloriousYears_zh': event,
  '/Character': named('rwlist', characters),
  '/Character_zh': named('rwlist_zh', characters),
  '/InforCharacter': character,
  '/InforCharacter_zh': character,

  '/proverb': named('proverbName', sayings),
  '/riddle': named('proverbName', sayings),
  '/couplet': named('proverbName', sayings),
  '/proverbZh': named('proverbNameZh', sayings),
  '/riddleZh': named('proverbNameZh', sayings),
  '/coupletZh': named('proverbNameZh', sayings),
  '/translate': named('translatename', dictionary),
  '/translateZh': named('translateZhname', dictionary),
  '/questionBank': named('questionBankName', questions),
  '/questionBankZh': named('questionBankZhName', questions),
  '/questionDetails': question,
  '/questionDetailsZh': question,
  '/keywordIndex': named('KeywordName', keywords),
  '/keywordIndexZh': named('keywordIndexName_zh', keywords),
  '/relatedContent': named('relatedName', related),
  '/relatedContentZh': named('relatedName_zh', related),
  '/IntTranslationMn': translation,
  '/IntTranslationZh': translation,
}
