import { View } from 'react-native';
import { useT } from '@/i18n';
import { SurfaceCard } from '../card/surface-card';
import { Skeleton, SkeletonGroup } from '../status/skeleton';

const SOURCE_WIDTHS = [44, 60, 36, 72, 52, 40];
const TARGET_WIDTHS = [64, 44, 80, 56];

/** In the place of a comparison to come. */
export function ComparisonSkeleton({ withAudio = false, label }: { withAudio?: boolean; label?: string }) {
  const { loading } = useT().toolScreens.document;
  return (
    <SkeletonGroup label={label ?? loading} className="gap-3">
      {withAudio && <Skeleton round width="100%" height={56} />}
      <SurfaceCard className="gap-3 p-3">
        <View className="flex-row flex-wrap gap-3">
          {SOURCE_WIDTHS.map((width) => (
            <View key={width} className="gap-1">
              <Skeleton width={Math.round(width * 0.7)} height={9} />
              <Skeleton width={width} height={24} />
            </View>
          ))}
        </View>
        <View className="h-px bg-line dark:bg-line-dark" />
        <View className="flex-row flex-wrap gap-3">
          {TARGET_WIDTHS.map((width) => (
            <Skeleton key={width} width={width} height={36} className="rounded-[12px]" />
          ))}
        </View>
        <Skeleton width="100%" height={44} className="rounded-[12px]" />
      </SurfaceCard>
    </SkeletonGroup>
  );
}
