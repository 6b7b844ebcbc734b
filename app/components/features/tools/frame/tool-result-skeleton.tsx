import { SurfaceCard } from '@/components/shared/card/surface-card';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { useT } from '@/i18n';

/** In the place of a result that is on its way; by itself it says that a record is being opened. */
export function ToolResultSkeleton({ label }: { label?: string }) {
  const { loading } = useT().toolScreens.history;
  return (
    <SurfaceCard className="p-4">
      <SkeletonGroup label={label ?? loading} className="gap-3">
        <Skeleton height={14} width="70%" />
        <Skeleton height={24} width="100%" />
        <Skeleton height={24} width="60%" />
        <Skeleton height={14} width="85%" />
      </SkeletonGroup>
    </SurfaceCard>
  );
}
