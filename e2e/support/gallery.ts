import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { test as base, expect } from '@playwright/test';

export { expect };

const build = fileURLToPath(new URL('../../app/gallery/dist', import.meta.url));

/** The shared components without a server: every request is answered from the gallery's build. */
export const test = base.extend({
  baseURL: 'http://localhost',
  page: async ({ page }, use) => {
    await page.route('**/*', (route) => {
      const path = new URL(route.request().url()).pathname;
      const file = join(build, path);
      return route.fulfill({ path: path !== '/' && existsSync(file) ? file : join(build, 'index.html') });
    });
    await use(page);
  },
});
