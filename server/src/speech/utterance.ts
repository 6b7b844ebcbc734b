import { fromStoredJapaneseTokens, groupJapaneseWords, type StoredJapaneseToken } from '@wendle/common';
import { type AccentOf, type AccentPhrase, toAccentPhrases } from './accent-phrases';
import type { Mora } from './morae';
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
  sounds: Sound[];
}

export interface Sound {
  phonemes: string;
  /** In percent of the way from the voice's middle to its ends. */
  pitch: number;
}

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
  if (last && isQuestion) last.pitch = QUESTION_PITCH;

  return groupJapaneseWords(fromStoredJapaneseTokens(tokens))
    .map(({ surface, start, end }) => ({
      text: surface,
      sounds: joinBeats(beats.filter((beat) => beat.start >= start && beat.start < end)),
    }))
    .filter(({ sounds }) => sounds.length > 0);
}

interface Beat {
  mora: Mora;
  pitch: number;
  /** Where its token stands in the text. */
  start: number;
}

const QUESTION_PITCH = 32;
const HIGH = 20;
const LOW = -20;

/** The voice starts low, rises after the first beat, falls after the accent, and sinks with every fall behind it. */
function toBeats({ tokens, accent }: AccentPhrase, before: readonly AccentPhrase[]): Beat[] {
  const falls = before.filter((phrase) => phrase.accent > 0).length;
  const high = Math.max(HIGH - 8 * falls, 4);
  const continuesHigh = before.length > 0 && before.at(-1)?.accent === 0;
  const morae = tokens.flatMap(({ token, morae }) => morae.map((mora) => ({ mora, start: token.start })));
  return morae.map(({ mora, start }, index) => {
    const beat = index + 1;
    const isAfterFall = accent > 0 && beat > accent;
    if (isAfterFall) return { mora, start, pitch: beat === accent + 1 ? (high + LOW) / 2 : LOW };
    const isBeforeRise = beat === 1 && accent !== 1;
    return { mora, start, pitch: isBeforeRise ? (continuesHigh ? high - 8 : LOW / 2) : high };
  });
}

/** Beats of one pitch are said in one go, which binds them. */
function joinBeats(beats: readonly Beat[]): Sound[] {
  const sounds: Sound[] = [];
  for (const { mora, pitch } of beats) {
    const phonemes = mora.consonant + mora.vowel;
    const last = sounds.at(-1);
    if (last?.pitch === pitch) last.phonemes += phonemes;
    else sounds.push({ phonemes, pitch });
  }
  return sounds;
}
