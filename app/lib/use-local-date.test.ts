import { act, renderHook } from '@testing-library/react';
import { AppState } from 'react-native';
import { expect, it, vi } from 'vitest';
import { useLocalDate } from './use-local-date';

it('knows the new day when the app comes back after a night, and when it stays open', () => {
  vi.useFakeTimers({ now: new Date(2026, 2, 8, 23) });
  let tell = (_state: 'active' | 'background') => {};
  vi.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    tell = listener;
    return { remove: () => {} };
  });
  const { result } = renderHook(useLocalDate);
  act(() => tell('background'));
  vi.setSystemTime(new Date(2026, 2, 9, 7));
  expect(result.current).toBe('2026-03-08');
  act(() => tell('active'));
  expect(result.current).toBe('2026-03-09');
  act(() => vi.advanceTimersByTime(17.1 * 3_600_000));
  expect(result.current).toBe('2026-03-10');
  vi.useRealTimers();
});
