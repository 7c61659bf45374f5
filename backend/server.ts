import type { IncomingMessage, ServerResponse } from 'node:http'
import { parse } from 'qs'
import { Accepted, Media, Refusal, type Call, type Endpoints } from './endpoint'
import { faults, type Fault } from './faults'
import { isEncrypted, open, seal } from './protocol'
import { worldOf, forget, type World } from './world'

const pause = (ms: number) => new Promise((done) => setTimeout(done, ms))

async function bodyOf(request: IncomingMessage): Promise<Buffer> {
  const parts: Buffer[] = []
  for await (const part of request) parts.push(part)
  return Buffer.concat(parts)
}

const formOf = (text: string) => parse(text, { depth: 12, arrayLimit: 500, parameterLimit: 5000 }) as Call['params']

async function read(request: IncomingMessage, path: string, query: string): Promise<Pick<Call, 'params' | 'files'>> {
  const type = request.headers['content-type'] ?? ''
  const body = await bodyOf(request)
  if (type.startsWith('multipart/form-data')) {
    const form = await new Response(new Uint8Array(body), { headers: { 'content-type': type } }).formData()
    const params: Call['params'] = formOf(query)
    const files: Call['files'] = {}
    for (const [name, value] of form.entries()) {
      if (typeof value === 'string') params[name] = value
      else files[name] = { name: value.name, type: value.type, data: Buffer.from(await value.arrayBuffer()) }
    }
    return { params, files }
  }
  const sent = type.startsWith('application/json') ? JSON.parse(body.toString() || '{}') : formOf(body.toString())
  const form = { ...formOf(query), ...sent }
  return { params: isEncrypted(path) ? open(String(form[0] ?? '')) : form, files: {} }
}

function send(response: ServerResponse, envelope: unknown) {
  response.setHeader('content-type', 'application/json; charset=utf-8')
  response.end(JSON.stringify(envelope))
}

/** Players and the document reader ask for ranges. */
function sendMedia(request: IncomingMessage, response: ServerResponse, { type, data }: Media) {
  const body = Buffer.from(data)
  response.setHeader('content-type', type)
  response.setHeader('accept-ranges', 'bytes')
  response.setHeader('cache-control', 'max-age=3600')
  const range = /^bytes=(\d+)-(\d*)$/.exec(request.headers.range ?? '')
  if (!range) return response.end(body)
  const from = Number(range[1])
  const to = Math.min(range[2] ? Number(range[2]) : body.length - 1, body.length - 1)
  response.statusCode = 206
  response.setHeader('content-range', `bytes ${from}-${to}/${body.length}`)
  response.end(body.subarray(from, to + 1))
}

/** Answers in the fault's place; false lets the request go on to the truth. */
async function misbehave(response: ServerResponse, world: World, fault: Fault): Promise<boolean> {
  if (fault.times && --fault.times === 0) faults(world).delete(fault.path)
  if (fault.late) await pause(fault.late)
  if (fault.kind === undefined) return false
  if (fault.kind === 'never') return true
  if (fault.kind === 'down') response.destroy()
  else if (fault.kind === 'broken') response.end('{"code":200,"data":"[\\"not')
  else send(response, { code: fault.kind, message: { mn: 'ᠲᠤᠷᠰᠢᠯᠲᠠ', zh: `测试：${fault.kind}` }, data: null })
  return true
}

function nameOfWorld(request: IncomingMessage): string {
  return /(?:^|;\s*)world=([^;]+)/.exec(request.headers.cookie ?? '')?.[1] ?? ''
}

async function control(request: IncomingMessage, response: ServerResponse, name: string) {
  const fault: Fault = JSON.parse((await bodyOf(request)).toString() || '{}')
  if (fault.clear) faults(worldOf(name)).delete(fault.path)
  else if (fault.path) faults(worldOf(name)).set(fault.path, fault)
  send(response, [...faults(worldOf(name)).values()])
}

/**
 * An endpoint is known by its path; one that ends in "/" takes the rest of the path
 * as the parameter `rest`.
 */
function find(endpoints: Endpoints, path: string) {
  if (endpoints[path]) return { endpoint: endpoints[path], rest: '' }
  const at = path.lastIndexOf('/') + 1
  const endpoint = endpoints[path.slice(0, at)]
  return endpoint && { endpoint, rest: decodeURIComponent(path.slice(at)) }
}

export function createBackend(endpoints: Endpoints) {
  return async (request: IncomingMessage, response: ServerResponse): Promise<void> => {
    const [address = '', query = ''] = (request.url ?? '').replace(/^\//, '').split('?')
    const name = nameOfWorld(request)
    if (address === '__faults') return control(request, response, name)
    if (address === '__forget') {
      forget(name)
      return send(response, {})
    }

    const world = worldOf(name)
    const fault = faults(world).get(address)
    if (fault && (await misbehave(response, world, fault))) return

    const found = find(endpoints, address)
    if (!found) {
      console.error(`\x1b[31mNo endpoint for ${request.method} ${address}\x1b[0m`)
      response.statusCode = 404
      return send(response, { code: 404, message: `no endpoint: ${address}`, data: null })
    }

    try {
      const { params, files } = await read(request, address, query)
      if (found.rest) params.rest = found.rest
      const result = await found.endpoint({ params, files, path: address, method: request.method ?? 'GET', world, headers: request.headers })
      if (result instanceof Media) {
        sendMedia(request, response, result)
        return
      }
      const accepted = result instanceof Accepted ? result : new Accepted(result, 200)
      const { code, message } = accepted
      // Only answers of code 200 are encrypted.
      const data = isEncrypted(address) && code === 200 && accepted.data !== null ? seal(accepted.data ?? null) : accepted.data ?? null
      send(response, { code, message, data })
    } catch (error) {
      if (error instanceof Refusal) return send(response, { code: error.code, message: error.said, data: error.data })
      console.error(`\x1b[31m${address} failed\x1b[0m`, error)
      send(response, { code: 500, message: 'failed', data: null })
    }
  }
}
