import { shallowRef } from 'vue'
import type { BuyTipProps } from './BuyTip.vue'

/** What is offered for sale at this moment: the frame shows its sheet over the screen. */
export const offered = shallowRef<BuyTipProps | null>(null)
