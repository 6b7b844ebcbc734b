/** What the narration is speaking in one paragraph, by the places of its tokens. */
export interface SpokenWords {
  readonly subscribe: (listener: () => void) => () => void;
  /** Whether the token belongs to the word being spoken. */
  readonly has: (index: number) => boolean;
  /** Whether it belongs to that word's sentence. */
  readonly inSentence: (index: number) => boolean;
}

/** Shared by all that have nothing to say. */
export const NO_SPOKEN_INDEXES: ReadonlySet<number> = new Set();

/** A highlight that never moves. */
export function staticSpokenWords(
  words: readonly number[] = [],
  sentence: readonly number[] = [],
): SpokenWords {
  const [wordIndexes, sentenceIndexes] = [indexSet(words), indexSet(sentence)];
  return {
    subscribe: () => () => {},
    has: (index) => wordIndexes.has(index),
    inSentence: (index) => sentenceIndexes.has(index),
  };
}

export function indexSet(indexes: readonly number[]): ReadonlySet<number> {
  return indexes.length > 0 ? new Set(indexes) : NO_SPOKEN_INDEXES;
}
