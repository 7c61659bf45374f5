import { settled } from '../tests/support/devices'
import { inTurns, type Bench } from './measure'
import { start, usedDevice } from './start'

const bench: Bench = async (stage) => {
  const full = await usedDevice(stage)
  const size = Object.entries(full).flat().join('').length / 1000
  const medians = await inTurns(9, () => start(stage, '', full), () => start(stage, '', settled))
  return [{ what: `home with ${size.toFixed(0)} KB in local storage`, unit: 'ms', ...medians('shown'), besideWhat: 'an empty storage' }]
}

export default bench
