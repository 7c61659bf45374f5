/*
 * Lists, adds and deletes readers' reviews of books and activities. All three work on one array
 * per world, filled at first with samples for eight books, and change it in place. Adding and
 * deleting ask memberOf who is calling; listing does not. The author's name and picture are looked
 * up at each listing instead of being stored with the review.
 */
import { memberOf, members } from '../member/members'
import { list, number, paged, refuse, text, type Call, type Endpoints } from '../endpoint'
import { view } from '../made/pictures'
import { film } from '../made/sound'
import { addressOf } from '../uploads'
import { state } from '../world'

interface Review {
  after_read_id: number
  member_id: number
  /** Empty when it is about an activity. */
  book_id: string
  activity_id: string
  content: string
  imgs: string[]
  video: string
  address: string
  created_at: string
}

type Sample = [member_id: number, content: string, more?: Partial<Pick<Review, 'imgs' | 'video' | 'address'>>]

/**
 * The count is part of the name: photos(3) gives review/3-1 to review/3-3, so samples with equal
 * counts would share pictures.
 */
const photos = (count: number) => Array.from({ length: count }, (_, index) => view(`review/${count}-${index + 1}`))

const samples: Sample[] = [
  [502, '一口气读完。最难忘的是母亲煮茶的那个清晨，仿佛能闻到奶香。', { imgs: photos(3), address: '呼和浩特市 新城区' }],
  [503, 'ᠡᠨᠡ ᠨᠣᠮ\u202Fᠢ ᠤᠩᠰᠢᠭᠠᠳ ᠨᠤᠲᠤᠭ\u202Fᠢᠶᠠᠨ ᠰᠠᠨᠠᠪᠠ᠃', { imgs: photos(1) }],
  [501, '孩子听我读了三个晚上，每晚都问：那匹马后来回家了吗？', { imgs: photos(4) }],
  [502, '文字很安静，像草原的傍晚。', { video: film }],
  [503, 'ᠰᠠᠶᠢᠨ ᠨᠣᠮ ᠪᠠᠶᠢᠨ\u180Eᠠ᠃ ᠨᠠᠶᠢᠵᠠ\u202Fᠳᠠᠭᠠᠨ ᠲᠠᠨᠢᠯᠴᠠᠭᠤᠯᠪᠠ᠃'],
  [502, '第二部比第一部更好看，迁徙的那一章读了两遍。', { imgs: photos(5), address: '锡林浩特市' }],
  [501, 'ᠤᠷᠲᠤ ᠳᠠᠭᠤᠤ\u202Fᠶᠢᠨ ᠪᠦᠯᠦᠭ ᠨᠠᠳᠠ\u202Fᠳᠤ ᠬᠠᠮᠤᠭ ᠲᠠᠭᠠᠯᠠᠭᠳᠠᠪᠠ᠃'],
  [502, '推荐给所有想念故乡的人。', { imgs: photos(2) }],
]

const written = (book_id: number, count: number): Omit<Review, 'after_read_id'>[] => Array.from({ length: count }, (_, index) => {
  // Book 1 starts at sample 1 % 8 = 1, and its ninth review repeats the first one's text.
  const [member_id, content, more] = samples[(book_id + index) % samples.length] ?? [502, '']
  // Days may fall below 1: the last of book 1's thirteen reviews has 28 - 60 - 1 = -33, which
  // Date.UTC carries back into an earlier month.
  const day = new Date(Date.UTC(2026, 10, 28 - index * 5 - book_id % 5, 8 + index % 12, index * 7 % 60))
  return { member_id, book_id: text(book_id), activity_id: '', content, imgs: [], video: '', address: '', ...more, created_at: day.toISOString().slice(0, 16).replace('T', ' ') }
})

/** Some books are much talked about, others not at all. */
const reviews = state((): Review[] => [[1, 13], [2, 4], [7, 2], [9, 8], [23, 12], [31, 3], [46, 1], [62, 5]]
  .flatMap(([book_id = 0, count = 0]) => written(book_id, count)).map((review, index) => ({ after_read_id: index + 1, ...review })))

function shown({ world, params }: Call) {
  // An activity_id takes precedence, and book_id is then ignored.
  const about = params.activity_id ? { activity_id: text(params.activity_id) } : { book_id: text(params.book_id) }
  // Comparing created_at as text sorts by time only because each part has a fixed width and the
  // year comes first; add must write the same form.
  const rows = reviews(world)
    .filter((review) => Object.entries(about).every(([name, id]) => review[name as keyof typeof about] === id))
    .toSorted((one, other) => other.created_at.localeCompare(one.created_at))
  const page = paged(rows, params)
  return {
    ...page,
    data: page.data.map(({ member_id, imgs, ...review }) => {
      // If the member no longer exists, the review is still shown, without usrinfo.
      const author = members(world).find((member) => member.member_id === member_id)
      return {
        ...review,
        imgs: imgs.map((url) => ({ url })),
        zan_count: 0,
        iszan: 1,
        ...(author ? { usrinfo: { member_id, wx_img: author.wx_img, nickname: author.nickname, tel: author.tel } } : {}),
      }
    }),
  }
}

function add(call: Call) {
  const { params, world } = call
  const { member_id } = memberOf(call)
  const content = text(params.content).trim()
  if (!content) throw refuse({ mn: 'ᠠᠭᠤᠯᠭ\u180Eᠠ\u202Fᠪᠠᠨ ᠪᠢᠴᠢᠭᠡᠷᠡᠢ', zh: '请填写内容' })
  const all = reviews(world)
  // The 0 makes the first id 1 when the list is empty; without it Math.max would give -Infinity.
  // Deleting the newest review frees its number for the next.
  const after_read_id = Math.max(0, ...all.map((review) => review.after_read_id)) + 1
  all.push({
    after_read_id, member_id, content, book_id: text(params.book_id), activity_id: text(params.activity_id), address: text(params.address),
    imgs: list(params.imgs).map(addressOf), video: params.video ? addressOf(params.video) : '', created_at: new Date().toISOString().slice(0, 16).replace('T', ' '),
  })
  return { after_read_id }
}

/** Only who wrote them may take them back. */
function remove(call: Call) {
  const { member_id } = memberOf(call)
  // The ids arrive as a JSON array at the end of the path, such as [3,5]. Entries that are no
  // numbers become 0, which matches nothing, as ids start at 1.
  const ids = (JSON.parse(text(call.params.rest)) as unknown[]).map(number)
  const all = reviews(call.world)
  const meant = all.filter((review) => ids.includes(review.after_read_id))
  // Checked before anything is removed, so one review by somebody else refuses the whole request.
  // Unknown ids are passed over.
  if (meant.some((review) => review.member_id !== member_id)) throw refuse({ mn: 'ᠥᠪᠡᠷ\u202Fᠦᠨ ᠪᠢᠴᠢᠭᠰᠡᠨ\u202Fᠢᠶᠡᠨ ᠯᠠ ᠤᠰᠠᠳᠬᠠᠵᠤ ᠪᠣᠯᠤᠨ\u180Eᠠ', zh: '只能删除自己的读后感' })
  // The array is emptied and refilled in place because the world holds on to this very array;
  // assigning a new one to all would delete nothing.
  all.splice(0, all.length, ...all.filter((review) => !meant.includes(review)))
  return null
}

export const reviewing: Endpoints = {
  'api/web/v1/afterread/index': shown,
  'api/web/v1/afterread/add': add,
  'api/web/v1/afterread/del/': remove,
}
