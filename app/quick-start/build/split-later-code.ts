import { createHash } from 'node:crypto';
import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const FOLDER = '_expo/static/js/web';
/** Browsers compile several files at the same time. */
const START_FILES = 3;
/** Asks the browser to compile all functions while the file comes in, and not one by one when they are called. */
const COMPILE_AT_ONCE = '//# allFunctionsCalledOnLoad';

/**
 * Puts the modules that a start does without into a file of their own, and the others into some that come side by
 * side. The page names it beside them.
 */
export function splitLaterCode(buildFolder: string): void {
  const folder = join(buildFolder, FOLDER);
  const page = join(buildFolder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, name] = /<script src="[^"]*\/([^"/]+)" defer>/.exec(html) ?? [];
  if (!tag || !name) throw new Error('The build’s page names no script');

  const write = (kind: string, code: string) => {
    const address = `${FOLDER}/${kind}-${hash(code)}.js`;
    writeFileSync(join(buildFolder, address), code);
    return `/${address}`;
  };
  const { start, later } = splitModules(readFileSync(join(folder, name), 'utf8'));
  const laterCode = write('later-code', later);
  const scripts = start.map(
    (code) =>
      `<script src="${write('start', `${COMPILE_AT_ONCE}\n${code}`)}" data-later-code="${laterCode}" defer>`,
  );
  rmSync(join(folder, name));
  writeFileSync(page, html.replace(tag, scripts.join('</script>')));
}

/** A bundle is the bundler's runtime, one definition after the other, and the calls that run the first modules. */
function splitModules(bundle: string): { start: string[]; later: string } {
  const definitions = bundle.search(/^__d\(/m);
  const calls = bundle.search(/^__r\(/m);
  const modules = bundle
    .slice(definitions, calls)
    .trimEnd()
    .split(/\n(?=__d\()/);
  const isLater = (module: string) => numberOf(module) < 0;
  return {
    start: cut([
      bundle.slice(0, definitions).trimEnd(),
      ...modules.filter((module) => !isLater(module)),
      `if(!globalThis.startIsBroken){__r(0);\n${bundle.slice(calls)}\n}`,
    ]),
    later: modules.filter(isLater).join('\n'),
  };
}

/** Into files of about the same size. */
function cut(pieces: string[]): string[] {
  const size = pieces.join('\n').length / START_FILES;
  const files: string[][] = Array.from({ length: START_FILES }, () => []);
  let before = 0;
  for (const piece of pieces) {
    files[Math.min(Math.floor((before + piece.length / 2) / size), START_FILES - 1)]?.push(piece);
    before += piece.length + 1;
  }
  return files.map((file) => file.join('\n'));
}

/** `__d(function(…){…},12,[3,4]);` */
const END = /,(-?\d+),(\[[-\d,]*\]|\{.*\})\);?$/;

function numberOf(module: string): number {
  const [, number] = END.exec(module) ?? [];
  if (!number) throw new Error(`The build has a module without a number: …${module.slice(-80)}`);
  return Number(number);
}

const hash = (text: string) => createHash('md5').update(text).digest('hex');
