import { inTurns, type Bench, type Measure } from './measure'
import { start, usedDevice } from './start'

const bench: Bench = async (stage) => {
  // The bare pages load the same libraries as the screen beside them.
  const screens = [
    { name: 'first start ever', device: {}, bare: 'bare/#/' },
    { name: 'home', device: await usedDevice(stage), bare: 'bare/#/home' },
  ]
  const measures: Measure[] = []
  for (const { name, device, bare } of screens) {
    const medians = await inTurns(9, () => start(stage, '', device), () => start(stage, bare))
    measures.push(
      { what: `${name}: script and style, compressed`, unit: 'KB', ...medians('size'), besideWhat: 'a bare page' },
      { what: `${name}: until its content shows`, unit: 'ms', ...medians('shown'), besideWhat: 'a bare page' },
    )
  }
  return measures
}

export default bench
