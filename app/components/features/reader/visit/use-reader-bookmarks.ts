/*
 * Joins the stores of saved marks with the learning actions for one article. Each toggle sends the
 * state on screen along with its request; only the word toggle reports the outcome in a toast.
 */
import type { ArticleDetail } from '@wendle/common/contract';
import { type SavedWordDetails, useLearningState } from '@/components/features/learning/learning-state';
import { useIsArticleSaved, useSavedWords } from '@/components/features/learning/saved';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';

export interface ReaderBookmarks {
  readonly savedWords: ReadonlySet<string>;
  readonly articleSaved: boolean;
  readonly toggleWord: (text: string, details: SavedWordDetails) => Promise<void>;
  readonly toggleArticle: () => Promise<void>;
}

/** The saved words and the saved mark of the article on screen. */
export function useReaderBookmarks(detail: ArticleDetail | null): ReaderBookmarks {
  const { toggleWordBookmark, toggleArticleBookmark } = useLearningState();
  const savedWords = useSavedWords();
  const articleId = detail?.article.id;
  const articleSaved = useIsArticleSaved(articleId);
  return {
    savedWords,
    articleSaved,
    async toggleWord(text, details) {
      // The last argument is the present state, not the wanted one: a word in `savedWords` passes
      // true.
      const saved = await toggleWordBookmark(text, details, savedWords.has(text));
      // Null is no outcome to tell of. True and false choose between the two texts, read only now,
      // after the wait.
      if (saved === null) return;
      const { wordSaved, wordRemoved } = getMessages().reader.lookup;
      appToast.success(saved ? wordSaved(text) : wordRemoved(text));
    },
    async toggleArticle() {
      // Before the article is loaded there is no id, and the call resolves without doing anything.
      if (articleId !== undefined) await toggleArticleBookmark(articleId, articleSaved);
    },
  };
}
