import { ref } from 'vue'

/** Counts what readers have sent in this run: lists of it ask again. */
export const additions = ref(0)
