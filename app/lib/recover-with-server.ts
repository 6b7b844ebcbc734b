import type { QueryClient } from '@tanstack/react-query';
import { isForeground } from '@/platform/app-state';
import { isNetworkError, recoverFailedQueries } from './query-client';

const FIRST_ASK_MS = 5_000;
const LONGEST_PAUSE_MS = 30_000;

/** Needed by every screen and shown by none as loading. */
const PROBE = { queryKey: ['mobile-config'] };

/**
 * While a screen shows that the server wasn't reached, asks now and then whether it is back, and loads again
 * what failed with the first answer of any kind. Returns the end.
 */
export function recoverWithServer(client: QueryClient): () => void {
  const cache = client.getQueryCache();
  let pause = FIRST_ASK_MS;
  let nextAsk: ReturnType<typeof setTimeout> | undefined;

  const isWaiting = () =>
    cache.findAll({
      type: 'active',
      predicate: ({ state }) => state.status === 'error' && isNetworkError(state.error),
    }).length > 0;
  const ask = () => {
    nextAsk = undefined;
    // The return to the app loads again what failed.
    if (!isForeground() || !isWaiting()) return;
    pause = Math.min(pause * 2, LONGEST_PAUSE_MS);
    client.refetchQueries(PROBE);
    nextAsk = setTimeout(ask, pause);
  };
  const stopListening = cache.subscribe((event) => {
    if (event.type !== 'updated') return;
    const { action } = event;
    if (action.type === 'error' && isNetworkError(action.error)) nextAsk ??= setTimeout(ask, pause);
    if (action.type !== 'success' || action.manual || nextAsk === undefined) return;
    if (isWaiting()) recoverFailedQueries(client);
    else pause = FIRST_ASK_MS;
  });
  return () => {
    stopListening();
    clearTimeout(nextAsk);
  };
}
