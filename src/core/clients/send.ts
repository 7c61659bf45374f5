import { firstScreen } from '../navigation/firstScreen'
import type { ServerEnvelope } from './reply'
import type { Outgoing } from './transport'

let carrier: Promise<typeof import('./transport')> | null = null

/** What carries requests is loaded with the first of them: a screen is drawn without it. */
const load = () => (carrier ??= import('./transport').catch((failure) => {
  carrier = null
  throw failure
}))

/** Sends a request as it is: no common parameters, no messages. Rejects when no answer comes. */
export async function send<T = ServerEnvelope>(request: Outgoing): Promise<T> {
  await firstScreen()
  const { transmit } = await load()
  return transmit<T>(request)
}
