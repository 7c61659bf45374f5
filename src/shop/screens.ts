import type { Screens } from '@/core/navigation/router'

export const screens: Screens = {
  '/AddressList': () => import('./addresses/AddressList.vue'),
}
