import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { usePressGuard } from '@/components/shared/press/use-press-guard';
import type { StrokePoint } from './flatten-stroke-path';
import { pointsToPath } from './polyline';
import type { PreparedStroke } from './prepare-strokes';
import { STROKE_BOX } from './stroke-grid-geometry';
import { judgeTrace, showHint, type Tracing, UNTRACED } from './tracing';

interface StrokePracticeOptions {
  strokes: readonly PreparedStroke[];
  /** The canvas's side, in points. */
  size: number;
  onComplete?: () => void;
}

/** A finger writes the character, and each stroke is judged when it lifts. */
export function useStrokePractice({ strokes, size, onComplete }: StrokePracticeOptions) {
  const guard = usePressGuard();
  const [tracing, setTracing] = useState(UNTRACED);
  const [tracePath, setTracePath] = useState('');
  const trace = useRef<StrokePoint[]>([]);
  // Two strokes can end before anything is drawn anew: each is judged by what the one before has left.
  const latest = useRef(tracing);

  const change = useCallback((next: Tracing) => {
    latest.current = next;
    setTracing(next);
  }, []);
  const clearTrace = useCallback(() => {
    trace.current = [];
    setTracePath('');
  }, []);

  const finishTrace = () => {
    const before = latest.current;
    const next = judgeTrace(before, trace.current, strokes);
    clearTrace();
    change(next);
    if (next.feedback === 'done' && before.feedback !== 'done') onComplete?.();
  };
  const latestFinish = useRef(finishTrace);
  useEffect(() => {
    latestFinish.current = finishTrace;
  });

  const done = tracing.completed >= strokes.length;
  const gesture = useMemo(() => {
    const toBox = ({ x, y }: StrokePoint): StrokePoint => ({
      x: (x * STROKE_BOX) / size,
      y: (y * STROKE_BOX) / size,
    });
    return Gesture.Pan()
      .runOnJS(true)
      .enabled(!done)
      .minDistance(1)
      .maxPointers(1)
      .shouldCancelWhenOutside(false)
      .onBegin((touch) => {
        trace.current = [toBox(touch)];
      })
      .onStart(guard.activate)
      .onUpdate((touch) => {
        trace.current.push(toBox(touch));
        setTracePath(pointsToPath(trace.current));
      })
      .onEnd((_, success) => {
        if (success) latestFinish.current();
      })
      .onFinalize(() => {
        guard.release();
        if (trace.current.length > 0) clearTrace();
      });
  }, [size, done, guard, clearTrace]);

  return {
    ...tracing,
    done,
    tracePath,
    gesture,
    showHint: useCallback(() => change(showHint(latest.current)), [change]),
    reset: useCallback(() => {
      clearTrace();
      change(UNTRACED);
    }, [change, clearTrace]),
  };
}
