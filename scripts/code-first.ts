import { fileURLToPath } from 'node:url'
import type { Plugin } from 'vite'

const helper = fileURLToPath(new URL('../src/platform/code.ts', import.meta.url))

/** Puts `src/platform/code.ts` in the place of the bundler's own way to load what screens need later. */
export const codeFirst = (): Plugin => ({
  name: 'code-first',
  enforce: 'pre',
  apply: 'build',
  config: () => ({
    build: {
      modulePreload: {
        // A file that needs no other would go unnamed.
        resolveDependencies: (file, needed, { hostType }) => (hostType === 'js' && !needed.length ? [file] : needed),
      },
    },
  }),
  load: (id) => (id === '\0vite/preload-helper.js' ? `export { __vitePreload } from ${JSON.stringify(helper)}` : null),
})
