import { test as base, expect } from '@playwright/test';
import { type LocalServer, startLocalServer } from './local-server';

export { expect };

/** A server loads its dictionary before it first reads a Japanese text or says it aloud. */
export const FIRST_READING = { timeout: 60_000 };

/** Journeys of one worker share a server; each brings an account of its own. */
export const test = base.extend<object, { server: LocalServer }>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: the test runner reads the wanted fixtures from this pattern
    async ({}, use) => {
      const server = await startLocalServer();
      await use(server);
      await server.dispose();
    },
    { scope: 'worker', timeout: 180_000 },
  ],
  baseURL: async ({ server }, use) => use(server.url),
});
