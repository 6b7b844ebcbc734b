import { useEffect, useRef } from 'react';

interface Answer {
  /** 0 before the first. */
  dataUpdatedAt: number;
}

/**
 * Reads an answer again when a newer one tells that it has aged: once for each newer one, so that a server that
 * can't answer isn't asked over and over.
 */
export function useCatchUp(
  newer: Answer,
  { dataUpdatedAt, isFetching, refetch }: Answer & { isFetching: boolean; refetch: () => Promise<unknown> },
): void {
  const caughtUpWith = useRef(0);
  const newest = newer.dataUpdatedAt;
  useEffect(() => {
    if (dataUpdatedAt === 0 || isFetching || newest <= dataUpdatedAt || newest === caughtUpWith.current)
      return;
    caughtUpWith.current = newest;
    refetch();
  }, [newest, dataUpdatedAt, isFetching, refetch]);
}
