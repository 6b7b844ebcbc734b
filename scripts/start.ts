import { buildBrowserApp } from './build-browser';

try {
  await buildBrowserApp();
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
}
await import('../server/src/main');
