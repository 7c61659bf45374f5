/*
 * Serves a paged list of questions, the tree of their classes and a single question with its
 * answer. The list and the single question both pass through asked, so the markup is the same in
 * each. Only findstem returns the answer, and sends it sealed.
 */
import { number, paged, refuse, type Endpoints } from '../endpoint'
import { view } from '../made/pictures'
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

/** A question as markup: one about music shows what it is about. */
function asked({ stem_id, classify_id, titlelang: { mn, zh } }: Question) {
  const picture = classify_id === 731 ? `<p><img src="${view(`question/${stem_id}`)}"></p>` : ''
  // A question without Mongolian text keeps mn empty instead of getting a picture alone, so the
  // emptiness can still be tested for.
  return { mn: mn && mn + picture, zh: zh + picture }
}

export const questionRoom: Endpoints = {
  'api/web/v3/stem/liststem': ({ params }) => paged(search(questions, filters, params, ({ titlelang }) => titlelang).map((question) => ({ stem_id: question.stem_id, titlelang: asked(question) })), params),
  'api/web/v3/stemclassify/index': ({ params }) => classesUnder(number(params.pid)),
  'api/web/v3/stem/findstem': ({ params }) => {
    // A missing or malformed stem_id is looked up as 0 and is refused unless a question has that
    // number.
    const found = questions.find(({ stem_id }) => stem_id === number(params.stem_id))
    if (!found) throw refuse({ mn: 'ᠠᠰᠠᠭᠤᠯᠲᠠ ᠣᠯᠳᠠᠭᠰᠠᠨ ᠦᠭᠡᠢ', zh: '没有找到这个问题' }, 400)
    const { answer, fromnamelang } = found
    return { titlelang: asked(found), fromnamelang, checkedtitlelang: seal(answer) }
  },
}
