import { ref } from 'vue'

/** Counts what the reader has added to activities in this run: kept lists of them ask again. */
export const additions = ref(0)
