import { useCallback, useEffect, useState } from 'react';
import {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedReaction,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import { useMotionActive } from '@/components/shared/status/motion-activity';
import { useReducedMotion } from '@/platform/reduced-motion';
import { type StrokeTimeline, strokeNumberAt } from './stroke-timeline';

const STROKE_PLAY_ROUNDS = 3;

const linear = (duration: number) => ({
  duration,
  easing: Easing.linear,
  reduceMotion: ReduceMotion.Never,
});

/** Writes a character three times over; it rests while nobody can see it. */
export function useStrokePlayback({ starts, drawEnd, total }: StrokeTimeline) {
  const motionReduced = useReducedMotion();
  const canRun = [useScreenFocused(), useMotionActive()].every(Boolean);
  const [active, setActive] = useState(!motionReduced);
  const [count, setCount] = useState(motionReduced ? starts.length : 0);
  const time = useSharedValue(motionReduced ? drawEnd : 0);

  const playFrom = useCallback(
    (moment: number) => {
      const finishPlaying = () => setActive(false);
      time.set(moment);
      time.set(
        withSequence(
          ReduceMotion.Never,
          withTiming(total, linear(total - moment)),
          withTiming(0, linear(0)),
          withRepeat(
            withTiming(total, linear(total)),
            STROKE_PLAY_ROUNDS - 1,
            false,
            (completed) => {
              'worklet';
              if (completed) scheduleOnRN(finishPlaying);
            },
            ReduceMotion.Never,
          ),
        ),
      );
    },
    [time, total],
  );

  useEffect(() => {
    if (!active || !canRun) return;
    const moment = time.get();
    playFrom(moment >= total ? 0 : moment);
    return () => cancelAnimation(time);
  }, [active, canRun, playFrom, time, total]);

  useAnimatedReaction(
    () => strokeNumberAt(time.get(), starts),
    (next, last) => {
      if (next !== last) scheduleOnRN(setCount, next);
    },
  );

  return {
    time,
    active,
    count,
    togglePlaying: () => setActive(!active),
    replay() {
      cancelAnimation(time);
      time.set(0);
      if (active && canRun) playFrom(0);
      else setActive(true);
    },
  };
}
