/*
 * Checks the place reckoned between two reports of the player, and the calls to those who wait for
 * a place. Every test starts from a clip that plays at 1 second; pass moves the time and say
 * brings a report, and the expected numbers follow from these two.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { audioController } from './audio-controller';
import { followSound, soundPosition } from './sound-position';
import { handDrivenPlayer as player } from './testing/hand-driven-player';

vi.mock('@/platform/audio-player', () => import('./testing/hand-driven-player'));
vi.mock('@/lib/error-reporting', () => ({ reportError: () => {} }));

const pass = (ms: number) => vi.advanceTimersByTime(ms);

beforeEach(() => {
  vi.useFakeTimers();
  audioController.load('article:a', 'a.mp3', { clipId: '1' });
  player.sayLoaded(60);
  player.say({ currentTime: 1 });
});

test('the sound runs on between two reports, and no farther than it can be trusted', () => {
  const leave = followSound(
    () => undefined,
    () => {},
  );
  pass(150);
  expect(soundPosition()).toBe(1150);
  player.say({ currentTime: 1.1 });
  // The report is 50 ms behind the expected 1150, within the 150 allowed, so the place is kept.
  // Counting goes on from 1100, and 60 ms later gives 1160.
  expect(soundPosition(), 'a report that lags').toBe(1150);
  pass(60);
  expect(soundPosition(), 'once the sound is there').toBe(1160);
  player.say({ currentTime: 1.4 });
  expect(soundPosition(), 'a report that is ahead').toBe(1400);
  pass(5_000);
  // Only 300 ms are trusted after the report at 1400, however long the silence.
  expect(soundPosition(), 'silence from the player').toBe(1700);
  player.say({ currentTime: 1.2 });
  // 500 ms behind is more than lag, so the sound did go back.
  expect(soundPosition(), 'a jump back').toBe(1200);
  player.say({ playing: false });
  pass(200);
  expect(soundPosition(), 'a pause').toBe(1200);
  leave();
});

test('whoever waits for a place hears of it as the sound comes there', () => {
  // At double rate 1040 and 1100 are reached 20 and 50 ms after the report. 1900 would take 450
  // ms, longer than the trusted 300, so no timer is set for it.
  audioController.setRate('article:a', 2);
  const heardAt: number[] = [];
  const places = [1040, 1100, 1900];
  const leave = followSound(
    () => places.find((place) => place > soundPosition()),
    () => heardAt.push(soundPosition()),
  );
  pass(100);
  expect(heardAt).toEqual([1040, 1100]);
  leave();
  pass(1_000);
  player.say({ currentTime: 3 });
  expect(heardAt).toHaveLength(2);
});
