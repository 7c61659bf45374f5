import { say } from '.'

/** A field took only the beginning of what came in one piece. */
export const sayCut = (most: number) => say({
  mn: `ᠬᠠᠮᠤᠭ ᠠᠷᠪᠢᠨ\u202Fᠳᠤ\u202Fᠪᠠᠨ ${most} ᠦᠰᠦᠭ ᠪᠢᠴᠢᠵᠦ ᠪᠣᠯᠤᠨ\u180Eᠠ ᠂ ᠢᠯᠡᠭᠦᠦ ᠬᠡᠰᠡᠭ ᠣᠷᠣᠭᠰᠠᠨ ᠦᠭᠡᠢ`,
  zh: `最多 ${most} 个字符，其余未填入`,
}, 3000)

/** Browsers cut without a word what is longer than a field's `maxlength`. Keyboards paste as well, and say that they insert. */
export function tellCuts() {
  window.addEventListener('beforeinput', ({ target, inputType, data, dataTransfer }) => {
    if (!(target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement) || target.maxLength < 0 || inputType === 'insertCompositionText') return
    const { value, maxLength, selectionStart, selectionEnd } = target
    const piece = (data ?? dataTransfer?.getData('text/plain') ?? '').trimEnd()
    if (piece.length > 1 && value.length - Number(selectionEnd) + Number(selectionStart) + piece.length > maxLength) sayCut(maxLength)
  })
}
