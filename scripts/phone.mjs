// npm run phone android, npm run phone ios: makes the phone's project anew, from the application as it stands.
import { readdirSync, readFileSync, mkdirSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { spawnSync } from 'node:child_process'
import { chromium } from '@playwright/test'
import { findBrowser } from './browser.mjs'
import { packaged } from '../phone/settings.mjs'

const [platform] = process.argv.slice(2)
if (platform !== 'android' && platform !== 'ios') {
  console.error('npm run phone android, or npm run phone ios')
  process.exit(1)
}
if (!process.env.VITE_BACKEND) {
  console.error('A phone has no stand-in behind it: VITE_BACKEND names the back-end, with the other settings that the README lists.')
  process.exit(1)
}
const { packageId, scheme, version, weixinId, weixinLink } = packaged()
const [major = 0, minor = 0, patch = 0] = version.split('.').map(Number)

function run(command, args, env = {}) {
  const { status } = spawnSync(command, args, { stdio: 'inherit', env: { ...process.env, ...env } })
  if (status !== 0) process.exit(status ?? 1)
}

/** The generator wants a newer Node.js than the application. */
const generate = (...args) => {
  const cli = ['node_modules/@capacitor/cli/bin/capacitor', ...args]
  if (Number.parseInt(process.versions.node) >= 22) run(process.execPath, cli)
  else run('npx', ['--yes', 'node@22', ...cli])
}

run('npx', ['vite', 'build'])
rmSync(platform, { recursive: true, force: true })
generate('add', platform)
run('npx', ['trapeze', 'run', 'phone/package.yaml', '-y', `--${platform}`], {
  SCHEME: scheme, WEIXIN_ID: weixinId, WEIXIN_HOST: new URL(weixinLink).host, VERSION: version, NUMBER: String(major * 10_000 + minor * 100 + patch),
})

// Android keeps the page clear of its bars by itself, on old web views too, unless the page wants to lie under them.
if (platform === 'android') {
  const page = 'android/app/src/main/assets/public/index.html'
  writeFileSync(page, readFileSync(page, 'utf8').replace(', viewport-fit=cover', ''))
}

const sources = { android: join('android/app/src/main/java', ...packageId.split('.')), ios: 'ios/App/App' }
for (const file of readdirSync(join('phone', platform), { recursive: true, encoding: 'utf8' }).filter((name) => /\.\w+$/.test(name))) {
  const to = join(sources[platform], file)
  mkdirSync(dirname(to), { recursive: true })
  writeFileSync(to, readFileSync(join('phone', platform, file), 'utf8').replaceAll('package PACKAGE', `package ${packageId}`))
}

/** Icons and splash screens: each picture that the generator made, drawn anew in its size from the application's own. */
const browser = await chromium.launch({ executablePath: findBrowser() })
const page = await browser.newPage()
const pictures = platform === 'android' ? 'android/app/src/main/res' : 'ios/App/App/Assets.xcassets'
const logo = readFileSync('src/assets/logo.svg', 'utf8')
for (const name of readdirSync(pictures, { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('.png'))) {
  const path = join(pictures, name)
  const picture = readFileSync(path)
  const [width, height] = [picture.readUInt32BE(16), picture.readUInt32BE(20)]
  const isSplash = /splash/i.test(name)
  const side = Math.min(width, height) * (isSplash ? 0.25 : name.includes('foreground') ? 0.6 : 1)
  await page.setViewportSize({ width, height })
  await page.setContent(`<style>body { margin: 0; block-size: 100vh; display: grid; place-items: center; background: ${isSplash ? '#fff' : '#c35c63'} } svg { inline-size: ${side}px; block-size: auto }</style>${logo}`)
  await page.screenshot({ path })
}
await browser.close()
