/*
 * Checks how the system's app states are folded into front and back, and that several listeners
 * share one subscription. The spy hands out the listener given to the system, so that the test can
 * play states by hand.
 */
import { AppState, type AppStateStatus } from 'react-native';
import { expect, test, vi } from 'vitest';
import { isForegroundState, onForegroundChange } from './app-state';

test('only changes between front and back are told, through one listener of the system', () => {
  let change: (state: AppStateStatus) => void = () => {};
  const remove = vi.fn();
  const listen = vi.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener;
    return { remove };
  });
  const first = vi.fn();
  const second = vi.fn();
  const removeFirst = onForegroundChange(first);
  const removeSecond = onForegroundChange(second);
  expect(listen).toHaveBeenCalledTimes(1);

  // From the front, 'background' tells false, 'inactive' is still the back, 'active' tells true,
  // and its repetition tells nothing.
  for (const state of ['background', 'inactive', 'active', 'active'] as const) change(state);
  expect(first.mock.calls).toEqual([[false], [true]]);
  expect(second.mock.calls).toEqual([[false], [true]]);

  removeFirst();
  // The shared subscription stays for as long as one listener is left.
  expect(remove).not.toHaveBeenCalled();
  removeSecond();
  expect(remove).toHaveBeenCalledTimes(1);
});

test('a state not yet known counts as the front', () => {
  expect(['active', 'unknown', null, undefined].map(isForegroundState)).toEqual([true, true, true, true]);
  expect(['background', 'inactive'].map(isForegroundState)).toEqual([false, false]);
});
