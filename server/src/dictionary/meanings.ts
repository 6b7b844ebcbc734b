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
  /** By the usual spelling or, where that has none, by another: かかる is explained as 掛かる. */
  find(spellings: readonly string[], reading: string): Partial<Translations>;
  /** What learners are told of that one spelling. */
  ofSpelling(written: string, reading: string): Translations | null;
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

  const ofSpelling = (written: string, reading: string) => levels.get(keyOf(written, reading)) ?? null;
  const ofContent = (written: string, reading: string) => {
    const word = own.get(written);
    return word && isSameKanaReading(word.reading, reading) ? word.meaning : null;
  };
  const inLanguages = (written: string, reading: string) => languages.get(keyOf(written, reading)) ?? null;

  return {
    ofSpelling,
    find(spellings, reading) {
      for (const source of [ofSpelling, ofContent, inLanguages]) {
        for (const written of spellings) {
          const meaning = source(written, reading);
          if (meaning) return meaning;
        }
      }
      return {};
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
