import { parseRecord } from '@/lib/session-store';

/** Saved articles and words, the latest last. */
export interface LearningLists {
  bookmarkedArticleIds: string[];
  bookmarkedWords: string[];
}

export const emptyLearningLists: LearningLists = { bookmarkedArticleIds: [], bookmarkedWords: [] };

export function parseLearningLists(text: string | null): LearningLists {
  const record = parseRecord(text) ?? {};
  const texts = (value: unknown): string[] =>
    Array.isArray(value) ? value.filter((item) => typeof item === 'string') : [];
  return {
    bookmarkedArticleIds: texts(record.bookmarkedArticleIds),
    bookmarkedWords: texts(record.bookmarkedWords),
  };
}

/** Takes the items out and, when they are to be saved, puts them at the end, each once. */
export function withMark(
  lists: LearningLists,
  name: keyof LearningLists,
  items: readonly string[],
  saved: boolean,
): LearningLists {
  const changed = new Set(items);
  const others = lists[name].filter((item) => !changed.has(item));
  return { ...lists, [name]: saved ? [...others, ...changed] : others };
}
