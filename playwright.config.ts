import { defineConfig } from '@playwright/test';

import { requireBrowser } from './scripts/browser.ts';

/** Without these, the browser itself asks servers on the network, which a test machine may not reach. */
const quiet = [
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--disable-quic',
];

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'build/e2e',
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  reporter: 'line',
  timeout: 60_000,
  expect: { timeout: 15_000 },
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-US',
    trace: 'retain-on-failure',
    launchOptions: { executablePath: requireBrowser(), args: quiet },
  },
});
