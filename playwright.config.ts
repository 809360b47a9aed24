import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { featuresOff, findBrowser } from './scripts/browser.mjs';

const isLive = Boolean(process.env.NORVIK_BUNDLER);
// The zone of the tests, the server and the phones, as in `jest.config.js`.
process.env.TZ = process.env.TEST_ZONE || 'America/New_York';

export default defineConfig({
  testDir: '.',
  // Throwaway scripts in `scratch/` run only by `npm run e2e`.
  testMatch: isLive ? /\/(e2e|scratch)\/.*\.e2e\.ts$/ : /\/e2e\/.*\.e2e\.ts$/,
  respectGitIgnore: !isLive,
  outputDir: process.env.NORVIK_RESULTS ?? 'test-results/all',
  timeout: isLive ? 180_000 : 120_000,
  expect: { timeout: 20_000 },
  // A test waits for a third of its time, and keeps more than one core busy for the rest.
  workers: isLive ? 1 : Math.max(2, Math.floor(availableParallelism() * 0.75)),
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  use: {
    viewport: { width: 360, height: 640 },
    actionTimeout: 30_000,
    hasTouch: true,
    locale: 'en-GB',
    launchOptions: { executablePath: findBrowser(), args: [featuresOff] },
    screenshot: 'only-on-failure',
    // Its steps cost nothing. Filming every test takes a third more of the machine: `--trace on` does that too.
    trace: isLive ? 'off' : { mode: 'retain-on-failure', snapshots: false, screenshots: false },
  },
});
