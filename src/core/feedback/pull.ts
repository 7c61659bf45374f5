/** A list that is pulled to refresh; `end` closes its pull with the number of rows that came. */
export interface PullList {
  end: (count: number) => void
}

/** The pulled list on show, if any: the clients end its pull when a request fails. */
export const pulls: { active: PullList | null } = { active: null }
