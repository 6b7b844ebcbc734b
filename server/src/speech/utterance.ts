import {
  fromStoredJapaneseTokens,
  groupJapaneseWords,
  isReadable,
  type StoredJapaneseToken,
} from '@wendle/common';
import { type AccentOf, type AccentPhrase, toAccentPhrases } from './accent-phrases';
import { toSpokenToken } from './spoken-token';

/** A text as the speech engine says it. Equal utterances sound equal. */
export interface Utterance {
  breaths: Breath[];
}

/** What is said in one breath, and the silence after it. */
export interface Breath {
  words: SpokenWord[];
  pauseMs: number;
}

export interface SpokenWord {
  /** As written; a player highlights it while it sounds. */
  text: string;
  beats: Beat[];
}

/** One beat's sounds, and how many semitones above the voice's middle they are said. */
export type Beat = [phonemes: string, pitch: number];

export function toUtterance(tokens: readonly StoredJapaneseToken[], accentOf: AccentOf): Utterance {
  const breaths: Breath[] = [];
  let said: StoredJapaneseToken[] = [];
  for (const token of tokens) {
    const pauseMs = pauseAt(token);
    if (pauseMs === 0) {
      said.push(token);
      continue;
    }
    const words = sayBreath(said, accentOf, /[?？]/.test(token.surface));
    const before = breaths.at(-1);
    if (words.length > 0) breaths.push({ words, pauseMs });
    else if (before) before.pauseMs = Math.max(before.pauseMs, pauseMs);
    said = [];
  }
  const words = sayBreath(said, accentOf, false);
  if (words.length > 0) breaths.push({ words, pauseMs: 0 });
  return { breaths };
}

function pauseAt({ surface }: StoredJapaneseToken): number {
  // 1,200 and 9:30 are said in one go.
  if (isReadable(surface)) return 0;
  if (/[。！？!?\n]/.test(surface)) return 520;
  if (/[、，,：:；;—―…]/.test(surface)) return 260;
  return /[「」『』（）()・\s]/.test(surface) ? 60 : 0;
}

function sayBreath(
  tokens: readonly StoredJapaneseToken[],
  accentOf: AccentOf,
  isQuestion: boolean,
): SpokenWord[] {
  const spoken = tokens.map((token, index) => toSpokenToken(token, tokens[index + 1]));
  const phrases = toAccentPhrases(spoken, ({ token, lemmaReading }) => {
    return accentOf(token.lemma ?? token.surface, lemmaReading) ?? 0;
  });
  const beats = phrases.flatMap((phrase, index) => toBeats(phrase, phrases.slice(0, index)));
  const last = beats.at(-1);
  if (last) last.beat[1] = isQuestion ? QUESTION : last.beat[1] - CLOSING_FALL;

  return groupJapaneseWords(fromStoredJapaneseTokens(tokens))
    .map(({ surface, start, end }) => ({
      text: surface,
      beats: beats.filter((placed) => placed.start >= start && placed.start < end).map(({ beat }) => beat),
    }))
    .filter(({ beats }) => beats.length > 0);
}

const HIGH = 2.5;
const LOW = -2.5;
const QUESTION = 5;
const CLOSING_FALL = 1;

/**
 * The voice starts low, rises after the first beat, falls after the accent, and sinks with every fall behind it.
 * `start` is where the beat's token stands in the text.
 */
function toBeats(
  { tokens, accent }: AccentPhrase,
  before: readonly AccentPhrase[],
): { start: number; beat: Beat }[] {
  const falls = before.filter((phrase) => phrase.accent > 0).length;
  const high = Math.max(HIGH - falls, 0);
  const low = Math.max(LOW - falls / 2, LOW - 1.5);
  const continuesHigh = before.at(-1)?.accent === 0;
  const morae = tokens.flatMap(({ token, morae }) => morae.map((mora) => ({ mora, start: token.start })));
  return morae.map(({ mora, start }, index) => {
    const isAfterFall = accent > 0 && index >= accent;
    const isBeforeRise = index === 0 && accent !== 1;
    const rising = continuesHigh ? high - 1 : low + 1;
    const pitch = isAfterFall ? low : isBeforeRise ? rising : high;
    return { start, beat: [mora.consonant + mora.vowel, pitch] };
  });
}
