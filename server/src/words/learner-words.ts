import { randomUUID } from 'node:crypto';
import { isJapaneseEntryText, isKanaOnly, type VocabularySessionKind } from '@wendle/common';
import type { ReviewOutcome } from '@wendle/common/contract';
import type { Insertable } from 'kysely';
import type { Database } from '../database/open-database';
import type { WordTable } from '../database/tables';
import type { Dictionary } from '../dictionary/dictionary';
import { readAlone } from '../dictionary/reading-alone';
import type { LearnerClock } from '../learning/learner-clock';
import { FRESH_MS, hadMistakes, remember } from './memory';
import { isMastered, isSaved, MASTERED, type Word } from './word';

/** All that a learner has of words. A word that nobody can explain or read aloud is never due. */
export async function readWords(
  { database, dictionary }: { database: Database; dictionary: Dictionary },
  userId: string,
): Promise<Word[]> {
  const words = await database.selectFrom('word').selectAll().where('userId', '=', userId).execute();
  return words.map((word) => ({
    ...word,
    reading: readAlone(dictionary, word),
    dueOn: canBeAsked(word, dictionary) ? word.dueOn : null,
  }));
}

/** The latest first. */
export function savedWords(words: readonly Word[]): Word[] {
  return words
    .filter(isSaved)
    .sort((a, b) => (b.savedAt ?? '').localeCompare(a.savedAt ?? '') || a.id.localeCompare(b.id));
}

/** Of thousands of words, only those of the page are looked up. */
export async function readSavedPage(
  { database, dictionary }: { database: Database; dictionary: Dictionary },
  userId: string,
  { limit, page }: { limit: number; page: number },
): Promise<{ words: Word[]; total: number }> {
  const saved = database.selectFrom('word').where('userId', '=', userId).where('savedAt', 'is not', null);
  const { total } = await saved
    .select(({ fn }) => fn.countAll<number>().as('total'))
    .executeTakeFirstOrThrow();
  const words = await saved
    .selectAll()
    .orderBy('savedAt', 'desc')
    .orderBy('id')
    .limit(limit)
    .offset((page - 1) * limit)
    .execute();
  return { words: words.map((word) => ({ ...word, reading: readAlone(dictionary, word) })), total };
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
  Partial<Pick<Insertable<WordTable>, 'language' | (typeof TOLD)[number]>>;

/** What may be told of a word that is saved, and is kept from before where it isn't. */
const TOLD = [
  'reading',
  'readingSource',
  'definition',
  'contextDefinition',
  'audioUrl',
  'vocabularyId',
  'articleVersionId',
] as const;

/**
 * Answers the texts that were not saved yet. What the learner remembers of them stays, but a mastered word that had been
 * saved before is asked once more: whoever saves it again may have forgotten it.
 */
export async function saveWords(
  database: Database,
  userId: string,
  words: readonly WordToSave[],
  { now, today }: LearnerClock,
): Promise<string[]> {
  const byText = new Map(words.map((word) => [word.text, word]));
  for (const text of await readSavedTexts(database, userId, [...byText.keys()])) byText.delete(text);
  for (const word of byText.values()) {
    await database
      .insertInto('word')
      .values({ ...newWord(userId, word.text, today), ...told(word), savedAt: now })
      .onConflict((conflict) => conflict.doUpdateSet({ ...told(word), savedAt: now }))
      .execute();
  }
  const saved = [...byText.keys()];
  await database
    .updateTable('word')
    .set({ memory: MASTERED - 1, dueOn: today })
    .where('userId', '=', userId)
    .where('text', 'in', saved)
    .where('memory', '=', MASTERED)
    .where('wasSaved', '=', 1)
    .execute();
  return saved;
}

/** Answers the texts that were saved until now. A slip must not cost what the learner remembers. */
export async function unsaveWords(
  database: Database,
  userId: string,
  texts: readonly string[],
): Promise<string[]> {
  const removed = [...(await readSavedTexts(database, userId, texts))];
  const own = database.updateTable('word').where('userId', '=', userId).where('text', 'in', removed);
  await own.set({ wasSaved: true }).whereRef('savedAt', '<=', 'masteredAt').execute();
  // One that was to be asked once more is mastered again.
  await own
    .set({ memory: MASTERED, dueOn: null, restsUntil: null })
    .where('masteredAt', 'is not', null)
    .execute();
  await own.set({ savedAt: null }).execute();
  return removed;
}

/** What the learner's answer in a round leaves of a word. A round of new words brings them in. */
export async function noteAnswer(
  database: Database,
  userId: string,
  word: WordToSave,
  { kind, outcome }: { kind: VocabularySessionKind; outcome: ReviewOutcome },
  clock: LearnerClock,
): Promise<void> {
  if (kind === 'learn') {
    await database
      .insertInto('word')
      .values({ ...newWord(userId, word.text, clock.today), ...told(word), isFromList: true })
      .onConflict((conflict) => conflict.doUpdateSet({ isFromList: true }))
      .execute();
  }
  const own = database
    .selectFrom('word')
    .selectAll()
    .where('userId', '=', userId)
    .where('text', '=', word.text);
  const known = await own.executeTakeFirst();
  if (known) {
    const lately = new Date(Date.parse(clock.now) - FRESH_MS).toISOString();
    const latest = await database
      .selectFrom('wordReview')
      .select('id')
      .where('userId', '=', userId)
      .where('text', '=', word.text)
      .where('reviewedAt', '>', lately)
      .executeTakeFirst();
    const remembered = remember(known, outcome, clock, latest !== undefined);
    await database
      .updateTable('word')
      .set({
        ...remembered,
        masteredAt: isMastered(remembered) ? (known.masteredAt ?? clock.now) : null,
        learnedAt: known.learnedAt ?? clock.now,
        isMistake: hadMistakes(outcome),
      })
      .where('id', '=', known.id)
      .execute();
  }
  await database
    .insertInto('wordReview')
    .values({ userId, text: word.text, kind, outcome, reviewedAt: clock.now })
    .execute();
}

/** Notes which words went wrong in a practice, and which no longer do. */
export async function noteMistakes(
  database: Database,
  userId: string,
  words: readonly { text: string; isMistake: boolean }[],
  { today }: LearnerClock,
): Promise<void> {
  for (const { text, isMistake } of words) {
    if (isMistake) {
      await database
        .insertInto('word')
        .values({ ...newWord(userId, text, today), isMistake })
        .onConflict((conflict) => conflict.doUpdateSet({ isMistake }))
        .execute();
    } else {
      await database
        .updateTable('word')
        .set({ isMistake })
        .where('userId', '=', userId)
        .where('text', '=', text)
        .execute();
    }
  }
}

/** Lets the learner begin anew with a saved word. False when he has none of that id. */
export async function forgetWord(
  database: Database,
  userId: string,
  id: string,
  { today }: LearnerClock,
): Promise<boolean> {
  const { numUpdatedRows } = await database
    .updateTable('word')
    .set({ memory: 0, masteredAt: null, dueOn: today, restsUntil: null })
    .where('userId', '=', userId)
    .where('id', '=', id)
    .executeTakeFirst();
  return numUpdatedRows > 0n;
}

/** When the learner answered which word, in all rounds since a moment. */
export function readAnswers(database: Database, userId: string, since = '') {
  return database
    .selectFrom('wordReview')
    .select(['text', 'kind', 'reviewedAt'])
    .where('userId', '=', userId)
    .where('reviewedAt', '>=', since)
    .execute();
}

function told(word: WordToSave): Partial<WordToSave> {
  const isExplained = Boolean(word.definition || word.contextDefinition);
  return {
    ...Object.fromEntries(TOLD.filter((key) => word[key]).map((key) => [key, word[key]])),
    ...(isExplained && { language: word.language }),
  };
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
