import type { Phone } from '../types'
import { browser } from '../browser'
import { accounts } from './accounts'
import { readDevice } from './device'
import { display } from './display'
import { gallery } from './gallery'
import { lifecycle } from './lifecycle'
import { outside } from './outside'
import { payment } from './payment'
import { permissions, readPermissions } from './permissions'
import { position } from './position'
import { sharing } from './sharing'

/** The application in its package for phones. What the web view gives as well as a browser stays the browser's. */
export async function native(): Promise<Phone> {
  const [device] = await Promise.all([readDevice(), readPermissions()])
  return { ...browser, ...lifecycle, ...device, ...permissions, ...position, ...display, ...outside, ...gallery, ...sharing, ...accounts, ...payment }
}
