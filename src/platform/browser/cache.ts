import type { Cache } from '../types'

/** A browser doesn't tell how many pictures it holds. What the application has stored counts, two bytes a letter. */
function stored(): number {
  const texts = [localStorage, sessionStorage].flatMap((storage) => Object.entries(storage) as [string, string][]).flat()
  return texts.reduce((length, text) => length + text.length, 0) * 2
}

export const cache: Cache = {
  async cacheSize() {
    const estimate = await navigator.storage?.estimate?.().catch(() => null)
    return (estimate?.usage ?? 0) + stored()
  },
  async clearCache() {
    const names = await window.caches?.keys().catch(() => []) ?? []
    await Promise.all(names.map((name) => caches.delete(name)))
  },
}
