import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { gunzipSync } from 'node:zlib';
import { rootFolder } from './run';

// Lists the readings and English meanings of common kanji, the most used first, from the Debian package
// `kanjidic-xml`:
//   npx tsx scripts/make-kanji-readings.ts …/kanjidic2.xml.gz

/** Words that everybody knows, though the list has a rarer reading of their character in front: 鮪 is no しび. */
const WORDS = new Map(
  '鮪まぐろ 猪いのしし 雄おす 雌めす 黴かび 籤くじ 躾しつけ 皺しわ 訛なまり 鋸のこぎり 咽のど 鋏はさみ 埃ほこり 俎まないた 蝿はえ 蠅はえ'
    .split(' ')
    .map(([character = '', ...reading]) => [character, reading.join('')]),
);

const [, , file] = process.argv;
if (!file) throw new Error('Name the file kanjidic2.xml.gz');
const lines = gunzipSync(readFileSync(file))
  .toString('utf8')
  .split('<character>')
  .flatMap((entry) => {
    const character = /<literal>(.+)<\/literal>/.exec(entry)?.[1];
    if (!character || !(WORDS.has(character) || /<(grade|freq|jlpt)>/.test(entry))) return [];
    const textsOf = (tag: RegExp) =>
      [...entry.matchAll(tag)].map(([, text = '']) => text.replaceAll('&amp;', '&').trim());
    const meanings = textsOf(/<meaning>([^<]+)</g).filter((meaning) => !/radical \(no/.test(meaning));
    const on = textsOf(/<reading r_type="ja_on">([^<]+)</g);
    const word = WORDS.get(character);
    const kun = new Set([...(word ? [word] : []), ...textsOf(/<reading r_type="ja_kun">([^<]+)</g)]);
    return [character, on.join(' '), [...kun].join(' '), meanings.join('; ')].join('\t');
  });
writeFileSync(join(rootFolder, 'server/content/dictionary/kanji-readings.tsv'), `${lines.join('\n')}\n`);
console.log(`${lines.length} characters`);
