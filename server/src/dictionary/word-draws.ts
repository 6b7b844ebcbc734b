import { createHash } from 'node:crypto';
import type { VocabularyEntryType } from '@wendle/common';
import type { Dictionary } from './dictionary';
import type { Entry } from './entry';

/** One kanji, one word and one expression that stay for the day. */
export function wordsOfTheDay(
  { entries }: Dictionary,
  day: string,
  isAsked: (entry: Entry) => boolean,
): Entry[] {
  const types: VocabularyEntryType[] = ['kanji', 'word', 'expression'];
  return types.flatMap((type) => {
    // Few expressions stand in the level lists.
    const pool = entries.filter(
      (entry) => entry.type === type && isAsked(entry) && (entry.isTaught || type === 'expression'),
    );
    const place = createHash('sha256').update(`${day} ${type}`).digest().readUInt32BE() % pool.length;
    return pool[place] ?? [];
  });
}

/** So many words that a learner should know, drawn anew each time. */
export function drawWords(
  { entries }: Dictionary,
  count: number,
  isAsked: (entry: Entry) => boolean = () => true,
): Entry[] {
  const pool = entries.filter((entry) => entry.isTaught && isAsked(entry));
  const drawn: Entry[] = [];
  while (drawn.length < count && pool.length > 0) {
    drawn.push(...pool.splice(Math.floor(Math.random() * pool.length), 1));
  }
  return drawn;
}
