import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { HeroCardSkeleton, TextBlockSkeleton } from '@/components/shared/status/skeleton-shapes';
import { useT } from '@/i18n';

export function VocabularyDetailSkeleton() {
  return (
    <SkeletonGroup label={useT().vocabulary.detail.loading}>
      <HeroCardSkeleton />
      <View className="mt-7 mb-3 flex-row items-center gap-3">
        <Skeleton width={40} height={40} className="rounded-[14px]" />
        <Skeleton width={64} height={18} />
      </View>
      <SurfaceCard className="p-4">
        <TextBlockSkeleton />
      </SurfaceCard>
    </SkeletonGroup>
  );
}
