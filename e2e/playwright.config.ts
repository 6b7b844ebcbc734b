import { defineConfig } from '@playwright/test';

export const PHONE = { width: 390, height: 844 };
export const TABLET = { width: 800, height: 1180 };
export const DESKTOP = { width: 1280, height: 800 };

export default defineConfig({
  testDir: '.',
  // These have a build and settings of their own.
  testIgnore: '**/phone/**',
  outputDir: '../test-results',
  fullyParallel: true,
  workers: Number(process.env.WENDLE_WORKERS) || undefined,
  // A browser on a busy machine may stumble once; the report names such a journey as flaky.
  retries: 1,
  // These only end what hangs: a slow machine that runs several browsers and servers draws a page in 15 seconds.
  timeout: 150_000,
  expect: { timeout: 25_000 },
  use: {
    viewport: PHONE,
    locale: 'en-US',
    timezoneId: 'Asia/Tokyo',
    screenshot: 'only-on-failure',
    // To record each journey would slow all of them down by a third.
    trace: 'on-first-retry',
    launchOptions: {
      executablePath: process.env.WENDLE_CHROMIUM || undefined,
      args: [
        '--disable-quic',
        '--disable-background-networking',
        '--disable-component-update',
        '--no-first-run',
      ],
    },
  },
});
