/*
 * Plays the strokes of a character one after another over a faint outline. The timeline gives each
 * stroke its start and duration, the playback hook turns it into one running time, and each stroke
 * gets that time along with its own slot. SVG paints later children over earlier ones, so the grid
 * lies at the bottom and the numbers on top.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { Svg } from 'react-native-svg';
import { IconButton } from '@/components/shared/button/icon-button';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { AnimatedStroke } from './animated-stroke';
import type { PreparedStroke } from './prepare-strokes';
import { STROKE_BOX } from './stroke-grid-geometry';
import { StrokeGrid, StrokeNumbers, StrokeOutline } from './stroke-layers';
import { buildTimeline } from './stroke-timeline';
import { useStrokePlayback } from './use-stroke-playback';

interface StrokeAnimationProps {
  strokes: readonly PreparedStroke[];
  size: number;
  showControls: boolean;
  showNumbers: boolean;
}

/** A character being written, stroke by stroke. */
export function StrokeAnimation({ strokes, size, showControls, showNumbers }: StrokeAnimationProps) {
  const { strokeOrder } = useT();
  // The timeline stays the same object as long as the caller passes the same array. A new array on
  // each render would build a new timeline each time. Its starts and durations are read by index,
  // so they must keep the order of the strokes.
  const timeline = useMemo(() => buildTimeline(strokes), [strokes]);
  // `count` drives both the numbers on the canvas and the text below. At 0 no number is drawn, but
  // the text already speaks of stroke 1.
  const { time, active, count, togglePlaying, replay } = useStrokePlayback(timeline);
  return (
    <View className="items-center gap-3">
      <View className="rounded-card bg-elevated dark:bg-elevated-dark">
        <Svg width={size} height={size} viewBox={`0 0 ${STROKE_BOX} ${STROKE_BOX}`} aria-hidden>
          <StrokeGrid size={size} />
          <StrokeOutline strokes={strokes} />
          {strokes.map((stroke, index) => (
            <AnimatedStroke
              key={index}
              stroke={stroke}
              start={timeline.starts[index] ?? 0}
              duration={timeline.durations[index] ?? 0}
              time={time}
            />
          ))}
          {showNumbers && <StrokeNumbers strokes={strokes} count={count} />}
        </Svg>
      </View>
      {showControls && (
        <View className="flex-row items-center gap-3">
          <Text className="text-[13px] text-muted dark:text-muted-dark">
            {strokeOrder.stroke(Math.max(count, 1), strokes.length)}
          </Text>
          <IconButton
            size="small"
            name={active ? 'pause-solid' : 'play-solid'}
            active={active}
            accessibilityLabel={active ? strokeOrder.pause : strokeOrder.play}
            onPress={togglePlaying}
          />
          <IconButton
            size="small"
            name="refresh-outline"
            accessibilityLabel={strokeOrder.replay}
            onPress={replay}
          />
        </View>
      )}
    </View>
  );
}
