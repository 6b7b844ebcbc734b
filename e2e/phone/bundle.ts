import { readdirSync, readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Script } from 'node:vm';

const folder = fileURLToPath(new URL('dist/_expo/static/js/android', import.meta.url));
const NAME = 'app.js';
/** Where the package for the app's small stores makes the map that holds a test's data. */
const STORE = /(function createMockMMKV\(config = [^)]*\) {\s*var storage = )new Map\(\)/;

let script: Script | undefined;
let map: SourceMap | undefined;

/** The app as it is built for Android. Its small stores ask `openStore` for their data, which outlives the app. */
export function loadApp(): Script {
  if (script) return script;
  const code = readBuilt('.js');
  if (!STORE.test(code)) throw new Error('The package for the small stores keeps its data elsewhere now');
  script = new Script(code.replace(STORE, '$1openStore(config.id)'), { filename: NAME });
  return script;
}

/** An error's stack by the lines of the sources: those of the app, or else the packages' last ones. */
export function describeStack(error: unknown, places: NodeJS.CallSite[]): string {
  const sources = map ?? new SourceMap(JSON.parse(readBuilt('.js.map')));
  map = sources;
  const lines = places.flatMap((place) => {
    const [line, column] = [place.getLineNumber() ?? 0, place.getColumnNumber() ?? 0];
    if (place.getFileName() !== NAME) return [];
    const origin = sources.findEntry(line - 1, column - 1);
    if (!('originalSource' in origin) || origin.generatedLine !== line - 1) return [];
    const name = place.getFunctionName() ?? 'a function';
    return `    at ${name} (${origin.originalSource.slice(1)}:${origin.originalLine + 1})`;
  });
  const own = lines.filter((line) => !line.includes('(node_modules/'));
  return [error, ...(own.length > 0 ? own : lines.slice(0, 5))].join('\n');
}

function readBuilt(ending: string): string {
  const file = readdirSync(folder).find((name) => name.endsWith(ending));
  if (!file) throw new Error('Build the app first: npm run build:android');
  return readFileSync(join(folder, file), 'utf8');
}
