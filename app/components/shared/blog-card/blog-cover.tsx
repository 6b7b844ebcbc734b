/*
 * Shows a post's cover picture, or a document icon on a tinted ground when `coverImage` is missing
 * or empty. The caller's `width` also decides whether a blurred preview comes first: 960 asks for
 * one, 240 doesn't.
 */
import type { BlogPostSummary } from '@wendle/common/contract';
import { View } from 'react-native';
import { AppIcon } from '../icon/app-icon';
import { CoverImage } from '../picture/remote-image';

/** Smaller pictures arrive at once, without a blurred version before them. */
const LARGEST_THUMBNAIL = 240;

interface BlogCoverProps {
  /**
   * Only these two fields are needed, so a caller can pass less than a whole summary.
   */
  post: Pick<BlogPostSummary, 'slug' | 'coverImage'>;
  width: number;
}

/** Fills its frame. */
export function BlogCover({ post: { slug, coverImage }, width }: BlogCoverProps) {
  if (coverImage) {
    return (
      <CoverImage
        uri={coverImage}
        width={width}
        blurPreview={width > LARGEST_THUMBNAIL}
        recyclingKey={slug}
        accessibilityIgnoresInvertColors
        className="size-full"
      />
    );
  }
  return (
    <View className="size-full items-center justify-center bg-brand-soft dark:bg-brand-soft-dark">
      <AppIcon name="document-text-outline" size={28} color="brand" />
    </View>
  );
}
