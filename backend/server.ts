/*
 * Turns a table of endpoints into a request handler for Node. A request first meets the controls,
 * then a fault planted for its world, and only then the endpoint whose path fits. The endpoint
 * gets its params from query and body, opened first where the path is encrypted. Its result leaves
 * as a JSON envelope or, for media, as bytes. The world is named by a cookie, and what an endpoint
 * throws becomes an envelope too.
 */
import type { IncomingMessage, ServerResponse } from 'node:http'
import { parse } from 'qs'
import { controls, type Control } from './control'
import { Accepted, Media, Refusal, type Call, type Endpoints } from './endpoint'
import { faults, type Fault } from './faults'
import { isEncrypted, open, seal } from './protocol'
import { worldOf, type World } from './world'

const pause = (ms: number) => new Promise((done) => setTimeout(done, ms))

/**
 * Reads the stream to its end, which works once per request: either a control or `read` does it.
 * The pieces are joined as bytes, so a letter split between two of them stays whole.
 */
async function bodyOf(request: IncomingMessage): Promise<Buffer> {
  const parts: Buffer[] = []
  for await (const part of request) parts.push(part)
  return Buffer.concat(parts)
}

/** Nested names arrive as name[member], lists as name[0], name[1] … */
const formOf = (text: string): Call['params'] => parse(text, { depth: 12, arrayLimit: 5000, parameterLimit: 20000 })

async function read(request: IncomingMessage, path: string, query: string): Promise<Pick<Call, 'params' | 'files'>> {
  const type = request.headers['content-type'] ?? ''
  const body = await bodyOf(request)
  const files: Call['files'] = {}
  let sent: Call['params']
  if (type.startsWith('multipart/form-data')) {
    // The texts are written out as a form again, so that names with brackets nest here just as
    // they do in plain forms.
    const texts = new URLSearchParams()
    // The platform's own parser splits the body; it needs the original content type because that
    // holds the boundary.
    for (const [name, value] of await new Response(new Uint8Array(body), { headers: { 'content-type': type } }).formData()) {
      if (typeof value === 'string') texts.append(name, value)
      else files[name] = { name: value.name, type: value.type, data: Buffer.from(await value.arrayBuffer()) }
    }
    sent = formOf(texts.toString())
  } else {
    sent = type.startsWith('application/json') ? JSON.parse(body.toString() || '{}') : formOf(body.toString())
  }
  // Where query and body share a name, the body wins.
  const form = { ...formOf(query), ...sent }
  // An encrypted form carries everything in its field 0. What is opened from it replaces the whole
  // form, so other fields and the query do not reach the endpoint.
  return { params: isEncrypted(path) ? open(String(form[0] ?? '')) : form, files }
}

function send(response: ServerResponse, envelope: unknown) {
  response.setHeader('content-type', 'application/json; charset=utf-8')
  response.end(JSON.stringify(envelope))
}

/** The first and last byte that a range asks for; null when there is nothing there. */
function rangeOf(header: string, length: number): [from: number, to: number] | null {
  // A header of another shape leaves both parts empty and so gives null.
  const [, first = '', last = ''] = /^bytes=(\d*)-(\d*)$/.exec(header) ?? []
  if (!first && !last) return null
  // Without a first byte, the number counts from the end.
  const from = first ? Number(first) : Math.max(0, length - Number(last))
  // Of 10 bytes, "bytes=2-4" gives 2 to 4, "bytes=7-" gives 7 to 9, and "bytes=-3" starts at 10 -
  // 3 = 7 and also ends at 9.
  const to = first && last ? Number(last) : length - 1
  // "bytes=10-" of 10 bytes would run from 10 to 9, so nothing is there.
  return from <= to ? [from, to] : null
}

/** Players and the document reader ask for ranges. */
function sendMedia(request: IncomingMessage, response: ServerResponse, { type, data, kept }: Media) {
  // A view, no copy: readers ask for a large document in hundreds of pieces.
  const body = typeof data === 'string' ? Buffer.from(data) : Buffer.from(data.buffer, data.byteOffset, data.length)
  response.setHeader('content-type', type)
  response.setHeader('accept-ranges', 'bytes')
  response.setHeader('cache-control', `max-age=${kept}`)
  const { range: asked = '' } = request.headers
  // As some file stores do: a range that ends behind the file is none.
  if (!asked || Number(asked.split('-')[1]) >= body.length) return response.setHeader('content-length', body.length).end(body)
  const range = rangeOf(asked, body.length)
  response.statusCode = range ? 206 : 416
  response.setHeader('content-range', `bytes ${range ? range.join('-') : '*'}/${body.length}`)
  // The end of `subarray` is exclusive, while the last byte of a range belongs to it.
  const part = range ? body.subarray(range[0], range[1] + 1) : Buffer.alloc(0)
  response.setHeader('content-length', part.length).end(part)
}

/** Answers in the fault's place; false lets the request go on to the truth. */
async function misbehave(response: ServerResponse, world: World, fault: Fault): Promise<boolean> {
  // The count falls before the answer, so the last time still misbehaves. A fault without `times`
  // stays.
  if (fault.times && --fault.times === 0) faults(world).delete(fault.path)
  if (fault.late) await pause(fault.late)
  // A fault with no kind is only a delay: the true answer follows.
  if (fault.kind === undefined) return false
  // Nothing is sent and the request counts as handled, so the caller waits until it gives up.
  if (fault.kind === 'never') return true
  // Cuts the connection, so that the caller's fetch fails without any response.
  if (fault.kind === 'down') response.destroy()
  else if (fault.kind === 'broken') response.end('{"code":200,"data":"[\\"not')
  else send(response, { code: fault.kind, message: { mn: 'ᠲᠤᠷᠰᠢᠯᠲᠠ', zh: `测试：${fault.kind}` }, data: null })
  return true
}

/**
 * An endpoint is known by its path; one that ends in "/" takes what follows as the parameter `rest`.
 * The longest wins.
 */
function find(endpoints: Endpoints, path: string) {
  // An exact path wins before any prefix. Asking for own keys keeps inherited names such as
  // "constructor" from passing as endpoints.
  if (Object.hasOwn(endpoints, path)) return { endpoint: endpoints[path], rest: '' }
  // Goes back slash by slash. For "api/web/v1/part/a%2Fb/c" it tries "api/web/v1/part/a%2Fb/",
  // then "api/web/v1/part/", whose rest is decoded to "a/b/c".
  for (let at = path.lastIndexOf('/'); at > 0; at = path.lastIndexOf('/', at - 1)) {
    const known = path.slice(0, at + 1)
    if (Object.hasOwn(endpoints, known)) return { endpoint: endpoints[known], rest: decodeURIComponent(path.slice(at + 1)) }
  }
  return {}
}

/**
 * The name must stand at the start or behind a semicolon, so a cookie such as "otherworld=x" is
 * not taken for it.
 */
const worldName = /(?:^|;\s*)world=([^;]+)/

export function createBackend(endpoints: Endpoints) {
  async function answer(request: IncomingMessage, path: string, query: string, world: World): Promise<Accepted | Media> {
    const { endpoint, rest } = find(endpoints, path)
    if (!endpoint) {
      console.error(`\x1b[31mNo endpoint for ${request.method} ${path}\x1b[0m`)
      throw new Refusal(404, `no endpoint: ${path}`)
    }
    const { params, files } = await read(request, path, query)
    // Set after the form is opened, so it also reaches encrypted endpoints, and it replaces a
    // field of the same name.
    if (rest) params.rest = rest
    const result = await endpoint({ params, files, path, method: request.method ?? 'GET', world, headers: request.headers })
    return result instanceof Media || result instanceof Accepted ? result : new Accepted(result, 200)
  }

  return async (request: IncomingMessage, response: ServerResponse): Promise<void> => {
    const address = new URL(`http://backend${request.url}`)
    // Endpoints and controls are listed without a leading slash.
    const path = address.pathname.slice(1)
    const name = worldName.exec(request.headers.cookie ?? '')?.[1] ?? ''
    const control: Control | undefined = controls[path]
    // Controls come before the faults; otherwise a fault on "*" would also block the request that
    // clears it.
    if (control) {
      const result = control(name, JSON.parse((await bodyOf(request)).toString() || '{}'), Object.keys(endpoints))
      if (result instanceof Media) sendMedia(request, response, result)
      else send(response, result)
      return
    }

    const world = worldOf(name)
    // The nearest fault wins: the path itself, then its folder with the slash at the end, then "*"
    // for everything.
    const fault = [path, path.slice(0, path.lastIndexOf('/') + 1), '*'].map((known) => faults(world).get(known)).find(Boolean)
    if (fault && (await misbehave(response, world, fault))) return

    try {
      const result = await answer(request, path, address.search.slice(1), world)
      if (result instanceof Media) return void sendMedia(request, response, result)
      // An undefined result becomes null, since JSON would drop the field altogether. Null is sent
      // unsealed.
      const { code, message, data = null } = result
      // Only answers of code 200 are encrypted.
      send(response, { code, message, data: isEncrypted(path) && code === 200 && data !== null ? seal(data) : data })
    } catch (error) {
      if (error instanceof Refusal) {
        // Other refusals keep the HTTP status 200 and tell their code in the envelope alone.
        if (error.code === 404) response.statusCode = 404
        return send(response, { code: error.code, message: error.said, data: error.data })
      }
      // Whatever is not a refusal ends here, a body of malformed JSON included; the details go to
      // the console and the caller gets a bare 500 in the envelope.
      console.error(`\x1b[31m${path} failed\x1b[0m`, error)
      send(response, { code: 500, message: 'failed', data: null })
    }
  }
}
