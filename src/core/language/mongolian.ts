/*
 * Between Unicode Mongolian and what the display font draws. The font shapes Unicode by itself, so the text stays as
 * it is, but for what would be drawn as a box.
 */

/** A selector picks the form of the letter before it; anywhere else the font would draw a box. */
const stray = /(^|[^\u1820-\u18AA])[\u180B-\u180D]+/g

/** The narrow space holds an ending to its Mongolian word; elsewhere it would be a box, too. */
const lastSpace = /\u202F+(?=\s*$)/
const blankBefore = / +(?=\u202F)/g
const latinSpace = /([A-Za-z\d])\u202F/g
const drawnLatinSpace = /([A-Za-z\d])\u180E/g

/** Unicode to display form. */
export const U2M = (text: string | null | undefined): string =>
  (text ? text.replace(stray, '$1').replace(lastSpace, '').replace(blankBefore, '').replace(latinSpace, '$1\u180E') : '')

/** What was typed or shown, back to Unicode. */
export const M2U = (text: string | null | undefined): string => (text ? text.replace(drawnLatinSpace, '$1\u202F') : '')
