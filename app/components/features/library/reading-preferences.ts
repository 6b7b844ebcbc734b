import type { UserProfile } from '@wendle/common/contract';
import { type ArticleFilters, defaultArticleFilters } from '@/lib/articles/article-filters';

/** The two filters that belong to the reader and not to the list. */
export type ReadingPreferences = Pick<ArticleFilters, 'recommendLevel' | 'unreadOnly'>;

/** The same as the profile keeps them. */
export type StoredPreferences = Pick<UserProfile, 'articleRecommendLevel' | 'articleUnreadOnly'>;

export const toReadingPreferences = (stored: Partial<StoredPreferences>): ReadingPreferences => ({
  recommendLevel: stored.articleRecommendLevel ?? false,
  unreadOnly: stored.articleUnreadOnly ?? false,
});

/**
 * What the reader has decided by a change of the filters, for the profile to keep; null for a change of band
 * or level alone. While the profile is unknown, a preference that wasn't touched may well be on in it.
 */
export function decidedPreferences(
  current: ReadingPreferences,
  next: ArticleFilters,
  profile: StoredPreferences | null,
): Partial<StoredPreferences> | null {
  const both = { articleRecommendLevel: next.recommendLevel, articleUnreadOnly: next.unreadOnly };
  const { articleRecommendLevel, articleUnreadOnly } = both;
  const switched = {
    ...(next.recommendLevel === current.recommendLevel ? {} : { articleRecommendLevel }),
    ...(next.unreadOnly === current.unreadOnly ? {} : { articleUnreadOnly }),
  };
  const isReset = next === defaultArticleFilters;
  if (isReset && (!profile || profile.articleRecommendLevel || profile.articleUnreadOnly)) return both;
  if (Object.keys(switched).length === 0) return null;
  return profile ? both : switched;
}
