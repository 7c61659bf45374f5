import type { Plugin } from 'vite'

/** Most of these files runs at every start: a browser that knows this comment compiles them whole while they load, beside the page. */
export const compileHints = (names: string[]): Plugin => ({
  name: 'compile-hints',
  enforce: 'post',
  generateBundle: {
    order: 'post',
    handler(_options, bundle) {
      for (const file of Object.values(bundle)) {
        if (file.type === 'chunk' && names.includes(file.name)) file.code = `//# allFunctionsCalledOnLoad\n${file.code}`
      }
    },
  },
})
