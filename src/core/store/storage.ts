/**
 * What the device remembers. A full storage never stops the reader: what finds no room there is remembered
 * for this run. So a text that matters is also read and removed here.
 */
const unkept = new WeakMap<Storage, Map<string, string>>()

export const readText = (key: string, storage: Storage = localStorage): string | null =>
  unkept.get(storage)?.get(key) ?? storage.getItem(key)

export function writeText(key: string, value: string, storage: Storage = localStorage) {
  try {
    storage.setItem(key, value)
    unkept.get(storage)?.delete(key)
  } catch {
    storage.removeItem(key)
    unkept.set(storage, (unkept.get(storage) ?? new Map<string, string>()).set(key, value))
  }
}

export function removeText(key: string, storage: Storage = localStorage) {
  unkept.get(storage)?.delete(key)
  storage.removeItem(key)
}

/** Removes everything but these keys, which are never touched: no interruption loses them. */
export function clearTexts(storage: Storage, kept: readonly string[]) {
  const keys = new Set([...Object.keys(storage), ...unkept.get(storage)?.keys() ?? []])
  kept.forEach((key) => keys.delete(key))
  keys.forEach((key) => removeText(key, storage))
}

/** Stored text that isn't the JSON it should be counts as missing. */
export function readJson<T>(key: string, storage: Storage = localStorage): T | null {
  try {
    return JSON.parse(readText(key, storage) ?? 'null')
  } catch {
    return null
  }
}

export const writeJson = (key: string, value: unknown, storage: Storage = localStorage) =>
  writeText(key, JSON.stringify(value), storage)
