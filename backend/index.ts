/*
 * Gathers the rooms into one table of endpoints and creates the back-end from it. Resources,
 * orders, records and visits are derived from the same list, so a new room has to be entered only
 * in rooms.
 */
import type { Endpoints } from './endpoint'
import { books } from './books'
import { core } from './core'
import { culture } from './culture'
import { participation } from './participation'
import { made } from './made'
import { media } from './media'
import { medicine } from './medicine'
import { member } from './member'
import { recordsOf } from './member/records'
import { periodicals } from './periodicals'
import { resourcesOf, visitsOf } from './resources'
import { createBackend } from './server'
import { shell } from './shell'
import { shop } from './shop'
import { ordersOf } from './shop/orders'
import { uploading } from './uploads'

/** The same rooms as the application's; an endpoint is a path and a function. */
const rooms = [core, shell, member, books, periodicals, media, shop, culture, medicine, participation, made]

/**
 * Later entries replace earlier ones of the same path: a later room beats an earlier one, and the
 * derived endpoints beat those of the rooms.
 */
export const endpoints: Endpoints = {
  ...Object.assign({}, ...rooms.map((room) => room.endpoints)),
  ...uploading,
  ...resourcesOf(rooms),
  ...ordersOf(rooms),
  ...recordsOf(rooms),
  ...visitsOf(rooms),
}

/** The stand-in back-end. */
export const backend = createBackend(endpoints)
