/*
 * Drives `appToast` on fake timers and reads from `toastPresenter` which title is shown. Both are
 * shared by all the tests, so each one starts by dismissing what the last left behind. Durations
 * are checked from both sides, one millisecond before the end and at the end.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { appToast } from './app-toast';
import { toastPresenter } from './toast-presenter';

const shownTitle = () => toastPresenter.getShown()?.title ?? null;

beforeEach(() => {
  vi.useFakeTimers();
  appToast.dismiss();
  // Vitest runs a function returned from `beforeEach` as the clean-up after the test.
  return () => vi.useRealTimers();
});

it('shows one toast at a time, each for its own duration', () => {
  appToast.error('First');
  vi.advanceTimersByTime(3900);
  appToast.success('Second', { duration: 6000 });
  // A timer left over from the first toast could take the second one down within this stretch.
  vi.advanceTimersByTime(5999);
  expect(shownTitle()).toBe('Second');
  vi.advanceTimersByTime(1);
  expect(shownTitle()).toBeNull();
});

it.each([
  ['a sign-in error', () => appToast.authError('Short'), 4600],
  ['a change of a shown toast', () => appToast.update(appToast.info('Old'), { title: 'New' }), 3000],
])('shows %s long enough', (_case, show, duration) => {
  show();
  vi.advanceTimersByTime(duration - 1);
  expect(shownTitle()).not.toBeNull();
  vi.advanceTimersByTime(1);
  expect(shownTitle()).toBeNull();
});

it('turns a loading toast into the outcome of its promise', async () => {
  // The promise constructor runs its callback at once, so `finish` is the real resolver before it
  // is called.
  let finish = (_pages: number) => {};
  const work = new Promise<number>((resolve) => {
    finish = resolve;
  });
  appToast.promise(work, {
    loading: 'Working',
    success: (pages) => `${pages} pages`,
    error: 'Failed',
  });
  vi.advanceTimersByTime(60_000);
  expect(shownTitle()).toBe('Working');
  finish(12);
  // Awaiting a step of zero lets the promise's callbacks run.
  await vi.advanceTimersByTimeAsync(0);
  expect(shownTitle()).toBe('12 pages');
});

it('keeps the outcome of a promise to itself once another toast is shown', async () => {
  appToast.promise(Promise.reject(new Error('no connection')), {
    loading: 'Working',
    success: 'Done',
    error: 'Failed',
  });
  // Shown before the rejection is handled, as promise callbacks wait until the test yields.
  appToast.info('Something else');
  await vi.advanceTimersByTimeAsync(0);
  expect(shownTitle()).toBe('Something else');
});

it('waits for the finger that holds a toast', () => {
  appToast.info('Held');
  vi.advanceTimersByTime(2900);
  const letGo = toastPresenter.hold();
  vi.advanceTimersByTime(10_000);
  expect(shownTitle()).toBe('Held');
  letGo();
  vi.advanceTimersByTime(1000);
  expect(shownTitle()).toBeNull();
});
