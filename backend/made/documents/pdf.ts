import { deflateSync } from 'node:zlib'

/** How an object is named where another refers to it. */
export type Ref = `${number} 0 R`

/** Writes a document: its objects one after the other, then the table that says where each begins. */
export class PdfFile {
  private readonly objects: Buffer[] = []

  /** Keeps a place for an object that others name before it is written. */
  reserve(): Ref {
    return `${this.objects.push(Buffer.alloc(0))} 0 R`
  }

  add(entries: string, stream?: Uint8Array): Ref {
    const ref = this.reserve()
    this.set(ref, entries, stream)
    return ref
  }

  set(ref: Ref, entries: string, stream?: Uint8Array) {
    const body = stream
      ? Buffer.concat([Buffer.from(`<<${entries}/Length ${stream.length}>>\nstream\n`), stream, Buffer.from('\nendstream')])
      : Buffer.from(`<<${entries}>>`)
    this.objects[Number.parseInt(ref) - 1] = body
  }

  packed(entries: string, stream: string | Uint8Array): Ref {
    return this.add(`${entries}/Filter/FlateDecode`, deflateSync(stream))
  }

  finish(root: Ref): Buffer {
    const parts = [Buffer.from('%PDF-1.7\n%\u00e2\u00e3\u00cf\u00d3\n', 'latin1')]
    let at = parts[0]?.length ?? 0
    const places = this.objects.map((body, index) => {
      const object = Buffer.concat([Buffer.from(`${index + 1} 0 obj\n`), body, Buffer.from('\nendobj\n')])
      parts.push(object)
      at += object.length
      return `${String(at - object.length).padStart(10, '0')} 00000 n \n`
    })
    const size = places.length + 1
    parts.push(Buffer.from(`xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer\n<</Size ${size}/Root ${root}>>\nstartxref\n${at}\n%%EOF\n`))
    return Buffer.concat(parts)
  }
}
