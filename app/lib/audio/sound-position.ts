import { monotonicNow } from '@/platform/clock';
import { audioController } from './audio-controller';
import { type AudioState, IDLE } from './audio-state';

/** For so long the sound is trusted to run on: a little longer than from one report to the next. */
const TRUST_MS = 300;
/** A report may lag behind what was expected by so much, and the sound has not gone back. */
const LAG_MS = 150;

/** The last report, and the place that the sound had then reached by all that was known. */
let last = { state: IDLE, at: 0, reachedMs: 0 };

/** Where the sound is now. The player reports its place five times a second, and many a word is shorter. */
export function soundPosition(): number {
  const state = audioController.getState();
  const now = monotonicNow();
  if (state !== last.state) last = follow(state, now);
  return positionAt(now);
}

/** Calls back at each report of the player, and in between as the sound comes to the awaited place, if any. */
export function followSound(awaitedPlace: () => number | undefined, listener: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const lookAhead = () => {
    clearTimeout(timer);
    soundPosition();
    const { state, at } = last;
    const place = runs(state) ? awaitedPlace() : undefined;
    if (place === undefined) return;
    const afterReport = (place - state.currentTimeMs) / state.rate;
    if (afterReport <= TRUST_MS) timer = setTimeout(tell, Math.max(0, at + afterReport - monotonicNow()));
  };
  const tell = () => {
    listener();
    lookAhead();
  };
  const leave = audioController.subscribe(tell);
  lookAhead();
  return () => {
    leave();
    clearTimeout(timer);
  };
}

/** A place that was reached is not left again for a report that lags: the sound comes there in a moment. */
function follow(state: AudioState, now: number): typeof last {
  const before = last.state;
  const goesOn = runs(before) && runs(state) && before.clipId === state.clipId;
  if (!goesOn) return { state, at: now, reachedMs: state.currentTimeMs };
  const expected = positionAt(now);
  const isReport = state.currentTimeMs !== before.currentTimeMs;
  const wentBack = isReport && expected - state.currentTimeMs > LAG_MS;
  return { state, at: isReport ? now : last.at, reachedMs: wentBack ? state.currentTimeMs : expected };
}

const runs = ({ playing, buffering }: AudioState): boolean => playing && !buffering;

function positionAt(now: number): number {
  const { state, at, reachedMs } = last;
  if (!runs(state)) return state.currentTimeMs;
  return Math.max(reachedMs, state.currentTimeMs + Math.min(now - at, TRUST_MS) * state.rate);
}
