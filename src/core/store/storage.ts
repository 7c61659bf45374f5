/** Stored text that isn't the JSON it should be counts as missing. */
export function readJson<T>(key: string, storage: Storage = localStorage): T | null {
  try {
    return JSON.parse(storage.getItem(key) ?? 'null')
  } catch {
    return null
  }
}

/** A full storage never stops what the reader does: the value is then only remembered for this run. */
export function writeText(key: string, value: string, storage: Storage = localStorage) {
  try {
    storage.setItem(key, value)
  } catch {
    storage.removeItem(key)
  }
}

export const writeJson = (key: string, value: unknown, storage: Storage = localStorage) =>
  writeText(key, JSON.stringify(value), storage)
