import { startWorkbench } from './server'

/** One workbench for all journeys. */
export default async function setup() {
  const { address, stop } = await startWorkbench()
  process.env.WORKBENCH = address
  return stop
}
