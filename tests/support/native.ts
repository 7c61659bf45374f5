import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Page } from '@playwright/test'

/** What a plugin answers; an error travels with its `code` and `data`. */
type Answers = Record<string, (options: Record<string, unknown>) => unknown>

interface Call {
  callbackId: string
  pluginId: string
  methodName: string
  options: Record<string, unknown>
}

type System = 'android' | 'ios'

const scripts = { android: 'android/capacitor/src/main/assets', ios: 'ios/Capacitor/Capacitor/assets' }
const inherited = [{ name: 'addListener' }, { name: 'removeListener' }, ...['removeAllListeners', 'checkPermissions', 'requestPermissions'].map((name) => ({ name, rtype: 'promise' }))]

/** How each system's plugins say what they are called and what may be asked of them. */
const lists = {
  android: {
    plugin: /@CapacitorPlugin\([^)]*?name = "(\w+)"/,
    methods: /@PluginMethod(?:\((?:returnType = PluginMethod\.RETURN_(?<returns>\w+))?\))?\s+(?:@\w+(?:\([^)]*\))?\s+)*(?:public |override )*(?:void|fun) (?<name>\w+)\(/g,
  },
  ios: { plugin: /let jsName = "(\w+)"/, methods: /(?:CAPPluginMethod|\.init)\(name: "(?<name>\w+)", returnType: CAPPluginReturn(?<returns>\w+)\)/g },
}

/** The plugins' own lists of methods, as the runtime puts them into the page. */
function headers(system: System) {
  const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8')) as { dependencies: Record<string, string> }
  const homes = [`phone/${system}`, ...Object.keys(dependencies).map((name) => `node_modules/${name}/${system}`)]
  const sources = homes.filter((home) => existsSync(home))
    .flatMap((home) => readdirSync(home, { recursive: true, encoding: 'utf8' }).map((file) => join(home, file)))
    .filter((file) => /\.(?:java|kt|swift)$/.test(file))
  return sources.flatMap((file) => {
    const text = readFileSync(file, 'utf8')
    const name = lists[system].plugin.exec(text)?.[1]
    if (!name) return []
    const methods = [...text.matchAll(lists[system].methods)].map(({ groups }) => ({ name: groups?.name, rtype: (groups?.returns ?? 'promise').toLowerCase() }))
    return [{ name, methods: [...methods, ...inherited.filter((one) => !methods.some((method) => method.name === one.name))] }]
  })
}

const usual: Answers = {
  'Device.getInfo': () => ({ model: 'Pixel 8', operatingSystem: 'android', osVersion: '14', manufacturer: 'Google' }),
  'Device.getId': () => ({ identifier: 'f00dfeedf00dfeed' }),
  'Network.getStatus': () => ({ connected: true, connectionType: 'wifi' }),
  'Geolocation.checkPermissions': () => ({ location: 'granted' }),
  'Geolocation.getCurrentPosition': () => ({ coords: { latitude: 40.8, longitude: 111.7 } }),
  'WebViewHost.checkPermissions': () => ({ location: 'granted', precise: 'granted', camera: 'granted', microphone: 'prompt' }),
  'AppLauncher.canOpenUrl': () => ({ value: true }),
  'CapacitorWifi.getWifiInfo': () => ({ bssid: '00:11:22:33:44:55' }),
}

/**
 * Opens the application as Android's web view does: the runtime's own script stands in the page, and a double of the
 * phone answers it. `calls` tells what the phone was asked, `tell` sends an event of a plugin.
 */
export async function onPhone(page: Page, answers: Answers = {}, system: System = 'android') {
  const calls: { name: string, options: Record<string, unknown> }[] = []
  const listeners = new Map<string, string>()
  const known = { ...usual, ...answers }
  const reply = (message: object) => page.evaluate(`Capacitor.fromNative(${JSON.stringify(message)})`)

  await page.exposeFunction('askPhone', async (text: string) => {
    const { callbackId, pluginId, methodName, options } = JSON.parse(text) as Call
    const name = `${pluginId}.${methodName}`
    if (methodName === 'addListener') {
      listeners.set(`${pluginId}.${options.eventName}`, callbackId)
      // What happened before anyone listened is told now.
      const kept = known[name]?.(options)
      if (kept) await reply({ callbackId, success: true, save: true, data: kept })
      return
    }
    calls.push({ name, options })
    const answer = { callbackId, pluginId, methodName, save: false }
    await Promise.resolve().then(() => known[name]?.(options) ?? {}).then(
      (data) => reply({ ...answer, success: true, data }),
      ({ message, code, data }: { message: string, code?: string, data?: unknown }) => reply({ ...answer, success: false, error: { message, code, data } }),
    )
  })
  const door = { android: 'window.androidBridge = { postMessage: askPhone }', ios: 'window.webkit = { messageHandlers: { bridge: { postMessage: (call) => askPhone(JSON.stringify(call)) } } }' }
  const bridge = `${door[system]}
window.Capacitor = { DEBUG: false, isLoggingEnabled: false, Plugins: {} }
${readFileSync(`node_modules/@capacitor/${scripts[system]}/native-bridge.js`, 'utf8')}
window.Capacitor.PluginHeaders = ${JSON.stringify(headers(system))}`
  if (system === 'ios') await page.addInitScript(bridge)
  // Older web views of Android have it in the page itself.
  else await page.route(({ pathname }) => pathname === '/', async (route) => {
    const response = await route.fetch()
    await route.fulfill({ response, body: (await response.text()).replace('<head>', () => `<head>\n<script>${bridge}</script>`) })
  })

  return {
    calls,
    listens: (event: string) => listeners.has(event),
    asked: (name: string) => calls.filter((call) => call.name === name).map(({ options }) => options),
    tell: (event: string, data: object = {}) => reply({ callbackId: listeners.get(event), success: true, save: true, data }),
  }
}
