import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { type RunResult, rootFolder, run } from './run';

const COMPILERS: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/**
 * Builds the app's script for Android as text, for the journeys in `e2e/phone`, and compiles it as a release does:
 * a phone's engine refuses some of what Node takes.
 */
export async function buildAndroidApp(): Promise<RunResult> {
  const folder = join(rootFolder, 'e2e/phone/dist');
  const asText = ['--no-bytecode', '--no-minify', '--source-maps'];
  const built = await run(
    'npx',
    ['expo', 'export', '--platform', 'android', ...asText, '--output-dir', folder],
    {
      cwd: join(rootFolder, 'app'),
      env: { ...process.env, CI: '1', NODE_ENV: 'production' },
    },
  );
  if (!built.ok) return built;
  const scripts = join(folder, '_expo/static/js/android');
  const script = readdirSync(scripts).find((name) => name.endsWith('.js')) ?? '';
  const compiler = join(
    rootFolder,
    'node_modules/hermes-compiler/hermesc',
    COMPILERS[process.platform] ?? '',
  );
  return run(compiler, ['-emit-binary', '-O0', '-w', '-out', join(folder, 'app.hbc'), join(scripts, script)]);
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const { ok, output } = await buildAndroidApp();
  if (!ok) throw new Error(output);
}
