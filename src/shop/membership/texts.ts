import { $t } from '@/core/language/messages'

/** What the screen of the membership says. */
export const texts = {
  until: { mn: 'ᠭᠡᠰᠢᠭᠦᠨ\u202Fᠦ ᠬᠤᠭᠤᠴᠠᠭ\u180Eᠠ ᠲᠤᠯᠬᠤ ᠴᠠᠭ', zh: '会员到期日' },
  invitation: { mn: 'ᠭᠡᠰᠢᠭᠦᠨ\u202Fᠳᠦ ᠨᠡᠪᠲᠡᠷᠡᠵᠦ ᠳ\u180Bᠠᠶᠢᠲ\u180Bᠠ\u202Fᠶᠢ ᠵᠦᠭᠡᠷ ᠦᠵᠡᠬᠦ', zh: '开通会员资源免费看' },
  records: { mn: 'ᠮᠥᠩᠭᠥ ᠨᠡᠮᠡᠭᠰᠡᠨ ᠲᠡᠮᠳᠡᠭᠯᠡᠯ', zh: '充值记录' },
  pay: { mn: $t('m.WeChat_Pay'), zh: '微信支付' },
  accept: { mn: '', zh: '同意并接受' },
  agreement: { mn: $t('m.vipSever'), zh: '《会员服务协议》' },
}

export const question = {
  text: { mn: $t('m.my_read_agree'), zh: '我已阅读并同意《会员服务协议》' },
  title: { mn: $t('m.sureKt'), zh: '确认开通' },
  ok: { mn: $t('m.continue_to_open'), zh: '继续开通' },
}

export const recharges = {
  heading: { mn: 'ᠮᠢᠨᠦ ᠮᠥᠩᠭᠥ ᠨᠡᠮᠡᠭᠰᠡᠨ ᠲᠡᠮᠳᠡᠭᠯᠡᠯ', zh: '我的充值记录' },
  number: { mn: 'ᠵᠠᠬᠢᠶᠠᠯᠠᠭ\u180Eᠠ\u202Fᠶᠢᠨ ᠳ\u180Bᠤᠭᠠᠷ', zh: '订单号' },
  amount: { mn: 'ᠥᠭᠬᠦ ᠵᠣᠭᠣᠰ\u202Fᠤᠨ ᠲᠣᠭ\u180Eᠠ', zh: '支付金额' },
  way: { mn: 'ᠵᠣᠭᠣᠰ ᠥᠭᠬᠦ ᠬᠡᠯᠪᠡᠷᠢ ᠮᠠᠶ\u180Bᠢᠭ', zh: '支付类型' },
  given: { mn: 'ᠰᠢᠰᠲ\u180Bᠧᠮ\u202Fᠡᠴᠡ ᠥᠭᠭᠦᠭᠰᠡᠨ', zh: '系统充值' },
  paid: { mn: 'ᠸᠢᠴᠠᠲ\u202Fᠢᠶᠠᠷ ᠵᠣᠭᠣᠰ ᠥᠭᠬᠦ', zh: '微信支付' },
  start: { mn: 'ᠭᠡᠰᠢᠭᠦᠨ\u202Fᠦ ᠬᠤᠭᠤᠴᠠᠭ\u180Eᠠ ᠡᠬᠢᠯᠡᠬᠦ ᠴᠠᠭ', zh: '会员开始时间' },
  end: { mn: 'ᠭᠡᠰᠢᠭᠦᠨ\u202Fᠦ ᠬᠤᠭᠤᠴᠠᠭ\u180Eᠠ ᠲᠤᠯᠬᠤ ᠴᠠᠭ', zh: '会员结束时间' },
  bought: { mn: 'ᠭᠡᠰᠢᠭᠦᠨ ᠬᠤᠳᠠᠯᠳᠤᠵᠤ ᠠᠪᠤᠭᠰᠠᠨ ᠴᠠᠭ', zh: '会员支付时间' },
}
