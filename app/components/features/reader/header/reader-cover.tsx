import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ARTICLE_COVER_WIDTH } from '@/components/shared/picture/image-urls';
import { CoverImage } from '@/components/shared/picture/remote-image';
import { useCoverHeight } from '../reader-area';
import { CoverShade } from './cover-shade';
import { readerCoverPreviewUrl } from './known-covers';

/** Its share of the text's speed. */
const COVER_SPEED = 0.25;
const MAX_STRETCH = 0.6;

interface ReaderCoverProps {
  uri: string | null;
  scrollY: SharedValue<number>;
}

/** The picture behind the top of the article. It trails the text, and grows while the text is pulled down. */
export const ReaderCover = memo(function ReaderCover({ uri, scrollY }: ReaderCoverProps) {
  const height = useCoverHeight();
  const motion = useAnimatedStyle(() => {
    // Further down the text hides it, and it needs no more drawing.
    const offset = Math.min(scrollY.get(), height);
    return {
      transform: [
        { translateY: -Math.max(0, offset) * COVER_SPEED },
        { scale: 1 + MAX_STRETCH * Math.min(1, Math.max(0, -offset) / height) },
      ],
    };
  });
  return (
    <Animated.View
      className="web:will-change-transform bg-surface dark:bg-surface-dark"
      style={[styles.cover, { height }, motion]}
    >
      {uri ? (
        <CoverImage
          uri={uri}
          width={ARTICLE_COVER_WIDTH}
          previewUri={readerCoverPreviewUrl(uri)}
          className="size-full"
          accessible={false}
        />
      ) : null}
      <CoverShade />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    overflow: 'hidden',
    transformOrigin: 'top',
    pointerEvents: 'none',
  },
});
