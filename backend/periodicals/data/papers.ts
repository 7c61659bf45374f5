import { addCatalogue } from '../../books/catalogue'
import { authors } from '../../books/data/authors'
import { priceClasses } from '../../core/priceClasses'
import type { Bilingual } from '../../endpoint'
import { magazines } from './magazines'

/** Eighty papers: each subject is looked at from every side. */

interface Subject {
  /** As it stands before what is said of it ("of the fiddle"); empty when nobody writes of it in Mongolian. */
  of: string
  keywords: Bilingual
  zh: string
  /** What only the papers on this subject speak of. */
  says: Bilingual
  by: number
}

const subject = (by: number, [mn, of]: [string, string], zh: string, keywords: string, says: [mn: string, zh: string]): Subject =>
  ({ by, of, zh, keywords: { mn, zh: keywords }, says: { mn: says[0], zh: says[1] } })

const subjects: Subject[] = [
  subject(9, ['ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ', 'ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ\u202Fᠤᠨ'], '马头琴', '马头琴，弓弦乐器', ['ᠳᠥᠷᠪᠡᠨ ᠬᠤᠭᠤᠷᠴᠢ\u202Fᠲᠠᠢ ᠶᠠᠷᠢᠯᠴᠠᠪᠠ᠃', '访谈了四位制琴师，测量了三十七把旧琴的共鸣箱。']),
  subject(6, ['ᠤᠷᠲᠤ ᠳᠠᠭᠤᠤ', 'ᠤᠷᠲᠤ ᠳᠠᠭᠤᠤ\u202Fᠶᠢᠨ'], '长调民歌', '长调，民歌', ['ᠬᠣᠷᠢᠨ ᠳᠠᠭᠤᠤ\u202Fᠶᠢᠨ ᠡᠭᠡᠰᠢᠭ\u202Fᠢ ᠬᠠᠷᠢᠴᠠᠭᠤᠯᠪᠠ᠃', '比较了二十首长调的旋律与装饰音。']),
  subject(3, ['ᠮᠣᠩᠭᠣᠯ ᠦᠰᠦᠭ', 'ᠮᠣᠩᠭᠣᠯ ᠦᠰᠦᠭ\u202Fᠦᠨ'], '蒙古文字', '蒙古文，正字法', ['ᠬᠠᠭᠤᠴᠢᠨ ᠨᠣᠮ\u202Fᠤᠨ ᠪᠢᠴᠢᠯᠭᠡ\u202Fᠶᠢ ᠰᠢᠨᠵᠢᠯᠡᠪᠡ᠃', '分析了旧抄本中的字形与连写规则。']),
  subject(8, ['ᠵᠠᠩᠭᠠᠷ', 'ᠵᠠᠩᠭᠠᠷ\u202Fᠤᠨ'], '《江格尔》', '史诗，江格尔', ['ᠲᠤᠤᠯᠢᠴᠢᠳ\u202Fᠤᠨ ᠶᠠᠷᠢᠶ\u180Eᠠ\u202Fᠶᠢ ᠲᠡᠮᠳᠡᠭᠯᠡᠪᠡ᠃', '记录了三代史诗艺人的演唱与师承。']),
  subject(13, ['ᠮᠣᠩᠭᠣᠯ ᠭᠡᠷ', 'ᠮᠣᠩᠭᠣᠯ ᠭᠡᠷ\u202Fᠦᠨ'], '蒙古包', '蒙古包，民居', ['ᠡᠪᠦᠯ ᠵᠤᠨ\u202Fᠤ ᠳᠤᠯᠠᠭᠠᠨ\u202Fᠢ ᠬᠡᠮᠵᠢᠪᠡ᠃', '测量了冬夏两季的室内温度与通风。']),
  subject(17, ['ᠭᠠᠵᠠᠷ\u202Fᠤᠨ ᠨᠡᠷ\u180Eᠡ', 'ᠭᠠᠵᠠᠷ\u202Fᠤᠨ ᠨᠡᠷ\u180Eᠡ\u202Fᠶᠢᠨ'], '草原地名', '地名，历史地理', ['ᠨᠠᠶᠠᠨ ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠨᠡᠷ\u180Eᠡ\u202Fᠶᠢ ᠴᠤᠭᠯᠠᠭᠤᠯᠪᠠ᠃', '收集了八十处地名，对照清代驿站图。']),
  subject(7, ['ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ', 'ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ\u202Fᠶᠢᠨ'], '蒙医学', '蒙医，药材', ['ᠡᠮ\u202Fᠦᠨ ᠡᠪᠡᠰᠦ\u202Fᠶᠢᠨ ᠨᠡᠷ\u180Eᠡ\u202Fᠶᠢ ᠵᠢᠭᠰᠠᠭᠠᠪᠠ᠃', '整理了一百二十种药草的蒙汉名称。']),
  subject(13, ['ᠮᠠᠯ ᠠᠵᠤ ᠠᠬᠤᠢ', 'ᠮᠠᠯ ᠠᠵᠤ ᠠᠬᠤᠢ\u202Fᠶᠢᠨ'], '游牧畜牧业', '游牧，牧场', ['ᠠᠷᠪᠠᠨ ᠠᠶᠢᠯ\u202Fᠤᠨ ᠨᠡᠭᠦᠳᠡᠯ\u202Fᠢ ᠳᠠᠭᠠᠵᠤ ᠠᠵᠢᠭᠯᠠᠪᠠ᠃', '跟随十户牧民完成了四次转场。']),
  subject(6, ['ᠵᠦᠢᠷ ᠰᠡᠴᠡᠨ ᠦᠭᠡ', 'ᠵᠦᠢᠷ ᠰᠡᠴᠡᠨ ᠦᠭᠡ\u202Fᠶᠢᠨ'], '蒙古族谚语', '谚语，民间文学', ['ᠮᠠᠯ ᠠᠮᠢᠲᠠᠨ\u202Fᠤ ᠲᠤᠬᠠᠢ ᠦᠭᠡ\u202Fᠶᠢ ᠰᠣᠩᠭᠣᠪᠠ᠃', '选取了与牲畜有关的三百条谚语。']),
  subject(12, ['ᠮᠣᠩᠭᠣᠯ ᠬᠤᠪᠴᠠᠰᠤ', 'ᠮᠣᠩᠭᠣᠯ ᠬᠤᠪᠴᠠᠰᠤᠨ\u202Fᠤ'], '蒙古族服饰', '服饰，纹样', ['ᠬᠠᠭᠤᠴᠢᠨ ᠵᠢᠷᠤᠭ\u202Fᠢ ᠬᠠᠷᠢᠴᠠᠭᠤᠯᠪᠠ᠃', '对照老照片，复原了六种袍服的裁剪。']),
  subject(6, ['ᠬᠤᠭᠤᠷ\u202Fᠤᠨ ᠦᠯᠢᠭᠡᠷ', 'ᠬᠤᠭᠤᠷ\u202Fᠤᠨ ᠦᠯᠢᠭᠡᠷ\u202Fᠦᠨ'], '乌力格尔', '说唱，口头传统', ['ᠬᠣᠶᠠᠷ ᠵᠠᠭᠤᠨ ᠴᠠᠭ\u202Fᠤᠨ ᠳᠠᠭᠤᠤ\u202Fᠶᠢ ᠰᠣᠨᠣᠰᠪᠠ᠃', '听辨了两百小时的录音，标注了曲牌。']),
  subject(8, ['ᠡᠷᠲᠡᠨ\u202Fᠦ ᠪᠢᠴᠢᠭ', 'ᠡᠷᠲᠡᠨ\u202Fᠦ ᠪᠢᠴᠢᠭ\u202Fᠦᠨ'], '蒙古文古籍', '古籍，版本', ['ᠭᠤᠷᠪᠠᠨ ᠨᠣᠮ\u202Fᠤᠨ ᠰᠠᠩ\u202Fᠤᠨ ᠨᠣᠮ\u202Fᠢ ᠦᠵᠡᠪᠡ᠃', '查阅了三座图书馆的木刻本与手抄本。']),
  subject(11, ['ᠰᠢᠪᠠᠭᠤ', 'ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠰᠢᠪᠠᠭᠤᠨ\u202Fᠤ'], '草原鸟类', '鸟类，迁徙', ['ᠰᠢᠪᠠᠭᠤ ᠨᠢᠰᠬᠦ ᠴᠠᠭ\u202Fᠢ ᠲᠡᠮᠳᠡᠭᠯᠡᠪᠡ᠃', '连续六年记录了蓑羽鹤的迁徙日期。']),
  subject(18, ['', ''], '草原生态恢复', '生态，退化草原', ['', '设置了二十四块围栏样地，每月测量草高与盖度。']),
  subject(17, ['', ''], '元上都遗址', '考古，都城', ['', '利用航拍与钻探，重绘了城内的水渠。']),
  subject(17, ['', ''], '阴山岩画', '岩画，图像', ['', '用三维扫描辨认出四十一处风化的图像。']),
]

interface Side {
  title: (subject: Subject) => Bilingual
  summary: (subject: Subject) => Bilingual
}

/** Nothing is said in a language that the subject isn't written of in. */
const about = (mn: (of: string) => string, zh: (name: string) => string) => (subject: Subject): Bilingual => ({ mn: subject.of && mn(subject.of), zh: zh(subject.zh) })

const sides: Side[] = [
  {
    title: about((of) => `${of} ᠰᠤᠳᠤᠯᠤᠯ`, (name) => `${name}研究`),
    summary: about((of) => `ᠡᠨᠡ ᠥᠭᠦᠯᠡᠯ\u202Fᠳᠦ ${of} ᠰᠤᠳᠤᠯᠤᠯ\u202Fᠤᠨ ᠪᠠᠶᠢᠳᠠᠯ\u202Fᠢ ᠲᠣᠪᠴᠢᠯᠠᠪᠠ᠃`, (name) => `本文回顾了${name}的研究现状，并提出新的分类。`),
  },
  {
    title: about((of) => `${of} ᠡᠬᠢ ᠦᠨᠳᠦᠰᠦ ᠪᠠ ᠬᠤᠪᠢᠷᠠᠯᠲᠠ`, (name) => `${name}的源流与演变`),
    summary: about((of) => `ᠡᠨᠡ ᠥᠭᠦᠯᠡᠯ\u202Fᠳᠦ ${of} ᠡᠬᠢ ᠦᠨᠳᠦᠰᠦ ᠪᠠ ᠬᠤᠪᠢᠷᠠᠯᠲᠠ\u202Fᠶᠢ ᠲᠠᠨᠢᠯᠴᠠᠭᠤᠯᠪᠠ᠃`, (name) => `本文梳理${name}自形成以来的变化，指出三个转折时期。`),
  },
  {
    title: about((of) => `${of} ᠦᠪᠯᠡᠯᠲᠡ ᠪᠠ ᠬᠠᠮᠠᠭᠠᠯᠠᠯᠲᠠ`, (name) => `${name}的传承与保护`),
    summary: about((of) => `ᠡᠨᠡ ᠥᠭᠦᠯᠡᠯ\u202Fᠳᠦ ${of} ᠥᠨᠥᠳᠦᠷ\u202Fᠦᠨ ᠪᠠᠶᠢᠳᠠᠯ\u202Fᠢ ᠥᠭᠦᠯᠡᠪᠡ᠃`, (name) => `本文讨论${name}今天面临的困难，以及可行的保护办法。`),
  },
  {
    title: about((of) => `${of} ᠪᠠᠶᠢᠴᠠᠭᠠᠯᠲᠠ`, (name) => `${name}的田野调查`),
    summary: about((of) => `ᠡᠨᠡ ᠥᠭᠦᠯᠡᠯ ᠪᠣᠯ ${of} ᠪᠠᠶᠢᠴᠠᠭᠠᠯᠲᠠ ᠮᠥᠨ᠃`, (name) => `本文是关于${name}的田野调查报告，附调查表与地图。`),
  },
  {
    title: about((of) => `ᠰᠤᠷᠭᠠᠨ ᠬᠦᠮᠦᠵᠢᠯ ᠪᠠ ${of} ᠮᠡᠳᠡᠯᠭᠡ`, (name) => `${name}与学校教育`),
    summary: about((of) => `ᠡᠨᠡ ᠥᠭᠦᠯᠡᠯ\u202Fᠳᠦ ${of} ᠮᠡᠳᠡᠯᠭᠡ\u202Fᠶᠢ ᠰᠤᠷᠤᠭᠴᠢᠳ\u202Fᠲᠤ ᠵᠢᠭᠠᠬᠤ ᠠᠷᠭ\u180Eᠠ\u202Fᠶᠢ ᠲᠠᠨᠢᠯᠴᠠᠭᠤᠯᠪᠠ᠃`, (name) => `本文介绍把${name}带进课堂的两年尝试。`),
  },
]

const kinds: Bilingual[] = [
  { mn: 'ᠰᠡᠳᠬᠦᠯ\u202Fᠦᠨ ᠥᠭᠦᠯᠡᠯ', zh: '期刊论文' },
  { mn: 'ᠡᠷᠳᠡᠮ\u202Fᠦᠨ ᠵᠡᠷᠭᠡ\u202Fᠶᠢᠨ ᠥᠭᠦᠯᠡᠯ', zh: '学位论文' },
]

const school: Bilingual = { mn: 'ᠤᠮᠠᠷ\u180Eᠠ ᠵᠦᠭ\u202Fᠦᠨ ᠶᠡᠬᠡ ᠰᠤᠷᠭᠠᠭᠤᠯᠢ', zh: '北原大学' }
const journals = magazines.filter(({ genre }) => genre === 'research').map(({ titlelang }) => titlelang)

const joined = (one: Bilingual, other: Bilingual): Bilingual => ({ mn: one.mn && `${one.mn}${other.mn}`, zh: one.zh + other.zh })

/** Papers have no list of their own: the catalogue knows them, each as its own only entry. */
sides.forEach((side, turn) => subjects.forEach((subject, at) => {
  const id = turn * subjects.length + at + 1
  const author = authors[subject.by - 1]
  const thesis = id % 4 === 2
  const title = side.title(subject)
  addCatalogue({
    kind: 4,
    id,
    title,
    priceclass_id: priceClasses.papers.id,
    chapters: [{
      title,
      text: id % 6 === 5 ? 0 : 4,
      file: id % 9 === 7 ? undefined : 12,
      price: id % 3 === 0 ? '5.00' : undefined,
      authors: author && [author],
      signed: id % 5 === 1,
      keywords: { mn: title.mn && subject.keywords.mn, zh: subject.keywords.zh },
      summary: joined(side.summary(subject), subject.says),
      source: thesis ? school : journals[id % journals.length],
      year: String(2016 + id * 7 % 11),
      kind: kinds[thesis ? 1 : 0],
      pictures: id % 8 === 3 ? 2 : 0,
    }],
  })
}))
