/*
 * Holds the article page on show and sets it anew when the sign-in status settles on another
 * value. A page chosen by hand lasts until then.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useLocalDate } from '@/lib/use-local-date';
import { guestNewcomerDay, useGuestReading } from '@/state/guest-reading';
import { type ArticlePage, articlePathTabReset, defaultArticlePathTab } from './main-tab-model';

type AuthStatus = 'loading' | 'authenticated' | 'anonymous';

/** The article page that suits who is reading, until the reader or a request chooses one. */
export function useArticlePathTab(status: AuthStatus): [ArticlePage, (page: ArticlePage) => void] {
  const newcomer = guestNewcomerDay(useGuestReading(), useLocalDate()) !== null;
  const [page, setPage] = useState(() => defaultArticlePathTab(status === 'authenticated', newcomer));
  // Never holds "loading", so going from anonymous through loading back to anonymous changes
  // nothing.
  const settledStatus = useRef<AuthStatus | null>(null);
  const chosen = useRef(false);

  useEffect(() => {
    const reset = articlePathTabReset(settledStatus.current, status, newcomer);
    if (reset === null) return;
    settledStatus.current = status;
    chosen.current = false;
    setPage(reset);
  }, [status, newcomer]);

  // Covers a guest who turns out to be a newcomer after the status has settled, when the effect
  // above finds no change. A chosen page is left alone.
  useEffect(() => {
    if (newcomer && settledStatus.current === 'anonymous' && !chosen.current) setPage('next');
  }, [newcomer]);

  const choosePage = useCallback((next: ArticlePage) => {
    chosen.current = true;
    setPage(next);
  }, []);
  return [page, choosePage];
}
