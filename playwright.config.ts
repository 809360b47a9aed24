import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/browser.mjs';

const isLive = Boolean(process.env.NORVIK_BUNDLER);

export default defineConfig({
  testDir: '.',
  // Throwaway scripts in `scratch/` run only by `npm run e2e`.
  testMatch: isLive ? /\/(e2e|scratch)\/.*\.e2e\.ts$/ : /\/e2e\/.*\.e2e\.ts$/,
  respectGitIgnore: !isLive,
  outputDir: process.env.NORVIK_RESULTS ?? 'test-results/all',
  timeout: isLive ? 180_000 : 120_000,
  expect: { timeout: 10_000 },
  workers: isLive ? 1 : 4,
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  use: {
    viewport: { width: 360, height: 640 },
    hasTouch: true,
    locale: 'en-GB',
    launchOptions: { executablePath: findBrowser() },
    screenshot: 'only-on-failure',
    trace: isLive ? 'off' : 'retain-on-failure',
  },
});
