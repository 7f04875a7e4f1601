import { defineConfig } from '@playwright/test';

/** Journeys of a traveller in a real browser, on a phone's screen. */
export default defineConfig({
  testDir: '.',
  testMatch: '*.journey.ts',
  outputDir: '../test-results/journeys',
  fullyParallel: true,
  workers: 4,
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  expect: { timeout: 15_000 },
  reporter: [['line'], ['json']],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    actionTimeout: 15_000,
    locale: 'en-US',
    timezoneId: 'America/Mexico_City',
    // Recording costs every journey time, also one that passes.
    trace: process.env.CI ? 'on-first-retry' : 'retain-on-failure',
    launchOptions: { executablePath: process.env.CHROMIUM_PATH || '/usr/bin/chromium' },
  },
});
