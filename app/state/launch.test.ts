import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { launchGate, resetLaunchGate } from './launch-gate';
import { isLaunchSettled, resetLaunchSettled, whenLaunchSettled } from './launch-settled';

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  vi.stubGlobal('requestIdleCallback', undefined);
});

afterEach(() => {
  resetLaunchSettled();
  resetLaunchGate();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('tells each fact once and freezes when the overlay has left', () => {
  const heard = vi.fn();
  launchGate.subscribe(heard);
  launchGate.reportContent();
  launchGate.reportContent();
  launchGate.finish();
  const frozen = launchGate.getSnapshot();
  launchGate.reportShell();
  expect(heard).toHaveBeenCalledTimes(2);
  expect(launchGate.getSnapshot()).toBe(frozen);
  expect(frozen).toEqual({ shell: false, content: true, fonts: false, finished: true });
});

it('settles at the next idle moment after the gate has finished, though the first answer is no', () => {
  launchGate.finish();
  expect(isLaunchSettled()).toBe(false);
  vi.advanceTimersByTime(500);
  expect(isLaunchSettled()).toBe(true);
});

it('settles at the cap when the gate never finishes, in the order of waiting', () => {
  const order: string[] = [];
  whenLaunchSettled(() => order.push('first'));
  const cancel = whenLaunchSettled(() => order.push('cancelled'));
  whenLaunchSettled(() => {
    order.push('second');
    whenLaunchSettled(() => order.push('from inside'));
  });
  cancel();
  vi.advanceTimersByTime(7_999);
  expect(order).toEqual([]);
  vi.advanceTimersByTime(1);
  expect(order).toEqual(['first', 'second', 'from inside']);
});
