import type { QueryClient, QueryKey } from '@tanstack/react-query';

/** Cached answers that show figures of saved words. */
export const SAVED_WORD_QUERY_FAMILIES = [
  'word-book',
  'vocabulary-overview',
  'review-settings',
  'today-plan',
  'learning-sidebar',
] as const;

/** After a word was saved or removed. */
export function invalidateSavedWordQueries(client: QueryClient): void {
  invalidate(client, SAVED_WORD_QUERY_FAMILIES);
  dropTypingDecks(client, 'bookmarks');
}

/** After an article was saved or removed. */
export const invalidateSavedArticleQueries = (client: QueryClient): void =>
  invalidate(client, ['learning-sidebar', 'favorite-articles']);

/** After anything that counts towards the day: its plan, its queue and the learner's summaries. */
export function invalidateTodayPlan(client: QueryClient): void {
  invalidate(client, ['today-plan', 'today-queue']);
  invalidateLearningSummaries(client);
}

export function invalidateLearningSummaries(client: QueryClient): void {
  invalidate(client, ['learning-weekly']);
  invalidateAchievements(client);
}

export const invalidateAchievements = (client: QueryClient): void => invalidate(client, ['achievements']);

/** After an article was read, heard or quizzed. */
export function invalidateArticleProgress(client: QueryClient): void {
  invalidate(client, ['learning-sidebar', 'learning-history', 'reader-next']);
  invalidateTodayPlan(client);
}

/** After words were reviewed, or their progress was reset. */
export function invalidateReviewCaches(client: QueryClient): void {
  invalidate(client, [
    'review-settings',
    'today-plan',
    'word-book',
    'learning-sidebar',
    'vocabulary-overview',
  ]);
  invalidateLearningSummaries(client);
  dropTypingDecks(client, 'mistakes');
}

/** After a run of typing practice was saved. */
export function invalidateTypingRuns(client: QueryClient): void {
  invalidate(client, ['typing-recent']);
  dropTypingDecks(client, 'mistakes');
}

/** After the reading level has changed. */
export function invalidateReadingLevel(client: QueryClient): void {
  invalidateTodayPlan(client);
  invalidateArticleLists(client);
  invalidate(client, ['vocabulary-daily']);
}

/** After an article was read to its end, or a change of what the library recommends. */
export const invalidateArticleLists = (client: QueryClient): void => invalidate(client, ['article-library']);

/** After something was written into the cache: a read that began before would bring back what was. */
export function outdateRunningRead(client: QueryClient, queryKey: QueryKey): void {
  if (client.isFetching({ queryKey })) outdate(client, queryKey);
}

function invalidate(client: QueryClient, families: readonly string[]): void {
  for (const family of families) outdate(client, [family]);
}

function outdate(client: QueryClient, queryKey: QueryKey): void {
  // An answer on its way may be older than the change, and must not count as fresh.
  for (const query of client.getQueryCache().findAll({ queryKey, fetchStatus: 'fetching' })) {
    const askAgain = () => client.invalidateQueries({ queryKey: query.queryKey, exact: true });
    if (query.isActive()) query.cancel({ silent: true });
    else query.fetch().then(askAgain, () => {});
  }
  client.invalidateQueries({ queryKey });
}

/** Those on the screen are left alone while somebody types them, and go when they are left. */
function dropTypingDecks(client: QueryClient, type: 'bookmarks' | 'mistakes'): void {
  const queryKey = ['typing-deck', { type }];
  client.removeQueries({ queryKey, type: 'inactive' });
  client.invalidateQueries({ queryKey, refetchType: 'none' });
}
