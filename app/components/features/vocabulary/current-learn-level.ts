import { isJlptLevel, type JlptLevel } from '@wendle/common';
import type { UserProfile } from '@wendle/common/contract';

/** The level that the learner reads at, else the tested one. */
export function currentLearnLevel(
  profile: Pick<UserProfile, 'articleReadingLevel' | 'assessedJlptLevel'> | null,
): JlptLevel | null {
  const level = profile?.articleReadingLevel ?? profile?.assessedJlptLevel;
  return isJlptLevel(level) ? level : null;
}
