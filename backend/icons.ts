import { characterOf, facesOf } from '../src/assets/icons/font'

/** What only menus name, and the application can't know. */
const drawn = { iconhuiben: 'outline/photo-heart' }

/** An icon font as its makers' tools write it. */
const draw = async () => [
  await facesOf('"iconfont"', Object.values(drawn)),
  '.iconfont { font-family: "iconfont" !important; font-size: 16px; font-style: normal; -webkit-font-smoothing: antialiased; }',
  ...Object.entries(drawn).map(([name, glyph]) => `.${name}:before { content: "${characterOf(glyph)}"; }`),
].join('\n')

let sheet: Promise<string> | undefined

/** The style sheet behind the address that `api/base/v1/appios/iconlink` answers. */
export const iconSheet = () => (sheet ??= draw())
