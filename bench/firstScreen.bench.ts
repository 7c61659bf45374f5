import { inTurns, median, type Bench } from './measure'
import { start } from './start'

const bench: Bench = async (stage) => {
  const { ours, beside } = await inTurns(9, () => start(stage, stage.address), () => start(stage, `${stage.address}bare/`))
  const besideWhat = 'a bare page of the same libraries'
  return [
    { what: 'script and style of the first screen, compressed', unit: 'KB', ours: median(ours.map(({ size }) => size)), beside: median(beside.map(({ size }) => size)), besideWhat },
    { what: 'first screen shows', unit: 'ms', ours: median(ours.map(({ shown }) => shown)), beside: median(beside.map(({ shown }) => shown)), besideWhat },
  ]
}

export default bench
