import { oldestChromium } from '../scripts/browser.mjs'
import { expect, test } from './support'

// It reads no codes by itself, and lets a page with a policy run no WebAssembly.
test.use({ launchOptions: { executablePath: oldestChromium(), args: ['--disable-gpu'] } })

/** 9787204010011 */
const bars = '10101110110001001001000100100110100111010001101010111001011001101110010111001011001101100110101'

test('the camera of an old phone finds a book by its code', async ({ page, device }) => {
  await device({ userInfoMemberId: { member_id: 501, login_id: 1 } })
  await page.addInitScript((code) => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 480 })
    const drawing = canvas.getContext('2d')
    // A quiet margin on both sides; a picture that never changes gives no film.
    const margin = '0'.repeat(32)
    window.setInterval(() => [...margin + code + margin].forEach((bar, at) => {
      if (!drawing) return
      drawing.fillStyle = bar === '1' ? '#000' : '#fff'
      drawing.fillRect(at * 4, 0, 4, 480)
    }), 50)
    navigator.mediaDevices.getUserMedia = () => Promise.resolve(canvas.captureStream())
  }, bars)
  await page.goto('/')
  await page.locator('.tab-bar button').nth(2).click()
  const books = page.locator('.book-cell')
  await expect(books.nth(1)).toBeVisible()
  await page.getByRole('button', { name: '扫码' }).click()
  await expect(books).toHaveCount(1)
  await expect(books).toContainText('草原的风')
})
