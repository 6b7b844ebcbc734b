/*
 * Plays the launch sequence on fake timers against a simulated screen and compares a log of what
 * was played, when and for how long. The gate is the real shared module, so it is reset before
 * each test, and facts are then reported to it at chosen moments. The tables at the end check the
 * exit rule and the deadlines behind it as plain functions, without a clock.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { launchGate, resetLaunchGate } from '@/state/launch-gate';
import { launchOverlayCanExit, nextLaunchDeadline } from './launch-deadlines';
import { createLaunchSequence, type LaunchSequence } from './launch-sequence';

const motion = { introMs: 1150, loopMs: 900 };

let start = 0;
let log: [string, number, number][] = [];
let sequence: LaunchSequence;

/** Animations as the screen plays them: linear cycles, of which a newer one takes the older one's place. */
function createScreen() {
  let cycle = { from: 0, durationMs: 1 };
  let running: ReturnType<typeof setTimeout>;
  const play = (name: string, durationMs: number, onEnd: () => void) => {
    log.push([name, Math.round(performance.now() - start), Math.round(durationMs)]);
    // Keeps the stage's promise that a replaced animation never calls its end. Without it a
    // hurried cycle would end twice.
    clearTimeout(running);
    running = setTimeout(onEnd, Math.round(durationMs));
  };
  return {
    playCycle(durationMs: number, onEnd: () => void) {
      cycle = { from: performance.now(), durationMs };
      play('cycle', durationMs, onEnd);
    },
    cyclePosition: () => (performance.now() - cycle.from) / cycle.durationMs,
    // Leaves the cycle record alone, so the position is still measured on the cycle that is being
    // hurried.
    hurryCycle: (durationMs: number, onEnd: () => void) => play('hurry', durationMs, onEnd),
    fadeOut: (durationMs: number, onEnd: () => void) => play('fade', durationMs, onEnd),
  };
}

beforeEach(() => {
  vi.useFakeTimers();
  resetLaunchGate();
  log = [];
  // Read after the fake timers take over, so that it shares a clock with the later readings.
  start = performance.now();
  sequence = createLaunchSequence(motion, createScreen(), () =>
    log.push(['done', Math.round(performance.now() - start), 0]),
  );
});

afterEach(() => {
  // Drops the pending deadline and the gate subscription while the fake timers that made them are
  // still installed.
  sequence.stop();
  vi.useRealTimers();
});

const report = {
  shell: launchGate.reportShell,
  fonts: launchGate.reportFonts,
  content: launchGate.reportContent,
};

it.each([
  {
    name: 'everything ready before the first cycle ends',
    ready: { shell: 100, fonts: 50, content: 900 },
    expected: [
      ['cycle', 0, 1150],
      ['fade', 1150, 320],
      ['done', 1470, 0],
    ],
  },
  {
    name: 'content in the middle of a later cycle, with a tenth of it left',
    ready: { shell: 0, fonts: 0, content: 1960 },
    expected: [
      ['cycle', 0, 1150],
      ['cycle', 1150, 900],
      ['hurry', 1960, 90],
      ['fade', 2050, 320],
      ['done', 2370, 0],
    ],
  },
  {
    name: 'no content at all',
    ready: { shell: 0, fonts: 0 },
    expected: [
      ['cycle', 0, 1150],
      ['cycle', 1150, 900],
      ['cycle', 2050, 900],
      ['hurry', 2516, 200],
      ['fade', 2716, 320],
      ['done', 3036, 0],
    ],
  },
])('leaves from rest: $name', ({ ready, expected }) => {
  // Content at 1960 finds the cycle begun at 1150 at (1960 - 1150) / 900 = 0.9, so 90 ms remain.
  // Without content the 2500 deadline is checked a frame later, at 2516, and the remaining 434 ms
  // are cut to 200.
  for (const [fact, at] of Object.entries(ready)) setTimeout(report[fact as keyof typeof report], at);
  sequence.begin();
  // A second begin must change nothing; otherwise the log would show another first cycle.
  sequence.begin();
  vi.advanceTimersByTime(20_000);
  expect(log).toEqual(expected);
  expect(launchGate.isFinished()).toBe(true);
});

it('leaves at the last deadline though the app never got ready', () => {
  sequence.begin();
  vi.advanceTimersByTime(20_000);
  // The last deadline, 12,000, is checked 16 ms late. The cycle begun at 11,950 has 834 ms left
  // then, again cut to 200.
  expect(log.slice(-3)).toEqual([
    ['hurry', 12_016, 200],
    ['fade', 12_216, 320],
    ['done', 12_536, 0],
  ]);
  expect(launchGate.getSnapshot()).toMatchObject({ shell: false, finished: true });
});

it('shows a still logo where less motion is asked for, also when that is known late', () => {
  sequence.begin();
  vi.advanceTimersByTime(30);
  sequence.rest();
  launchGate.reportShell();
  launchGate.reportFonts();
  vi.advanceTimersByTime(70);
  launchGate.reportContent();
  vi.advanceTimersByTime(40);
  // A repeated fact must not restart the 50 ms of stillness that began at 100: the fade still
  // starts at 150, not at 190.
  launchGate.reportContent();
  vi.advanceTimersByTime(2000);
  expect(log).toEqual([
    ['cycle', 0, 1150],
    ['fade', 150, 200],
    ['done', 350, 0],
  ]);
});

it.each([
  [{ elapsedMs: 12_000, cycleDone: false }, {}, true],
  [{ elapsedMs: 11_999, cycleDone: false }, { shell: true, fonts: true, content: true }, false],
  [{ elapsedMs: 2499, cycleDone: true }, { shell: true, fonts: true }, false],
  [{ elapsedMs: 2500, cycleDone: true }, { shell: true, fonts: true }, true],
  [{ elapsedMs: 2500, cycleDone: true }, { shell: true, content: true }, false],
])('%o with the gate %o may leave: %s', (moment, facts, expected) => {
  // Facts that a row leaves out count as not ready. From 2500 on content may be missing but fonts
  // may not; at 12,000 even an unfinished cycle no longer holds the overlay.
  const gate = { shell: false, fonts: false, content: false, finished: false, ...facts };
  expect(launchOverlayCanExit({ gate, ...moment })).toBe(expected);
});

it.each([
  [0, 2500],
  [2500, 9500],
  [11_999, 1],
  [12_000, null],
])('after %i ms the next deadline is in %s ms', (elapsed, expected) => {
  // A deadline reached exactly counts as passed: at 2500 the next one is 12,000 - 2500 = 9500
  // away.
  expect(nextLaunchDeadline(elapsed)).toBe(expected);
});
