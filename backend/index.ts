import type { Endpoints } from './endpoint'
import { createBackend } from './server'
import { core } from './core'
import { recording } from './records'
import { pictures } from './pictures'
import { uploading } from './uploads'
import { home, homeSounds } from './home'
import { orders } from './orders'
import { member } from './member'
import { bookRoom } from './books'
import { bookResources } from './bookFiles'
import { chapterFiles, reading } from './catalogue'
import { documents } from './documents'
import { keeping } from './marks'
import { reviewing } from './reviews'
import { translating } from './translation'
import { filling } from './cart'
import { resources } from './resources'
import { sounds } from './sound'

/** One file a room; an endpoint is a path and a function. */
export const endpoints: Endpoints = {
  ...core,
  ...recording,
  ...pictures,
  ...uploading,
  ...home,
  ...orders,
  ...member,
  ...bookRoom,
  ...reading,
  ...documents,
  ...keeping,
  ...reviewing,
  ...translating,
  ...filling,
  ...resources(homeSounds, bookResources, chapterFiles),
  ...sounds,
}

/** The stand-in back-end. */
export const backend = createBackend(endpoints)
