import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { useT } from '@/i18n';

/** The page of a word before its entry is there: the word, what it means, and how it is written. */
export function VocabularyDetailSkeleton() {
  return (
    <SkeletonGroup label={useT().vocabulary.detail.loading}>
      <SurfaceCard className="p-5">
        <View className="flex-row items-start justify-between">
          <View className="gap-2.5">
            <Skeleton width={120} height={56} />
            <Skeleton width={88} height={18} />
          </View>
          <View className="gap-2">
            <Skeleton round width={44} height={44} />
            <Skeleton round width={44} height={44} />
          </View>
        </View>
        <Skeleton width="92%" height={17} className="mt-5" />
        <Skeleton width="64%" height={17} className="mt-2.5" />
        <View className="mt-4 flex-row gap-2">
          {[56, 40, 44].map((width) => (
            <Skeleton key={width} round width={width} height={24} />
          ))}
        </View>
      </SurfaceCard>
      <SectionSkeleton>
        <View className="gap-2.5">
          <Skeleton width="90%" height={15} />
          <Skeleton width="90%" height={15} />
          <Skeleton width="58%" height={15} />
        </View>
      </SectionSkeleton>
      <SectionSkeleton>
        <Skeleton width={200} height={200} className="self-center" />
      </SectionSkeleton>
    </SkeletonGroup>
  );
}

const SectionSkeleton = ({ children }: { children: ReactNode }) => (
  <View className="mt-7 gap-3">
    <View className="flex-row items-center gap-3">
      <Skeleton width={40} height={40} className="rounded-[14px]" />
      <Skeleton width={64} height={18} />
    </View>
    <SurfaceCard className="p-4">{children}</SurfaceCard>
  </View>
);
