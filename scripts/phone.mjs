// npm run phone android, npm run phone ios: makes the phone's project anew, from the application as it stands.
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { findBrowser, installBrowser } from './browser.mjs'
import { installPackages, root, run, tool } from './run.mjs'

// A check has it made elsewhere, in a folder that isn't there yet.
const [system, elsewhere] = process.argv.slice(2)
/** Where the application lies in each project. */
const home = { android: 'app/src/main', ios: 'App/App' }[system]

function stop(why = '') {
  console.error(why)
  process.exit(1)
}
if (!home) stop('npm run phone android, or npm run phone ios')
if (!process.env.VITE_BACKEND) stop('A phone has no stand-in behind it: VITE_BACKEND names the back-end, with the other settings that the README lists.')
if (!await installPackages() || !await installBrowser()) stop()

process.chdir(root)
const project = resolve(elsewhere ?? system)
const { runnerImport } = await import('vite')
const { module: { settings } } = await runnerImport('/src/settings.ts', { logLevel: 'error' })
const [major = 0, minor = 0, patch = 0] = settings.version.split('.').map(Number)
const values = { ...settings, build: major * 10_000 + minor * 100 + patch, weixinHost: new URL(settings.weixinLink).host }

const built = mkdtempSync(join(tmpdir(), 'phone-'))
process.on('exit', () => rmSync(built, { recursive: true }))
// Reading the settings has set this process to development.
const application = await run(tool('vite'), ['build', '--bypass-lock', '--logLevel', 'warn', '--emptyOutDir', '--outDir', built], { env: { NODE_ENV: 'production' } })
if (!application.ok) stop()

if (!elsewhere) rmSync(project, { recursive: true, force: true })
// The generator's own command refuses Node.js 20, where it does all that is needed here.
const generated = await run(process.execPath, ['-e', 'require("@capacitor/cli").run()', 'capacitor', 'add', system], {
  env: { APP_ID: settings.packageId, APP_NAME: settings.name, WEB_DIR: built, PROJECT: project },
})
if (!generated.ok) stop()

/** Changes a generated file, and says so when it is no longer what it was. */
function change(name, from, to) {
  const file = join(project, name)
  const text = readFileSync(file, 'utf8')
  if (text.split(from).length === 1) stop(`${name} has no ${from}`)
  writeFileSync(file, text.replaceAll(from, to))
}

if (system === 'android') {
  change('app/build.gradle', 'versionCode 1\n', `versionCode ${values.build}\n`)
  change('app/build.gradle', 'versionName "1.0"', `versionName "${settings.version}"`)
  // The system keeps the page clear of its bars, on old web views too, unless the page wants to lie under them.
  change(`${home}/assets/public/index.html`, ', viewport-fit=cover', '')
  rmSync(join(project, home, 'java'), { recursive: true })
} else {
  const xcode = 'App/App.xcodeproj/project.pbxproj'
  // Without the first flag the linker leaves out what WeChat's library needs for its first request; part of that is C++.
  change(xcode, 'PRODUCT_BUNDLE_IDENTIFIER =',
    'CODE_SIGN_ENTITLEMENTS = App/App.entitlements;\n\t\t\t\tOTHER_LDFLAGS = "$(inherited) -ObjC -lc++";\n\t\t\t\tPRODUCT_BUNDLE_IDENTIFIER =')
  // Apple's store wants the privacy manifest in the package: it is listed wherever another resource is, under numbers of its own.
  change(xcode, /^.*config\.xml.*\n/gm, (line) => line + line.replaceAll('config.xml', 'PrivacyInfo.xcprivacy').replace(/\b\w(?=[\dA-F]{23}\b)/g, 'F'))
}

// Where the generator worked concerns nobody who has the package.
const config = join(project, home, system === 'android' ? 'assets' : '', 'capacitor.config.json')
writeFileSync(config, JSON.stringify(JSON.parse(readFileSync(config, 'utf8')), (name, value) => (['webDir', 'path'].includes(name) ? undefined : value)))

const filesIn = (folder, kind) => readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((name) => kind.test(name))

// The application's own files lie over the generated ones.
const own = join('phone', system)
cpSync(own, project, { recursive: true })
for (const name of filesIn(own, /\.(?:xml|plist|entitlements)$/)) {
  const text = readFileSync(join(own, name), 'utf8')
  writeFileSync(join(project, name), text.replace(/\{\{(\w+)\}\}/g, (_all, value) => String(values[value]).replaceAll('&', '&amp;').replaceAll('<', '&lt;')))
}

// Icons and splash screens: each picture that the generator made, drawn anew in its size from the application's own.
const { chromium } = await import('@playwright/test')
const browser = await chromium.launch({ executablePath: findBrowser() })
const page = await browser.newPage()
const logo = readFileSync('src/assets/logo.svg', 'utf8')
for (const name of filesIn(join(project, home), /^(?:res|Assets).*\.png$/)) {
  const path = join(project, home, name)
  const picture = readFileSync(path)
  const [width, height] = [picture.readUInt32BE(16), picture.readUInt32BE(20)]
  const isSplash = /splash/i.test(name)
  const side = Math.min(width, height) * (isSplash ? 0.25 : name.includes('foreground') ? 0.6 : 1)
  await page.setViewportSize({ width, height })
  await page.setContent(`<style>body { margin: 0; block-size: 100vh; display: grid; place-items: center; background: ${isSplash ? '#fff' : '#c35c63'} } svg { inline-size: ${side}px; block-size: auto }</style>${logo}`)
  await page.screenshot({ path })
}
await browser.close()

const unset = ['PACKAGE_ID', 'WEIXIN_ID', 'WEIXIN_LINK', 'WEIXIN_PROFILE'].map((name) => `VITE_${name}`).filter((name) => !process.env[name])
if (unset.length) console.warn(`A package to look at: without ${unset.join(', ')} WeChat neither takes payments nor signs anybody in.`)
