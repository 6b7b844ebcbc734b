import type { KeyVocabularyItem } from '@wendle/common/contract';

/** The article's own entry for a word: of the tapped segment, or any where none is named. */
export const keyWordForTarget = (
  keyVocabulary: readonly KeyVocabularyItem[],
  text: string,
  segmentId?: string,
): KeyVocabularyItem | undefined =>
  keyVocabulary.find(
    (item) =>
      item.displayText === text &&
      (segmentId === undefined || segmentId === 'title' || item.segmentId === segmentId),
  );
