import { baseOfPotential, inLanguage, type PrimaryLanguageCode } from '@wendle/common';
import type { Lookup } from '@wendle/common/contract';
import type { Database } from '../database/open-database';
import type { Caller } from '../rpc/call-context';
import { isSavedText } from '../words/learner-words';
import { meaningOf } from './entry';
import { findPolite, type WordSources } from './named-words';
import { explainNumber } from './word-detail';
import { nameIn, type WordInText } from './word-in-text';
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
  { database, dictionary, analyser, caller }: WordSources & { database: Database; caller: Caller | null },
  { text, reading, context = {}, contextMeaning = '', language }: AskedWord,
): Promise<Lookup> {
  if (caller && !caller.isGuest) await noteLookup(database, caller.id, text);
  const met = dictionary.meet(text, { ...context, reading: context.reading || reading });
  const polite = met ? null : findPolite(dictionary, text);
  const entry = met?.entry ?? polite;
  const known = met?.known;
  const meant = known ?? polite?.readings[0];
  const meaning = meant ? meaningOf(meant, language) : null;
  // A meaning written for this text in the learner's language says more than one in English.
  const isForeign = meaning !== null && meaning.language !== language;
  const told = isForeign && contextMeaning ? contextMeaning : (meaning?.text ?? contextMeaning);
  const name = nameIn(context, told ? (entry ?? undefined) : undefined, text);
  const counted = told || name ? '' : explainNumber(dictionary, text, await analyser.read(text), language);
  const definition = name ? inLanguage(name, language) : told || counted;
  return {
    text,
    reading: readingFor(text, { inText: context.reading, given: reading, known: known?.reading }),
    readingSource: context.reading ? 'context' : 'dictionary',
    definitionEn: definition,
    contextDefinitionEn: contextMeaning,
    audioUrl: null,
    sourceVocabularyId: entry?.id ?? null,
    isBookmarked: await isSavedText(database, caller?.id, text),
    requiresAuth: definition === '' && (caller === null || caller.isGuest),
  };
}

/** The text's own reading first. What the app takes it to be counts where the dictionary doesn't know the word. */
function readingFor(
  text: string,
  { inText, given, known = '' }: { inText?: string; given?: string; known?: string },
): string {
  const heard = inText || given || '';
  // Who can ride, のれる, is explained by 乗る.
  if (baseOfPotential(heard) === known) return baseOfPotential(text) ? heard : known;
  return inText || known || heard;
}
