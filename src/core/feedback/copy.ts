import { phone } from '@/platform'
import { $t } from '../language/messages'
import { say } from '.'

/** Puts a text on the clipboard, and says whether it is there. */
export const copyText = (text: string) => phone.copyText(text).then(
  () => say({ mn: $t('m.text_order_copy'), zh: '文本已复制到剪贴板' }, 1000),
  () => say({ mn: 'ᠬᠠᠭᠤᠯᠵᠤ ᠳᠡᠶᠢᠯᠦᠭᠰᠡᠨ ᠦᠭᠡᠢ', zh: '复制失败' }),
)
