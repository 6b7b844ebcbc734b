/*
 * Checks SeekGate alone, with made-up statuses and times in place of a player. Statuses give the
 * position in seconds, while hold and the decisions count in milliseconds. Within a test each
 * update builds on what the earlier ones left in the gate, so the order of the lines matters.
 */
import { expect, test } from 'vitest';
import type { PlayerStatus } from '@/platform/audio-player';
import { SeekGate } from './seek-gate';

const loaded = (currentTime: number, duration = 60): PlayerStatus => ({
  playing: false,
  isBuffering: false,
  isLoaded: true,
  currentTime,
  duration,
  didJustFinish: false,
});
const notLoaded = { ...loaded(0, 0), isLoaded: false };

test('a position is asked for until the player is there, then the sound may start', () => {
  const gate = new SeekGate();
  gate.hold(5000, true);
  // Loaded but with no duration yet: no seek is asked for, and no attempt is used up.
  expect(gate.update(loaded(0, 0), 0)).toEqual({});
  expect(gate.update(loaded(0), 1)).toEqual({ seekToMs: 5000 });
  // 4.6 s is 400 ms away and the distance must be under 400, so it has not landed; 4.7 s is 300 ms
  // away.
  expect(gate.update(loaded(4.6), 2)).toEqual({ seekToMs: 5000 });
  expect(gate.update(loaded(4.7), 3)).toEqual({ play: true });
  expect(gate.pending).toBeNull();
  expect(gate.update(loaded(0), 4)).toEqual({});
});

test('a player that will not go there is left where it is after six attempts', () => {
  const gate = new SeekGate();
  gate.hold(5000, false);
  // Six updates ask, the seventh gives up and clears the target, and the eighth finds none.
  const decisions = Array.from({ length: 8 }, () => gate.update(loaded(0), 0));
  expect(decisions).toEqual([...Array(6).fill({ seekToMs: 5000 }), {}, {}]);
});

test('what is loaded right after a replacement is still the file before it', () => {
  const gate = new SeekGate();
  gate.hold(5000, false);
  gate.replaced(1000);
  expect([gate.update(loaded(20), 1300), gate.fresh]).toEqual([{}, false]);
  // A status that is not loaded shows that the old file is gone, so the wait ends before its time
  // is up.
  expect([gate.update(notLoaded, 1400), gate.fresh]).toEqual([{}, true]);
  expect(gate.update(loaded(0), 1500)).toEqual({ seekToMs: 5000 });

  gate.replaced(2000);
  // 3500 is exactly 1500 after the replacement, and only more than that ends the wait.
  expect([gate.update(loaded(5), 3500), gate.fresh]).toEqual([{}, false]);
  expect([gate.update(loaded(5), 3501), gate.fresh]).toEqual([{}, true]);
});
