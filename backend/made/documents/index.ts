import { settings } from '@/settings'
import { Media, refuse, text, type Bilingual, type Endpoints } from '../../endpoint'
import { seedOf } from '../pictures'
import { printed, type Print } from './print'
import { scanned } from './scan'

/** `cut`: only its beginning ever arrived. */
type Kind = 'print' | 'scan' | 'cut'

interface Sample extends Omit<Print, 'seed' | 'lang'> {
  kind?: Kind
}

const makers: Record<Kind, (print: Print) => Buffer | Promise<Buffer>> = {
  print: printed,
  scan: scanned,
  cut: (print) => printed(print).subarray(0, 60),
}

const samples = new Map<string, Sample>()
const made = new Map<string, Buffer | Promise<Buffer>>()

/**
 * The sample documents. Names one and returns its address; it is made when someone asks for it:
 * `url: seal(document('periodical/12', { title: { zh }, pages: 45 }))`.
 */
export function document(name: string, sample: Sample): string {
  samples.set(`${name}.pdf`, sample)
  return `${settings.backend}files/${name}.pdf`
}

/** The address of a document in one of its languages. */
export const inLanguage = (address: string, lang: unknown) => `${address}?lang=${lang === 'mn' ? 'mn' : 'zh'}`

function make(name: string, lang: keyof Bilingual) {
  const sample = samples.get(name)
  if (!sample) throw refuse('没有这个文件', 404)
  const key = inLanguage(name, lang)
  const known = made.get(key) ?? makers[sample.kind ?? 'print']({ ...sample, lang, seed: seedOf(name) })
  made.set(key, known)
  return known
}

export const documents: Endpoints = {
  'files/': async ({ params }) => new Media('application/pdf', await make(text(params.rest), params.lang === 'mn' ? 'mn' : 'zh')),
}
