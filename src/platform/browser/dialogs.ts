import type { Dialogs } from '../types'

/** A plain dialog of the system's kind; the browser's own ones would stop the whole page. */
function dialog(title: string, text: string, buttons: string[], strong = 0) {
  const box = document.createElement('dialog')
  box.className = 'phone-dialog'
  box.append(...[['h2', title], ['p', text]].filter(([, content]) => content).map(([tag = '', content = '']) =>
    Object.assign(document.createElement(tag), { textContent: content })))
  const row = document.createElement('footer')
  row.append(...buttons.map((textContent, at) => Object.assign(document.createElement('button'), { type: 'button', textContent, className: at === strong ? 'strong' : '' })))
  box.append(row)
  document.body.append(box)
  box.showModal()
  return box
}

const choose: Dialogs['choose'] = (text, buttons, title = '', strong = 0, moot) => new Promise((resolve) => {
  const box = dialog(title, text, buttons, strong)
  const close = (index: number) => {
    box.remove()
    resolve(index)
  }
  box.querySelectorAll('button').forEach((button, index) => button.addEventListener('click', () => close(index)))
  const leave = () => close(buttons.length - 1)
  // The escape key.
  box.addEventListener('cancel', leave)
  void moot?.then(leave)
})

export const dialogs: Dialogs = {
  choose,
  alert: async (text, { title = '', button = 'OK' } = {}) => {
    await choose(text, [button], title)
  },
  shortToast(text) {
    const box = dialog('', text, [])
    window.setTimeout(() => box.remove(), 2000)
  },
  waiting(title) {
    const box = dialog('', title, [])
    return {
      say: (next) => box.querySelector('p')?.replaceChildren(next),
      close: () => box.remove(),
    }
  },
}
