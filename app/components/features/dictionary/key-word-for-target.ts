import type { KeyWord } from '@wendle/common/contract';

/** The article's own entry for a word: of the tapped segment, or any where none is named. */
export const keyWordForTarget = (
  keyVocabulary: readonly KeyWord[],
  text: string,
  segmentId?: string,
): KeyWord | undefined =>
  keyVocabulary.find(
    (item) =>
      item.displayText === text &&
      (segmentId === undefined || segmentId === 'title' || item.segmentId === segmentId),
  );
