import { defineConfig } from '@playwright/test'
import { findBrowser } from './scripts/browser.mjs'
import { phone } from './tests/support/devices'

// A developer's running server, or the built application on a port of its own.
const { BASE_URL, PREVIEW_PORT, BUILT = 'dist' } = process.env
const address = new URL(BASE_URL ?? `http://127.0.0.1:${PREVIEW_PORT ?? ''}`)

export default defineConfig({
  testDir: 'tests',
  // Runs against several servers don't clear away each other's traces.
  outputDir: `test-results/${BASE_URL ? address.port : 'built'}`,
  globalSetup: './tests/workbench/setup.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: '50%',
  // A busy machine is slow, not wrong.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  reporter: 'list',
  use: {
    ...phone,
    baseURL: address.origin,
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: findBrowser(),
      args: [
        // Chromium 92 would wait for one for ever on a machine without.
        '--disable-gpu',
        // No journey depends on the world outside.
        `--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost, EXCLUDE 127.0.0.1, EXCLUDE ${address.hostname}`,
      ],
    },
  },
  webServer: BASE_URL ? undefined : {
    command: `vite preview --bypass-lock --host 127.0.0.1 --outDir ${BUILT}`,
    env: { NO_COLOR: '1', FORCE_COLOR: '0' },
    wait: { stdout: /127\.0\.0\.1:(?<preview_port>\d+)/ },
  },
})
