import './data/papers'
import type { Room } from '../resources'
import { newspaperResources, newspaperRoom, newspapersSold, recordedLayout } from './newspapers'
import { issuesSold, periodicalResources, periodicalRoom, recordedIssue } from './periodicals'
import { visits } from './visits'

export const periodicals: Room = {
  endpoints: { ...periodicalRoom, ...newspaperRoom },
  resources: { ...periodicalResources, ...newspaperResources },
  sold: { ...issuesSold, ...newspapersSold },
  recorded: { 2: recordedIssue, 3: recordedLayout },
  visits,
}
