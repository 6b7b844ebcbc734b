import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: '.',
  // They take seconds each, beside the browser's journeys that take minutes.
  workers: 1,
  // Only ends what hangs.
  timeout: 300_000,
});
