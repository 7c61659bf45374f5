import { readdirSync, readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { dirname, join } from 'node:path'
import type { Plugin } from 'vite'

const home = dirname(createRequire(import.meta.url).resolve('pdfjs-dist/package.json'))
/** Character maps, fonts and decoders that some documents need; the renderer fetches them one by one. */
const folders = ['cmaps', 'standard_fonts', 'wasm']

export function pdfAssets(): Plugin {
  return {
    name: 'pdf-assets',
    configureServer(server) {
      server.middlewares.use('/pdf', (request, response, next) => {
        const [folder = '', file = ''] = (request.url ?? '').split('?')[0]?.slice(1).split('/') ?? []
        if (!folders.includes(folder) || !readdirSync(join(home, folder)).includes(file)) return next()
        response.end(readFileSync(join(home, folder, file)))
      })
    },
    generateBundle() {
      for (const folder of folders) {
        for (const file of readdirSync(join(home, folder))) {
          this.emitFile({ type: 'asset', fileName: `pdf/${folder}/${file}`, source: readFileSync(join(home, folder, file)) })
        }
      }
    },
  }
}
