import { createHash } from 'node:crypto'
import type { Plugin } from 'vite'
import { readAddress } from '../src/core/language/text.ts'
import { plainServers } from './complete-settings.ts'

const hashOf = (script: string) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`

/** What a page may load and run: of scripts its own alone and those of the map service that a build names, whatever a text brings along. */
function policyOf(html: string, servers: string[], mapService: string[]) {
  const inline = [...html.matchAll(/<script>([^]*?)<\/script>/g)].map(([, script = '']) => hashOf(script))
  // Books, their icons and films lie on servers that only the back-end knows.
  const pages = ['\'self\'', 'https:', ...servers]
  const files = [...pages, 'data:', 'blob:']
  const rules = {
    'default-src': ['\'none\''],
    'script-src': ['\'self\'', ...inline, ...mapService],
    // Workers: older iPhones know no directive of their own for them.
    'child-src': ['\'self\'', 'blob:'],
    'frame-src': pages,
    'style-src': [...pages, '\'unsafe-inline\''],
    'img-src': files,
    'font-src': files,
    'media-src': files,
    'connect-src': files,
    'form-action': ['\'none\''],
    // The drawer of posters finds their letters by a base.
    'base-uri': ['\'self\''],
  }
  return Object.entries(rules).map(([name, sources]) => [name, ...sources].join(' ')).join('; ')
}

/** Writes the policy into the pages of a build, before all else: it holds for what follows it. A phone's bridge is put before it. */
export function contentPolicy(): Plugin {
  let servers: string[] = []
  let mapService: string[] = []
  return {
    name: 'content-policy',
    apply: 'build',
    configResolved({ env }) {
      servers = plainServers(env)
      mapService = [readAddress(env.VITE_MAP_SERVICE ?? '')?.origin ?? []].flat()
    },
    transformIndexHtml: {
      order: 'post',
      handler: (html) => html.replace(/<meta charset.*>/, (first) => `${first}\n    <meta http-equiv="Content-Security-Policy" content="${policyOf(html, servers, mapService)}" />`),
    },
  }
}
