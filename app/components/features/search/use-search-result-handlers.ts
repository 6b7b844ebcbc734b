/*
 * Builds the press handlers for the kinds of search result. Each handler stores the query with
 * remember and then leads on, to a screen of the app or, for topics, to a link resolved against
 * the API address. The handlers are memoized together, so they stay the same objects until the
 * query, remember or push changes.
 */
import { useRouter } from 'expo-router';
import { useMemo } from 'react';
import { resolveApiUrl } from '@/lib/mobile-rpc';
import { openLink } from '@/platform/links';
import { wordSearchParams } from '../dictionary/word-params';
import type { SearchResultHandlers } from './search-result-item';

/** Where results lead. The query that found one is remembered. */
export function useSearchResultHandlers(
  query: string,
  remember: (query: string) => void,
): SearchResultHandlers {
  const { push } = useRouter();
  return useMemo(
    () => ({
      onOpenVocabulary({ written, variantReading }) {
        remember(query);
        push({ pathname: '/vocabulary/[text]', params: wordSearchParams(written, variantReading) });
      },
      onOpenKana({ kana }) {
        remember(query);
        push({ pathname: '/kana/[kana]', params: { kana } });
      },
      onOpenArticle({ versions: [version] }) {
        // Without a slug on the first version there is no route to open, so the press does nothing
        // and the query isn't remembered.
        if (!version?.slug) return;
        remember(query);
        push({ pathname: '/article/[id]', params: { id: version.slug } });
      },
      onOpenTopic({ canonicalPath }) {
        remember(query);
        openLink(resolveApiUrl(canonicalPath)).catch(() => {});
      },
    }),
    [query, remember, push],
  );
}
