import { defineConfig } from '@playwright/test';
import { launchOptions } from './e2e/support/chromium';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: process.env.WORKERS ? Number(process.env.WORKERS) : '50%',
  forbidOnly: Boolean(process.env.CI),
  // For what never comes. A busy machine needs long for what does, and no test is timed.
  timeout: 600_000,
  expect: { timeout: 120_000 },
  // For the hiccup of a machine or a browser. The report's end names those that needed it.
  retries: 1,
  reporter: 'list',
  use: { launchOptions, locale: 'en-US', screenshot: 'only-on-failure', actionTimeout: 60_000 },
  projects: [
    { name: 'narrow', use: { viewport: { width: 390, height: 844 }, hasTouch: true }, grepInvert: /@wide/ },
    { name: 'wide', use: { viewport: { width: 1440, height: 900 } }, grepInvert: /@narrow/ },
  ],
});
