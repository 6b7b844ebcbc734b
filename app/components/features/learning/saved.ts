import { useSyncExternalStore } from 'react';
import { createSavedMarks, nextMoment, type SavedMark } from './saved-marks';

export interface ToldMarks {
  words?: Iterable<SavedMark>;
  articles?: Iterable<SavedMark>;
}

/** Words by their text. */
export const savedWords = createSavedMarks();
/** Articles by their id. */
export const savedArticles = createSavedMarks();

export const useSavedWords = (): ReadonlySet<string> =>
  useSyncExternalStore(savedWords.subscribe, savedWords.get, savedWords.get);

export const useSavedArticles = (): ReadonlySet<string> =>
  useSyncExternalStore(savedArticles.subscribe, savedArticles.get, savedArticles.get);

export function useIsWordSaved(text: string | undefined): boolean {
  const read = () => text !== undefined && savedWords.get().has(text);
  return useSyncExternalStore(savedWords.subscribe, read, read);
}

export function useIsArticleSaved(articleId: string | undefined): boolean {
  const read = () => articleId !== undefined && savedArticles.get().has(articleId);
  return useSyncExternalStore(savedArticles.subscribe, read, read);
}

/**
 * Passes on the answer to a request that is sent just now, and keeps what it tells of saved words and articles.
 * Whoever shows whether something is saved asks the hooks above, not the answer.
 */
export async function noteMarks<Answer>(
  request: Promise<Answer>,
  marksOf: (answer: Answer) => ToldMarks,
): Promise<Answer> {
  const askedAt = nextMoment();
  const answer = await request;
  const { words = [], articles = [] } = marksOf(answer);
  savedWords.take(words, askedAt);
  savedArticles.take(articles, askedAt);
  return answer;
}
