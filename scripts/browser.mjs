import { accessSync, chmodSync, constants, existsSync, linkSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { delimiter, dirname, join } from 'node:path'
import { brotliDecompressSync } from 'node:zlib'
import { root, run, tool } from './run.mjs'

const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']

function onPath(name) {
  return (process.env.PATH ?? '').split(delimiter).map((folder) => join(folder, name)).find((file) => {
    try {
      accessSync(file, constants.X_OK)
      return true
    } catch {
      return false
    }
  })
}

/** The Chromium of this machine: the one that the setting `CHROMIUM` names, else the first on PATH. */
export const findBrowser = () => process.env.CHROMIUM || names.map(onPath).find(Boolean)

const hasChineseLetters = async () => (await run('fc-list', [':lang=zh'], { shown: false })).output.includes(':')

async function installDebianPackages(packages) {
  console.log(`Installing ${packages.join(', ')} …`)
  const options = { shown: false, env: { DEBIAN_FRONTEND: 'noninteractive' } }
  const patient = ['-q', '-o', 'DPkg::Lock::Timeout=300']
  await run('apt-get', [...patient, 'update'], options)
  const { ok, output } = await run('apt-get', [...patient, 'install', '-y', '--no-install-recommends', ...packages], options)
  if (!ok) console.error(output)
}

const canInstall = () => process.getuid?.() === 0 && Boolean(onPath('apt-get'))

/** Installs what is missing of a browser that can show the application; false when there is still none. */
export async function installBrowser() {
  if (canInstall()) {
    const missing = [
      ...findBrowser() ? [] : ['chromium-headless-shell'],
      ...await hasChineseLetters() ? [] : ['fontconfig', 'fonts-noto-cjk'],
    ]
    if (missing.length) await installDebianPackages(missing)
  }
  // Without one on PATH the browser driver brings its own, and finds it by itself.
  return Boolean(findBrowser()) || (await run(tool('playwright'), ['install', 'chromium'])).ok
}

/** Chromium 92, the oldest that readers hold. A package brings it, packed. */
export function oldestChromium() {
  const binary = join(root, 'node_modules/.cache/chromium-92/chromium')
  if (!existsSync(binary)) {
    const unpacked = `${binary}-${process.pid}`
    mkdirSync(dirname(binary), { recursive: true })
    writeFileSync(unpacked, brotliDecompressSync(readFileSync(join(root, 'node_modules/@sparticuz/chromium/bin/chromium.br'))))
    chmodSync(unpacked, 0o755)
    // A browser that runs already, unpacked by another journey, starts its helpers from the same file.
    try {
      linkSync(unpacked, binary)
    } catch (failure) {
      if (failure.code !== 'EEXIST') throw failure
    }
    rmSync(unpacked)
  }
  return binary
}

/** The engine of iPhones, with its driver and a screen to draw on. */
export const hasWebkit = () => Boolean(onPath('WebKitWebDriver') && onPath('Xvfb'))

/** Installs WebKit where Debian's packages can be; false when there is still none. */
export async function installWebkit() {
  if (!hasWebkit() && canInstall()) await installDebianPackages(['webkit2gtk-driver', 'xvfb'])
  return hasWebkit()
}
