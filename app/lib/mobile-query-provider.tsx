import { type QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useAuthState } from './auth-state';
import { isUnauthorized } from './mobile-rpc';
import { createMobileQueryClient, QUERY_FRESHNESS, registerQueryClient } from './query-client';

export function MobileQueryProvider({ children }: { children: ReactNode }) {
  const [client] = useState(createMobileQueryClient);
  const { status, user, revalidate } = useAuthState();
  const userId = user?.id;
  const lastUserId = useRef(userId);

  useEffect(() => registerQueryClient(client), [client]);

  useEffect(() => {
    removeOtherUsersQueries(client, userId);
    if (lastUserId.current === userId) return;
    lastUserId.current = userId;
    forgetArticleDetails(client);
  }, [client, userId]);

  useEffect(() => {
    if (status !== 'authenticated') return;
    const check = (action: { type: string; error?: unknown } | undefined) => {
      if (action?.type === 'error' && isUnauthorized(action.error)) revalidate();
    };
    const stopQueries = client
      .getQueryCache()
      .subscribe((event) => check(event.type === 'updated' ? event.action : undefined));
    const stopMutations = client
      .getMutationCache()
      .subscribe((event) => check(event.type === 'updated' ? event.action : undefined));
    return () => {
      stopQueries();
      stopMutations();
    };
  }, [client, status, revalidate]);

  return <QueryClientProvider client={client}>{children}</QueryClientProvider>;
}

function removeOtherUsersQueries(client: QueryClient, userId: string | undefined): void {
  client.removeQueries({
    predicate: ({ queryKey: [family, owner] }) =>
      typeof family === 'string' &&
      QUERY_FRESHNESS[family]?.userScoped === true &&
      (owner ?? undefined) !== userId,
  });
}

/** Articles carry their reader's marks under a key that names no reader. */
function forgetArticleDetails(client: QueryClient): void {
  const queryKey = ['article-detail'];
  client.removeQueries({ queryKey, type: 'inactive' });
  client.invalidateQueries({ queryKey });
}
