import { beforeEach, describe, expect, it, vi } from 'vitest';
import {
  createPressGuardKey,
  isPressSuppressed,
  markGestureActive,
  markGestureEnded,
  PRESS_GUARD_COOLDOWN_MS,
  resetPressGuard,
} from './press-guard';

let now = 0;
const at = (time: number) => {
  now = time;
};

beforeEach(() => {
  at(1000);
  resetPressGuard(() => now);
});

describe('press guard', () => {
  it('drops presses during a drag and for 250 ms after it', () => {
    markGestureActive('drag');
    expect(isPressSuppressed()).toBe(true);
    markGestureEnded('drag');
    at(1249);
    expect(isPressSuppressed()).toBe(true);
    at(1250);
    expect(isPressSuppressed()).toBe(false);
  });

  it.each([
    ['before the drag began', 990, true],
    ['in the moment it began', 1000, true],
    ['after it ended', 1100, false],
  ])('judges a press that went down %s', (_case, pressedInAt, suppressed) => {
    markGestureActive('drag');
    at(1050);
    markGestureEnded('drag');
    at(5000);
    expect(isPressSuppressed(pressedInAt)).toBe(suppressed);
  });

  it('waits for the last of two drags that overlap', () => {
    const [first, second] = [createPressGuardKey(), createPressGuardKey()];
    markGestureActive(first);
    markGestureActive(second);
    markGestureEnded(first);
    at(2000);
    expect(isPressSuppressed()).toBe(true);
    markGestureEnded(second);
    at(2250);
    expect(isPressSuppressed()).toBe(false);
  });

  it('starts no quiet time for a drag that never ran', () => {
    markGestureEnded('drag');
    expect(isPressSuppressed()).toBe(false);
  });

  it('does not go deaf when the phone sets its clock back', () => {
    vi.useFakeTimers();
    resetPressGuard();
    markGestureActive('drag');
    markGestureEnded('drag');
    vi.setSystemTime(Date.now() - 120_000);
    vi.advanceTimersByTime(PRESS_GUARD_COOLDOWN_MS);
    expect(isPressSuppressed()).toBe(false);
    vi.useRealTimers();
  });
});
