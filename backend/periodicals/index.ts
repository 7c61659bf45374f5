import './data/papers'
import type { Room } from '../resources'
import { newspaperResources, newspaperRoom } from './newspapers'
import { periodicalResources, periodicalRoom } from './periodicals'

export const periodicals: Room = {
  endpoints: { ...periodicalRoom, ...newspaperRoom },
  resources: { ...periodicalResources, ...newspaperResources },
}
