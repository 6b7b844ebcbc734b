import { act, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { guestAccountStore } from '@/lib/guest-account-store';
import { isStoreReviewBlocked } from '@/state/store-review-blockers';
import { GuestMergeBridge } from './guest-merge-bridge';

const { merge, forgetGuestAccount, auth } = vi.hoisted(() => {
  const forgetGuestAccount = vi.fn();
  const state = { status: 'authenticated', restoring: false, user: { id: 'mio' }, guestUserId: 'guest' };
  return { merge: vi.fn(), forgetGuestAccount, auth: { current: { ...state, forgetGuestAccount } } };
});
vi.mock('@/lib/mobile-rpc', () => ({ mobileRpc: { app: { mobile: { guest: { merge } } } } }));
vi.mock('@/lib/auth-state', () => ({ useAuthState: () => auth.current }));

beforeEach(async () => {
  vi.useFakeTimers();
  auth.current = { ...auth.current, restoring: false };
  await guestAccountStore.set({ userId: 'guest', token: 'guest-token' });
});
afterEach(() => {
  vi.useRealTimers();
  vi.clearAllMocks();
});

const pass = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));

it('waits until the session is confirmed, then merges once and forgets the guest', async () => {
  merge.mockResolvedValue({ status: 'merged' });
  auth.current = { ...auth.current, restoring: true };
  const { rerender } = render(<GuestMergeBridge />);
  await pass(0);
  expect(merge).not.toHaveBeenCalled();

  auth.current = { ...auth.current, restoring: false };
  rerender(<GuestMergeBridge />);
  await pass(0);
  expect(merge.mock.calls).toEqual([[{ guestToken: 'guest-token' }]]);
  expect(forgetGuestAccount).toHaveBeenCalledOnce();
  expect(isStoreReviewBlocked()).toBe(false);
});

it('tries a failed merge again after 5 s, 30 s, 2 min and then every 10 min', async () => {
  merge.mockRejectedValue(new Error('offline'));
  render(<GuestMergeBridge />);
  await pass(0);
  for (const [index, delay] of [5_000, 30_000, 120_000, 600_000, 600_000].entries()) {
    await pass(delay - 1);
    expect(merge).toHaveBeenCalledTimes(index + 1);
    await pass(1);
    expect(merge).toHaveBeenCalledTimes(index + 2);
  }
  expect(forgetGuestAccount).not.toHaveBeenCalled();
});

it('keeps a guest account that took the place of the merged one', async () => {
  let answer: (result: { status: string }) => void = () => {};
  merge.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  render(<GuestMergeBridge />);
  await pass(0);
  await guestAccountStore.set({ userId: 'later', token: 'later-token' });
  answer({ status: 'merged' });
  await pass(0);
  expect(forgetGuestAccount).not.toHaveBeenCalled();
});
