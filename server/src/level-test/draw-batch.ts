import { createHash } from 'node:crypto';
import {
  type BatchCompositionMode,
  JLPT_TEST_BATCH_SIZE,
  JLPT_TEST_PROBE_LEVELS,
  type JlptLevel,
  planMixedBatchComposition,
} from '@wendle/common';
import type { Dictionary } from '../dictionary/dictionary';
import type { Entry } from '../dictionary/entry';

/** Words from the levels around the anchor, mixed, none of them shown before. One seed always draws the same. */
export function drawBatch(dictionary: Dictionary, { anchor, mode, shown, seed }: BatchOrder): Entry[] {
  const composition = planMixedBatchComposition(anchor, JLPT_TEST_BATCH_SIZE, mode);
  const words = JLPT_TEST_PROBE_LEVELS.flatMap((level) => {
    const pool = dictionary.ofLevel(level).filter((entry) => isTestWord(entry) && !shown.has(entry.id));
    return shuffle(pool, `${seed} ${level}`).slice(0, composition[level] ?? 0);
  });
  return shuffle(words, seed);
}

interface BatchOrder {
  anchor: JlptLevel;
  mode: BatchCompositionMode;
  shown: ReadonlySet<string>;
  seed: string;
}

/** A guessed level would count as knowledge of the wrong one, and a character alone is often no word. */
const isTestWord = ({ isTaught, type }: Entry): boolean => isTaught && type !== 'kanji';

function shuffle(entries: readonly Entry[], seed: string): Entry[] {
  return entries
    .map((entry) => ({ entry, place: createHash('sha256').update(`${seed} ${entry.id}`).digest('hex') }))
    .sort((one, other) => (one.place < other.place ? -1 : 1))
    .map(({ entry }) => entry);
}
