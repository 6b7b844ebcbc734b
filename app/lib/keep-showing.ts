import type { UseQueryResult } from '@tanstack/react-query';
import { useMemo } from 'react';
import { isGone } from './rpc-error-info';

/** What screens read of a query whose last answer the device keeps. */
export type KeptQuery<Answer> = Pick<
  UseQueryResult<Answer>,
  'data' | 'error' | 'isPending' | 'isError' | 'isSuccess' | 'isPlaceholderData' | 'refetch'
>;

/**
 * A query that fails drops its placeholder, and without a network each one fails after some seconds. What the
 * device kept stays, still as a placeholder, unless the server says that it is gone.
 */
export function useKeepShowing<Answer>(
  query: UseQueryResult<Answer>,
  readKept: () => Answer | undefined,
): KeptQuery<Answer> {
  const { data, error, isPending, isError, isSuccess, isPlaceholderData, refetch } = query;
  const dropped = isError && data === undefined && !isGone(error);
  const kept = useMemo(() => (dropped ? readKept() : undefined), [dropped, readKept]);
  return {
    ...{ error, isPending, isError, isSuccess, refetch },
    data: data ?? kept,
    isPlaceholderData: isPlaceholderData || kept !== undefined,
  };
}
