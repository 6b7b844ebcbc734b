import type { QueryClient } from '@tanstack/react-query';
import { isForeground } from '@/platform/app-state';
import { growingPauses } from './growing-pauses';
import { isNetworkError, isRetryableNetworkOrServerError, recoverFailedQueries } from './query-client';

/** Needed by every screen and shown by none as loading. */
const PROBE = 'mobile-config';

/**
 * While a screen shows that the server wasn't reached or is broken, asks now and then whether it is back, and
 * loads again what failed. Returns the end.
 */
export function recoverWithServer(client: QueryClient): () => void {
  const cache = client.getQueryCache();
  const hasFailed = (isSuch: (error: unknown) => boolean) =>
    cache.findAll({
      type: 'active',
      predicate: ({ state }) => state.status === 'error' && isSuch(state.error),
    }).length > 0;

  const pauses = growingPauses(() => {
    // The return to the app loads again what failed.
    if (!isForeground() || !hasFailed(isRetryableNetworkOrServerError)) return pauses.end();
    // Before the first screen there is only what that waits for.
    if (cache.findAll({ queryKey: [PROBE], type: 'active' }).length === 0) recoverFailedQueries(client);
    else client.refetchQueries({ queryKey: [PROBE] });
    pauses.wait();
  });
  const stopListening = cache.subscribe((event) => {
    if (event.type !== 'updated') return;
    const { action, query } = event;
    if (action.type === 'error' && isRetryableNetworkOrServerError(action.error)) pauses.wait();
    if (action.type !== 'success' || action.manual || !pauses.isWaiting()) return;
    // Any answer shows that the server is there. That it is whole again shows only in time.
    if (query.queryKey[0] === PROBE || hasFailed(isNetworkError)) recoverFailedQueries(client);
  });
  return () => {
    stopListening();
    pauses.end();
  };
}
