import { isJlptLevel, type JlptLevel } from '@wendle/common';

export interface JlptTestResult {
  assessedLevel: JlptLevel;
  estimatedVocabulary: number;
}

/** The levels between which a learner may choose after a test. */
export interface LevelSyncOffer {
  reading: JlptLevel;
  assessed: JlptLevel;
}

/** Null where the test says what the learner reads at, and where no reading level is set. */
export function levelSyncOffer(
  result: JlptTestResult | null,
  readingLevel: string | null | undefined,
): LevelSyncOffer | null {
  if (!result || !isJlptLevel(readingLevel) || result.assessedLevel === readingLevel) return null;
  return { reading: readingLevel, assessed: result.assessedLevel };
}
