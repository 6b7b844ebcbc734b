/*
 * Draws a pill with a play or pause button, a progress bar and a clock for one sound. The owner
 * keeps the playback state and passes it in; this component turns the times into a position and a
 * total, from which the bar's width, the values for screen readers and the clock are all taken, so
 * that they agree.
 */
import { View } from 'react-native';
import { useT } from '@/i18n';
import { formatClock } from '@/lib/format-clock';
import { AppIcon } from '../icon/app-icon';
import { Pressable } from '../press/pressable';
import { LoadingIndicator } from '../status/loading-indicator';
import { Text } from '../text/text';

interface AudioPlayBarProps {
  /** Names the sound. */
  label: string;
  playing: boolean;
  loading: boolean;
  /** In seconds; -1 while another sound is loaded. */
  currentTime: number;
  /** In seconds; 0 until it is known. */
  duration: number;
  /**
   * In milliseconds, unlike the two times above. Stands in as the total until the real duration is
   * known.
   */
  fallbackDurationMs?: number;
  onToggle: () => void;
}

export function AudioPlayBar({
  label,
  playing,
  loading,
  currentTime,
  duration,
  fallbackDurationMs = 0,
  onToggle,
}: AudioPlayBarProps) {
  const texts = useT().toolScreens.document;
  // With a duration of 0 and a fallback of 90000, the total is 90 seconds. With neither it is 0,
  // which the bar's width checks for before it divides.
  const total = duration > 0 ? duration : fallbackDurationMs / 1000;
  // Kept between 0 and the total: the -1 of a sound that is not loaded becomes 0, and 91 of 90
  // seconds becomes 90, so the bar cannot outgrow its track.
  const position = Math.min(Math.max(0, currentTime), total);
  return (
    <View className="flex-row items-center gap-3 rounded-pill border border-line bg-elevated p-1.5 pr-4 dark:border-line-dark dark:bg-elevated-dark">
      <Pressable
        role="button"
        aria-label={playing ? texts.pause(label) : texts.play(label)}
        aria-busy={loading}
        onPress={onToggle}
        className="size-11 items-center justify-center rounded-full bg-brand active:opacity-70 dark:bg-brand-mode-dark"
      >
        {loading ? (
          <LoadingIndicator color="onBrand" />
        ) : (
          <AppIcon name={playing ? 'pause-solid' : 'play-solid'} size={20} color="onBrand" />
        )}
      </Pressable>
      <View
        role="progressbar"
        aria-label={texts.progress(label)}
        aria-valuemin={0}
        aria-valuemax={Math.round(total)}
        aria-valuenow={Math.round(position)}
        className="h-1.5 min-w-0 flex-1 overflow-hidden rounded-pill bg-line dark:bg-line-dark"
      >
        <View
          className="h-full rounded-pill bg-brand dark:bg-brand-mode-dark"
          style={{ width: `${total > 0 ? (position / total) * 100 : 0}%` }}
        />
      </View>
      <Text className="text-[12px] text-muted tabular-nums dark:text-muted-dark">
        {formatClock(position)} / {formatClock(total)}
      </Text>
    </View>
  );
}
