import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { useStackScreenLayout } from '@/components/shared/layout/stack-screen-layout';
import { ROW_DIVIDER_CLASS } from '@/components/shared/list/grouped-list';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { ListRowSkeleton } from '@/components/shared/status/skeleton-shapes';
import { useT } from '@/i18n';

/** In the shape of the page to come. */
export function WordBookSkeleton() {
  const { gutter } = useStackScreenLayout();
  return (
    <SkeletonGroup
      label={useT().wordBook.loading}
      className="gap-4 pt-2"
      style={{ paddingHorizontal: gutter }}
    >
      <SurfaceCard className="gap-4 p-4">
        <View className="flex-row items-center gap-3">
          <Skeleton width={44} height={44} className="rounded-[14px]" />
          <View className="flex-1 gap-2">
            <Skeleton width="32%" height={12} />
            <Skeleton width="72%" height={14} />
          </View>
        </View>
        <View className="flex-row">
          <FigureSkeleton />
          <FigureSkeleton />
        </View>
        <Skeleton width="100%" height={56} className="rounded-control" />
      </SurfaceCard>
      <View className="flex-row gap-2">
        <Skeleton width={56} height={36} round />
        <Skeleton width={68} height={36} round />
        <Skeleton width={68} height={36} round />
      </View>
      <SurfaceCard className="px-4">
        {[0, 1, 2, 3, 4].map((row) => (
          <View key={row} className={row > 0 ? ROW_DIVIDER_CLASS : undefined}>
            <ListRowSkeleton withIcon={false} />
          </View>
        ))}
      </SurfaceCard>
    </SkeletonGroup>
  );
}

const FigureSkeleton = () => (
  <View className="flex-1 items-center gap-1.5">
    <Skeleton width={52} height={30} />
    <Skeleton width={48} height={11} />
  </View>
);
