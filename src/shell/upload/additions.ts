import { ref } from 'vue'

/** Counts what readers have sent, changed or deleted in this run: lists that hold such things ask again. */
export const additions = ref(0)
