import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import type { ArticleDetail, Lookup } from '@wendle/common/contract';
import { useMemo, useState } from 'react';
import { wordLookupQueryKey } from '@/components/features/dictionary/word-lookup-key';
import { type SavedWordDetails, useLearningState } from '@/components/features/learning/learning-state';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';

export interface ReaderBookmarks {
  readonly savedWords: ReadonlySet<string>;
  readonly articleSaved: boolean;
  readonly toggleWord: (text: string, details: SavedWordDetails) => Promise<void>;
  readonly toggleArticle: () => Promise<void>;
}

/** What was saved and removed since the version was opened, ahead of the lists that will say so. */
interface Changes {
  readonly versionId: string | undefined;
  readonly words: ReadonlyMap<string, boolean>;
  readonly article: boolean | null;
}

/** The saved words and the saved mark of the article on screen. The slug names its cached lookups. */
export function useReaderBookmarks(detail: ArticleDetail | null, slug: string): ReaderBookmarks {
  const client = useQueryClient();
  const learning = useLearningState();
  const versionId = detail?.version.id;
  const [changes, setChanges] = useState(() => noChanges(versionId));
  if (changes.versionId !== versionId) setChanges(noChanges(versionId));

  const { bookmarkedWords, bookmarkedArticleIds } = learning;
  const bookmarkedVocabulary = detail?.bookmarkedVocabulary;
  const savedWords = useMemo(() => {
    const words = new Set([...bookmarkedWords, ...(bookmarkedVocabulary ?? [])]);
    for (const [word, saved] of changes.words) {
      if (saved) words.add(word);
      else words.delete(word);
    }
    return words;
  }, [bookmarkedWords, bookmarkedVocabulary, changes.words]);
  const articleSaved =
    changes.article ??
    (detail !== null && (detail.isBookmarked || bookmarkedArticleIds.includes(detail.article.id)));

  /** An answer that comes after the learner has gone on to another version changes nothing there. */
  const change = (next: (current: Changes) => Partial<Changes>) =>
    setChanges((current) => (current.versionId === versionId ? { ...current, ...next(current) } : current));
  const markWord = (text: string, saved: boolean) =>
    change(({ words }) => ({ words: new Map(words).set(text, saved) }));

  return {
    savedWords,
    articleSaved,

    async toggleWord(text, details) {
      const earlier = savedWords.has(text);
      markWord(text, !earlier);
      const answer = await learning.toggleWordBookmark(text, details, earlier);
      const saved = answer ?? earlier;
      markWord(text, saved);
      client.setQueriesData<Lookup>(
        { queryKey: wordLookupQueryKey({ kind: 'article', slug }, text) },
        (lookup) => lookup && { ...lookup, isBookmarked: saved },
      );
      if (!saved) {
        changeDetails(client, (cached) =>
          cached.bookmarkedVocabulary?.includes(text)
            ? { ...cached, bookmarkedVocabulary: cached.bookmarkedVocabulary.filter((word) => word !== text) }
            : cached,
        );
      }
      if (answer === null) return;
      const { wordSaved, wordRemoved } = getMessages().reader.lookup;
      appToast.success(saved ? wordSaved(text) : wordRemoved(text));
    },

    async toggleArticle() {
      if (!detail) return;
      change(() => ({ article: !articleSaved }));
      const answer = await learning.toggleArticleBookmark(detail.article.id, articleSaved);
      const saved = answer ?? articleSaved;
      change(() => ({ article: saved }));
      changeDetails(client, (cached) =>
        cached.article.id === detail.article.id && cached.isBookmarked !== saved
          ? { ...cached, isBookmarked: saved }
          : cached,
      );
    },
  };
}

/** Articles that are opened again soon, or at another level, come from the cache. */
function changeDetails(client: QueryClient, change: (detail: ArticleDetail) => ArticleDetail): void {
  client.setQueriesData<ArticleDetail>(
    { queryKey: ['article-detail'] },
    (cached) => cached && change(cached),
  );
}

const noChanges = (versionId: string | undefined): Changes => ({
  versionId,
  words: new Map(),
  article: null,
});
