/*
 * Stands in for a list of articles while it loads. The 56-point square with its 14-point corners
 * copies the cover in ListedArticle, so a change of size there has to be repeated here.
 */
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { ROW_DIVIDER_CLASS } from '@/components/shared/list/grouped-list';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { cn } from '@/components/shared/theme/cn';

/**
 * Rows 1 to 4 get a divider above them; row 0 has none.
 */
const ROWS = 5;

export const ListedArticlesSkeleton = ({ label }: { label: string }) => (
  <SkeletonGroup label={label} className="pt-2">
    <SurfaceCard className="px-4">
      {Array.from({ length: ROWS }, (_, row) => (
        <View key={row} className={cn('flex-row items-center gap-3 py-3', row > 0 && ROW_DIVIDER_CLASS)}>
          <Skeleton width={56} height={56} className="rounded-[14px]" />
          <View className="flex-1 gap-2">
            <Skeleton width="72%" height={15} />
            <Skeleton width="44%" height={12} />
          </View>
        </View>
      ))}
    </SurfaceCard>
  </SkeletonGroup>
);
