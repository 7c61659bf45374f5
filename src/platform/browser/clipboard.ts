import type { Clipboard } from '../types'

/** Pages without a secure address, and older web views, copy only what is selected. */
function copySelected(text: string) {
  const field = document.body.appendChild(Object.assign(document.createElement('textarea'), { value: text, readOnly: true }))
  field.select()
  const copied = document.execCommand('copy')
  field.remove()
  if (!copied) throw new Error('The browser doesn\'t copy')
}

export const clipboard: Clipboard = {
  async copyText(text) {
    if (navigator.clipboard) await navigator.clipboard.writeText(text)
    else copySelected(text)
  },
}
