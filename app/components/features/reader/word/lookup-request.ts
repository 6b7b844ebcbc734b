import type { KeyVocabularyItem } from '@wendle/common/contract';
import { type LookupRequest, lookupRequestFor } from '@/components/features/dictionary/lookup-target';
import type { ReaderToken } from '../text/reader-tokens';

/** A key word is looked up as the article names it, any other word in its dictionary form. */
export function lookupRequestForToken(
  { word }: ReaderToken,
  segmentId: string | undefined,
  keyVocabulary: readonly KeyVocabularyItem[],
): LookupRequest {
  const { surface, lemma } = word;
  const keyWord = keyVocabulary.find(
    (item) =>
      (item.displayText === surface || item.displayText === lemma) &&
      (segmentId === undefined || item.segmentId === segmentId),
  );
  return lookupRequestFor(word, keyWord?.displayText);
}
