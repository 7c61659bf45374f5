import type { Accounts, Payment } from '../types'

const account = '浏览器里不能使用这个账号，请在手机应用里使用'

/** What a browser can't do for a real back-end: nobody is someone made up, and nobody pays by saying so. */
export const elsewhere: Accounts & Payment = {
  accountServices: () => Promise.resolve({ weixin: account, apple: account }),
  paymentChannels: () => Promise.reject(new Error('浏览器里不能付款，请在手机应用里付款')),
}
