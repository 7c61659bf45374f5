/** Letters, digits and - _ . ~ stay as they are. Half a sign, as a cut text may end with, has no code. */
const percent = (text: string) => encodeURIComponent(text.replace(/[\uD800-\uDFFF]/gu, '\uFFFD'))
  .replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`)

function pairs(name: string, value: unknown): string[] {
  if (value === undefined) return []
  if (typeof value === 'object' && value) return Object.entries(value).flatMap(([key, member]) => pairs(`${name}[${key}]`, member))
  return [`${percent(name)}=${percent(String(value ?? ''))}`]
}

/** The fields of a form or an address; nested ones have their way in brackets. */
export const fields = (values: object) => Object.entries(values).flatMap(([name, value]) => pairs(name, value)).join('&')

export const withoutNulls = (values: object) => Object.fromEntries(Object.entries(values).filter(([, value]) => value !== null))
