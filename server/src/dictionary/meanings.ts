import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { isSameKanaReading, KANA_CURATED_EXAMPLES, toHiragana } from '@wendle/common';
import { loadContent } from '../content/load-content';
import { type Translations, translate } from '../content/translations';
import type { ExplainedWord } from './explained-words';
import { DICTIONARY_FOLDER, type ListedWord } from './word-list';

/** Short meanings of words that no list explains to learners. */
export interface Meanings {
  /** By the usual spelling or, where that has none, by another. */
  find(word: Pick<ListedWord, 'forms' | 'rareForms' | 'reading'>): Partial<Translations>;
}

/** What people wrote for words of our stories, for those that show the kana and for others; then the French list. */
export async function readMeanings(otherWords: readonly ExplainedWord[]): Promise<Meanings> {
  const { stories } = await loadContent();
  const keyWords = stories
    .flatMap(({ versions }) => versions.flatMap((version) => version.keyWords))
    .filter(({ meaning }) => meaning.en !== '');
  const kanaWords = [...KANA_CURATED_EXAMPLES.values()]
    .flat()
    .map((word) => ({ text: word.word, reading: word.reading, meaning: translate((code) => word[code]) }));
  const own = new Map([...keyWords, ...kanaWords].map((word) => [word.text, word]));
  const others = new Map(
    otherWords.map(({ written, reading, meaning }) => [keyOf(written, reading), meaning]),
  );
  const french = await readFrench();

  const ofContent = (written: string, reading: string): Translations | null => {
    const word = own.get(written);
    return word && isSameKanaReading(word.reading, reading) ? word.meaning : null;
  };
  const ofOthers = (written: string, reading: string) => others.get(keyOf(written, reading)) ?? null;
  const inFrench = (written: string, reading: string): Partial<Translations> | null => {
    const fr = french.get(keyOf(written, reading));
    return fr ? { fr } : null;
  };

  return {
    find({ forms, rareForms, reading }) {
      const sources = [
        { source: ofContent, spellings: forms },
        // Of words that sound alike in kana, a rare spelling tells which is meant.
        ...[ofOthers, inFrench].map((source) => ({ source, spellings: [...forms, ...rareForms] })),
      ];
      for (const { source, spellings } of sources) {
        for (const written of spellings) {
          const meaning = source(written, reading);
          if (meaning) return meaning;
        }
      }
      return {};
    },
  };
}

async function readFrench(): Promise<Map<string, string>> {
  const text = await readFile(join(DICTIONARY_FOLDER, 'meanings', 'fr.tsv'), 'utf8');
  return new Map(
    text
      .trimEnd()
      .split('\n')
      .map((line) => {
        const [written = '', reading = '', meaning = ''] = line.split('\t');
        return [keyOf(written, reading), meaning];
      }),
  );
}

const keyOf = (written: string, reading: string) => `${written}\t${toHiragana(reading)}`;
