/*
 * Lets the learner write a character stroke by stroke. The practice hook owns the gesture, the
 * trace and the progress; the component draws what the hook returns and hands its hint and reset
 * functions to the controls. Most of the drawing hangs on `completed`, which is both the number of
 * finished strokes and the index of the next one.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Text } from '@/components/shared/text/text';
import { colors, useThemeRefresh } from '@/components/shared/theme/theme';
import { useT } from '@/i18n';
import { HintStroke } from './hint-stroke';
import { PracticeControls } from './practice-controls';
import type { PreparedStroke } from './prepare-strokes';
import { STROKE_BOX } from './stroke-grid-geometry';
import { STROKE_WIDTH, StrokeGrid, StrokeNumbers, StrokeOutline, StrokePaths } from './stroke-layers';
import { useStrokePractice } from './use-stroke-practice';
import { useSuspendBackSwipe } from './use-suspend-back-swipe';

interface StrokePracticeProps {
  strokes: readonly PreparedStroke[];
  size: number;
  /**
   * Without the controls the counter, the feedback text and the restart button are gone too, but
   * the success banner still appears.
   */
  showControls: boolean;
  onComplete?: () => void;
}

/** A canvas on which the learner writes the character with a finger. */
export function StrokePractice({ strokes, size, showControls, onComplete }: StrokePracticeProps) {
  useThemeRefresh();
  useSuspendBackSwipe();
  const { practice } = useT().strokesScreen;
  // What is named here stays with the canvas. The rest goes on to the controls as a spread, so
  // `misses` reaches them without being named.
  const { gesture, tracePath, showHint, reset, hintKey, ...tracing } = useStrokePractice({
    strokes,
    size,
    onComplete,
  });
  const { completed, done, feedback } = tracing;
  // With 3 strokes completed this is the fourth, at index 3. After the last stroke it is
  // undefined, and no hint is drawn.
  const next = strokes[completed];
  // The drawing ignores touches, so they land on the view inside the detector, which also carries
  // the label for screen readers. The trace is drawn in units of the view box, not in points of
  // the screen. Keying the hint by `completed` gives each stroke a fresh one.
  return (
    <View className="w-full items-center gap-3">
      <GestureDetector gesture={gesture}>
        <View
          accessible
          role="img"
          aria-label={practice.canvasLabel(Math.min(completed + 1, strokes.length), strokes.length)}
          accessibilityHint={practice.canvasHint}
          className="overflow-hidden rounded-card bg-elevated dark:bg-elevated-dark"
          style={{ width: size, height: size }}
        >
          <Svg
            width={size}
            height={size}
            viewBox={`0 0 ${STROKE_BOX} ${STROKE_BOX}`}
            pointerEvents="none"
            aria-hidden
          >
            <StrokeGrid size={size} />
            <StrokeOutline strokes={strokes} />
            <CompletedStrokes strokes={strokes} count={completed} done={done} />
            <StrokeNumbers strokes={strokes} count={completed} />
            {next && <HintStroke key={completed} stroke={next} playKey={hintKey} />}
            {tracePath !== '' && (
              <Path
                d={tracePath}
                fill="none"
                opacity={0.85}
                stroke={feedback === 'miss' ? colors.danger : colors.brand}
                strokeWidth={1.4 * STROKE_WIDTH}
                strokeLinecap="round"
                strokeLinejoin="round"
              />
            )}
          </Svg>
          {done && (
            <Animated.View
              entering={ZoomIn.springify().damping(14)}
              className="absolute inset-x-4 bottom-4 flex-row items-center justify-center gap-2 rounded-control bg-success-soft px-3 py-2.5 dark:bg-success-soft-dark"
            >
              <AppIcon name="sparkles" size={18} color="success" />
              <Text className="shrink font-semibold text-[13px] text-success dark:text-success-mode-dark">
                {practice.success(strokes.length)}
              </Text>
            </Animated.View>
          )}
        </View>
      </GestureDetector>
      {showControls && (
        <PracticeControls {...tracing} total={strokes.length} onHint={showHint} onReset={reset} />
      )}
    </View>
  );
}

/**
 * `slice` makes a new array on each render, which would defeat the memo of `StrokePaths`. Here the
 * memo compares the full array, the count and the flag, so finished strokes aren't drawn again
 * while only the trace grows.
 */
const CompletedStrokes = memo(function CompletedStrokes({
  strokes,
  count,
  done,
}: {
  strokes: readonly PreparedStroke[];
  count: number;
  done: boolean;
}) {
  useThemeRefresh();
  return <StrokePaths strokes={strokes.slice(0, count)} color={done ? colors.brand : colors.ink} />;
});
