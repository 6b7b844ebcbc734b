import { useCallback, useState } from 'react';

/** Pull to refresh for a list that is read again at once: the spinner shows until the answer is in. */
export function useRefresh(refetch: () => Promise<unknown>): { refreshing: boolean; onRefresh: () => void } {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = useCallback(() => {
    setRefreshing(true);
    const end = () => setRefreshing(false);
    refetch().then(end, end);
  }, [refetch]);
  return { refreshing, onRefresh };
}
