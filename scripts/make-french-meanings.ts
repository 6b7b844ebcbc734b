/*
 * Joins three sources: the French articles, the foreign origins in edict and the app's own word
 * list. For each word it picks the article that fits spelling and reading, strips origins that run
 * into the meaning, and writes a line of form, reading and meaning. Words without a usable meaning
 * get no line. The work starts below the helpers, because the constants they use must be set
 * before the first call.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { gunzipSync } from 'node:zlib';
import { hasKanji, toHiragana } from '@wendle/common';
import { readWordList } from '../server/src/dictionary/word-list';
import { rootFolder } from './run';

// Makes the French meanings of common words from the Debian packages `dict-freedict-jpn-fra` and `edict`:
//   npx tsx scripts/make-french-meanings.ts …/freedict-jpn-fra …/edict

function readFrench(path: string): Map<string, { header: string; meaning: string }[]> {
  const text = gunzipSync(readFileSync(`${path}.dict.dz`));
  const found = new Map<string, { header: string; meaning: string }[]>();
  for (const line of readFileSync(`${path}.index`, 'utf8').trim().split('\n')) {
    const [word = '', start = '', length = ''] = line.split('\t');
    // Start and length count bytes of the unpacked text, so the piece is cut from the buffer and
    // decoded afterwards. Cutting a decoded string would miss the place after the first Japanese
    // character.
    const article = text.toString('utf8', readNumber(start), readNumber(start) + readNumber(length));
    const [header = '', ...rest] = article.split('\n');
    const meaning = readMainSense(rest.join('\n'));
    // A word may stand in the index several times; all its articles are kept, and the header
    // decides between them later.
    if (meaning) found.set(word, [...(found.get(word) ?? []), { header, meaning }]);
  }
  return found;
}

/** The index counts in base 64. */
const readNumber = (digits: string) =>
  Array.from(digits).reduce((sum, digit) => sum * 64 + DIGITS.indexOf(digit), 0);

/**
 * A character's place is its value: "Cg" gives 2 * 64 + 32 = 160.
 */
const DIGITS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';

/** Marks in English stand before the meaning, some without a blank between. */
function readMainSense(senses: string): string {
  // Only the first sense is kept: "1. chien 2. chiot" gives "chien".
  const [first = ''] = senses.replace(/^1\. /, '').split(/\s\d+\.\s/);
  // Leading lines in brackets go first, while the line breaks that end them still stand. The split
  // spares commas within brackets: "a (b, c), d" gives "a (b, c)" and "d".
  const glosses = first
    .replace(/^( *\(.*\)\n)+/, '')
    .replace(/\[[^\]]*\]|\{[^}]*\}|\s?\(\?\)/g, '')
    .replace(NOTE, '')
    .replace(/\s+/g, ' ')
    .trim()
    .split(/, (?![^(]*\))/)
    .filter((gloss) => !COARSE.test(gloss));
  // Coarse words and duplicates are gone before the cut, so they take none of the four places.
  return [...new Set(glosses)].slice(0, 4).join(', ');
}

/** Words that no learner has to meet. */
const COARSE = /^(?:con|cul|maquereau|merde|proxénète)$/;

const NOTE =
  /Note: (?:word usually written using kana alone|onomatopoeic or mimetic word|honorific or respectful \(sonkeigo\) language|humble \(kenjougo\) language|polite \(teineigo\) language|familiar language|vulgar expression or word|colloquialism|abbreviation|female term or language|male term or language|archaism|slang|yojijukugo|obscure term|sensitive|derogatory)(?: \([^)]*\))?/g;

/** The foreign words that loanwords come from. They run into the meaning, as in "coffeekoffiecafé". */
function readOrigins(edictFile: string): Map<string, string[]> {
  const found = new Map<string, string[]>();
  for (const line of new TextDecoder('euc-jp').decode(readFileSync(edictFile)).split('\n')) {
    const notes = line.match(/\((?:[a-z]{3}|wasei): [^)]*\)/g) ?? [];
    if (notes.length === 0) continue;
    // "(dut: koffie)" leaves "koffie"; a note with a comma gives several origins.
    const origins = notes
      .join(' ')
      .replace(/\b(?:[a-z]{3}|wasei): /g, '')
      .split(/[(),]\s*/)
      .filter(Boolean);
    // Before the first slash stand the spellings and, in square brackets, the reading. `珈琲 [コーヒー]
    // /` files the origins under both.
    for (const word of line.split('/')[0]?.match(/[^\s[\]]+/g) ?? []) {
      found.set(word, [...(found.get(word) ?? []), ...origins]);
    }
  }
  return found;
}

function withoutOrigins(meaning: string, origins: readonly string[]): string {
  const bare = meaning.replace(/^[\s,]+/, '');
  const plain = withoutAccents(bare);
  // "enquêteenquète", but neither "chercher" nor "bonbon".
  const [, doubled = ''] = /^([^,]{5,})\1(?=,|$)/.exec(plain) ?? [];
  const origin = [...origins.map(withoutAccents), doubled].find(
    (word) => word && plain.startsWith(word) && /^[^,\s]/.test(plain.slice(word.length)),
  );
  // Each round takes one origin off the front: "coffeekoffiecafé" becomes "koffiecafé", then
  // "café". A word that ends there or is followed by a comma or blank stays, even if it is an
  // origin itself. The length is measured without accents, which fits as long as each accented
  // letter is a single character.
  return origin ? withoutOrigins(bare.slice(origin.length), origins) : bare;
}

const withoutAccents = (text: string) => text.normalize('NFD').replace(/\p{Mark}/gu, '');

const [, , path, edictFile] = process.argv;
if (!path || !edictFile) {
  throw new Error('Name freedict-jpn-fra.dict.dz and .index without their endings, and the file edict');
}
const french = readFrench(path);
const origins = readOrigins(edictFile);
const words = await readWordList();
const readings = words.flatMap(({ forms, rareForms, reading }) =>
  [...forms, ...rareForms].map((form) => `${form}\t${reading}`),
);
/**
 * The list keeps duplicates on purpose: a pair that stands twice has different first and last
 * places.
 */
const isShared = (form: string, reading: string) =>
  readings.indexOf(`${form}\t${reading}`) !== readings.lastIndexOf(`${form}\t${reading}`);
const lines = words.flatMap(({ forms, rareForms, reading }) => {
  const spellings = [...forms, ...rareForms];
  // The blank and the slash keep a reading from matching the end or the beginning of a longer one.
  // Among the articles left, one that names a kanji spelling of the word wins, then one whose
  // header has no kanji.
  const articles = spellings
    .flatMap((form) => french.get(form) ?? [])
    .filter(({ header }) => toHiragana(header).includes(` ${toHiragana(reading)} /`));
  // Under ほこり also stands 誇り, which is no dust.
  const article =
    articles.find(({ header }) =>
      spellings.some((form) => hasKanji(form) && header.includes(` ${form} /`)),
    ) ?? articles.find(({ header }) => !hasKanji(header));
  const ownOrigins = [...forms, reading].flatMap((form) => origins.get(form) ?? []);
  const meaning = withoutOrigins(article?.meaning ?? '', ownOrigins);
  // Two words are なす: 茄子 and 成す.
  const own = isShared(forms[0], reading)
    ? spellings.find((form) => hasKanji(form) && !isShared(form, reading))
    : undefined;
  // A shared pair is written under a kanji spelling that no other word has with this reading, or
  // under the first form if there is none. A meaning that still holds a note or begins with a
  // bracket is dropped; the empty array adds no line.
  return meaning && !/Note:|^\(/.test(meaning) ? `${own ?? forms[0]}\t${reading}\t${meaning}` : [];
});
writeFileSync(join(rootFolder, 'server/content/dictionary/meanings/fr.tsv'), `${lines.join('\n')}\n`);
console.log(`${lines.length} meanings`);
