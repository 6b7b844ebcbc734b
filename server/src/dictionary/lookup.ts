import type { PrimaryLanguageCode } from '@wendle/common';
import type { Lookup } from '@wendle/common/contract';
import type { Database } from '../database/open-database';
import type { Caller } from '../rpc/call-context';
import { isSavedText } from '../words/learner-words';
import type { Dictionary } from './dictionary';
import { meaningOf } from './entry';
import type { WordClass } from './word-class';
import { noteLookup } from './word-notes';

/** A word as it was met in a text. */
export interface MetWord {
  text: string;
  /** How the text itself reads the word, when that is known. */
  contextReading?: string;
  /** What it means there, in the learner's language. */
  contextMeaning?: string;
  /** What the app takes its reading to be. */
  reading?: string;
  wordClass?: WordClass;
  language: PrimaryLanguageCode;
}

/** Answers a tapped word, and remembers it for a signed-in learner. */
export async function lookUp(
  { database, dictionary, caller }: { database: Database; dictionary: Dictionary; caller: Caller | null },
  { text, contextReading, contextMeaning = '', reading, wordClass, language }: MetWord,
): Promise<Lookup> {
  if (caller && !caller.isGuest) await noteLookup(database, caller.id, text);
  const { entry, known } = dictionary.meet(text, { reading: contextReading || reading, wordClass }) ?? {};
  const meaning = known ? meaningOf(known, language) : null;
  // A meaning written for this text in the learner's language says more than one in English.
  const isForeign = meaning !== null && meaning.language !== language;
  const definition = isForeign && contextMeaning ? contextMeaning : (meaning?.text ?? contextMeaning);
  return {
    text,
    reading: contextReading || reading || known?.reading || '',
    readingSource: contextReading ? 'context' : 'dictionary',
    definitionEn: definition,
    contextDefinitionEn: contextMeaning,
    audioUrl: null,
    sourceVocabularyId: entry?.id ?? null,
    isBookmarked: await isSavedText(database, caller?.id, text),
    requiresAuth: definition === '' && (caller === null || caller.isGuest),
  };
}
