import { test as base, expect } from '@playwright/test';
import { type LocalServer, startLocalServer } from './local-server';

export { expect };

/** A new server's voice reads its dictionary before the first sound. */
export const FIRST_SOUND = { timeout: 60_000 };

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
