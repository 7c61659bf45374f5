const engine = 'AppleWebKit/537.36 (KHTML, like Gecko) Chrome/140.0.0.0'

/** What readers hold in their hands, for `test.use(…)`. */
export const phone = {
  viewport: { width: 375, height: 812 },
  userAgent: `Mozilla/5.0 (Linux; Android 14; Pixel 8) ${engine} Mobile Safari/537.36`,
  hasTouch: true,
  isMobile: true,
}

export const tablet = {
  ...phone,
  viewport: { width: 1024, height: 768 },
  userAgent: `Mozilla/5.0 (Linux; Android 14; SM-X710) ${engine} Safari/537.36`,
}

export const iPad = {
  ...tablet,
  userAgent: 'Mozilla/5.0 (iPad; CPU OS 17_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/17.5 Mobile/15E148 Safari/604.1',
}

export const computer = {
  viewport: { width: 1440, height: 900 },
  userAgent: `Mozilla/5.0 (X11; Linux x86_64) ${engine} Safari/537.36`,
  hasTouch: false,
  isMobile: false,
}

/** A reader who has chosen language and edition, of a released application. */
export const settled = { lang: 'zh', mode_version: 'gbt', shenghe_Status: '2' }

/** Local storage that holds these values; what is no text is stored as JSON. */
export const holding = (origin: string, values: Record<string, unknown>) => [{
  origin,
  localStorage: Object.entries(values).map(([name, value]) => ({ name, value: typeof value === 'string' ? value : JSON.stringify(value) })),
}]
