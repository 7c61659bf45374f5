import { onMounted, ref } from 'vue'
import { phone } from '@/platform'
import { clearStored } from '@/core/store/cache'

const units: [name: string, size: number][] = [['GB', 1024 ** 3], ['MB', 1024 ** 2], ['KB', 1024]]

/** 512B, 1.50KB */
export function sizeText(bytes: number): string {
  const [name, size] = units.find(([, from]) => bytes >= from) ?? []
  return name && size ? (bytes / size).toFixed(2) + name : `${bytes}B`
}

/** How much the application has put aside, and the way to be rid of it. */
export function useCache() {
  const size = ref('0B')

  onMounted(async () => {
    await phone.ready
    size.value = sizeText(Math.abs(await phone.cacheSize()))
  })

  async function clearCache() {
    await phone.ready
    await phone.clearCache()
    clearStored()
    size.value = '0B'
  }

  return { size, clearCache }
}
