/** What has come or is on its way, by address. The page itself brought the first. */
const files = new Map<string, Promise<unknown>>()

/** Into the browser's cache. A link that preloads won't do: Chromium keeps its failure as well. */
async function fetchWhole(href: string) {
  const answer = await fetch(href)
  if (!answer.ok) throw new Error(`${answer.status}: ${href}`)
  await answer.arrayBuffer()
}

const applyStyles = (href: string) => new Promise((resolve, reject) => {
  const link = document.createElement('link')
  const lost = () => {
    link.remove()
    reject(new Error(`Lost: ${href}`))
  }
  document.head.append(Object.assign(link, { rel: 'stylesheet', crossOrigin: '', href, onload: resolve, onerror: lost }))
})

function bring(href: string) {
  const file = (href.endsWith('.css') ? applyStyles : fetchWhole)(href).catch((failure) => {
    files.delete(href)
    throw failure
  })
  files.set(href, file)
  return file
}

/**
 * Stands before every `import()` of a build, which names the files that it needs. Older browsers never ask again for
 * a module that was lost once: they import what has come.
 */
export async function __vitePreload<Module>(load: () => Promise<Module>, needed: string[] = [], from = document.baseURI): Promise<Module> {
  if (!files.size) {
    document.querySelectorAll<HTMLLinkElement>('link[href]').forEach(({ href }) => files.set(href, Promise.resolve()))
    document.querySelectorAll('script').forEach(({ src }) => files.set(src, Promise.resolve()))
  }
  await Promise.all(needed.map((name) => new URL(name, from).href).map((href) => files.get(href) ?? bring(href)))
  return load()
}
