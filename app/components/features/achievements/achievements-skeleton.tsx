/*
 * Holds the place of the achievements while they load, with six rows that share the padding, gap
 * and minimum height of the real row and the 48 circle of its medal, so that little moves when the
 * list arrives.
 */
import { View } from 'react-native';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { useT } from '@/i18n';

const ROWS = ['a', 'b', 'c', 'd', 'e', 'f'];

export const AchievementsSkeleton = () => (
  <SkeletonGroup label={useT().achievements.loading}>
    <GroupedList>
      {ROWS.map((row) => (
        <View key={row} className="min-h-[72px] flex-row items-center gap-3.5 px-4 py-3">
          <Skeleton round width={48} height={48} />
          <View className="flex-1 gap-2">
            <Skeleton width="52%" height={15} />
            <Skeleton width="76%" height={12} />
          </View>
        </View>
      ))}
    </GroupedList>
  </SkeletonGroup>
);
