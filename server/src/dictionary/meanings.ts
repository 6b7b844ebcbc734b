import { readdir, readFile } from 'node:fs/promises';
import { basename, join } from 'node:path';
import { isPrimaryLanguageCode, isSameKanaReading, KANA_CURATED_EXAMPLES } from '@wendle/common';
import { loadContent } from '../content/load-content';
import { type Translations, translate } from '../content/translations';
import { DICTIONARY_FOLDER } from './word-list';

/** Short meanings in other languages than English. */
export interface Meanings {
  find(written: string, reading: string): Partial<Translations>;
}

/** What people wrote for the words of our stories and for those that show the kana; then a file a language. */
export async function readMeanings(): Promise<Meanings> {
  const { stories } = await loadContent();
  const keyWords = stories
    .flatMap(({ versions }) => versions.flatMap((version) => version.keyWords))
    .map(({ text, reading, meaning }) => ({ text, reading, meaning }));
  const kanaWords = [...KANA_CURATED_EXAMPLES.values()]
    .flat()
    .map((word) => ({ text: word.word, reading: word.reading, meaning: translate((code) => word[code]) }));
  const own = new Map([...keyWords, ...kanaWords].map((word) => [word.text, word]));
  const listed = await readLists();

  return {
    find(written, reading) {
      const word = own.get(written);
      if (word && isSameKanaReading(word.reading, reading)) return word.meaning;
      return listed.get(`${written}\t${reading}`) ?? {};
    },
  };
}

async function readLists(): Promise<Map<string, Partial<Translations>>> {
  const folder = join(DICTIONARY_FOLDER, 'meanings');
  const found = new Map<string, Partial<Translations>>();
  for (const file of await readdir(folder)) {
    const language = basename(file, '.tsv');
    if (!isPrimaryLanguageCode(language)) continue;
    for (const line of (await readFile(join(folder, file), 'utf8')).trimEnd().split('\n')) {
      const end = line.lastIndexOf('\t');
      const word = line.slice(0, end);
      found.set(word, { ...found.get(word), [language]: line.slice(end + 1) });
    }
  }
  return found;
}
