import { focusManager, QueryCache, QueryClient } from '@tanstack/react-query';
import { isForeground, onForegroundChange } from '@/platform/app-state';
import { monotonicNow } from '@/platform/clock';
import { isGone } from './rpc-error-info';

interface Freshness {
  /** Left out, the client's own default. */
  staleTime?: number;
  gcTime?: number;
  /** Stale queries on screen are fetched again when the app comes to the front. */
  onForeground?: true;
  /** The key's second element is the signed-in user's id. */
  userScoped?: true;
  /** Answers hold what one user has saved or done, or follow the user's level, under a key that names nobody. */
  marked?: true;
}

const SECOND_MS = 1_000;
const MINUTE_MS = 60 * SECOND_MS;
const HOUR_MS = 60 * MINUTE_MS;

export const DEFAULT_GC_TIME = 30 * MINUTE_MS;
export const INACTIVE_NETWORK_RETRY_DELAY_MS = 1_500;
export const FOREGROUND_RECOVERY_THROTTLE_MS = 1_000;

const personal: Freshness = { staleTime: MINUTE_MS, onForeground: true, userScoped: true };
const dictionary: Freshness = { staleTime: HOUR_MS, gcTime: HOUR_MS };

/** How long the answers of each key family hold. */
export const QUERY_FRESHNESS: Readonly<Record<string, Freshness>> = {
  profile: { ...personal, staleTime: 5 * MINUTE_MS },
  'mobile-config': { staleTime: MINUTE_MS, gcTime: Number.POSITIVE_INFINITY, onForeground: true },
  'learning-sidebar': personal,
  'word-book': personal,
  'review-settings': personal,
  'learning-weekly': personal,
  achievements: personal,
  'favorite-articles': personal,
  'article-library': { staleTime: 5 * MINUTE_MS, userScoped: true },
  'article-detail': { staleTime: 10 * MINUTE_MS, marked: true },
  'article-related': { staleTime: 10 * MINUTE_MS, marked: true },
  'article-segment-comparison': { userScoped: true },
  'vocabulary-daily': { staleTime: 30 * MINUTE_MS, marked: true },
  'vocabulary-topics': { staleTime: HOUR_MS, onForeground: true },
  'search-overview': { staleTime: 5 * MINUTE_MS },
  'search-section': { staleTime: 5 * MINUTE_MS },
  'vocabulary-detail': { ...dictionary, marked: true },
  'vocabulary-detail-extras': dictionary,
  'vocabulary-examples': dictionary,
  'vocabulary-relations': dictionary,
  'stroke-data': { staleTime: Number.POSITIVE_INFINITY, gcTime: HOUR_MS },
  'vocabulary-lemma': dictionary,
  'kana-detail': dictionary,
  'audio-voices': dictionary,
  'audio-generator': { userScoped: true },
  'sentence-builder': { userScoped: true },
  'translation-comparison': { userScoped: true },
  'vocabulary-overview': personal,
  'vocabulary-recent-lookups': { userScoped: true },
  'learning-history': { userScoped: true },
  'typing-deck': { staleTime: 5 * MINUTE_MS, marked: true },
  'typing-recent': { marked: true },
};

const clients = new Set<QueryClient>();
const lastRecovery = new WeakMap<QueryClient, number>();
let readAppState: () => string = () => 'active';

export function createMobileQueryClient(): QueryClient {
  const client = new QueryClient({
    queryCache: new QueryCache({
      // A request that fails takes nothing away, unless the server says that what it once sent is gone. Of a list
      // without a further page, the pages before it stay.
      onError: (error, query) => {
        const isFurtherPage = query.state.fetchMeta?.fetchMore;
        if (isGone(error) && !isFurtherPage) query.setState({ data: undefined, dataUpdatedAt: 0 });
      },
    }),
    defaultOptions: {
      queries: {
        // A browser that believes itself offline would pause queries instead of failing them.
        networkMode: 'always',
        staleTime: 30 * SECOND_MS,
        gcTime: DEFAULT_GC_TIME,
        refetchOnWindowFocus: false,
        retry: shouldRetryQuery,
        retryDelay: getQueryRetryDelay,
      },
      mutations: { networkMode: 'always', retry: false },
    },
  });
  for (const [family, { staleTime, gcTime, onForeground }] of Object.entries(QUERY_FRESHNESS)) {
    client.setQueryDefaults([family], {
      ...(staleTime === undefined ? {} : { staleTime }),
      gcTime: gcTime ?? DEFAULT_GC_TIME,
      refetchOnWindowFocus: onForeground ?? false,
    });
  }
  return client;
}

/** No answer: worth more tries while nobody watches. A broken server: one more. Anything else is final. */
export function shouldRetryQuery(retries: number, error: unknown): boolean {
  if (isNetworkError(error)) return retries < (readAppState() === 'active' ? 2 : 6);
  return isRetryableNetworkOrServerError(error) && retries < 1;
}

export function getQueryRetryDelay(retries: number, error: unknown): number {
  if (isNetworkError(error) && readAppState() !== 'active') return INACTIVE_NETWORK_RETRY_DELAY_MS;
  return Math.min(SECOND_MS * 2 ** retries, 30 * SECOND_MS);
}

export const isNetworkError = (error: unknown): boolean => !isAborted(error) && !readStatus(error);

export const isRetryableNetworkOrServerError = (error: unknown): boolean =>
  isNetworkError(error) || (!isAborted(error) && readStatus(error) >= 500);

/** What the server won't take another time either. Who lacks a session may have one again. */
export function isRefusedForGood(error: unknown): boolean {
  const status = readStatus(error);
  return status >= 400 && status < 500 && ![401, 408, 429].includes(status);
}

export function setQueryAppStateReader(reader: () => string): void {
  readAppState = reader;
}

export function registerQueryClient(client: QueryClient): () => void {
  clients.add(client);
  return () => {
    clients.delete(client);
  };
}

export const getRegisteredQueryClients = (): ReadonlySet<QueryClient> => clients;

/** Fetches again what failed on the screen for want of a connection or a healthy server. */
export function recoverFailedQueries(client: QueryClient, now = monotonicNow()): void {
  const failed = client.getQueryCache().findAll({
    type: 'active',
    fetchStatus: 'idle',
    predicate: ({ state }) => state.status === 'error' && isRetryableNetworkOrServerError(state.error),
  });
  const last = lastRecovery.get(client) ?? Number.NEGATIVE_INFINITY;
  if (failed.length === 0 || now - last < FOREGROUND_RECOVERY_THROTTLE_MS) return;
  lastRecovery.set(client, now);
  // With what it was told: a further page of a list that failed, not the pages before it.
  for (const query of failed) {
    const meta = query.state.fetchMeta ?? undefined;
    query.fetch(undefined, { meta }).catch(() => {});
  }
}

/** Lets the query cache follow whether the app is in front. */
export function bindQueryFocusToAppState({ queryClient }: { queryClient?: QueryClient } = {}): void {
  setQueryAppStateReader(() => (isForeground() ? 'active' : 'background'));
  focusManager.setEventListener((setFocused) =>
    onForegroundChange((foreground) => {
      setFocused(foreground);
      if (!foreground) return;
      const now = monotonicNow();
      for (const client of new Set([...clients, ...(queryClient ? [queryClient] : [])]))
        recoverFailedQueries(client, now);
    }),
  );
}

const isAborted = (error: unknown): boolean => error instanceof Error && error.name === 'AbortError';

/** 0 when the failure came without an answer. */
function readStatus(error: unknown): number {
  const status = typeof error === 'object' && error !== null && 'status' in error ? error.status : 0;
  return typeof status === 'number' ? status : 0;
}
