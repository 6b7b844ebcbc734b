import { defineConfig } from '@playwright/test';

export const PHONE = { width: 390, height: 844 };
export const TABLET = { width: 800, height: 1180 };
export const DESKTOP = { width: 1280, height: 800 };

export default defineConfig({
  testDir: '.',
  outputDir: '../test-results',
  fullyParallel: true,
  workers: Number(process.env.WENDLE_WORKERS) || undefined,
  // A browser on a busy machine may stumble once; the report names such a journey as flaky.
  retries: 1,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  use: {
    viewport: PHONE,
    locale: 'en-US',
    timezoneId: 'Asia/Tokyo',
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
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
