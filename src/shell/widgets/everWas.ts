import { ref, watch } from 'vue'

/** Whether it has ever been so: what nobody has opened yet costs a screen nothing. */
export function everWas(so: () => unknown) {
  const was = ref(Boolean(so()))
  watch(so, () => (was.value = true), { once: true })
  return was
}
