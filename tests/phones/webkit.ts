import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { createServer } from 'node:net'
import { setTimeout as pause } from 'node:timers/promises'

async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1')
  await once(server, 'listening')
  const address = server.address()
  server.close()
  return typeof address === 'object' && address ? address.port : 0
}

/** On a busy machine the driver loses an answer now and then, though it does what it was asked. */
class Lost extends Error {}
function mayBeLost(failure: Error) {
  if (!(failure instanceof Lost)) throw failure
}
async function within<Value>(ms: number, answer: Promise<Value>): Promise<Value> {
  const over = pause(ms, null, { ref: false }).then(() => { throw new Lost() })
  return Promise.race([answer, over])
}

/** The engine of an iPhone of some years' age, where buttons and fields don't turn with the script; it speaks the WebDriver protocol. */
async function begin() {
  const port = await freePort()
  const screen = spawn('Xvfb', ['-displayfd', '1', '-screen', '0', '800x1000x24'], { stdio: ['ignore', 'pipe', 'ignore'] })
  const [display] = await once(screen.stdout, 'data')
  const driver = spawn('WebKitWebDriver', [`--port=${port}`], {
    stdio: 'ignore',
    env: {
      ...process.env,
      DISPLAY: `:${String(display).trim()}`,
      WEBKIT_DISABLE_SANDBOX_THIS_IS_DANGEROUS: '1',
      // Where a machine has no graphics card, what stands in for it crashes now and then.
      WEBKIT_SKIA_ENABLE_CPU_RENDERING: '1',
    },
  })
  const stop = () => [driver, screen].forEach((child) => child.kill())

  async function call<Value>(path: string, body?: unknown): Promise<Value> {
    const answer = await within(30_000, fetch(`http://127.0.0.1:${port}/${path}`, { method: body ? 'POST' : 'GET', body: JSON.stringify(body) }))
    const { value } = await answer.json()
    if (value?.error) throw new Error(`${value.error}: ${value.message}`)
    return value
  }

  try {
    const isUp = () => call('status').catch((failure) => {
      if (failure instanceof Lost) throw failure
      return false
    })
    while (!await isUp()) await pause(50)
    const { sessionId } = await call<{ sessionId: string }>('session', { capabilities: { alwaysMatch: {
      'webkitgtk:browserOptions': { args: ['--automation', '--features=-VerticalFormControls'] },
    } } })
    const script = <Value>(text: string, ...args: unknown[]) => call<Value>(`session/${sessionId}/execute/sync`, { script: text, args })
    /** What only reads is asked again, unless the browser or its driver has crashed. */
    async function until<Value>(text: string): Promise<Value> {
      for (;;) {
        const value = await script<Value>(text).catch((failure: Error) => {
          if (failure instanceof TypeError || failure.message.startsWith('invalid session id')) throw failure
          return null
        })
        if (value) return value
        await pause(100)
      }
    }
    return {
      async open(url: string) {
        await call(`session/${sessionId}/url`, { url }).catch(mayBeLost)
        await until(`return document.readyState === "complete" && location.pathname === "${new URL(url).pathname}"`)
      },
      /** Runs a function in the page and waits for what it promises. */
      async run<Given, Value>(job: (given: Given) => Value, given: Given) {
        await script(`window.ended = null; new Promise((done) => done((${job})(arguments[0]))).then((value) => (window.ended = { value }), (failure) => (window.ended = { failure: String(failure) }))`, given).catch(mayBeLost)
        const { value, failure } = await until<{ value: Awaited<Value>, failure?: string }>('return window.ended')
        if (failure) throw new Error(failure)
        return value
      },
      async close() {
        await within(5000, fetch(`http://127.0.0.1:${port}/session/${sessionId}`, { method: 'DELETE' })).catch(mayBeLost).finally(stop)
      },
    }
  } catch (error) {
    stop()
    throw error
  }
}

/** A browser that never comes up is left for another. */
export const openWebkit = (): ReturnType<typeof begin> => begin().catch((failure: Error) => {
  mayBeLost(failure)
  return openWebkit()
})
