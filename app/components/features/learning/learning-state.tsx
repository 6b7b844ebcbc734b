import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { useAuthDrawer } from '@/components/features/auth/auth-drawer-context';
import { useT } from '@/i18n';
import { analytics } from '@/lib/analytics/analytics';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { sessionStore } from '@/lib/session-store';
import { secureStore } from '@/platform/secure-store';
import { whenLaunchSettled } from '@/state/launch-settled';
import { emptyLearningLists, type LearningLists, parseLearningLists, withMark } from './learning-lists';
import { loadBookmarkPages } from './load-bookmark-pages';

/** What is known of a word when it is saved. An article id tells that it was met while reading. */
export interface SavedWordDetails {
  reading?: string;
  definitionEn?: string;
  audioUrl?: string | null;
  sourceVocabularyId?: string;
  articleId?: string;
  articleVersionId?: string;
}

export interface LearningState extends LearningLists {
  /** The state that the server reports, or null when nothing has changed. */
  toggleArticleBookmark: (articleId: string, wasSaved?: boolean) => Promise<boolean | null>;
  toggleWordBookmark: (
    text: string,
    details?: SavedWordDetails,
    wasSaved?: boolean,
  ) => Promise<boolean | null>;
  /** Follows a change that another procedure has made on the server. */
  markWordsSaved: (words: readonly string[], saved: boolean) => void;
}

export const BOOKMARK_PAGE_SIZE = 50;
export const MAX_WORD_BOOKMARK_PAGES = 4;

/** Cached answers that show figures of saved words. */
export const SAVED_WORD_QUERY_FAMILIES = [
  'word-book',
  'vocabulary-overview',
  'review-settings',
  'today-plan',
  'learning-sidebar',
] as const;

const STORAGE_KEY = 'wendle.mobile.learning-state.v2';

const LearningStateContext = createContext<LearningState | null>(null);

export function useLearningState(): LearningState {
  const state = useContext(LearningStateContext);
  if (!state) throw new Error('useLearningState must be used inside LearningStateProvider');
  return state;
}

export function LearningStateProvider({ children }: { children: ReactNode }) {
  const client = useQueryClient();
  const { promptLogin } = useAuthDrawer();
  const { articleGate, wordGate } = useT().bookmarks;
  const [lists, setLists] = useStoredLists();

  const state = useMemo<LearningState>(() => {
    const mark = (name: keyof LearningLists, item: string, saved: boolean) =>
      setLists((current) => withMark(current, name, [item], saved));
    const toggle = async (
      name: keyof LearningLists,
      item: string,
      previous: boolean,
      flipOnServer: () => Promise<{ bookmarked: boolean }>,
    ): Promise<boolean | null> => {
      mark(name, item, !previous);
      try {
        const { bookmarked } = await flipOnServer();
        mark(name, item, bookmarked);
        return bookmarked;
      } catch {
        mark(name, item, previous);
        return null;
      }
    };
    return {
      ...lists,
      async toggleArticleBookmark(articleId, wasSaved = lists.bookmarkedArticleIds.includes(articleId)) {
        if (!(await sessionStore.getToken())) {
          promptLogin(articleGate.title, articleGate.detail);
          return null;
        }
        const saved = await toggle('bookmarkedArticleIds', articleId, wasSaved, () =>
          mobileRpc.app.bookmark.toggleArticle({ articleId }),
        );
        if (saved !== null) client.invalidateQueries({ queryKey: ['learning-sidebar'] });
        return saved;
      },
      async toggleWordBookmark(text, details = {}, wasSaved = lists.bookmarkedWords.includes(text)) {
        if (!(await sessionStore.getToken())) {
          promptLogin(wordGate.title, wordGate.detail);
          return null;
        }
        const { reading = '', definitionEn = '', ...rest } = details;
        const saved = await toggle('bookmarkedWords', text, wasSaved, () =>
          mobileRpc.app.bookmark.toggleVocabulary({
            ...rest,
            text,
            reading,
            definitionEn,
            contextDefinitionEn: '',
          }),
        );
        if (saved === null) return null;
        if (saved && !wasSaved)
          analytics.capture('word_saved', { source: details.articleId ? 'reader' : 'word_page' });
        invalidateSavedWordQueries(client);
        return saved;
      },
      markWordsSaved(words, saved) {
        setLists((current) => withMark(current, 'bookmarkedWords', words, saved));
        invalidateSavedWordQueries(client);
      },
    };
  }, [lists, setLists, client, promptLogin, articleGate, wordGate]);

  return <LearningStateContext value={state}>{children}</LearningStateContext>;
}

export function invalidateSavedWordQueries(client: QueryClient): void {
  for (const family of SAVED_WORD_QUERY_FAMILIES) client.invalidateQueries({ queryKey: [family] });
}

/** The device's lists at once, the account's once the launch is over. */
function useStoredLists(): [LearningLists, Dispatch<SetStateAction<LearningLists>>] {
  const [lists, setLists] = useState(emptyLearningLists);
  const [loaded, setLoaded] = useState(false);
  const { status, user } = useAuthState();
  const userId = user?.id;
  const lastUserId = useRef(userId);

  // The answer to one account's change may come when the next one is there.
  const currentUserId = useRef(userId);
  useLayoutEffect(() => {
    currentUserId.current = userId;
  }, [userId]);
  const setOwnLists = useCallback<typeof setLists>(
    (change) => {
      if (currentUserId.current === userId) setLists(change);
    },
    [userId],
  );

  useEffect(() => {
    secureStore
      .getItem(STORAGE_KEY)
      .then(
        (text) => setLists(parseLearningLists(text)),
        () => {},
      )
      .finally(() => setLoaded(true));
  }, []);

  useEffect(() => {
    if (!loaded || status === 'loading') return;
    const changedAccount = lastUserId.current !== undefined && lastUserId.current !== userId;
    lastUserId.current = userId;
    // One account's marks must never show for another.
    if (!userId || changedAccount) setLists(emptyLearningLists);
    if (!userId) return;
    let superseded = false;
    const cancel = whenLaunchSettled(() => {
      fetchLists().then(
        (next) => {
          if (!superseded) setLists(next);
        },
        () => {},
      );
    });
    return () => {
      superseded = true;
      cancel();
    };
  }, [loaded, status, userId]);

  useEffect(() => {
    if (loaded) secureStore.setItem(STORAGE_KEY, JSON.stringify(lists)).catch(() => {});
  }, [loaded, lists]);

  return [lists, setOwnLists];
}

async function fetchLists(): Promise<LearningLists> {
  const limit = BOOKMARK_PAGE_SIZE;
  const [articles, words] = await Promise.all([
    mobileRpc.app.bookmark.listArticles({ page: 1, limit }),
    loadBookmarkPages(
      (page) => mobileRpc.app.bookmark.listVocabulary({ page, limit }),
      MAX_WORD_BOOKMARK_PAGES,
    ),
  ]);
  return {
    bookmarkedArticleIds: articles.items.map(({ articleId }) => articleId),
    bookmarkedWords: [...new Set(words.map(({ text }) => text))],
  };
}
