/*
 * Holds the place of the streak card while its first load runs, with blocks laid out like the
 * streak, the ring and the row of days, so that little moves when the content arrives.
 */
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';

/**
 * Serves only as distinct React keys for seven placeholder columns, as many as emptyStreakWeek
 * yields.
 */
const DAYS = ['a', 'b', 'c', 'd', 'e', 'f', 'g'];

export const StreakGoalSkeleton = () => (
  <SurfaceCard className="p-4">
    <SkeletonGroup className="gap-5">
      <View className="flex-row items-center justify-between">
        <View className="gap-2">
          <Skeleton width={72} height={30} />
          <Skeleton width={96} height={12} />
        </View>
        <Skeleton round width={60} height={60} />
      </View>
      <View className="flex-row justify-between">
        {DAYS.map((day) => (
          <View key={day} className="items-center gap-1.5">
            <Skeleton width={10} height={10} />
            <Skeleton round width={24} height={24} />
          </View>
        ))}
      </View>
    </SkeletonGroup>
  </SurfaceCard>
);
