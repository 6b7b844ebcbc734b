import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { gunzipSync } from 'node:zlib';
import { rootFolder } from './run';

// Makes the French and Spanish meanings of kanji from the Debian package `kanjidic-xml`:
//   npx tsx scripts/make-kanji-meanings.ts …/kanjidic2.xml.gz
// A line that goes on in Chinese and Korean was written by hand, and stays as it is.

const [, , file] = process.argv;
if (!file) throw new Error('Name the file kanjidic2.xml.gz');
const path = join(rootFolder, 'server/content/dictionary/kanji-meanings.tsv');
const written = new Map(
  readFileSync(path, 'utf8')
    .trimEnd()
    .split('\n')
    .filter((line) => line.split('\t').length > 3)
    .map((line) => [line.slice(0, line.indexOf('\t')), line]),
);
const lines = gunzipSync(readFileSync(file))
  .toString('utf8')
  .split('<character>')
  .flatMap((entry) => {
    const character = /<literal>(.+)<\/literal>/.exec(entry)?.[1];
    if (!character) return [];
    const [french = '', spanish = ''] = ['fr', 'es'].map((language) =>
      [...entry.matchAll(new RegExp(`<meaning m_lang="${language}">([^<]+)<`, 'g'))]
        .map(([, meaning = '']) => meaning.replaceAll('&amp;', '&').trim())
        .join('; '),
    );
    return written.get(character) ?? (french + spanish ? `${character}\t${french}\t${spanish}` : []);
  });
writeFileSync(path, `${lines.join('\n')}\n`);
console.log(`${lines.length} characters`);
