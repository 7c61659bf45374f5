import { shallowRef } from 'vue'
import { settings } from '@/settings'
import { $http, succeeded } from '@/core/clients'

const paths = shallowRef<string[]>([])
let asking: Promise<void> | null = null

async function ask() {
  const reply = await $http.get<string[]>(`api/base/v1/appios/pathlist?number=${settings.secondLibraryNumber || 0}`)
  if (succeeded(reply) && Array.isArray(reply.data)) paths.value = reply.data
}

/** The screens that may be shared, asked once for all title bars; after a failure the next one asks again. */
export function useSharePaths() {
  if (!paths.value.length) asking ??= ask().finally(() => (asking = null))
  return paths
}
