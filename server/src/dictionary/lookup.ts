import { baseOfPotential, type PrimaryLanguageCode } from '@wendle/common';
import type { Lookup } from '@wendle/common/contract';
import type { Database } from '../database/open-database';
import type { Caller } from '../rpc/call-context';
import { isSavedText } from '../words/learner-words';
import type { Dictionary } from './dictionary';
import { meaningOf } from './entry';
import type { WordInText } from './word-in-text';
import { noteLookup } from './word-notes';

/** A word that a learner asks for. */
export interface AskedWord {
  text: string;
  /** What the app takes its reading to be. */
  reading?: string;
  /** What the text tells where it was met. */
  context?: WordInText;
  /** What its author says that it means there, in the learner's language. */
  contextMeaning?: string;
  language: PrimaryLanguageCode;
}

/** Answers a tapped word, and remembers it for a signed-in learner. */
export async function lookUp(
  { database, dictionary, caller }: { database: Database; dictionary: Dictionary; caller: Caller | null },
  { text, reading, context = {}, contextMeaning = '', language }: AskedWord,
): Promise<Lookup> {
  if (caller && !caller.isGuest) await noteLookup(database, caller.id, text);
  const { entry, known } = dictionary.meet(text, { ...context, reading: context.reading || reading }) ?? {};
  const meaning = known ? meaningOf(known, language) : null;
  // A meaning written for this text in the learner's language says more than one in English.
  const isForeign = meaning !== null && meaning.language !== language;
  const told = isForeign && contextMeaning ? contextMeaning : (meaning?.text ?? contextMeaning);
  const definition = context.name?.[language] ?? told;
  // 割る may come as われる, which it is never read; but 乗れる stays のれる, though 乗る explains it.
  const isPotential = baseOfPotential(text) && reading && baseOfPotential(reading) === known?.reading;
  const read = isPotential ? reading : (known?.reading ?? reading);
  return {
    text,
    reading: context.reading || read || '',
    readingSource: context.reading ? 'context' : 'dictionary',
    definitionEn: definition,
    contextDefinitionEn: contextMeaning,
    audioUrl: null,
    sourceVocabularyId: entry?.id ?? null,
    isBookmarked: await isSavedText(database, caller?.id, text),
    requiresAuth: definition === '' && (caller === null || caller.isGuest),
  };
}
