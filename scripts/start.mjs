// npm start: the application with the stand-in back-end behind it.
import { installPackages, root } from './run.mjs'

if (!await installPackages()) process.exit(1)

// The development server prints its address. A busy port, or a second start, moves on to the next port.
process.chdir(root)
process.argv.push('--bypass-lock')
await import('../node_modules/vite/bin/vite.js')
