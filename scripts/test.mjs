// npm test: everything that must hold, from the types to journeys in a real browser.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { installBrowser, installWebkit } from './browser.mjs'
import { installPackages, run, tool } from './run.mjs'

// A place of its own, so that runs beside each other never meet.
const room = mkdtempSync(join(tmpdir(), 'test-'))
const built = join(room, 'built')
const unitReport = join(room, 'unit.json')
const journeyReport = join(room, 'journeys.json')

/** What a runner counted; nothing when it didn't come that far. */
function read(report, count) {
  try {
    return count(JSON.parse(readFileSync(report, 'utf8')))
  } catch {
    return [0, 0]
  }
}

function unitCounts({ numPassedTests, numFailedTests, testResults }) {
  // A file that couldn't be loaded has no tests to count; it failed all the same.
  const unloaded = testResults.filter(({ status, assertionResults }) => status === 'failed' && !assertionResults.length)
  return [numPassedTests, numFailedTests + unloaded.length]
}

const journeyCounts = ({ stats }) => [stats.expected + stats.flaky, stats.unexpected]

function finish(failed) {
  const counts = [read(unitReport, unitCounts), read(journeyReport, journeyCounts)]
  rmSync(room, { recursive: true, force: true })
  const sum = (at) => counts.reduce((all, count) => all + count[at], 0)
  console.log(failed.length ? `\nFailed: ${failed.join(', ')}\n` : '\nAll is well.\n')
  console.log(`${sum(0)} passed, ${sum(1)} failed`)
  process.exit(failed.length ? 1 : 0)
}

/** Runs steps side by side, shows each whole when it ends, and stops here when one of them failed. */
async function all(steps) {
  const failed = []
  const env = process.stdout.isTTY ? { FORCE_COLOR: '1' } : { NO_COLOR: '1' }
  await Promise.all(Object.entries(steps).map(async ([name, [command, ...args]]) => {
    const { ok, output } = await run(tool(command), args, { shown: false, env })
    console.log(`\n── ${name}: ${ok ? 'fine' : 'FAILED'}\n${output.trim()}`)
    if (!ok) failed.push(name)
  }))
  if (failed.length) finish(failed)
}

if (!await installPackages()) finish(['packages'])
if (!await installBrowser()) finish(['browser'])
if (!await installWebkit()) console.log('There is no WebKit here: nobody looks at the screens as iPhones show them.')

await all({
  types: ['vue-tsc', '--noEmit', '-p', '.'],
  'types of the oldest phones': ['vue-tsc', '--noEmit', '-p', 'src'],
  style: ['eslint', '.', '--max-warnings', '0'],
  build: ['vite', 'build', '--bypass-lock', '--logLevel', 'warn', '--outDir', built, '--emptyOutDir'],
  'unit tests': ['vitest', 'run', '--reporter=default', '--reporter=json', `--outputFile.json=${unitReport}`],
})

console.log('\n── journeys')
const journeys = await run(tool('playwright'), ['test', '--reporter=list,json'], {
  env: { BUILT: built, PLAYWRIGHT_JSON_OUTPUT_FILE: journeyReport },
})
finish(journeys.ok ? [] : ['journeys'])
