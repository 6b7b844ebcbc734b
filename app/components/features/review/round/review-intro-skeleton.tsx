import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { ROW_DIVIDER_CLASS } from '@/components/shared/list/grouped-list';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { useLessonLayout } from '../lesson/lesson-layout';

/** In the shape of the intro, also while a round is being made. */
export function ReviewIntroSkeleton() {
  const { gutter } = useLessonLayout();
  return (
    <SkeletonGroup
      label={useT().review.intro.loading}
      className="gap-4 pt-2"
      style={{ paddingHorizontal: gutter }}
    >
      <SurfaceCard className="gap-3 p-5">
        <Skeleton width={48} height={48} className="rounded-[16px]" />
        <Skeleton width={72} height={13} />
        <Skeleton width={96} height={52} />
        <Skeleton width="86%" height={13} />
      </SurfaceCard>
      <Skeleton width={80} height={20} className="mt-2" />
      <Skeleton width="100%" height={44} className="rounded-control" />
      <Skeleton width={80} height={20} className="mt-2" />
      <SurfaceCard className="px-4">
        {[0, 1, 2].map((row) => (
          <View key={row} className={cn('flex-row items-center gap-3 py-3', row > 0 && ROW_DIVIDER_CLASS)}>
            <Skeleton width={40} height={40} className="rounded-[14px]" />
            <Skeleton width="64%" height={14} />
          </View>
        ))}
      </SurfaceCard>
    </SkeletonGroup>
  );
}
