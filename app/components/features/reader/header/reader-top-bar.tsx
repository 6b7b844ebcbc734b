/*
 * Lays the reader's bar over the text and fills it as the reader scrolls. The scroll offset
 * becomes a solidity from 0 to 1, which drives the background and is handed to the buttons, while
 * `titleDocked` separately brings in the title and the hairline. Both are shared values read in
 * animated styles, so scrolling does not render the bar anew. Whether the article is saved is the
 * parent's to know; the bar only reports the press.
 */
import type { ArticleDetail } from '@wendle/common/contract';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { useWindowControlsInset } from '@/components/shared/layout/window-controls';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { readerBarLeadingStyle } from '../reader-area';
import { BarButton, ReaderBackButton } from './bar-button';
import { japaneseTitle } from './japanese-title';
import { LevelPills } from './level-pills';

interface ReaderTopBarProps {
  detail: ArticleDetail;
  scrollY: SharedValue<number>;
  /** The scroll offset at which the sheet of text meets the bar. */
  solidAt: number;
  /** From 0, the title in the text, to 1, the title in the bar. */
  titleDocked: SharedValue<number>;
  saved: boolean;
  onToggleSaved: () => void;
  onSwitchVersion: (slug: string) => void;
}

/**
 * Points of scrolling in which the background goes from clear to solid.
 */
const FADE_LENGTH = 2;
/**
 * How far below its place the title starts, in points.
 */
const TITLE_RISE = 14;

/** Buttons over the cover, until the text arrives below them: then a bar with the title. */
export function ReaderTopBar({
  detail,
  scrollY,
  solidAt,
  titleDocked,
  saved,
  onToggleSaved,
  onSwitchVersion,
}: ReaderTopBarProps) {
  const text = useT().readerScreen;
  const { top } = useSafeAreaInsets();
  const { leading } = useWindowControlsInset();
  // The added 1 puts the fade before `solidAt`, so that the bar is full just as the text arrives.
  // With `solidAt` at 200, an offset of 198 gives 0, 199 gives 0.5, and 200 or more gives 1.
  const solidity = useDerivedValue(
    () => Math.min(1, Math.max(0, (scrollY.get() - solidAt) / FADE_LENGTH + 1)),
    [solidAt],
  );
  const background = useAnimatedStyle(() => ({ opacity: solidity.get() }));
  // The line is a child of the background, so its opacity is multiplied by the bar's: it can't
  // show while the bar is clear.
  const hairline = useAnimatedStyle(() => ({ opacity: titleDocked.get() }));
  // Halfway, at 0.5, the title is half visible and 7 points below its final place.
  const title = useAnimatedStyle(() => ({
    opacity: titleDocked.get(),
    transform: [{ translateY: TITLE_RISE * (1 - titleDocked.get()) }],
  }));
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <Animated.View
        testID="reader-bar-background"
        className="bg-app dark:bg-app-dark"
        style={[StyleSheet.absoluteFill, styles.untouchable, background]}
      >
        <Animated.View
          className="absolute inset-x-0 bottom-0 h-px bg-line dark:bg-line-dark"
          style={hairline}
        />
      </Animated.View>
      <View
        className="h-13 flex-row items-center gap-2 px-reader"
        style={[styles.passing, readerBarLeadingStyle(leading)]}
      >
        <ReaderBackButton solidity={solidity} />
        <Animated.View
          testID="reader-bar-title"
          className="min-w-0 flex-1 pl-1"
          style={[styles.untouchable, title]}
        >
          <Text lang="ja" numberOfLines={1} className="text-[16px] font-bold text-ink dark:text-ink-dark">
            {japaneseTitle(detail)}
          </Text>
        </Animated.View>
        <LevelPills detail={detail} solidity={solidity} onSwitchVersion={onSwitchVersion} />
        <BarButton
          icon={saved ? 'bookmark' : 'bookmark-outline'}
          label={saved ? text.unsave : text.save}
          active={saved}
          onPress={onToggleSaved}
          solidity={solidity}
        />
      </View>
    </View>
  );
}

/**
 * The bar covers part of the list. With `box-none` a view lets touches through but its children
 * still take them, so the buttons work and the gaps between them scroll the text; with `none` the
 * background and the title take no touches at all.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  passing: { pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
});
