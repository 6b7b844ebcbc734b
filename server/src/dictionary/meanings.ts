import { readdir, readFile } from 'node:fs/promises';
import { basename, join } from 'node:path';
import {
  isPrimaryLanguageCode,
  isSameKanaReading,
  KANA_CURATED_EXAMPLES,
  parseJlptLevelSlug,
  toHiragana,
} from '@wendle/common';
import { loadContent } from '../content/load-content';
import { type Translations, translate } from '../content/translations';
import { DICTIONARY_FOLDER } from './word-list';

/** Short meanings, as a learner should see them first. */
export interface Meanings {
  find(written: string, reading: string): Partial<Translations>;
}

/**
 * What people wrote for learners of each level holds over all else, then what they wrote for the words of our
 * stories and for those that show the kana, then a file a language.
 */
export async function readMeanings(): Promise<Meanings> {
  const { stories } = await loadContent();
  const keyWords = stories
    .flatMap(({ versions }) => versions.flatMap((version) => version.keyWords))
    .map(({ text, reading, meaning }) => ({ text, reading, meaning }));
  const kanaWords = [...KANA_CURATED_EXAMPLES.values()]
    .flat()
    .map((word) => ({ text: word.word, reading: word.reading, meaning: translate((code) => word[code]) }));
  const own = new Map([...keyWords, ...kanaWords].map((word) => [word.text, word]));
  const { levels, languages } = await readLists();

  return {
    find(written, reading) {
      const key = keyOf(written, reading);
      const word = own.get(written);
      return (
        levels.get(key) ??
        (word && isSameKanaReading(word.reading, reading) ? word.meaning : languages.get(key)) ??
        {}
      );
    },
  };
}

/** `n5.tsv` has a word's meanings in all languages, `fr.tsv` those of one language. */
async function readLists() {
  const folder = join(DICTIONARY_FOLDER, 'meanings');
  const levels = new Map<string, Translations>();
  const languages = new Map<string, Partial<Translations>>();
  for (const file of await readdir(folder)) {
    const name = basename(file, '.tsv');
    for (const line of (await readFile(join(folder, file), 'utf8')).split('\n').filter(Boolean)) {
      const [written = '', reading = '', ...texts] = line.split('\t');
      const key = keyOf(written, reading);
      if (isPrimaryLanguageCode(name)) languages.set(key, { ...languages.get(key), [name]: texts[0] });
      else if (parseJlptLevelSlug(name)) levels.set(key, toTranslations(texts));
    }
  }
  return { levels, languages };
}

const keyOf = (written: string, reading: string) => `${written}\t${toHiragana(reading)}`;

function toTranslations([en = '', zh = '', zhHant = '', ko = '', fr = '', es = '']: string[]): Translations {
  const texts = { en, zh, 'zh-Hant': zhHant, ko, fr, es };
  return translate((language) => texts[language]);
}
