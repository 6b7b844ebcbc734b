import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { gunzipSync } from 'node:zlib';
import { rootFolder } from './run';

// Makes the French and Spanish meanings of kanji from the Debian package `kanjidic-xml`:
//   npx tsx scripts/make-kanji-meanings.ts …/kanjidic2.xml.gz

const [, , file] = process.argv;
if (!file) throw new Error('Name the file kanjidic2.xml.gz');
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
    return character && french + spanish ? `${character}\t${french}\t${spanish}` : [];
  });
writeFileSync(join(rootFolder, 'server/content/dictionary/kanji-meanings.tsv'), `${lines.join('\n')}\n`);
console.log(`${lines.length} characters`);
