import type { ReaderToken } from '../text/reader-tokens';

export type WordRule = 'spoken' | 'key' | 'saved';

export interface WordLook {
  /** The mark under the word. */
  readonly rule: WordRule | null;
  /** Whether the word stands out by colour and weight. */
  readonly emphasised: boolean;
  /** Whether the tint of an open lookup stands behind the word. */
  readonly selected: boolean;
  /** Whether the word is part of the band behind the sentence being spoken. */
  readonly inBand: boolean;
}

interface WordState {
  readonly isSpoken: boolean;
  readonly isInSpokenSentence: boolean;
  readonly isSelected: boolean;
  readonly highlightSaved: boolean;
}

/** What is being spoken shows before what was tapped, and that before what was marked beforehand. */
export function wordLook(
  { isKeyVocabulary, isBookmarked }: ReaderToken,
  { isSpoken, isInSpokenSentence: inBand, isSelected, highlightSaved }: WordState,
): WordLook {
  const plain = { rule: null, emphasised: false, selected: false, inBand };
  if (isSpoken) return { ...plain, rule: 'spoken', emphasised: true };
  if (isSelected) return { ...plain, selected: true, inBand: false };
  if (isKeyVocabulary) return { ...plain, rule: 'key', emphasised: true };
  if (isBookmarked && highlightSaved) return { ...plain, rule: 'saved' };
  return plain;
}
