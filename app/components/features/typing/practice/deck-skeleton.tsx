/*
 * Holds the deck's place with one full-width block while it loads.
 */
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';

export const DeckSkeleton = () => (
  <SkeletonGroup>
    <Skeleton width="100%" height={448} className="rounded-card" />
  </SkeletonGroup>
);
