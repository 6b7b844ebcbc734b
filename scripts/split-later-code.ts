import { createHash } from 'node:crypto';
import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const FOLDER = '_expo/static/js/web';

/**
 * Puts the modules that a start does without into a file of their own. The first file names it, and so gets a
 * new name of its own with each of its versions.
 */
export function splitLaterCode(buildFolder: string): void {
  const folder = join(buildFolder, FOLDER);
  const page = join(buildFolder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, name] = /<script src="[^"]*\/([^"/]+)" defer>/.exec(html) ?? [];
  if (!tag || !name) throw new Error('The build’s page names no script');

  const { start, later } = splitModules(readFileSync(join(folder, name), 'utf8'));
  const laterName = `later-code-${hash(later)}.js`;
  const startName = `index-${hash(start + laterName)}.js`;
  writeFileSync(join(folder, laterName), later);
  writeFileSync(join(folder, startName), start);
  rmSync(join(folder, name));
  writeFileSync(
    page,
    html.replace(
      tag,
      `<script src="/${FOLDER}/${startName}" data-later-code="/${FOLDER}/${laterName}" defer>`,
    ),
  );
}

/** A bundle is the bundler's runtime, one definition after the other, and the calls that run the first modules. */
export function splitModules(bundle: string): { start: string; later: string } {
  const definitions = bundle.search(/^__d\(/m);
  const calls = bundle.search(/^__r\(/m);
  const modules = bundle
    .slice(definitions, calls)
    .trimEnd()
    .split(/\n(?=__d\()/);
  const isLater = (module: string) => numberOf(module) < 0;
  return {
    start: [
      bundle.slice(0, definitions).trimEnd(),
      ...modules.filter((module) => !isLater(module)),
      '__r(0);',
      bundle.slice(calls),
    ].join('\n'),
    later: modules.filter(isLater).join('\n'),
  };
}

/** `__d(function(…){…},12,[3,4]);` */
const END = /,(-?\d+),(\[[-\d,]*\]|\{.*\})\);?$/;

function numberOf(module: string): number {
  const [, number] = END.exec(module) ?? [];
  if (!number) throw new Error(`The build has a module without a number: …${module.slice(-80)}`);
  return Number(number);
}

const hash = (text: string) => createHash('md5').update(text).digest('hex');
