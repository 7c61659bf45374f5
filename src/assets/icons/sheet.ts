import { characterOf, facesOf } from './font.ts'
import { glyphs } from './glyphs.ts'

/** The open set leaves room around its glyphs: here they fill their box. */
const filling = 'font:1.09em/1 icons;margin:-.02em -.041em 0'

/** Nobody hears the character of an icon; older iPhones only know the plain form. */
const content = (character: string) => `content:"${character}";content:"${character}"/""`

/**
 * Icons are letters in the colour and size of the text around them, upright in both scripts. The classes drawn here look
 * the same whatever the back-end's own sheet makes of them; it draws all others, and until it has come a ring holds their place.
 */
export async function iconSheet(): Promise<string> {
  const classes = new Map<string, string[]>()
  for (const [name, glyph] of Object.entries(glyphs)) classes.set(glyph, [...(classes.get(glyph) ?? []), `.iconfont.${name}::before`])
  return [
    await facesOf('icons', [...classes.keys()]),
    '.iconfont{display:inline-block;flex:none;inline-size:1em;block-size:1em;overflow:hidden;vertical-align:-.125em;writing-mode:horizontal-tb;font-style:normal;font-weight:400;font-size:inherit;line-height:1;letter-spacing:0;text-align:center;text-indent:0}',
    `:where(.iconfont)::before{display:block;${content('○')}}`,
    ...[...classes].map(([glyph, names]) => `${names.join()}{${filling};${content(characterOf(glyph))}}`),
  ].join('\n')
}
