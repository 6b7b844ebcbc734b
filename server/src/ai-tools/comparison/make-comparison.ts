import {
  type AlignedCue,
  buildComparisonDocument,
  type ComparisonDocument,
  readingSpansFromTokens,
  type StoredJapaneseToken,
} from '@wendle/common';
import type { AlignedTranslation } from './aligned-translation';

export const makeComparison = (
  { text, tokens }: { text: string; tokens: readonly StoredJapaneseToken[] },
  { language, translation, blocks }: AlignedTranslation,
  cues: AlignedCue[] = [],
): ComparisonDocument =>
  buildComparisonDocument({
    text,
    language,
    translation,
    readings: readingSpansFromTokens(tokens),
    cues,
    analysis: { blocks },
  });
