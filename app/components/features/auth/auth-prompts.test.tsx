import { act, cleanup, renderHook, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { useAuthState } from '@/lib/auth-state';
import { isStoreReviewBlocked } from '@/state/store-review-blockers';
import { useAuthDrawer } from './auth-drawer-context';
import { AuthDrawerProvider } from './auth-drawer-provider';
import { useFeatureGate } from './use-feature-gate';

vi.mock('@/lib/auth-state', () => ({ useAuthState: vi.fn() }));
vi.mock('./auth-drawer-panel', () => ({
  AuthDrawerPanel: ({ visible, reason }: { visible: boolean; reason?: string }) =>
    visible && <dialog open>{reason}</dialog>,
}));
vi.mock('@/components/shared/toast/app-toaster', () => ({ AppToaster: () => null }));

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
const reason = () => screen.queryByRole('dialog')?.textContent;

afterEach(cleanup);

it('gives the last reason, and none when it is opened without', () => {
  const { drawer } = open('guest').current;
  act(() => drawer.promptLogin('First'));
  act(() => drawer.promptLogin('Second', 'Because.'));
  expect([reason(), isStoreReviewBlocked()]).toEqual(['Second\nBecause.', true]);
  act(() => drawer.closeAuthDrawer());
  expect([reason(), isStoreReviewBlocked()]).toEqual([undefined, false]);
  act(() => drawer.openAuthDrawer());
  expect(reason()).toBe('');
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
  expect(isStoreReviewBlocked()).toBe(false);
  await act(async () => tellGone());
  expect(reason()).toBe(passes ? undefined : `${copy.title}\n${copy.detail}`);
});

const copy = { title: 'Save words', detail: 'Sign in to keep them.' };
