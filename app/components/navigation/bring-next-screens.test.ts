/*
 * Checks with fake timers that the later screens are loaded only after content is reported, and
 * once more when the watching starts again with the content already there.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { launchGate, resetLaunchGate } from '@/state/launch-gate';
import { bringNextScreens } from './bring-next-screens';
import { loadLaterScreens } from './later-screen';

vi.mock('./later-screen', () => ({ loadLaterScreens: vi.fn(async () => ({})) }));

beforeEach(() => {
  vi.useFakeTimers();
  // The gate is shared by the whole module, so content reported by an earlier test would start the
  // load too soon.
  resetLaunchGate();
});
afterEach(() => {
  vi.useRealTimers();
  vi.clearAllMocks();
});

it('waits for the first screen, and can begin again when the shell is built anew', () => {
  const stop = bringNextScreens();
  vi.runAllTimers();
  expect(loadLaterScreens).not.toHaveBeenCalled();
  launchGate.reportContent();
  vi.runAllTimers();
  expect(loadLaterScreens).toHaveBeenCalledTimes(1);
  stop();

  const stopAgain = bringNextScreens();
  vi.runAllTimers();
  expect(loadLaterScreens).toHaveBeenCalledTimes(2);
  stopAgain();
});
