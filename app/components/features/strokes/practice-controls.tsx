/*
 * Shows the row below the writing canvas: the stroke to write next, how the last trace went, and
 * buttons for a hint and a restart. Once `done` is set, a single button takes the place of the row
 * and calls the same `onReset`. No state is kept here, so the row changes only with its props, the
 * texts or the theme.
 */
import { memo } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { IconButton } from '@/components/shared/button/icon-button';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { toneClasses } from '@/components/shared/theme/tone';
import { useT } from '@/i18n';
import { MISSES_BEFORE_HINT, type Tracing } from './tracing';

interface PracticeControlsProps extends Pick<Tracing, 'completed' | 'feedback' | 'misses'> {
  done: boolean;
  total: number;
  onHint: () => void;
  onReset: () => void;
}

/** How the tracing goes, and the ways to see the stroke or begin again. */
export const PracticeControls = memo(function PracticeControls({
  completed,
  done,
  feedback,
  misses,
  total,
  onHint,
  onReset,
}: PracticeControlsProps) {
  const { practice } = useT().strokesScreen;
  if (done) {
    return (
      <Animated.View entering={FadeIn.duration(200)}>
        <ChunkyButton variant="soft" icon="undo" label={practice.again} onPress={onReset} />
      </Animated.View>
    );
  }
  // Apart from a counted miss, the feedback value itself is the key of its text, so a new value
  // needs a text under `practice` too.
  const message =
    feedback === 'miss' && misses > 0
      ? practice.missCount(practice.miss, misses, MISSES_BEFORE_HINT)
      : practice[feedback];
  // With 5 of 8 strokes completed the counter gets 6 and 8. The cap keeps it from reading 9 of 8.
  return (
    <View className="w-full flex-row items-center gap-3">
      <View className="min-w-0 flex-1">
        <Text className="font-semibold text-[13px] text-ink dark:text-ink-dark">
          {practice.counter(Math.min(completed + 1, total), total)}
        </Text>
        <Text
          aria-live="polite"
          className={cn('mt-0.5 text-[12px] leading-[17px]', FEEDBACK_CLASS[feedback])}
        >
          {message}
        </Text>
      </View>
      <IconButton size="small" name="eye-outline" accessibilityLabel={practice.showHint} onPress={onHint} />
      <IconButton size="small" name="undo" accessibilityLabel={practice.restart} onPress={onReset} />
    </View>
  );
});

const MUTED = 'text-muted dark:text-muted-dark';

/**
 * The Record type makes a feedback value without a class a type error.
 */
const FEEDBACK_CLASS: Readonly<Record<Tracing['feedback'], string>> = {
  ready: MUTED,
  good: toneClasses.success.text,
  miss: toneClasses.warning.text,
  hint: toneClasses.warning.text,
  done: MUTED,
};
