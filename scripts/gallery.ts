/*
 * Has the browser's fonts written if need be, then runs the app's development server with the
 * gallery as its entry until that ends.
 */
import { join } from 'node:path';
import { writeBrowserFonts } from './browser-fonts';
import { rootFolder, run } from './run';

const port = process.env.PORT ?? '8090';

await writeBrowserFonts();
console.log(`The shared components: http://localhost:${port}/?page=icons`);
await run('npx', ['expo', 'start', '--web', '--offline', '--port', port], {
  cwd: join(rootFolder, 'app'),
  env: { ...process.env, WENDLE_ENTRY: './gallery/entry', BROWSER: 'none' },
  stdio: 'inherit',
});
