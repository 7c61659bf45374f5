// npm run bench: what is measured, not asserted, in one table.
import { installBrowser } from './browser.mjs'
import { installPackages, root } from './run.mjs'

if (!await installPackages() || !await installBrowser()) process.exit(1)
process.chdir(root)
// What is measured is the production build; the libraries bring a slower one for development.
process.env.NODE_ENV = 'production'
const { resolveConfig, runnerImport } = await import('vite')
const { resolve: { alias } } = await resolveConfig({ logLevel: 'error' }, 'build')
await runnerImport('/bench/index.ts', { configFile: false, resolve: { alias } })
