/*
 * Shows how far the narration has come, as a clock and a bar, and seeks when a touch on it is
 * released. Position and length come from the article's clock, while the touch is turned into a
 * fraction by the width last measured.
 */
import { memo, useRef } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { formatClock } from '@/lib/format-clock';
import type { ArticleAudioControls } from '../audio/use-article-audio';
import { useArticleClock } from '../audio/use-article-clock';

/** The narration's clock above its progress; a touch on the bar goes there. */
export const DockProgress = memo(function DockProgress({ audio }: { audio: ArticleAudioControls }) {
  const text = useT().readerScreen.dock;
  const { elapsedMs, totalMs } = useArticleClock(audio);
  // A ref, since the width is read only when a touch ends and needs no redraw. It never falls
  // below 1, so the division is always defined.
  const width = useRef(1);
  // 30,000 of 120,000 ms gives 0.25, a bar of 25%. An unknown length gives 0 instead of a division
  // by zero, and a clock that runs past the end stays at 1.
  const fraction = totalMs > 0 ? Math.min(1, elapsedMs / totalMs) : 0;
  const total = totalMs > 0 ? formatClock(totalMs / 1_000) : '--:--';
  const clock = audio.available ? `${formatClock(elapsedMs / 1_000)} / ${total}` : text.noAudio;
  return (
    <View
      accessible
      role="slider"
      aria-label={text.progress}
      aria-valuetext={clock}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(fraction * 100)}
      className="h-full min-w-0 flex-1 justify-center gap-1"
      onLayout={({ nativeEvent }) => {
        width.current = Math.max(1, nativeEvent.layout.width);
      }}
      onStartShouldSetResponder={() => audio.available}
      onResponderRelease={({ nativeEvent }) => audio.seekToFraction(nativeEvent.locationX / width.current)}
    >
      <Text
        numberOfLines={2}
        maxFontSizeMultiplier={1.5}
        className="text-[10px] text-muted dark:text-muted-dark"
        style={{ fontVariant: ['tabular-nums'] }}
      >
        {clock}
      </Text>
      <View className="pointer-events-none h-1 overflow-hidden rounded-pill bg-line dark:bg-line-dark">
        <View
          className="h-full rounded-pill bg-brand dark:bg-brand-mode-dark"
          style={{ width: `${fraction * 100}%` }}
        />
      </View>
    </View>
  );
});
