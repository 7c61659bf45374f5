import { settled } from '../tests/support/devices'
import { inTurns, type Bench } from './measure'
import { start, usedDevice } from './start'

const bench: Bench = async (stage) => {
  const full = await usedDevice(stage, { stored: settled })
  const size = Object.entries(full).flat().join('').length / 1000
  const runs = await inTurns(9, () => start(stage, { stored: full }), () => start(stage, { stored: settled }))
  return [{ what: `home with ${size.toFixed(0)} KB in local storage: seen`, unit: 'ms', ...runs('seen'), besideWhat: 'an empty storage' }]
}

export default bench
