import { useEffect } from 'react';

const blockers = new Set<string>();

/** What is on screen and must not be covered by the request for a review. */
export function setStoreReviewBlocker(id: string, blocked: boolean): void {
  if (blocked) blockers.add(id);
  else blockers.delete(id);
}

export const isStoreReviewBlocked = (): boolean => blockers.size > 0;

export function useStoreReviewBlocker(id: string, active: boolean): void {
  useEffect(() => {
    setStoreReviewBlocker(id, active);
    return () => setStoreReviewBlocker(id, false);
  }, [id, active]);
}
