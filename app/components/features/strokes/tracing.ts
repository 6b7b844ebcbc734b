import type { StrokePoint } from './flatten-stroke-path';
import { matchStroke } from './match-stroke';
import { simplifyTrace } from './polyline';
import type { PreparedStroke } from './prepare-strokes';

/** How far a learner has traced a character. */
export interface Tracing {
  /** Strokes written; the next one stands at this index. */
  completed: number;
  /** Misses in a row on the next stroke. */
  misses: number;
  feedback: 'ready' | 'good' | 'miss' | 'hint' | 'done';
  /** Each new value shows the next stroke once; 0 shows nothing. */
  hintKey: number;
}

export const UNTRACED: Tracing = { completed: 0, misses: 0, feedback: 'ready', hintKey: 0 };

export const MISSES_BEFORE_HINT = 2;
const LENIENCY_PER_MISS = 0.1;
const MISSES_THAT_COUNT = 3;

/** What a finished trace changes; a tap changes nothing. */
export function judgeTrace(
  tracing: Tracing,
  trace: readonly StrokePoint[],
  strokes: readonly PreparedStroke[],
): Tracing {
  const stroke = strokes[tracing.completed];
  if (!stroke) return tracing;
  const leniency = 1 + LENIENCY_PER_MISS * Math.min(tracing.misses, MISSES_THAT_COUNT);
  const result = matchStroke(simplifyTrace(trace), stroke.points, { leniency });
  if (result.matched) {
    const completed = tracing.completed + 1;
    return { ...UNTRACED, completed, feedback: completed === strokes.length ? 'done' : 'good' };
  }
  if (result.reason === 'too-short') return tracing;
  const missed = { ...tracing, misses: tracing.misses + 1 };
  return missed.misses < MISSES_BEFORE_HINT ? { ...missed, feedback: 'miss' } : showHint(missed);
}

export const showHint = (tracing: Tracing): Tracing => ({
  ...tracing,
  hintKey: tracing.hintKey + 1,
  feedback: 'hint',
});
