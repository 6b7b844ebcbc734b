import { randomUUID } from 'node:crypto';
import { isJapaneseEntryText, isKanaOnly } from '@wendle/common';
import type { Insertable } from 'kysely';
import type { Database } from '../database/open-database';
import type { WordTable } from '../database/tables';
import type { Dictionary } from '../dictionary/dictionary';
import type { LearnerClock } from '../learning/learner-clock';
import { isSaved, type Word } from './word';

/** All that a learner has of words. A word that nobody can explain or read aloud is never due. */
export async function readWords(
  { database, dictionary }: { database: Database; dictionary: Dictionary },
  userId: string,
): Promise<Word[]> {
  const words = await database.selectFrom('word').selectAll().where('userId', '=', userId).execute();
  return words.map((word) => (canBeAsked(word, dictionary) ? word : { ...word, dueOn: null }));
}

/** The latest first. */
export function savedWords(words: readonly Word[]): Word[] {
  return words
    .filter(isSaved)
    .sort((a, b) => (b.savedAt ?? '').localeCompare(a.savedAt ?? '') || a.id.localeCompare(b.id));
}

/** Nobody has saved anything. */
export async function readSavedTexts(
  database: Database,
  userId: string | undefined,
  among?: readonly string[],
): Promise<Set<string>> {
  if (userId === undefined) return new Set();
  let saved = database
    .selectFrom('word')
    .select('text')
    .where('userId', '=', userId)
    .where('savedAt', 'is not', null);
  if (among) saved = saved.where('text', 'in', among);
  return new Set((await saved.execute()).map(({ text }) => text));
}

export async function isSavedText(
  database: Database,
  userId: string | undefined,
  text: string,
): Promise<boolean> {
  return (await readSavedTexts(database, userId, [text])).has(text);
}

export type WordToSave = Pick<Insertable<WordTable>, 'text'> &
  Partial<Pick<Insertable<WordTable>, (typeof TOLD)[number]>>;

/** What may be told of a word that is saved, and is kept from before where it isn't. */
const TOLD = [
  'reading',
  'readingSource',
  'definition',
  'contextDefinition',
  'language',
  'audioUrl',
  'vocabularyId',
  'articleVersionId',
] as const;

/** Answers the texts that were not saved yet. What the learner remembers of them stays. */
export async function saveWords(
  database: Database,
  userId: string,
  words: readonly WordToSave[],
  { now, today }: LearnerClock,
): Promise<string[]> {
  const saved = await readSavedTexts(
    database,
    userId,
    words.map(({ text }) => text),
  );
  const added = words.filter(({ text }) => !saved.has(text));
  for (const word of added) {
    const told = Object.fromEntries(TOLD.filter((key) => word[key]).map((key) => [key, word[key]]));
    await database
      .insertInto('word')
      .values({ ...newWord(userId, word.text, today), ...told, savedAt: now })
      .onConflict((conflict) => conflict.doUpdateSet({ ...told, savedAt: now }))
      .execute();
  }
  return added.map(({ text }) => text);
}

/** Answers the texts that were saved until now. A slip must not cost what the learner remembers. */
export async function unsaveWords(
  database: Database,
  userId: string,
  texts: readonly string[],
): Promise<string[]> {
  const removed = [...(await readSavedTexts(database, userId, texts))];
  await database
    .updateTable('word')
    .set({ savedAt: null })
    .where('userId', '=', userId)
    .where('text', 'in', removed)
    .execute();
  return removed;
}

/** When the learner answered which word, in all rounds. */
export function readAnswers(database: Database, userId: string) {
  return database
    .selectFrom('wordReview')
    .select(['text', 'reviewedAt'])
    .where('userId', '=', userId)
    .execute();
}

/** Due at once. */
function newWord(userId: string, text: string, today: string): Insertable<WordTable> {
  return {
    id: randomUUID(),
    userId,
    text,
    reading: '',
    readingSource: null,
    definition: '',
    contextDefinition: '',
    language: null,
    audioUrl: null,
    vocabularyId: null,
    articleVersionId: null,
    savedAt: null,
    learnedAt: null,
    dueOn: today,
    restsUntil: null,
  };
}

function canBeAsked({ text, reading, definition, contextDefinition }: Word, dictionary: Dictionary): boolean {
  const canBeRead = isKanaOnly(reading) || isJapaneseEntryText(text);
  if (canBeRead && (definition || contextDefinition)) return true;
  return dictionary.find(text)?.readings.some((known) => known.definition !== '') ?? false;
}
