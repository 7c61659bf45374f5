import type { Room } from '../resources'
import { bookRoom } from './books'
import { chapterFiles, reading } from './catalogue'
import { directory } from './directory'
import { bookResources } from './files'
import { keeping } from './marks'

export const books: Room = { endpoints: { ...bookRoom, ...reading, ...directory, ...keeping }, resources: { ...bookResources, ...chapterFiles } }
