import { expect, it, vi } from 'vitest';
import { bringNextScreens } from './bring-next-screens';

vi.mock('@/state/launch-settled', () => ({
  whenLaunchSettled: (callback: () => void) => {
    callback();
    return () => {};
  },
}));

it('can begin again when the shell is built anew long after the launch', () => {
  const stop = bringNextScreens();
  stop();
  expect(() => bringNextScreens()()).not.toThrow();
});
