/*
 * Draws two card outlines one above the other, as a placeholder for the article list.
 */
import { View } from 'react-native';
import { ArticleCardSkeleton } from '@/components/shared/status/skeleton-shapes';

export function ArticleLibrarySkeleton() {
  return (
    <View className="gap-3.5">
      <ArticleCardSkeleton />
      <ArticleCardSkeleton />
    </View>
  );
}
