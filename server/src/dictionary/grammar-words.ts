import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type Translations, translate } from '../content/translations';
import type { Entry } from './entry';
import { DICTIONARY_FOLDER } from './word-list';

/** What particles and endings do, by their spelling. The English text is written as the word list's senses are. */
export async function readGrammarWords(): Promise<Map<string, Translations>> {
  const lines = (await readFile(join(DICTIONARY_FOLDER, 'grammar-words.tsv'), 'utf8')).trimEnd().split('\n');
  return new Map(
    lines.map((line) => {
      const [word = '', en = '', zh = '', zhHant = '', ko = '', fr = '', es = ''] = line.split('\t');
      const texts = { en, zh, 'zh-Hant': zhHant, ko, fr, es };
      return [word, translate((language) => texts[language])];
    }),
  );
}

/** Word lists begin with a particle's rarest senses, and take は for a tooth. */
export function explainGrammar(entry: Entry, grammarWords: ReadonlyMap<string, Translations>): Entry {
  const meanings = grammarWords.get(entry.written);
  if (!meanings) return entry;
  const { en: definition, ...translations } = meanings;
  const { readings } = entry;
  const main = readings.find(({ tags }) => GRAMMAR.test(tags)) ?? readings[0];
  const others = readings.filter((reading) => reading !== main && !GRAMMAR.test(reading.tags));
  const tags = 'prt conj aux-v cop';
  return { ...entry, readings: [{ ...main, definition, translations, tags }, ...others] };
}

const GRAMMAR = /\b(prt|conj|aux|cop)/;
