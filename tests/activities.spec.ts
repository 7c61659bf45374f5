import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import { open } from '../backend/protocol'
import { $t } from '../src/core/language/messages'
import { expect, followLink, test } from './support'

const reader = (member_id: number, user_type = 1) => ({ userInfoMemberId: { member_id, login_id: 1 }, userInfos: { member_id, user_type }, uuid: 'reader-1' })

const picture = (name: string) => ({ name, mimeType: 'image/svg+xml', buffer: Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="40" height="30"><path fill="tan" d="M0 0h40v30H0z"/></svg>') })
const film = { name: 'camp.mp4', mimeType: 'video/mp4', buffer: readFileSync('backend/made/files/steppe.mp4') }

const write = async (page: Page, text: string) => {
  await page.locator('.text-area').click()
  await page.keyboard.insertText(text)
}
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const review = (page: Page, text: string) => page.locator('.review').filter({ hasText: text })

test('a reflection with three pictures survives a glance elsewhere, and is in the activity and under its book, once; a like on the third page stays there', async ({ page, device, fault }) => {
  await device(reader(501))
  await page.goto('/#/readbookactivityZh')
  await page.getByText('草原故事共读', { exact: true }).click()
  await press(page, '参与活动')
  await press(page, '添加图片')

  await press(page, '提交')
  await expect(page.getByText('请填写内容！')).toBeVisible()
  await write(page, '<b>风</b>吹过敖包\n马群回来了')
  await fault('api/user/uploadoss', { kind: 500, times: 1 })
  for (const name of ['a.jpg', 'b.jpg', 'c.jpg']) {
    await page.locator('input[type=file]').setInputFiles(picture(name))
    if (name === 'a.jpg') await expect(page.getByRole('button', { name: '重新上传' })).toBeVisible()
  }
  await followLink(page, '/zhSite')
  await page.getByText('清除缓存').waitFor()
  await page.goBack()
  await expect(page.locator('.text-area')).toHaveValue(/吹过敖包/)
  await expect(page.locator('figure img')).toHaveCount(3)
  await page.getByRole('button', { name: '返回' }).click()
  await press(page, '取消')
  await fault('api/web/v1/afterread/add', { late: 500 })
  await page.getByRole('button', { name: '提交' }).dblclick()

  const own = review(page, '吹过敖包')
  await expect(own).toContainText('<b>风</b>')
  await expect(own).toHaveCount(1)
  await expect(own.locator('.pictures img')).toHaveCount(3)
  await own.locator('.pictures img').last().click()
  await expect(page.locator('.van-image-preview__index')).toHaveText('3 / 3')
  await page.goBack()
  await expect(page.getByText('26条内容')).toBeVisible()

  const last = page.locator('.review').nth(25)
  await expect(async () => {
    await page.locator('.review').last().scrollIntoViewIfNeeded()
    await expect(last).toBeVisible({ timeout: 500 })
  }).toPass()
  const like = last.getByRole('button', { name: '点赞' })
  const likes = Number(await like.textContent())
  await like.click()
  await expect(like).toHaveAttribute('aria-pressed', 'true')
  await expect(like).toHaveText(String(likes + 1))
  await expect(last).toBeInViewport()

  await page.goto('/#/zhBookInfo?id=10')
  await page.getByRole('tab', { name: '读后感' }).click()
  await expect(review(page, '吹过敖包')).toHaveCount(1)
})

test('a reflection that is left while it is on its way is told and listed when it has come, and still there when it got lost; the next one begins empty', async ({ page, device, hold, fault }) => {
  await device(reader(501))
  await page.goto('/#/readbookactivityDetailsZh?id=1')
  const open = async () => {
    await press(page, '参与活动')
    await press(page, '添加图片')
  }
  await open()
  await write(page, '路上写的')
  await page.goBack()
  await press(page, '确定')
  await open()
  await expect(page.locator('.text-area')).toHaveValue('')

  await write(page, '车上写的')
  await fault('api/web/v1/afterread/add', { kind: 500, times: 1 })
  for (const told of ['测试：500', '发布成功！']) {
    const arrive = await hold('api/web/v1/afterread/add')
    await press(page, '提交')
    await page.goBack()
    await page.getByRole('tab', { name: '参与人员' }).click()
    await expect(page.locator('.review').first()).toBeVisible()
    arrive()
    await expect(page.getByText(told)).toBeVisible()
    await open()
    await expect(page.locator('.text-area')).toHaveValue(told === '发布成功！' ? '' : '车上写的')
  }
  await page.goBack()
  await expect(review(page, '车上写的')).toHaveCount(1)
})

test('no reflection goes without the film that is still on its way; children who could not be had are asked for again', async ({ page, device, hold, fault }) => {
  await device({ ...reader(504, 5), lang: 'mn' })
  await fault('api/web/v1/readactivity/parentchildlist', { kind: 500, times: 1 })
  await page.goto('/#/readbookactivityDetails?id=1')
  await press(page, 'ᠬᠥᠳᠡᠯᠭᠡᠭᠡᠨ\u202Fᠳᠦ ᠣᠷᠣᠯᠴᠠᠬᠤ')
  await press(page, 'ᠲᠥᠷᠰᠦ ᠪᠢᠴᠢᠯᠭᠡ')
  await page.getByRole('combobox').nth(1).click()
  await page.getByRole('option').first().click()
  await write(page, 'ᠮᠣᠷᠢ ᠢᠷᠡᠪᠡ')
  const arrive = await hold('api/user/uploadoss')
  await page.locator('input[type=file]').setInputFiles(film)
  const send = page.getByRole('button', { name: 'ᠳᠡᠪᠰᠢᠭᠦᠯᠬᠦ' })
  await send.click()
  await expect(send).toHaveAttribute('aria-busy', 'true')
  // Whether to leave what isn't sent yet is asked until it is.
  await page.goBack()
  await expect(page.getByRole('alertdialog')).toBeVisible()
  arrive()
  await expect(page.getByRole('alertdialog')).toBeHidden()
  await expect(review(page, 'ᠮᠣᠷᠢ ᠢᠷᠡᠪᠡ').locator('video')).toHaveAttribute('src', /uploads/)
})

test('an organiser\'s new activity is seen by readers, and who of a class took part by the organiser', async ({ page, device, fault }) => {
  await device(reader(502, 3))
  await fault('api/web/v1/readactivity/canyulist', { kind: 500, times: 1 })
  await page.goto('/#/readbookactivityZh')
  await press(page, '新建')
  await page.getByPlaceholder('活动标题').fill('雪夜共读')

  /** What is chosen last doesn't always fit what was chosen before. */
  const choose = async (field: string, value: string, at = 0) => {
    await page.getByRole('button', { name: field, exact: true }).nth(at).click()
    const picker = page.locator('.van-picker')
    // The wheel stands at the present hour, and may hide the wanted one.
    await picker.locator('.van-picker-column').first().getByText(value, { exact: true }).dispatchEvent('click')
    await picker.getByText('确认').click()
    await expect(picker).toBeHidden()
  }
  const nextYear = String(new Date().getFullYear() + 1)
  await choose('结束日期', nextYear)
  await expect(page.getByText('请选择开始时间')).toBeVisible()
  await choose('开始日期', nextYear)
  await choose('时间', '09')
  await choose('结束日期', nextYear)
  await choose('时间', '08', 1)
  await expect(page.getByText('请大于开始时间')).toBeVisible()
  await choose('时间', '10', 1)

  await press(page, '从系统选择搜索书籍')
  await page.locator('.book-picker').getByText('母亲的茶').click()
  await press(page, '确定')
  await page.getByRole('combobox').click()
  await page.getByRole('option', { name: '三年级 2' }).click()
  await press(page, '完成')
  await page.locator('input[type=file]').last().setInputFiles(picture('cover.png'))
  await expect(page.getByText('请上传 jpg 格式的图片')).toBeVisible()
  await followLink(page, '/zhSite')
  await page.getByText('清除缓存').waitFor()
  await page.goBack()
  await expect(page.getByPlaceholder('活动标题')).toHaveValue('雪夜共读')
  await fault('api/web/v1/readactivity/addwebactivity', { kind: 500, times: 1 })
  await press(page, '提交活动')
  await expect(page.getByRole('status')).toBeVisible()
  await press(page, '提交活动')
  await expect(page.locator('.activity-cell').first()).toContainText('雪夜共读')

  await page.getByText('草原故事共读', { exact: true }).click()
  await press(page, '三年级 2')
  await expect(page.locator('.roster li').filter({ hasText: '阿茹娜' })).toContainText('已参与')

  await device(reader(501))
  await page.goto('/#/readbookactivityZh')
  await page.reload()
  await page.getByText('雪夜共读').click()
  await expect(page.getByText('母亲的茶')).toBeVisible()
  await expect(page.getByText('未进行')).toBeVisible()
  await expect(page.getByRole('button', { name: '参与活动' })).toHaveCount(0)
})

test('feedback survives a look at the history, goes with its screenshot and stands there', async ({ page, device }) => {
  await device({ ...reader(501), lang: 'mn' })
  await page.goto('/#/FeedBackOperation')
  await write(page, 'ᠳᠠᠭᠤᠤ ᠵᠣᠭᠰᠣᠪᠠ')
  await page.locator('input[type=file]').setInputFiles(picture('screen.jpg'))
  await press(page, '记录')
  await page.locator('article').first().waitFor()
  await page.goBack()
  await expect(page.locator('figure img')).toBeVisible()
  await page.getByRole('button', { name: $t('m.up_feedback') }).dblclick()
  await expect(page).toHaveURL(/#\/Site$/)
  await page.goto('/#/FeedBack')
  const told = page.locator('article').filter({ hasText: 'ᠳᠠᠭᠤᠤ ᠵᠣᠭᠰᠣᠪᠠ' })
  await expect(told).toHaveCount(1)
  await expect(told.locator('img')).toHaveAttribute('src', /uploads/)
})

for (const [lang, path, name] of [['zh', '/zhFeedBackOperation', '提交反馈/投诉'], ['mn', '/FeedBackOperation', $t('m.up_feedback')]] as const) {
  test(`nothing can be written into a form that is on its way; what got lost can be written on: ${lang}`, async ({ page, device, fault, hold }) => {
    await device({ ...reader(501), lang })
    await page.goto(`/#${path}`)
    await write(page, '1')
    const send = page.getByRole('button', { name })
    const fields = page.locator('.form-fields')
    await fault('api/base/v3/opinionboxweb/add', { kind: 500, times: 1 })
    const arrive = await hold('api/base/v3/opinionboxweb/add')
    await send.click()
    await expect(fields).toHaveAttribute('aria-busy', 'true')
    await page.locator('.text-area').click({ force: true })
    await page.keyboard.type('2')
    await page.locator('.text-area').focus()
    await page.keyboard.type('3')
    arrive()
    await expect(fields).toHaveAttribute('aria-busy', 'false')
    await page.locator('.text-area').press('End')
    await page.keyboard.type('4')
    const sent = page.waitForRequest(/opinionboxweb\/add/)
    await send.click()
    const form = new URLSearchParams((await sent).postData() ?? '')
    expect(open(form.get('0') ?? '')).toMatchObject({ content: '14' })
  })
}

test('a complaint about a translated text names its book', async ({ page, device }) => {
  await device(reader(501))
  await page.goto('/#/zhBookInfo?id=2')
  await page.locator('.book-text .press').filter({ hasText: '英文' }).first().click()
  await press(page, '我要投诉')
  await write(page, '译文不通顺')
  const sent = page.waitForRequest(/opinionboxweb\/add/)
  await press(page, '提交反馈/投诉')
  const form = new URLSearchParams((await sent).postData() ?? '')
  expect(open(form.get('0') ?? '')).toMatchObject({ content: '译文不通顺', other_type: 1, other_id: 2, tel: '' })
  await expect(page).toHaveURL(/#\/zhBookInfo/)
})
