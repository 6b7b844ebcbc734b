/*
 * Builds what the phone's list shows before its first paragraph: an open space through which the
 * cover behind the list is seen, then the rounded top of the sheet with titles and hint. The
 * scroll offset comes in as a shared value, so the corners change under the finger without a React
 * render. `memo` skips renders of the parent that leave the props as they were.
 */
import type { ArticleDetail, ArticleProgress } from '@wendle/common/contract';
import { memo } from 'react';
import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import type { FuriganaSettings } from '@/components/shared/ruby/furigana-mode';
import { Text } from '@/components/shared/text/text';
import { useThemeRefresh } from '@/components/shared/theme/theme';
import { useT } from '@/i18n';
import { COVER_OVERLAP, useCoverHeight, useReaderArea } from '../reader-area';
import { SHEET_PADDING_TOP } from '../use-reader-scroll';
import { ReaderHeader } from './reader-header';
import { ReaderHint } from './reader-hint';

interface ReaderListHeaderProps {
  detail: ArticleDetail;
  progress: ArticleProgress | null;
  onPlayVideo?: () => void;
  scrollY: SharedValue<number>;
  solidAt: number;
  titleDocked: SharedValue<number>;
  furigana: FuriganaSettings;
}

/**
 * The skeleton rounds its sheet by the same 28 points, so the corners stay as they are when the
 * article takes its place.
 */
const SHEET_RADIUS = 28;

/** The beginning of the article on a phone: a window onto the cover, and the top of the sheet of text. */
export const ReaderListHeader = memo(function ReaderListHeader({
  detail,
  progress,
  onPlayVideo,
  scrollY,
  solidAt,
  titleDocked,
  furigana,
}: ReaderListHeaderProps) {
  useThemeRefresh();
  const { column } = useReaderArea();
  // A window 400 wide with a top inset of 50 has a cover of 260, so this space is 232 high and the
  // sheet covers the last 28 points of the picture.
  const coverSpace = useCoverHeight() - COVER_OVERLAP;
  // The corners flatten over the last 28 points before the sheet meets the bar. With `solidAt` at
  // 130, an offset of 100 still gives 28, 120 gives 10, and from 130 on it is 0. The inner limit
  // keeps the radius from going negative further down.
  const corners = useAnimatedStyle(() => {
    const radius = Math.min(SHEET_RADIUS, Math.max(0, solidAt - scrollY.get()));
    return { borderTopLeftRadius: radius, borderTopRightRadius: radius };
  }, [solidAt]);
  return (
    <View>
      <View className="justify-end" style={{ height: coverSpace, pointerEvents: 'box-none' }}>
        {onPlayVideo && <WatchVideoPill onPress={onPlayVideo} />}
      </View>
      <Animated.View
        className="items-center bg-app dark:bg-app-dark"
        style={[{ paddingTop: SHEET_PADDING_TOP }, corners]}
      >
        <View className="w-full px-reader" style={{ maxWidth: column }}>
          <ReaderHeader detail={detail} progress={progress} titleDocked={titleDocked} furigana={furigana} />
          <ReaderHint />
        </View>
      </Animated.View>
    </View>
  );
});

/**
 * Stands in the open space over the cover, and only if there is a video to play. `hitSlop` takes
 * touches up to 4 points outside the drawn pill.
 */
function WatchVideoPill({ onPress }: { onPress: () => void }) {
  const { watchVideo, watchVideoLabel } = useT().readerScreen;
  return (
    <Pressable
      role="button"
      aria-label={watchVideoLabel}
      hitSlop={4}
      onPress={onPress}
      className="mb-5 ml-5 min-h-9 max-w-[80%] flex-row items-center gap-1.5 self-start rounded-full bg-elevated/90 px-3.5 active:opacity-70 dark:bg-elevated-dark/90"
    >
      <AppIcon name="play-solid" size={14} color="brand" />
      <Text numberOfLines={1} className="text-[13px] font-bold text-ink dark:text-ink-dark">
        {watchVideo}
      </Text>
    </Pressable>
  );
}
