import { firstScreen } from '../navigation/firstScreen'
import type { ServerEnvelope } from './reply'
import type { Outgoing } from './transport'

let carrier: Promise<typeof import('./transport')> | null = null

/** What carries requests: a screen is drawn without it. */
export const loadCarrier = () => (carrier ??= import('./transport').catch((failure) => {
  carrier = null
  throw failure
}))

/** Sends a request as it is: no common parameters, no messages. Rejects when no answer comes. */
export async function send<T = ServerEnvelope>(request: Outgoing): Promise<T> {
  await firstScreen()
  const { transmit } = await loadCarrier()
  return transmit<T>(request)
}
