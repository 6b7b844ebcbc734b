/*
 * Runs the real provider through opening and closing, including an id registered twice and a
 * drawer closed twice.
 */
import { act, renderHook } from '@testing-library/react';
import { expect, it } from 'vitest';
import { DrawerLayerProvider, useDrawerLayer } from './drawer-layer';

it('counts the open drawers and knows the upper one', () => {
  const { result } = renderHook(useDrawerLayer, { wrapper: DrawerLayerProvider });
  const open = (id: string) => {
    let close = () => {};
    act(() => {
      close = result.current?.register(id) ?? close;
    });
    return () => act(close);
  };
  const state = () => [result.current?.openCount, result.current?.topId];

  const closeFirst = open('first');
  const closeSecond = open('second');
  // An id already listed is not added again, so the count stays 2.
  open('second');
  expect(state()).toEqual([2, 'second']);

  // The repeated call finds the id gone and changes nothing.
  closeSecond();
  closeSecond();
  expect(state()).toEqual([1, 'first']);

  closeFirst();
  expect(state()).toEqual([0, null]);
});
