/*
 * Supplies the word list and its extras, from which the dictionary endpoints build their entries
 * and the keyword endpoints their keywords. The list is written as plain text and parsed once on
 * load into Word objects. The extras (long meanings, scenes, films) don't repeat the word but
 * refer to it by its Chinese form, so that form has to be spelled the same in each place. A word
 * without extras is complete as it is: the lookups simply find nothing for it.
 */
import type { Scene } from '../../made/drawing'

/** A word in three languages, and how it is spoken in the first two. */
export interface Word {
  mn: string
  latin: string
  /**
   * Serves as the key into meanings, scenesOf and filmed, so two words should not share one
   * Chinese form: they would share those extras too.
   */
  zh: string
  /**
   * Shown as the pronunciation on the Chinese entry, as latin is on the Mongolian one.
   */
  pinyin: string
  en: string
}

/**
 * One word a line, its five fields parted by '|' in the order mn, latin, zh, pinyin, en. The
 * position of a line becomes part of public ids: the horse stands at position 21, so its film and
 * its keyword are number 22 and its two recordings 1042 and 1043. New words belong at the end,
 * since one put in between would shift the ids of those after it. Commas are free to use inside a
 * field, as in the line for the felt tent, but '|' is not.
 */
export const words = `ᠲᠠᠯ\u180Eᠠ|tal-a|草原|cǎoyuán|steppe
ᠠᠭᠤᠯᠠ|aɣula|山|shān|mountain
ᠭᠣᠣᠯ|ɣool|河|hé|river
ᠨᠠᠭᠤᠷ|naɣur|湖|hú|lake
ᠳᠠᠯᠠᠢ|dalai|海|hǎi|sea
ᠲᠩᠷᠢ|tngri|天空|tiānkōng|sky
ᠨᠠᠷᠠ|nara|太阳|tàiyáng|sun
ᠰᠠᠷ\u180Eᠠ|sar-a|月亮|yuèliang|moon
ᠣᠳᠣᠨ|odon|星星|xīngxing|star
ᠰᠠᠯᠬᠢ|salki|风|fēng|wind
ᠪᠣᠷᠣᠭ\u180Eᠠ|boroɣ-a|雨|yǔ|rain
ᠴᠠᠰᠤ|času|雪|xuě|snow
ᠮᠥᠰᠦ|mösü|冰|bīng|ice
ᠡᠭᠦᠯᠡ|egüle|云|yún|cloud
ᠰᠣᠯᠣᠩᠭ\u180Eᠠ|solongɣ-a|彩虹|cǎihóng|rainbow
ᠤᠰᠤ|usu|水|shuǐ|water
ᠭᠠᠯ|ɣal|火|huǒ|fire
ᠴᠢᠯᠠᠭᠤ|čilaɣu|石头|shítou|stone
ᠮᠣᠳᠣ|modo|树|shù|tree
ᠡᠪᠡᠰᠦ|ebesü|草|cǎo|grass
ᠴᠡᠴᠡᠭ|čečeg|花|huā|flower
ᠮᠣᠷᠢ|mori|马|mǎ|horse
ᠦᠬᠡᠷ|üker|牛|niú|cattle
ᠬᠣᠨᠢ|qoni|绵羊|miányáng|sheep
ᠢᠮᠠᠭ\u180Eᠠ|imaɣ-a|山羊|shānyáng|goat
ᠲᠡᠮᠡᠭᠡ|temege|骆驼|luòtuo|camel
ᠬᠤᠷᠠᠭ\u180Eᠠ|quraɣ-a|羊羔|yánggāo|lamb
ᠪᠣᠲᠣᠭᠣ|botoɣo|驼羔|tuógāo|camel foal
ᠨᠣᠬᠠᠢ|noqai|狗|gǒu|dog
ᠴᠢᠨᠤ\u180Eᠠ|činu-a|狼|láng|wolf
ᠪᠦᠷᠭᠦᠳ|bürgüd|鹰|yīng|eagle
ᠭᠠᠯᠠᠭᠤ|ɣalaɣu|大雁|dàyàn|wild goose
ᠪᠣᠯᠵᠣᠮᠣᠷ|boljomor|百灵鸟|bǎilíngniǎo|lark
ᠰᠢᠪᠠᠭᠤ|sibaɣu|鸟|niǎo|bird
ᠬᠦᠮᠦᠨ|kümün|人|rén|person
ᠡᠵᠢ|eji|母亲|mǔqīn|mother
ᠠᠪᠤ|abu|父亲|fùqīn|father
ᠠᠬ\u180Eᠠ|aq-a|哥哥|gēge|elder brother
ᠡᠭᠡᠴᠢ|egeči|姐姐|jiějie|elder sister
ᠡᠪᠦᠭᠡ|ebüge|爷爷|yéye|grandfather
ᠡᠮᠡᠭᠡ|emege|奶奶|nǎinai|grandmother
ᠬᠡᠦᠬᠡᠳ|keüked|孩子|háizi|child
ᠨᠥᠬᠥᠷ|nökör|朋友|péngyou|friend
ᠪᠠᠭᠰᠢ|baɣsi|老师|lǎoshī|teacher
ᠡᠮᠴᠢ|emči|医生|yīshēng|doctor
ᠮᠠᠯᠴᠢᠨ|malčin|牧民|mùmín|herder
ᠵᠣᠴᠢᠨ|jočin|客人|kèren|guest
ᠵᠣᠬᠢᠶᠠᠭᠴᠢ|jokiyaɣči|作者|zuòzhě|author
ᠳᠠᠭᠤᠴᠢ|daɣuči|歌手|gēshǒu|singer
ᠭᠡᠷ|ger|毡房|zhānfáng|felt tent, home
ᠡᠭᠦᠳᠡ|egüde|门|mén|door
ᠴᠠᠢ|čai|茶|chá|tea
ᠰᠦ|sü|奶|nǎi|milk
ᠮᠢᠬ\u180Eᠠ|miq-a|肉|ròu|meat
ᠠᠶᠠᠭ\u180Eᠠ|ayaɣ-a|碗|wǎn|bowl
ᠲᠡᠷᠭᠡ|terge|勒勒车|lèlèchē|ox cart
ᠡᠮᠡᠭᠡᠯ|emegel|马鞍|mǎ’ān|saddle
ᠬᠤᠪᠴᠠᠰᠤ|qubčasu|衣服|yīfu|clothes
ᠳᠡᠪᠡᠯ|debel|袍子|páozi|robe
ᠡᠰᠡᠭᠡᠢ|esegei|毡子|zhānzi|felt
ᠨᠣᠮ|nom|书|shū|book
ᠨᠣᠮ\u202Fᠤᠨ ᠰᠠᠩ|nom-un sang|图书馆|túshūguǎn|library
ᠲᠣᠯᠢ|toli|词典|cídiǎn|dictionary
ᠦᠰᠦᠭ|üsüg|文字|wénzì|letter, script
ᠦᠭᠡ|üge|词语|cíyǔ|word
ᠬᠡᠯᠡ|kele|语言|yǔyán|language
ᠳᠠᠭᠤᠤ|daɣuu|歌|gē|song
ᠤᠷᠲᠤ ᠳᠠᠭᠤᠤ|urtu daɣuu|长调|chángdiào|long song
ᠬᠤᠭᠤᠷ|quɣur|琴|qín|fiddle
ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ|morin quɣur|马头琴|mǎtóuqín|horse-head fiddle
ᠦᠯᠢᠭᠡᠷ|üliger|故事|gùshi|story
ᠰᠢᠯᠦᠭ|silüg|诗|shī|poem
ᠲᠤᠤᠯᠢ|tuuli|史诗|shǐshī|epic
ᠵᠦᠢᠷ ᠰᠡᠴᠡᠨ ᠦᠭᠡ|jüir sečen üge|谚语|yànyǔ|proverb
ᠣᠨᠢᠰᠤᠭ\u180Eᠠ|onisuɣ-a|谜语|míyǔ|riddle
ᠲᠡᠦᠬᠡ|teüke|历史|lìshǐ|history
ᠵᠢᠷᠤᠭ|jiruɣ|画|huà|picture
ᠰᠤᠷᠭᠠᠭᠤᠯᠢ|surɣaɣuli|学校|xuéxiào|school
ᠡᠷᠳᠡᠮ|erdem|学问|xuéwen|learning
ᠮᠡᠳᠡᠯᠭᠡ|medelge|知识|zhīshi|knowledge
ᠨᠠᠭᠠᠳᠤᠮ|naɣadum|那达慕|nàdámù|games of the steppe
ᠨᠠᠶᠢᠷ|nayir|聚会|jùhuì|feast
ᠪᠥᠬᠡ|böke|摔跤手|shuāijiāoshǒu|wrestler
ᠨᠤᠲᠤᠭ|nutuɣ|家乡|jiāxiāng|homeland
ᠵᠠᠮ|jam|路|lù|road
ᠬᠣᠲᠠ|qota|城市|chéngshì|town
ᠵᠠᠬᠢᠳᠠᠯ|jakidal|信|xìn|letter
ᠬᠠᠪᠤᠷ|qabur|春天|chūntiān|spring
ᠵᠤᠨ|jun|夏天|xiàtiān|summer
ᠨᠠᠮᠤᠷ|namur|秋天|qiūtiān|autumn
ᠡᠪᠦᠯ|ebül|冬天|dōngtiān|winter
ᠡᠳᠦᠷ|edür|白天|báitiān|day
ᠰᠥᠨᠢ|söni|夜晚|yèwǎn|night
ᠥᠷᠯᠥᠭᠡ|örlöge|清晨|qīngchén|morning
ᠣᠷᠣᠢ|oroi|晚上|wǎnshang|evening
ᠵᠢᠯ|jil|年|nián|year
ᠴᠠᠭ|čaɣ|时间|shíjiān|time
ᠰᠠᠶᠢᠨ|sayin|好|hǎo|good
ᠰᠠᠶᠢᠬᠠᠨ|sayiqan|美丽|měilì|beautiful
ᠶᠡᠬᠡ|yeke|大|dà|big
ᠪᠠᠭ\u180Eᠠ|baɣ-a|小|xiǎo|small
ᠰᠢᠨ\u180Eᠡ|sin-e|新|xīn|new
ᠤᠷᠲᠤ|urtu|长|cháng|long
ᠥᠨᠳᠥᠷ|öndör|高|gāo|high
ᠬᠠᠯᠠᠭᠤᠨ|qalaɣun|热|rè|hot
ᠬᠥᠢᠲᠡᠨ|köiten|冷|lěng|cold
ᠴᠠᠭᠠᠨ|čaɣan|白|bái|white
ᠬᠠᠷ\u180Eᠠ|qar-a|黑|hēi|black
ᠤᠯᠠᠭᠠᠨ|ulaɣan|红|hóng|red
ᠬᠥᠬᠡ|köke|蓝|lán|blue
ᠨᠣᠭᠣᠭᠠᠨ|noɣoɣan|绿|lǜ|green
ᠰᠢᠷ\u180Eᠠ|sir-a|黄|huáng|yellow
ᠤᠩᠰᠢᠬᠤ|ungsiqu|读|dú|to read
ᠪᠢᠴᠢᠬᠦ|bičikü|写|xiě|to write
ᠳᠠᠭᠤᠯᠠᠬᠤ|daɣulaqu|唱|chàng|to sing
ᠰᠤᠷᠬᠤ|surqu|学习|xuéxí|to learn`.split('\n').map((line): Word => {
  // A field missing from a line becomes an empty string instead of undefined, so the result still
  // fits Word. A blank line would become a word with five empty fields; this is why the text
  // begins and ends right at the backticks.
  const [mn = '', latin = '', zh = '', pinyin = '', en = ''] = line.split('|')
  return { mn, latin, zh, pinyin, en }
})

/** What a word means, said at length. */
export const meanings: Record<string, { mn: string, zh: string }> = {
  草原: { mn: 'ᠡᠪᠡᠰᠦ ᠤᠷᠭᠤᠭᠰᠠᠨ ᠠᠭᠤᠤ ᠲᠡᠭᠰᠢ ᠭᠠᠵᠠᠷ᠃\nᠮᠠᠯ ᠪᠡᠯᠴᠢᠭᠡᠷᠯᠡᠬᠦ ᠨᠤᠲᠤᠭ᠃', zh: '长满青草的辽阔平地。\n也指放牧牲畜的地方。' },
  马: { mn: 'ᠤᠨᠤᠬᠤ ᠪᠠ ᠤᠷᠤᠯᠳᠤᠬᠤ\u202Fᠳᠤ ᠬᠡᠷᠡᠭᠯᠡᠬᠦ ᠮᠠᠯ᠃', zh: '五畜之一，供骑乘和赛跑。' },
  马头琴: { mn: 'ᠬᠣᠶᠠᠷ ᠤᠲᠠᠰᠤ\u202Fᠲᠠᠢ᠂ ᠮᠣᠷᠢ\u202Fᠶᠢᠨ ᠲᠣᠯᠣᠭᠠᠢ\u202Fᠲᠠᠢ ᠬᠤᠭᠤᠷ᠃', zh: '琴头雕成马头的两弦拉弦乐器。' },
  毡房: { mn: 'ᠡᠰᠡᠭᠡᠢ\u202Fᠪᠡᠷ ᠪᠦᠷᠬᠦᠭᠰᠡᠨ ᠭᠡᠷ᠃', zh: '用毡子覆盖的圆形住房，便于拆卸和搬迁。' },
  那达慕: { mn: 'ᠪᠥᠬᠡ ᠪᠠᠷᠢᠯᠳᠤᠬᠤ᠂ ᠮᠣᠷᠢ ᠤᠷᠤᠯᠳᠤᠬᠤ᠂ ᠨᠤᠮᠤ ᠬᠠᠷᠪᠤᠬᠤ ᠨᠠᠶᠢᠷ᠃', zh: '比赛摔跤、赛马和射箭的盛会。' },
  词典: { mn: 'ᠦᠭᠡ\u202Fᠶᠢᠨ ᠤᠳᠬ\u180Eᠠ\u202Fᠶᠢ ᠲᠠᠶᠢᠯᠪᠤᠷᠢᠯᠠᠭᠰᠠᠨ ᠨᠣᠮ᠃', zh: '解释词语意义的书。' },
  图书馆: { mn: 'ᠨᠣᠮ ᠬᠠᠳᠠᠭᠠᠯᠠᠬᠤ ᠪᠠ ᠤᠩᠰᠢᠬᠤ ᠭᠠᠵᠠᠷ᠃', zh: '收藏图书、供人阅读的地方。' },
  长调: { mn: 'ᠠᠶ\u180Eᠠ ᠤᠷᠲᠤ᠂ ᠦᠭᠡ ᠴᠥᠬᠡᠨ ᠳᠠᠭᠤᠤ᠃', zh: '字少腔长的草原民歌。' },
}

/** Words with something to look at. */
export const scenesOf: Record<string, Scene[]> = {
  草原: ['grass', 'hills', 'river'], 山: ['mountains'], 河: ['river'], 毡房: ['camp'], 星星: ['stars'], 天空: ['hills'], 马: ['grass', 'hills'], 那达慕: ['camp', 'grass'], 树: ['birches'],
}

/** Words with a film. */
export const filmed = ['草原', '马头琴', '那达慕', '马']
