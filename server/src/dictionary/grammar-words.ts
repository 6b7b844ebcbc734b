import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { CONTENT_TRANSLATION_LANGUAGE_CODES } from '@wendle/common';
import { fromCells, type Translations } from '../content/translations';
import type { KnownWord } from './known-words';
import { DICTIONARY_FOLDER } from './word-list';

export interface GrammarWord {
  meaning: Translations;
  /** JMdict's marks for what it is. */
  tags: string;
}

/** What particles and endings do, by their spelling. */
export async function readGrammarWords(): Promise<Map<string, GrammarWord>> {
  const lines = (await readFile(join(DICTIONARY_FOLDER, 'grammar-words.tsv'), 'utf8')).trimEnd().split('\n');
  return new Map(
    lines.map((line) => {
      const [word = '', ...cells] = line.split('\t');
      const texts = cells.filter((_, index) => index !== TAGS);
      return [word, { meaning: fromCells(texts), tags: cells[TAGS] ?? '' }];
    }),
  );
}

/**
 * Word lists begin with a particle's rarest senses, so ours take their place. They stand behind what we explain of
 * the spelling otherwise: そう is "so" before it is hearsay.
 */
export function explainGrammar(
  words: readonly KnownWord[],
  grammarWords: ReadonlyMap<string, GrammarWord>,
): KnownWord[] {
  const known = words.filter(({ forms: [form], tags }) => grammarWords.has(form) && GRAMMAR.test(tags));
  const grammar = Array.from(grammarWords, ([form, { meaning, tags }]): KnownWord => {
    const listed = known.find((word) => word.forms[0] === form);
    return {
      forms: [form],
      rareForms: [],
      reading: form,
      accent: listed?.accent ?? null,
      band: listed?.band ?? null,
      tags: GRAMMAR_TAGS,
      shownTags: tags,
      // The English text is written as the word list's senses are.
      definition: meaning.en,
      level: null,
      meaning: { ...meaning, en: meaning.en.replaceAll(' | ', '; ') },
    };
  });
  const isReplaced = ({ forms: [form], tags, meaning }: KnownWord) =>
    meaning === null && grammarWords.has(form) && GRAMMAR.test(tags);
  const rest = words.filter((word) => !isReplaced(word));
  const explained = rest.filter(({ meaning }) => meaning !== null);
  return [...explained, ...grammar, ...rest.filter(({ meaning }) => meaning === null)];
}

/** Behind the languages that are whole, before any other. */
const TAGS = CONTENT_TRANSLATION_LANGUAGE_CODES.length;

/** Such a word can stand wherever grammar does. */
export const GRAMMAR_TAGS = 'prt conj aux-v cop pref suf int';

const GRAMMAR = /\b(prt|conj|aux|cop|pref|suf)/;
