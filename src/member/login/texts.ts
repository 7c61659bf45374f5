import { $t } from '@/core/language/messages'
import type { Bilingual } from '@/core/store/types'

const agreement = '︽ᠬᠡᠷᠡᠭᠯᠡᠭᠴᠢ\u202Fᠶᠢᠨ ᠦᠢᠯᠡᠴᠢᠯᠡᠭᠡ ᠪᠠ ᠨᠢᠭᠤᠴᠠ ᠬᠠᠮᠠᠭᠠᠯᠠᠯᠲᠠ\u202Fᠶᠢᠨ ᠳᠦᠷᠢᠮ︾'

/** What the forms of the login and of the phone binding say. */
export const texts = {
  tel: { mn: 'ᠤᠲᠠᠰᠤᠨ\u202Fᠤ ᠳ\u180Bᠤᠭᠠᠷ\u202Fᠢᠶᠠᠨ ᠪᠢᠴᠢᠭᠡᠷᠡᠢ', zh: '请输入手机号' },
  wrongTel: { mn: 'ᠤᠲᠠᠰᠤᠨ\u202Fᠤ ᠳ\u180Bᠤᠭᠠᠷ\u202Fᠢᠶᠠᠨ ᠵᠥᠪ ᠪᠢᠴᠢᠭᠡᠷᠡᠢ', zh: '请填写正确电话号码' },
  library: { mn: 'ᠪᠠᠶᠢᠭᠤᠯᠤᠯᠭ\u180Eᠠ\u202Fᠪᠠᠨ ᠰᠣᠩᠭᠣᠭᠠᠷᠠᠢ', zh: '请选择组织' },
  librariesMissing: { mn: 'ᠰᠦᠯᠵᠢᠶ\u180Eᠡ ᠠᠯᠳᠠᠭ\u180Eᠠ ᠭᠠᠷᠴᠠᠢ ᠂ ᠲᠠᠬᠢᠨ ᠲᠤᠷᠰᠢᠭᠠᠷᠠᠢ', zh: '组织加载失败，点此重试' },
  code: { mn: $t('m.place_fill_sms_ver_code'), zh: '请输入验证码' },
  codeFirst: { mn: $t('m.verify_code'), zh: '请获取验证码' },
  askCode: { mn: $t('m.verify_code'), zh: '验证码' },
  accept: { mn: 'ᠵᠥᠪᠰᠢᠶᠡᠷᠡᠵᠦ ᠬᠦᠯᠢᠶᠡᠨ ᠠᠪᠤᠨ\u180Eᠠ', zh: '同意并接受' },
  agreementLink: { mn: agreement, zh: '《用户服务协议》' },
  agreement: { mn: `${agreement}\u202Fᠢ ᠰᠣᠩᠭᠣᠭᠠᠷᠠᠢ`, zh: '请选择《用户服务协议及隐私政策》' },

  bindTitle: { mn: 'ᠤᠲᠠᠰᠤᠨ\u202Fᠤ ᠳ\u180Bᠤᠭᠠᠷ ᠬᠣᠯᠪᠣᠬᠤ', zh: '绑定手机号' },
  askAgain: { mn: $t('m.verify_code'), zh: '获取验证码' },
  bind: { mn: 'ᠬᠣᠯᠪᠣᠬᠤ', zh: '绑定' },
  bindWrongTel: { mn: 'ᠤᠲᠠᠰᠤᠨ\u202Fᠤ ᠳ\u180Bᠤᠭᠠᠷ\u202Fᠢᠶᠠᠨ ᠵᠥᠪ ᠪᠢᠴᠢᠭᠡᠷᠡᠢ', zh: '请输入正确的手机号' },
  otherTel: {
    mn: 'ᠺᠣᠳ\u180B ᠬᠦᠯᠢᠶᠡᠨ ᠠᠪᠤᠭᠰᠠᠨ ᠳ\u180Bᠤᠭᠠᠷ ᠪᠢᠴᠢᠭᠰᠡᠨ ᠳ\u180Bᠤᠭᠠᠷ\u202Fᠲᠠᠢ ᠠᠳᠠᠯᠢ ᠪᠤᠰᠤ ᠪᠠᠶᠢᠨ\u180Eᠠ',
    zh: '获取验证码手机号和输入手机号不一致',
  },
} as const satisfies Record<string, Bilingual>
