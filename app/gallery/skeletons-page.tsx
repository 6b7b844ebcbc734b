/*
 * Shows the loading placeholders in a wrapping row, grouped under their names. The list and
 * article cards come in a default and an altered form, such as one row without an icon, and the
 * text block comes with four lines and with one.
 */
import { View } from 'react-native';
import {
  ArticleCardSkeleton,
  HeroCardSkeleton,
  ListCardSkeleton,
  TextBlockSkeleton,
} from '@/components/shared/status/skeleton-shapes';
import { Specimen } from './specimen';

export function SkeletonsPage() {
  return (
    <View className="flex-row flex-wrap">
      <Specimen name="ListCardSkeleton" className="w-[340px]">
        <ListCardSkeleton />
        <ListCardSkeleton rows={1} withIcon={false} />
      </Specimen>
      <Specimen name="ArticleCardSkeleton" className="w-[340px]">
        <ArticleCardSkeleton />
        <ArticleCardSkeleton compact />
      </Specimen>
      <Specimen name="HeroCardSkeleton, TextBlockSkeleton" className="w-[340px] gap-6">
        <HeroCardSkeleton />
        <TextBlockSkeleton lines={4} />
        <TextBlockSkeleton lines={1} />
      </Specimen>
    </View>
  );
}
