import { defineConfig } from '@playwright/test';

import { findBrowser } from './scripts/browser.ts';

/** Disables the browser's own background requests, since a test machine may have no network access. */
const quiet = [
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--disable-quic',
];

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/globalSetup.ts',
  outputDir: 'build/e2e',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: process.env.CI ? 4 : undefined,
  reporter: 'line',
  timeout: 60_000,
  expect: { timeout: 15_000 },
  use: {
    viewport: { width: 390, height: 844 },
    actionTimeout: 20_000,
    hasTouch: true,
    locale: 'en-US',
    // Tracing is expensive. To debug a test, run it with `--trace on`.
    trace: 'off',
    launchOptions: { executablePath: findBrowser(), args: quiet },
  },
});
