/*
 * Times the application's start for a new reader and for four used devices, each in turns with a
 * page that shows the same finished markup without the application.
 */
import { tablet } from '../tests/support/devices'
import { inTurns, type Bench, type Measure } from './measure'
import { finishedPage, start, usedDevice, type Reader } from './start'

const homes: Record<string, Reader> = {
  'Chinese home, phone': { stored: { lang: 'zh' } },
  'Mongolian home, phone': { stored: { lang: 'mn' } },
  'Chinese home, tablet': { stored: { lang: 'zh' }, device: tablet },
  'Mongolian home, tablet': { stored: { lang: 'mn' }, device: tablet },
}

const bench: Bench = async (stage) => {
  const readers: Record<string, Reader> = { 'first start ever': {} }
  // Replaces the few settings above by everything that a used device holds in its storage; `first
  // start ever` stays empty.
  for (const [name, reader] of Object.entries(homes)) readers[name] = { ...reader, stored: await usedDevice(stage, reader) }

  const measures: Measure[] = []
  for (const [name, reader] of Object.entries(readers)) {
    // Made once per reader and kept in the served folder, so all five runs of the other side open
    // the same page.
    const finished = await finishedPage(stage, reader)
    const runs = await inTurns(5, () => start(stage, reader), () => start(stage, reader, finished))
    const besideWhat = 'its finished markup alone'
    measures.push(
      { what: `${name}: seen`, unit: 'ms', ...runs('seen'), besideWhat },
      { what: `${name}: can be used`, unit: 'ms', ...runs('used'), besideWhat },
      { what: `${name}: script and style, compressed`, unit: 'KB', ...runs('size'), besideWhat },
    )
  }
  return measures
}

export default bench
