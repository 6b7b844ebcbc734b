import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { gunzipSync } from 'node:zlib';
import { rootFolder } from './run';

// Makes the French and Spanish meanings of kanji from the Debian package `kanjidic-xml`:
//   npx tsx scripts/make-kanji-meanings.ts …/kanjidic2.xml.gz
// Those in Chinese and Korean, written by hand behind them, stay as they are.

const [, , file] = process.argv;
if (!file) throw new Error('Name the file kanjidic2.xml.gz');
const path = join(rootFolder, 'server/content/dictionary/kanji-meanings.tsv');
const written = new Map(
  readFileSync(path, 'utf8')
    .trimEnd()
    .split('\n')
    .map((line) => {
      const [character = '', , , ...others] = line.split('\t');
      return [character, others];
    }),
);
const lines = gunzipSync(readFileSync(file))
  .toString('utf8')
  .split('<character>')
  .flatMap((entry) => {
    const character = /<literal>(.+)<\/literal>/.exec(entry)?.[1];
    const [french = '', spanish = ''] = ['fr', 'es'].map((language) =>
      [...entry.matchAll(new RegExp(`<meaning m_lang="${language}">([^<]+)<`, 'g'))]
        .map(([, meaning = '']) => meaning.replaceAll('&amp;', '&').trim())
        .join('; '),
    );
    const others = written.get(character ?? '') ?? [];
    return character && [french, spanish, ...others].join('')
      ? [character, french, spanish, ...others].join('\t')
      : [];
  });
writeFileSync(path, `${lines.join('\n')}\n`);
console.log(`${lines.length} characters`);
