import { type Query, type QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useAuthState } from './auth-state';
import { profileKey } from './profile-changes';
import { createMobileQueryClient, QUERY_FRESHNESS, registerQueryClient } from './query-client';
import { recoverWithServer } from './recover-with-server';

export function MobileQueryProvider({ children }: { children: ReactNode }) {
  const [client] = useState(createMobileQueryClient);
  const { id: userId, email } = useAuthState().user ?? {};
  const account = useRef({ userId, email });

  useEffect(() => registerQueryClient(client), [client]);
  useEffect(() => recoverWithServer(client), [client]);

  useEffect(() => {
    const former = account.current;
    account.current = { userId, email };
    if (former.userId !== userId) {
      removeOtherUsersQueries(client, userId);
      forgetMarks(client, former.userId);
    } else if (userId && former.email !== email) {
      client.invalidateQueries({ queryKey: profileKey(userId) });
    }
  }, [client, userId, email]);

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

/**
 * What a former user had on screen is asked for anew and gone until then. Someone who signs in while
 * reading keeps the text: a guest's has no marks.
 */
function forgetMarks(client: QueryClient, formerUserId: string | undefined): void {
  const predicate = ({ queryKey: [family] }: Query) =>
    typeof family === 'string' && QUERY_FRESHNESS[family]?.marked === true;
  // A screen that waits for the profile asks for nothing and still shows what it has.
  client.removeQueries({ predicate: (query) => predicate(query) && query.getObserversCount() === 0 });
  if (!formerUserId) {
    client.invalidateQueries({ predicate });
    return;
  }
  client.removeQueries({ predicate: ({ queryKey }) => queryKey.includes(formerUserId) });
  client.resetQueries({ predicate });
}
