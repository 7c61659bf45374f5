import { paged, text, type Endpoints } from '../../backend/endpoint'
import { endpoints as product } from '../../backend'
import { cover } from '../../backend/made/pictures'
import { seal } from '../../backend/protocol'
import { createBackend } from '../../backend/server'
import { state } from '../../backend/world'

const titles = [
  { mn: 'ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ', zh: '草原往事' }, { mn: 'ᠵᠠᠩᠭᠠᠷ', zh: '江格尔' }, { mn: 'ᠨᠢᠭᠤᠴᠠ ᠲᠣᠪᠴᠢᠶ\u180Eᠠ', zh: '蒙古秘史' }, { mn: '', zh: '云间的河' },
  { mn: 'ᠮᠠᠯᠴᠢᠨ ᠳᠠᠭᠤᠤ', zh: '牧歌集' }, { mn: 'ᠤᠮᠠᠷ\u180Eᠠ ᠣᠳᠤ', zh: '北方星图' }, { mn: 'ᠴᠠᠭᠠᠨ ᠮᠣᠷᠢ', zh: '' }, 
  { mn: 'ᠰᠠᠯᠬᠢᠨ ᠨᠡᠷ\u180Eᠡ ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ ᠤᠨ ᠬᠦᠮᠦᠰ ᠦᠨ ᠲᠤᠬᠠᠢ ᠤᠷᠲᠤ ᠲᠡᠦᠬᠡ ᠮᠠᠯᠴᠢᠨ ᠳᠠᠭᠤᠤ ᠤᠮᠠᠷ\u180Eᠠ ᠣᠳᠤ ᠴᠠᠭᠠᠨ ᠮᠣᠷᠢ ᠨᠢᠭᠤᠴᠠ ᠲᠣᠪᠴᠢᠶ\u180Eᠠ', zh: '风的名字：从大兴安岭到居延海沿途的人、河流与记忆，附作者手绘地图与口述历史' },
]

function book(at: number) {
  const title = titles[at % titles.length] ?? { mn: '', zh: '' }
  const numbered = { mn: title.mn && `${title.mn} ${at + 1}`, zh: title.zh && `${title.zh} ${at + 1}` }
  return {
    book_id: at + 1,
    namelang: numbered,
    imgm: at % 5 === 4 ? '' : seal(cover(`workbench-${at}`, title)),
    authorlang: { mn: 'ᠪᠠᠲᠤ', zh: '巴图' },
    presslang: { mn: 'ᠥᠪᠥᠷ ᠮᠣᠩᠭᠣᠯ ᠤᠨ ᠠᠷᠠᠳ ᠤᠨ ᠬᠡᠪᠯᠡᠯ', zh: '内蒙古人民出版社' },
    contentlang: { mn: '', zh: '<p>一部关于草原、河流与人的长卷，写给每一个离开故乡&amp;又想念故乡的人。</p><p>作者用平静的语气写下风、雪、马群和远去的火车。</p>' },
    publish_date: '2024-05',
    annexcount: at % 3 ? 0 : 2,
    isaudiobook: at % 4 === 1 ? 2 : 1,
    issq: at % 2,
    price: '48.00',
    discount_price: at % 2 ? '' : '36.00',
    magazineclasstitlelang: { mn: 'ᠤᠷᠠᠨ ᠵᠣᠬᠢᠶᠠᠯ', zh: '文学' },
    issn: '1002-1234',
    number: '2024 第 5 期',
    bar_code: `0100${at}`,
    start_time: '2024-05-01',
    end_time: '2024-06-01',
  }
}

const classes = (pid: number) => Array.from({ length: pid > 2000 ? 0 : 8 }, (_, at) => ({
  zhongtuclass_id: pid * 10 + at + 1,
  pid,
  alis: `${'ABCDEFGH'[at]}${pid || ''}`,
  titlelang: { mn: '', zh: ['马列主义', '哲学', '社会科学', '政治', '军事', '经济', '文化', '语言'][at] },
  child: at % 2 ? 0 : 3,
}))

const bought = state(() => new Set<string>())

/** The list is as long as its menu entry says, and without pictures when it wants them `plain`. */
const endpoints: Endpoints = {
  ...product,
  'api/web/v3/book/newlist': ({ params }) => {
    const all = Array.from({ length: Number(params.total ?? 40) }, (_, at) => at)
    const sought = text(params.name)
    const found = sought ? all.filter((at) => Object.values(titles[at % titles.length] ?? {}).some((title) => title.includes(sought))) : all
    const page = paged(found, params)
    return { ...page, data: page.data.map(book).map((row) => (params.plain ? { ...row, imgm: '' } : row)) }
  },
  'api/base/v3/zhongtuclassweb/treeindex': ({ params }) => classes(Number(params.pid)),
  'api/web/v3/resources/resourcesredata': ({ params }) => (text(params.url).includes('expired') ? `${cover('fresh', { zh: '草原' })}` : ''),
  'api/web/v1/TherapyOrder/add': ({ params, world }) => {
    bought(world).add(text(params.therapy_id))
    return { order_num: 'T1', money: '9.90' }
  },
  'api/web/v1/TherapyOrder/record': ({ params, world }) => (bought(world).has(text(params.id)) ? 1 : 0),
}

export const backend = createBackend(endpoints)
