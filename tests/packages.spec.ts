import { execFile } from 'node:child_process'
import { readdirSync, readFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { ofBackend } from '../src/settings'
import { expect, test } from './support'

const run = promisify(execFile)

/** A back-end of its own, and settings that are nobody's default. */
const settings = {
  ...Object.fromEntries(['BACKEND', ...ofBackend].map((name) => [`VITE_${name}`, /KEY|VECTOR/.test(name) ? '0123456789abcdef' : 'https://library.example/'])),
  VITE_PACKAGE_ID: 'example.town.library', VITE_NAME: '书 & 声', VITE_VERSION: '2.3.4', VITE_SCHEME: 'town-books', VITE_WEIXIN_ID: 'wx1234567890abcdef',
}

/** Every text file below a folder, by its path. */
function texts(folder: string, kind: RegExp) {
  const names = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((name) => kind.test(name))
  return Object.fromEntries(names.map((name) => [name, readFileSync(join(folder, name), 'utf8')]))
}

/** What the made-up accounts and payments say, and nobody else. */
const madeUp = ['草原读者', 'apple-known', '用哪个账号登录', 'notify_url']
const foundIn = (folder: string, kind: RegExp) => {
  const scripts = Object.values(texts(folder, kind)).join('\n')
  return madeUp.filter((text) => scripts.includes(text))
}

for (const [system, web, expected] of [
  ['android', 'app/src/main/assets/public', {
    'app/src/main/AndroidManifest.xml': ['android:scheme="town-books"', 'android:screenOrientation="portrait"', 'android:dataExtractionRules="@xml/data_extraction_rules"'],
    'app/src/main/res/xml/data_extraction_rules.xml': ['<device-transfer>'],
    'app/src/main/res/values/strings.xml': ['书 &amp; 声'],
    'app/build.gradle': ['applicationId "example.town.library"', 'versionName "2.3.4"', 'versionCode 20304'],
  }],
  ['ios', 'App/App/public', {
    'App/App/Info.plist': ['<string>town-books</string>', '<string>wx1234567890abcdef</string>', '<string>书 &amp; 声</string>', '<string>2.3.4</string>', 'NSCameraUsageDescription'],
    'App/App.xcodeproj/project.pbxproj': ['PRODUCT_BUNDLE_IDENTIFIER = example.town.library;', 'CODE_SIGN_ENTITLEMENTS = App/App.entitlements;', 'OTHER_LDFLAGS = "$(inherited) -ObjC -lc++";', '/* PrivacyInfo.xcprivacy in Resources */,'],
    'App/App/PrivacyInfo.xcprivacy': ['NSPrivacyAccessedAPICategoryUserDefaults'],
  }],
] as const) {
  test(`the project for ${system} has its settings, and neither made-up accounts nor payments`, async ({ page }) => {
    const project = test.info().outputPath(system)
    await run(process.execPath, ['scripts/phone.mjs', system, project], { env: { ...process.env, ...settings } })

    const files = texts(project, /\.(?:xml|plist|entitlements|xcprivacy|gradle|pbxproj)$/)
    for (const [name, said] of Object.entries(expected)) for (const text of said) expect(files[name]).toContain(text)
    expect(Object.entries(files).filter(([, text]) => text.includes('{{')).map(([name]) => name), 'settings without a value').toEqual([])
    const broken = await page.evaluate((all) => all.filter(([, text]) => new DOMParser().parseFromString(text, 'text/xml').querySelector('parsererror')).map(([name]) => name),
      Object.entries(files).filter(([name]) => /\.(?:xml|plist|entitlements|xcprivacy)$/.test(name)))
    expect(broken, 'XML that can\'t be read').toEqual([])

    expect(foundIn('src/platform/browser', /\.ts$/)).toEqual(madeUp)
    expect(foundIn(join(project, web), /\.js$/)).toEqual([])
    const packed = Object.values(texts(join(project, web, '..'), /\.js(?:on)?$/)).join('\n')
    expect([process.cwd(), join(tmpdir(), 'phone-')].filter((folder) => packed.includes(folder)), 'folders of this machine').toEqual([])
  })
}
