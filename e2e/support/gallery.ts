import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { test as base, expect, type Page } from '@playwright/test';

export { expect };

const build = fileURLToPath(new URL('../../app/gallery/dist', import.meta.url));

/** Gives the page the gallery's build in place of the app's. Calls to a server still reach it. */
export const serveGallery = (page: Page): Promise<unknown> =>
  page.route(
    ({ pathname }) => !pathname.startsWith('/api/'),
    (route) => {
      const path = new URL(route.request().url()).pathname;
      const file = join(build, path);
      return route.fulfill({ path: path !== '/' && existsSync(file) ? file : join(build, 'index.html') });
    },
  );

/** The shared components without a server. */
export const test = base.extend({
  baseURL: 'http://localhost',
  page: async ({ page }, use) => {
    await serveGallery(page);
    await use(page);
  },
});
