import { fromStoredJapaneseTokens, groupJapaneseWords, type StoredJapaneseToken } from '@wendle/common';
import type { AccentOf } from './accent-phrases';
import { type Breath, toBreaths } from './breaths';
import { labelSounds, type PlacedSound, type Sound } from './labels';

/** A text as the voices say it. Equal utterances sound equal. */
export interface Utterance {
  sentences: Sentence[];
}

/** What is said with one melody, with silence at both ends. */
export interface Sentence {
  sounds: Sound[];
  words: SpokenWord[];
  isQuestion: boolean;
}

export interface SpokenWord {
  /** As written; a player highlights it while it sounds. */
  text: string;
  /** Its first sound in the sentence, and the one behind its last. */
  start: number;
  end: number;
}

export function toUtterance(tokens: readonly StoredJapaneseToken[], accentOf: AccentOf): Utterance {
  return { sentences: toSentences(toBreaths(tokens, accentOf)).map(toSentence) };
}

function toSentences(breaths: readonly Breath[]): Breath[][] {
  const sentences: Breath[][] = [];
  breaths.forEach((breath, index) => {
    if (breaths[index - 1]?.endsSentence ?? true) sentences.push([]);
    sentences.at(-1)?.push(breath);
  });
  return sentences;
}

function toSentence(breaths: readonly Breath[]): Sentence {
  const sounds = labelSounds(breaths);
  const words = breaths.flatMap(({ tokens }) => groupJapaneseWords(fromStoredJapaneseTokens(tokens)));
  return {
    sounds: sounds.map(({ sound }) => sound),
    words: words.flatMap(({ surface, start, end }) => {
      const belongs = ({ place }: PlacedSound) => place !== null && place >= start && place < end;
      const first = sounds.findIndex(belongs);
      return first < 0 ? [] : [{ text: surface, start: first, end: sounds.findLastIndex(belongs) + 1 }];
    }),
    isQuestion: breaths.at(-1)?.isQuestion ?? false,
  };
}
