import { runnerImport, type Connect, type Plugin } from 'vite'
import { testCode } from './member/sms.ts'

type Backend = typeof import('./index')

/** Puts the stand-in back-end behind the application, while developing and behind the built one. */
export function standIn(entry = '/backend/index.ts'): Plugin {
  const serve = (load: () => Promise<Backend>): Connect.NextHandleFunction => (request, response, next) => {
    load().then(({ backend }) => backend(request, response)).catch(next)
  }
  return {
    name: 'stand-in-backend',
    configureServer(server) {
      const { printUrls } = server
      server.printUrls = () => {
        printUrls()
        server.config.logger.info(`  ➜  Code of every SMS: ${testCode}`)
      }
      server.middlewares.use('/backend', serve(() => server.ssrLoadModule(entry) as Promise<Backend>))
    },
    configurePreviewServer(server) {
      // At once, so that nobody waits for it; when it fails, every request says so.
      const loaded = runnerImport<Backend>(entry, {
        configFile: false,
        root: server.config.root,
        resolve: { alias: server.config.resolve.alias },
      }).then(({ module }) => module)
      loaded.catch(() => undefined)
      // With LATE=400 answers and code come that many ms later: a journey that is quicker than its screen fails each time, not by chance.
      const late = Number(process.env.LATE)
      if (late) {
        server.middlewares.use((request, _response, next) => {
          if (!/^\/(?:backend\/api|assets)\//.test(request.url ?? '')) return next()
          // Who has left by then is told nothing.
          setTimeout(() => request.destroyed || next(), late)
        })
      }
      server.middlewares.use('/backend', serve(() => loaded))
    },
  }
}
