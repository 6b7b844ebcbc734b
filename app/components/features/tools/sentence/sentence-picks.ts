import {
  handoffSearchSchema,
  type JlptLevel,
  parseHandoffWords,
  SENTENCE_BUILDER_WORD,
  sentenceBuilderPolicy,
  type ToolHandoffSource,
} from '@wendle/common';
import type { TypingDeckItem } from '@wendle/common/typing-practice';
import { firstParameter } from '@/lib/first-parameter';
import { readingLabel } from '@/lib/reading-label';

/** A word to build a sentence with. No two of a list are written alike. */
export interface SentencePick {
  text: string;
  vocabularyId: string | null;
  /** The one that was chosen, where the word has several. */
  pronunciationId?: string | null;
  /** The sentence has to read the word like this. */
  lockedReading?: string | null;
  reading: string;
  definition: string;
  jlptLevel: JlptLevel | null;
}

export interface PickChange {
  picks: SentencePick[];
  /** The word was refused for want of room. */
  full: boolean;
}

export interface SentenceArrival {
  picks: SentencePick[];
  /** What handed the words over. */
  via?: ToolHandoffSource;
}

const { maxWords: MAX_WORDS } = sentenceBuilderPolicy();
const RANDOM_COUNT = 3;

export const isPickableWord = (text: string): boolean => SENTENCE_BUILDER_WORD.test(text.trim());

export function lockableReading(text: string | null | undefined): string | null {
  const reading = text?.trim() ?? '';
  return /^[\p{Script=Hiragana}\p{Script=Katakana}ー]{1,40}$/u.test(reading) ? reading : null;
}

export const pickReading = ({ text, lockedReading, reading }: SentencePick): string =>
  readingLabel(text, lockedReading || reading);

export function addPick(picks: readonly SentencePick[], word: SentencePick, max = MAX_WORDS): PickChange {
  const text = word.text.trim();
  if (!isPickableWord(text) || picks.some((pick) => pick.text === text)) {
    return { picks: [...picks], full: false };
  }
  if (picks.length >= max) return { picks: [...picks], full: true };
  return { picks: [...picks, { ...word, text }], full: false };
}

export function togglePick(picks: readonly SentencePick[], word: SentencePick, max = MAX_WORDS): PickChange {
  const text = word.text.trim();
  return picks.some((pick) => pick.text === text)
    ? { picks: removePick(picks, text), full: false }
    : addPick(picks, word, max);
}

export const removePick = (picks: readonly SentencePick[], text: string): SentencePick[] =>
  picks.filter((pick) => pick.text !== text);

/** Adds some of the offered words. The same seed chooses the same ones. */
export function randomPicks(
  picks: readonly SentencePick[],
  items: readonly SentencePick[],
  count = RANDOM_COUNT,
  seed = Date.now(),
  max = MAX_WORDS,
): SentencePick[] {
  const room = Math.max(0, max - picks.length);
  const taken = new Set(picks.map(({ text }) => text));
  const candidates = pickableOnce(items).filter(({ text }) => !taken.has(text));
  return [...picks, ...shuffle(candidates, seed).slice(0, Math.min(count, room))];
}

/** The words that can be picked, each of them once. */
export function pickableOnce(items: readonly SentencePick[]): SentencePick[] {
  const seen = new Set<string>();
  return items.filter(({ text }) => isPickableWord(text) && !seen.has(text) && seen.add(text));
}

export const deckItemPick = ({
  text,
  vocabularyId,
  reading,
  definition,
  jlptLevel,
}: Pick<TypingDeckItem, 'text' | 'vocabularyId' | 'reading' | 'definition' | 'jlptLevel'>): SentencePick => ({
  text,
  vocabularyId,
  reading,
  definition,
  jlptLevel,
});

/** Words arrive by their writing alone; the dictionary fills in what they lack. */
export const completeArrivalPicks = (
  picks: readonly SentencePick[],
  items: readonly Parameters<typeof deckItemPick>[0][],
): SentencePick[] =>
  picks.map((pick) => {
    const item = items.find(({ text }) => text === pick.text);
    if (!item) return pick;
    return {
      ...pick,
      vocabularyId: pick.vocabularyId ?? item.vocabularyId,
      jlptLevel: pick.jlptLevel ?? item.jlptLevel,
      reading: pick.reading || item.reading,
      definition: pick.definition || item.definition,
    };
  });

/** What the route's parameters bring along. A reading belongs to a word that comes alone. */
export function sentenceArrival(parameters: Readonly<Record<string, unknown>>): SentenceArrival {
  const { w, p, r, from } = handoffSearchSchema.parse({
    w: firstParameter(parameters.w),
    p: firstParameter(parameters.p),
    r: firstParameter(parameters.r),
    from: firstParameter(parameters.from),
  });
  const words = parseHandoffWords(w, MAX_WORDS);
  const isAlone = words.length === 1;
  const lockedReading = isAlone ? lockableReading(r) : null;
  const picks = words.map((text) => ({
    text,
    vocabularyId: null,
    pronunciationId: isAlone ? (p ?? null) : null,
    lockedReading,
    reading: lockedReading ?? '',
    definition: '',
    jlptLevel: null,
  }));
  return { picks, ...(from && picks.length > 0 && { via: from }) };
}

const SHUFFLE_RANGE = 233_280;

function shuffle<Item>(items: readonly Item[], seed: number): Item[] {
  const shuffled = [...items];
  let state = Math.abs(Math.floor(seed)) % SHUFFLE_RANGE;
  for (let last = shuffled.length - 1; last > 0; last--) {
    state = (state * 9301 + 49_297) % SHUFFLE_RANGE;
    const chosen = Math.floor((state / SHUFFLE_RANGE) * (last + 1));
    const [item] = shuffled.splice(chosen, 1, ...shuffled.slice(last, last + 1));
    if (item !== undefined) shuffled[last] = item;
  }
  return shuffled;
}
