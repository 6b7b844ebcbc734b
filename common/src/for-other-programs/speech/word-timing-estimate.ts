/*
 * Estimates when the words of a sentence are heard, from its text, its length in time and, if
 * given, its tokens and measured pauses. The text is first cut into units with a weight in beats,
 * whose running sums are the boundaries between words. A window of speech is then laid inside the
 * sound, and pauses are tied to boundaries as knots. Times between two knots are interpolated by
 * weight. The knots must rise in weight, which is why pauses are matched in order.
 */
import { isClauseMark, isOpener, type SentenceRange } from '../../speech/japanese-sentences';
import { fromStoredJapaneseTokens } from '../../tokens/japanese-tokens';
import { groupJapaneseWords } from '../../tokens/japanese-words';
import type { StoredJapaneseToken } from '../../tokens/stored-token-schema';
import { countMorae } from './count-morae';

/** The pauses of spoken text stand in order. */
export interface SpeechActivity {
  readonly speechStartMs: number;
  readonly speechEndMs: number;
  readonly pauses: readonly { readonly startMs: number; readonly endMs: number }[];
}

interface SpokenSentence {
  /** The paragraph. */
  readonly text: string;
  readonly range: SentenceRange;
  readonly durationMs: number;
  /** Of the paragraph. */
  readonly tokens?: readonly StoredJapaneseToken[];
  readonly activity?: SpeechActivity;
}

interface WordTiming {
  readonly text: string;
  readonly startTimeMs: number;
  readonly endTimeMs: number;
}

export const ASSUMED_LEADING_SILENCE_MS = 470;
export const ASSUMED_TRAILING_SILENCE_MS = 450;
/**
 * Caps the assumed silences on short sound: at 1000 ms each end gets 150 ms, so 700 ms remain for
 * speech.
 */
const LARGEST_SILENCE_SHARE = 0.15;
const KANJI_WEIGHT = 2;

/** Spreads a sentence's sound over its words by their beats, with measured pauses between them where they fit. */
export function estimateSentenceWordTimings(sentence: SpokenSentence): WordTiming[] {
  const { text, range, durationMs, tokens, activity } = sentence;
  const units = tokens ? unitsOfTokens(text, range, tokens) : unitsOfCharacters(text, range);
  const [first, last] = [units.at(0), units.at(-1)];
  if (!first || !last || durationMs <= 0) return [];
  // Marks before the first word and openers after the last may belong to no unit yet. Stretching
  // both ends makes the texts cover the whole range.
  first.start = range.start;
  last.end = range.end;

  const boundaries = cumulativeWeights(units);
  const total = boundaries.at(-1)?.weight ?? 0;
  const window = speechWindow(durationMs, activity);
  // The outer knots have weight 0 and the total. Pauses lie strictly between them, so timeOf finds
  // a knot on both sides of a weight that has none of its own.
  const knots = [
    { weight: 0, startMs: window.startMs, endMs: window.startMs },
    ...pauseAnchors(boundaries, total, window, activity?.pauses ?? []),
    { weight: total, startMs: window.endMs, endMs: window.endMs },
  ];
  return units.map(({ start, end, weight }, index) => {
    const to = boundaries[index]?.weight ?? total;
    // Weights are whole numbers, so this difference equals the previous boundary exactly and
    // timeOf can find a pause there by equality.
    const startTimeMs = Math.round(timeOf(to - weight, knots, 'start'));
    const endTimeMs = Math.max(startTimeMs, Math.round(timeOf(to, knots, 'end')));
    return { text: text.slice(start, end), startTimeMs, endTimeMs };
  });
}

interface Unit {
  start: number;
  end: number;
  readonly weight: number;
  endsClause: boolean;
}

/** A point in the sentence's weight at which the sound rests from one time to another. */
interface Knot {
  readonly weight: number;
  readonly startMs: number;
  readonly endMs: number;
}

interface Boundary {
  readonly weight: number;
  readonly endsClause: boolean;
}

function unitsOfTokens(text: string, range: SentenceRange, stored: readonly StoredJapaneseToken[]): Unit[] {
  // A token that crosses an edge of the range is dropped whole.
  const inside = stored.filter(
    ({ start, surface }) => start >= range.start && start + surface.length <= range.end,
  );
  const units: Unit[] = [];
  // Start of opening marks that wait for the next word: in 「東京」 the word takes its start from 「.
  let prefixStart: number | null = null;
  for (const { start, end, reading } of groupJapaneseWords(fromStoredJapaneseTokens(inside))) {
    const characters = Array.from(text.slice(start, end));
    const previous = units.at(-1);
    if (characters.some(isWordCharacter)) {
      // A word without a reading is counted by its written form. The minimum of 1 keeps the
      // weights rising from word to word.
      const weight = Math.max(1, countMorae(reading || text.slice(start, end)));
      units.push({ start: prefixStart ?? start, end, weight, endsClause: false });
      prefixStart = null;
    } else if (previous && !characters.every(isOpener)) {
      previous.end = end;
      previous.endsClause ||= characters.some(isClauseMark);
    } else prefixStart ??= start;
  }
  return units;
}

/**
 * Makes a unit of each letter or digit. Any mark joins the unit before it, opening brackets too,
 * unlike in unitsOfTokens.
 */
function unitsOfCharacters(text: string, range: SentenceRange): Unit[] {
  const units: Unit[] = [];
  let start = range.start;
  for (const character of text.slice(range.start, range.end)) {
    // The loop goes by code point, but offsets count UTF-16 units, so a rare kanji may move the
    // end by two.
    const end = start + character.length;
    const previous = units.at(-1);
    if (isWordCharacter(character)) {
      const weight = /\p{Script=Han}/u.test(character) ? KANJI_WEIGHT : 1;
      units.push({ start, end, weight, endsClause: false });
    } else if (previous) {
      previous.end = end;
      previous.endsClause ||= isClauseMark(character);
    }
    start = end;
  }
  return units;
}

function cumulativeWeights(units: readonly Unit[]): Boundary[] {
  let weight = 0;
  return units.map((unit) => {
    weight += unit.weight;
    return { weight, endsClause: unit.endsClause };
  });
}

function speechWindow(durationMs: number, activity?: SpeechActivity): { startMs: number; endMs: number } {
  // A measurement without a positive length is ignored in favour of the assumed silences.
  if (activity && activity.speechEndMs > activity.speechStartMs) {
    return {
      startMs: Math.max(0, activity.speechStartMs),
      endMs: Math.min(durationMs, activity.speechEndMs),
    };
  }
  const largest = durationMs * LARGEST_SILENCE_SHARE;
  const startMs = Math.min(ASSUMED_LEADING_SILENCE_MS, largest);
  const trailMs = Math.min(ASSUMED_TRAILING_SILENCE_MS, largest);
  return { startMs, endMs: Math.max(startMs + 1, durationMs - trailMs) };
}

/** Puts each pause at the end of the unit that is nearest by weight, in order; one that fits none is ignored. */
function pauseAnchors(
  boundaries: readonly Boundary[],
  total: number,
  window: { startMs: number; endMs: number },
  pauses: SpeechActivity['pauses'],
): Knot[] {
  const anchors: Knot[] = [];
  // A pause may move by three beats, or by a fifth of the sentence when that is more: six beats
  // out of 30.
  const tolerance = Math.max(3, total * 0.2);
  const spanMs = Math.max(1, window.endMs - window.startMs);
  let next = 0;
  for (const { startMs, endMs } of pauses) {
    if (startMs <= window.startMs || endMs >= window.endMs) continue;
    // Turns the middle of the pause into beats: 1300 to 1600 ms in a window of 200 to 2800 with 15
    // beats gives 1250 / 2600 * 15, about 7.2.
    const weight = (((startMs + endMs) / 2 - window.startMs) / spanMs) * total;
    let nearest = { index: -1, distance: Number.POSITIVE_INFINITY };
    for (const [index, boundary] of boundaries.slice(0, -1).entries()) {
      // The end of a clause counts as half as far, so one that is 1.5 beats away beats a plain
      // boundary at 1 beat. The last boundary is left out, since the window ends there.
      const distance = Math.abs(boundary.weight - weight) * (boundary.endsClause ? 0.5 : 1);
      if (index >= next && distance <= tolerance && distance < nearest.distance)
        nearest = { index, distance };
    }
    const boundary = boundaries[nearest.index];
    if (!boundary) continue;
    anchors.push({ weight: boundary.weight, startMs, endMs });
    // The next pause must go to a later boundary, which keeps the anchors in order and gives a
    // boundary one pause at most.
    next = nearest.index + 1;
  }
  return anchors;
}

/** At a pause, a word ends where the pause begins, and the next one starts where it ends. */
function timeOf(weight: number, knots: readonly Knot[], side: 'start' | 'end'): number {
  const exact = knots.find((knot) => knot.weight === weight);
  if (exact) return side === 'start' ? exact.endMs : exact.startMs;
  const after = knots.findIndex((knot) => knot.weight > weight);
  const [from, to] = [knots[after - 1], knots[after]];
  if (!from || !to) return 0;
  // Runs from the end of the pause before to the start of the pause after, so the silence itself
  // is not shared out among words.
  return from.endMs + ((weight - from.weight) / (to.weight - from.weight)) * (to.startMs - from.endMs);
}

const isWordCharacter = (character: string): boolean => /[\p{L}\p{N}]/u.test(character);
