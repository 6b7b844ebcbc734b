import { useEffect, useLayoutEffect, useState } from 'react';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { toTexts } from '@/lib/preference-store';
import { parseRecord } from '@/lib/session-store';
import { secureStore } from '@/platform/secure-store';
import { whenLaunchSettled } from '@/state/launch-settled';
import { loadBookmarkPages } from './load-bookmark-pages';
import { savedArticles, savedWords } from './saved';
import { nextMoment } from './saved-marks';

export const BOOKMARK_PAGE_SIZE = 50;
export const MAX_WORD_BOOKMARK_PAGES = 4;

const STORAGE_KEY = 'wendle.mobile.learning-state.v2';
const BEFORE_ALL_ANSWERS = 0;

/** Whose marks are known: undefined until the account is. */
let owner: string | null | undefined;

/** Keeps the marks of one user at a time: the device's at once, the account's once the launch is over. */
export function useKeptMarks(): void {
  const { status, user } = useAuthState();
  const userId = status === 'loading' ? undefined : (user?.id ?? null);
  const loaded = useStoredMarks();

  // Ahead of every request that the new user's screens send.
  useLayoutEffect(() => {
    if (userId === undefined || userId === owner) return;
    // What the device remembers belongs to whoever is signed in when the app starts.
    if (owner !== undefined || userId === null) {
      savedWords.clear();
      savedArticles.clear();
    }
    owner = userId;
  }, [userId]);

  useEffect(() => {
    if (loaded && userId) return whenLaunchSettled(() => fetchMarks().catch(() => {}));
  }, [loaded, userId]);
}

/** Reads the device's record, and keeps it up to date from then on. */
function useStoredMarks(): boolean {
  const [loaded, setLoaded] = useState(false);
  useEffect(() => {
    secureStore
      .getItem(STORAGE_KEY)
      .then(parseRecord)
      .catch(() => null)
      .then((record) => {
        savedArticles.takeList(toTexts(record?.bookmarkedArticleIds), BEFORE_ALL_ANSWERS, false);
        savedWords.takeList(toTexts(record?.bookmarkedWords), BEFORE_ALL_ANSWERS, false);
        setLoaded(true);
      });
  }, []);

  useEffect(() => {
    if (!loaded) return;
    const write = () => {
      const record = {
        bookmarkedArticleIds: [...savedArticles.get()],
        bookmarkedWords: [...savedWords.get()],
      };
      secureStore.setItem(STORAGE_KEY, JSON.stringify(record)).catch(() => {});
    };
    write();
    const stops = [savedArticles.subscribe(write), savedWords.subscribe(write)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [loaded]);
  return loaded;
}

async function fetchMarks(): Promise<void> {
  const askedAt = nextMoment();
  const limit = BOOKMARK_PAGE_SIZE;
  const [articles, words] = await Promise.all([
    mobileRpc.app.bookmark.listArticles({ page: 1, limit }),
    loadBookmarkPages(
      (page) => mobileRpc.app.bookmark.listVocabulary({ page, limit }),
      MAX_WORD_BOOKMARK_PAGES,
    ),
  ]);
  const articleIds = articles.items.map(({ articleId }) => articleId);
  savedArticles.takeList(articleIds, askedAt, articleIds.length < limit);
  const texts = words.map(({ text }) => text);
  savedWords.takeList(texts, askedAt, texts.length < limit * MAX_WORD_BOOKMARK_PAGES);
}
