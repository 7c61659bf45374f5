/**
 * Between Unicode Mongolian and what the display font draws. The font of this application shapes
 * Unicode by itself, so the text stays as it is; a font with code points of its own brings its converter.
 */
export interface Converter {
  toDisplay: (text: string) => string
  toUnicode: (text: string) => string
}

const same: Converter = { toDisplay: (text) => text, toUnicode: (text) => text }

let converter = same

export function useConverter(other: Converter = same) {
  converter = other
}

/** Unicode to display form. */
export const U2M = (text: string | null | undefined): string => (text ? converter.toDisplay(text) : '')

/** What was typed or shown, back to Unicode. */
export const M2U = (text: string | null | undefined): string => (text ? converter.toUnicode(text) : '')
