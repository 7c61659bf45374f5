/** Enough to know one's own number by: 138****0001. */
export const maskedTel = (tel: string) => (tel ? `${tel.slice(0, 3)}****${tel.slice(7, 11)}` : '')
