import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { appToast } from '@/components/shared/toast/app-toast';
import { useAuthState } from '@/lib/auth-state';
import { isStoreReviewBlocked } from '@/state/store-review-blockers';
import { useAuthDrawer } from './auth-drawer-context';
import { AuthDrawerProvider } from './auth-drawer-provider';
import { useFeatureGate } from './use-feature-gate';

vi.mock('@/lib/auth-state', () => ({ useAuthState: vi.fn() }));
vi.mock('./auth-drawer-panel', () => ({ AuthDrawerPanel: () => null }));
vi.mock('@/components/shared/toast/app-toaster', () => ({ AppToaster: () => null }));
vi.mock('@/components/shared/toast/app-toast', () => ({ appToast: { info: vi.fn(), dismiss: vi.fn() } }));

const visitors = {
  guest: { status: 'anonymous', user: null, guestUserId: null },
  member: { status: 'anonymous', user: null, guestUserId: 'guest-1' },
  restored: { status: 'authenticated', user: { id: 'mio' }, restoring: true },
};
const open = (visitor: keyof typeof visitors) => {
  vi.mocked(useAuthState).mockReturnValue(visitors[visitor] as never);
  const hook = () => ({ drawer: useAuthDrawer(), gate: useFeatureGate() });
  return renderHook(hook, { wrapper: AuthDrawerProvider }).result;
};
const reasons = () => vi.mocked(appToast.info).mock.calls.map(([title]) => title);

beforeEach(() => {
  vi.useFakeTimers();
  vi.mocked(appToast.info).mockReturnValue('toast-1');
});
afterEach(() => {
  vi.clearAllMocks();
  vi.useRealTimers();
});

it('gives the last reason only, and takes it back with the drawer', () => {
  const { drawer } = open('guest').current;
  act(() => drawer.promptLogin('First'));
  act(() => drawer.promptLogin('Second'));
  act(() => vi.advanceTimersByTime(1000));
  expect([reasons(), isStoreReviewBlocked()]).toEqual([['Second'], true]);
  act(() => drawer.closeAuthDrawer());
  expect([vi.mocked(appToast.dismiss).mock.calls, isStoreReviewBlocked()]).toEqual([[['toast-1']], false]);
});

it('gives no reason once the drawer was closed', () => {
  const { drawer } = open('guest').current;
  act(() => drawer.promptLogin());
  act(() => drawer.closeAuthDrawer());
  act(() => vi.advanceTimersByTime(1000));
  expect(reasons()).toEqual([]);
});

it.each([
  ['guest', 'requireSignIn', false],
  ['guest', 'requireMember', false],
  ['member', 'requireSignIn', false],
  ['member', 'requireMember', true],
  ['restored', 'requireSignIn', true],
] as const)('for a %s %s passes: %s', async (visitor, gate, passes) => {
  const action = vi.fn();
  let tellGone = () => {};
  const closeFirst = vi.fn(
    () =>
      new Promise<void>((resolve) => {
        tellGone = resolve;
      }),
  );
  const result = open(visitor);
  act(() => expect(result.current.gate[gate](copy, action, { closeFirst })).toBe(passes));
  expect([action.mock.calls.length, closeFirst.mock.calls.length]).toEqual(passes ? [1, 0] : [0, 1]);
  act(() => vi.advanceTimersByTime(1000));
  expect(isStoreReviewBlocked()).toBe(false);
  await act(async () => tellGone());
  act(() => vi.advanceTimersByTime(1000));
  expect(reasons()).toEqual(passes ? [] : [copy.title]);
});

const copy = { title: 'Save words', detail: 'Sign in to keep them.' };
