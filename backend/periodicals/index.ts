import './data/papers'
import type { Room } from '../resources'
import { newspaperResources, newspaperRoom, recordedLayout } from './newspapers'
import { periodicalResources, periodicalRoom, recordedIssue } from './periodicals'
import { visits } from './visits'

export const periodicals: Room = {
  endpoints: { ...periodicalRoom, ...newspaperRoom },
  resources: { ...periodicalResources, ...newspaperResources },
  recorded: { 2: recordedIssue, 3: recordedLayout },
  visits,
}
