import { monotonicNow } from '@/platform/clock';
import { audioController } from './audio-controller';
import { type AudioState, IDLE } from './audio-state';

/** For so long the sound is trusted to run on: a little longer than from one report to the next. */
const TRUST_MS = 300;
/** A report may lag behind the sound by so much, and the sound has not gone back. */
const LAG_MS = 150;

let last = { state: IDLE, ms: 0, at: 0 };

/** Where the sound is now. The player reports its place five times a second, and many a word is shorter. */
export function soundPosition(): number {
  const state = audioController.getState();
  const now = monotonicNow();
  if (state !== last.state) {
    const expected = positionAt(now);
    const goesOn = runs(last.state) && runs(state) && last.state.clipId === state.clipId;
    const lag = expected - state.currentTimeMs;
    const isNews = state.currentTimeMs !== last.state.currentTimeMs && (lag < 0 || lag > LAG_MS);
    last = { state, ms: goesOn && !isNews ? expected : state.currentTimeMs, at: now };
  }
  return positionAt(now);
}

/** Calls back at each report of the player, and in between as the sound comes to the awaited place, if any. */
export function followSound(awaitedPlace: () => number | undefined, listener: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const lookAhead = () => {
    clearTimeout(timer);
    const position = soundPosition();
    const { state, ms } = last;
    const place = runs(state) ? awaitedPlace() : undefined;
    if (place === undefined || place > ms + TRUST_MS * state.rate) return;
    timer = setTimeout(tell, Math.max(0, place - position) / state.rate);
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

const runs = ({ playing, buffering }: AudioState): boolean => playing && !buffering;

function positionAt(now: number): number {
  const { state, ms, at } = last;
  return runs(state) ? ms + Math.min(now - at, TRUST_MS) * state.rate : ms;
}
