import { number, paged, refuse, type Endpoints } from '../endpoint'
import { seal } from '../protocol'
import { has, search, within, type Filters } from '../search'
import { questions, stemClasses, type Question, type StemClass } from './data/questions'

const filters: Filters<Question> = {
  title: ({ titlelang }, words) => has(titlelang, words),
  classify_id: ({ classify_id }, id) => within(stemClasses, 'classify_id', id).includes(classify_id),
}

/** The classes under one; without one, those that everything begins with. */
const classesUnder = (pid: number, classes = stemClasses): StemClass[] =>
  pid ? classes.flatMap(({ classify_id, child }) => (classify_id === pid ? child : classesUnder(pid, child))) : classes

export const questionRoom: Endpoints = {
  'api/web/v3/stem/liststem': ({ params }) => paged(search(questions, filters, params, ({ titlelang }) => titlelang).map(({ stem_id, titlelang }) => ({ stem_id, titlelang })), params),
  'api/web/v3/stemclassify/index': ({ params }) => classesUnder(number(params.pid)),
  'api/web/v3/stem/findstem': ({ params }) => {
    const found = questions.find(({ stem_id }) => stem_id === number(params.stem_id))
    if (!found) throw refuse({ mn: 'ᠠᠰᠠᠭᠤᠯᠲᠠ ᠣᠯᠳᠠᠭᠰᠠᠨ ᠦᠭᠡᠢ', zh: '没有找到这个问题' }, 400)
    const { titlelang, answer, fromnamelang } = found
    return { titlelang, fromnamelang, checkedtitlelang: seal(answer) }
  },
}
