import { createHash } from 'node:crypto';
import { copyFileSync, existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import subsetFont from 'subset-font';
import { commonCharacters } from './common-characters';
import { readUnicodeRange, writeUnicodeRange } from './unicode-range';

interface Face {
  family: string;
  name: string;
  weight: number;
  /** The whole typeface, for slices of our own. */
  whole?: string;
}

/**
 * The browser build's typefaces: the packages' slices under the family names that the app asks for.
 * A browser fetches only the slices whose characters a page shows.
 */
const faces: Face[] = [
  {
    family: 'Resource-Han-Rounded-JP-Regular',
    name: 'm-plus-rounded-1c',
    weight: 400,
    whole: '400Regular/MPLUSRounded1c_400Regular.ttf',
  },
  {
    family: 'Resource-Han-Rounded-JP-Medium',
    name: 'm-plus-rounded-1c',
    weight: 500,
    whole: '500Medium/MPLUSRounded1c_500Medium.ttf',
  },
  { family: 'Resource-Han-Rounded-CN-Regular', name: 'noto-sans-sc', weight: 400 },
  { family: 'Resource-Han-Rounded-CN-Medium', name: 'noto-sans-sc', weight: 500 },
  { family: 'Fredoka-Regular', name: 'fredoka', weight: 400 },
  { family: 'Fredoka-Medium', name: 'fredoka', weight: 500 },
];

/** How many kanji stand in the slice that nearly every page needs. */
const MOST_COMMON = 250;

const appPackage = createRequire(new URL('../app/package.json', import.meta.url));
const target = fileURLToPath(new URL('../app/public/fonts/', import.meta.url));
const styleSheet = join(target, 'fonts.css');
/** Names the slices for rare characters. A browser needs as long to read them as to draw a page. */
const furtherSheet = join(target, 'further-fonts.css');
/** Begins the style sheet. Another one here has the faces made anew where an earlier edition stands. */
const EDITION = '/* 3 */';

/** Copies the slices and writes the style sheets that name them; done once an installation. */
export async function writeBrowserFonts(): Promise<void> {
  if (existsSync(styleSheet) && readFileSync(styleSheet, 'utf8').startsWith(EDITION)) return;
  rmSync(target, { recursive: true, force: true });
  mkdirSync(target, { recursive: true });
  const { alphabets, kanji } = commonCharacters();
  const common = [[...alphabets, ...kanji.slice(0, MOST_COMMON)], kanji.slice(MOST_COMMON)];
  const rules = await Promise.all(
    faces.map(async (face) => {
      if (!face.whole) return copySlices(face);
      const own = await Promise.all(common.map((characters) => cutSlice(face, characters)));
      return [...own, ...copySlices(face, common.flat())];
    }),
  );
  const all = rules.flat();
  writeFileSync(furtherSheet, all.filter((rule) => !isCommon(rule)).join('\n'));
  writeFileSync(styleSheet, [EDITION, ...all.filter(isCommon)].join('\n'));
}

/** Whether a slice holds a Latin letter, or one of two of the most frequent kanji. */
const isCommon = (rule: string): boolean => {
  const codePoints = readUnicodeRange(/unicode-range:([^}]+)/.exec(rule)?.[1] ?? '');
  return [...'A日的'].some((character) => codePoints.includes(character.codePointAt(0) ?? 0));
};

/** The package's slices, without the characters that others hold: a browser would fetch both. */
function copySlices({ family, name, weight }: Face, without: readonly string[] = []): string[] {
  const packageFolder = dirname(appPackage.resolve(`@fontsource/${name}/package.json`));
  const rules = readFileSync(join(packageFolder, `${weight}.css`), 'utf8').matchAll(/@font-face \{[^}]*\}/g);
  const known = new Set(without.map((character) => character.codePointAt(0)));
  return [...rules].flatMap(([rule]) => {
    const file = /files\/([\w.-]+\.woff2)/.exec(rule)?.[1];
    const range = /unicode-range: ([^;]+);/.exec(rule)?.[1];
    if (!file || !range) throw new Error(`The font package ${name} lists a face without file or range`);
    const codePoints = readUnicodeRange(range).filter((codePoint) => !known.has(codePoint));
    if (codePoints.length === 0) return [];
    copyFileSync(join(packageFolder, 'files', file), join(target, file));
    return ruleFor(family, file, codePoints);
  });
}

/**
 * A package's slices are made for any text, and a long one of ours would need forty. Each lays the page out anew
 * when it arrives, and each change from one to another costs time within a line.
 */
async function cutSlice(
  { family, name, weight, whole }: Face,
  characters: readonly string[],
): Promise<string> {
  const typeface = readFileSync(appPackage.resolve(`@expo-google-fonts/${name}/${whole}`));
  const slice = await subsetFont(typeface, characters.join(''), { targetFormat: 'woff2' });
  // Browsers keep it for long, and other texts make another slice.
  const file = `${name}-${weight}-${createHash('md5').update(slice).digest('hex')}.woff2`;
  writeFileSync(join(target, file), slice);
  return ruleFor(
    family,
    file,
    characters.map((character) => character.codePointAt(0) ?? 0),
  );
}

const ruleFor = (family: string, file: string, codePoints: readonly number[]): string =>
  `@font-face{font-family:"${family}";font-display:swap;src:url(${file}) format("woff2");unicode-range:${writeUnicodeRange(codePoints)}}`;
