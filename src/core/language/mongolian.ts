/**
 * Between Unicode Mongolian and what the display font draws. The font of this application shapes
 * Unicode by itself, so the text stays as it is; a font with code points of its own brings its converter.
 */
export interface Converter {
  toDisplay: (text: string) => string
  toUnicode: (text: string) => string
}

/** A selector picks the form of the letter before it; anywhere else the font would draw a box. */
const stray = /(^|[^\u1820-\u18AA])[\u180B-\u180D]+/g

const unicode: Converter = { toDisplay: (text) => text.replace(stray, '$1'), toUnicode: (text) => text }

let converter = unicode

export function useConverter(other: Converter = unicode) {
  converter = other
}

/** Unicode to display form. */
export const U2M = (text: string | null | undefined): string => (text ? converter.toDisplay(text) : '')

/** What was typed or shown, back to Unicode. */
export const M2U = (text: string | null | undefined): string => (text ? converter.toUnicode(text) : '')
