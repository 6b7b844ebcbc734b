import { renderHook } from '@testing-library/react';
import { beforeEach, expect, it } from 'vitest';
import { isPressSuppressed, resetPressGuard } from './press-guard';
import { usePressGuard } from './use-press-guard';

let now = 1000;
beforeEach(() => resetPressGuard(() => now));

it('frees the guard when a component goes in the middle of a drag, also when told of the drag late', () => {
  const { result, unmount } = renderHook(usePressGuard);
  result.current.activate();
  expect(isPressSuppressed()).toBe(true);
  unmount();
  result.current.activate();
  now += 250;
  expect(isPressSuppressed()).toBe(false);
});
