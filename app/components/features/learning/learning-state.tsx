import { useQueryClient } from '@tanstack/react-query';
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { useAuthDrawer } from '@/components/features/auth/auth-drawer-context';
import { appToast } from '@/components/shared/toast/app-toast';
import { useT } from '@/i18n';
import { analytics } from '@/lib/analytics/analytics';
import { isUnauthorized, mobileRpc } from '@/lib/mobile-rpc';
import { sessionStore } from '@/lib/session-store';
import { invalidateSavedArticleQueries, invalidateSavedWordQueries } from '@/lib/stale-answers';
import { savedArticles, savedWords, useSavedArticles, useSavedWords } from './saved';
import { nextMoment, type SavedMarks } from './saved-marks';
import { useKeptMarks } from './use-kept-marks';

/** What is known of a word when it is saved. An article id tells that it was met while reading. */
export interface SavedWordDetails {
  reading?: string;
  definitionEn?: string;
  audioUrl?: string | null;
  sourceVocabularyId?: string;
  articleId?: string;
  articleVersionId?: string;
}

export interface LearningState {
  bookmarkedArticleIds: readonly string[];
  bookmarkedWords: readonly string[];
  /**
   * Turns what the learner sees into its opposite, at once. Answers the mark in force after it, or null when
   * nothing has changed: the learner has been asked to sign in, or the server couldn't be told.
   */
  toggleArticleBookmark: (articleId: string, wasSaved?: boolean) => Promise<boolean | null>;
  toggleWordBookmark: (
    text: string,
    details?: SavedWordDetails,
    wasSaved?: boolean,
  ) => Promise<boolean | null>;
  /** Follows a change of many words that another procedure has made on the server. */
  markWordsSaved: (words: readonly string[], saved: boolean) => void;
}

const LearningStateContext = createContext<LearningState | null>(null);

/** The saved words and articles, and the ways of changing them. */
export function useLearningState(): LearningState {
  const state = useContext(LearningStateContext);
  if (!state) throw new Error('useLearningState must be used inside LearningStateProvider');
  return state;
}

export function LearningStateProvider({ children }: { children: ReactNode }) {
  useKeptMarks();
  const operations = useOperations();
  const words = useSavedWords();
  const articles = useSavedArticles();
  const state = useMemo(
    () => ({ ...operations, bookmarkedArticleIds: [...articles], bookmarkedWords: [...words] }),
    [operations, articles, words],
  );
  return <LearningStateContext value={state}>{children}</LearningStateContext>;
}

function useOperations(): Omit<LearningState, 'bookmarkedArticleIds' | 'bookmarkedWords'> {
  const client = useQueryClient();
  const { promptLogin } = useAuthDrawer();
  const { articleGate, articleFailed, wordGate } = useT().bookmarks;
  const wordFailed = useT().vocabulary.detail.saveFailed;
  return useMemo(() => {
    const change = async (
      marks: SavedMarks,
      item: string,
      wanted: boolean,
      gate: { title: string; detail: string },
      saveFailed: string,
      flip: () => Promise<{ bookmarked: boolean }>,
    ): Promise<boolean | null> => {
      const askToSignIn = () => promptLogin(gate.title, gate.detail);
      if (!(await sessionStore.getToken())) {
        askToSignIn();
        return null;
      }
      let failed = false;
      const saved = await marks.change(item, wanted, async () => {
        try {
          return (await flip()).bookmarked;
        } catch (error) {
          // The session was ended elsewhere.
          if (isUnauthorized(error)) askToSignIn();
          else failed = true;
          throw error;
        }
      });
      // Screens that only remove say so in their own words.
      if (saved === null && failed && wanted) appToast.error(saveFailed);
      return saved;
    };
    return {
      async toggleArticleBookmark(articleId, wasSaved = savedArticles.get().has(articleId)) {
        const saved = await change(savedArticles, articleId, !wasSaved, articleGate, articleFailed, () =>
          mobileRpc.app.bookmark.toggleArticle({ articleId }),
        );
        if (saved !== null) invalidateSavedArticleQueries(client);
        return saved;
      },
      async toggleWordBookmark(text, details = {}, wasSaved = savedWords.get().has(text)) {
        const { reading = '', definitionEn = '', ...rest } = details;
        const word = { ...rest, text, reading, definitionEn, contextDefinitionEn: '' };
        const saved = await change(savedWords, text, !wasSaved, wordGate, wordFailed, () =>
          mobileRpc.app.bookmark.toggleVocabulary(word),
        );
        if (saved === null) return null;
        if (saved && !wasSaved)
          analytics.capture('word_saved', { source: details.articleId ? 'reader' : 'word_page' });
        invalidateSavedWordQueries(client);
        return saved;
      },
      markWordsSaved(words, saved) {
        savedWords.take(
          words.map((word) => [word, saved]),
          nextMoment(),
        );
        invalidateSavedWordQueries(client);
      },
    };
  }, [client, promptLogin, articleGate, articleFailed, wordGate, wordFailed]);
}
