/*
 * Shows a picture of a post in a rounded frame, with its caption below. The frame starts at a
 * fixed shape and takes that of the picture once it has loaded, so that "contain" then leaves no
 * empty bands.
 */
import type { BlogEmbed } from '@wendle/common';
import { useState } from 'react';
import { View } from 'react-native';
import { CoverImage } from '@/components/shared/picture/remote-image';
import { EmbedCaption } from './embed-caption';
import { EMBED_PICTURE_WIDTH } from './embed-picture-width';

/** The frame until the picture tells its own shape. */
const FIRST_ASPECT_RATIO = 16 / 9;

export function BlogFigure({
  attrs: { src, alt, caption },
}: {
  attrs: Extract<BlogEmbed, { type: 'figure' }>['attrs'];
}) {
  const [aspectRatio, setAspectRatio] = useState(FIRST_ASPECT_RATIO);
  if (!src) return null;
  // The caption stands in for an empty alt. With both empty the picture isn't offered to screen
  // readers.
  const label = alt || caption;
  return (
    <View className="mt-6">
      <View
        className="w-full overflow-hidden rounded-[16px] border border-line bg-surface dark:border-line-dark dark:bg-surface-dark"
        style={{ aspectRatio }}
      >
        <CoverImage
          uri={src}
          width={EMBED_PICTURE_WIDTH}
          contentFit="contain"
          accessible={label !== ''}
          accessibilityLabel={label || undefined}
          onLoad={({ source: { width, height } }) => {
            // A side of zero would make the ratio 0, Infinity or NaN, so the first one stays. 1200
            // by 800 gives 1.5.
            if (width > 0 && height > 0) setAspectRatio(width / height);
          }}
          className="size-full"
        />
      </View>
      <EmbedCaption caption={caption} />
    </View>
  );
}
