import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { appToast } from '@/components/shared/toast/app-toast';
import { MobileAuthError } from '@/lib/auth-errors';
import { useAuthState } from '@/lib/auth-state';
import { useAuthForm } from './use-auth-form';

vi.mock('@/lib/auth-state', () => ({ useAuthState: vi.fn() }));
vi.mock('@/components/shared/toast/app-toast', () => ({
  appToast: { success: vi.fn(), info: vi.fn(), authError: vi.fn(), dismiss: vi.fn() },
}));

const auth = {
  signIn: vi.fn(),
  signUp: vi.fn(),
  resetPassword: vi.fn(),
  sendEmailOtp: vi.fn(),
  giveUpSignIn: vi.fn(),
};
const onSuccess = vi.fn();
const switchMode = vi.fn();

beforeEach(() => {
  vi.useFakeTimers();
  vi.mocked(useAuthState).mockReturnValue(auth as never);
});
afterEach(() => {
  vi.resetAllMocks();
  vi.useRealTimers();
});

const refusal = (code: string) => new MobileAuthError({ status: 400, code });
const toasts = () =>
  [appToast.success, appToast.info, appToast.authError].flatMap((show) =>
    vi.mocked(show).mock.calls.map(([title]) => title),
  );

async function openForm(email = 'mio@example.com', password = 'kotoba-no-mori') {
  const { result } = renderHook(() => useAuthForm(onSuccess, switchMode));
  await act(async () => {
    result.current.setEmail(email);
    result.current.setPassword(password);
  });
  return result;
}

it('sends one request for two quick taps', async () => {
  const form = await openForm();
  await act(async () => {
    form.current.submit('password');
    form.current.submit('password');
  });
  expect(auth.signIn).toHaveBeenCalledTimes(1);
  expect([onSuccess.mock.calls.length, toasts()]).toEqual([1, ['Signed in']]);
});

it('leads an unknown address to sign-up, without the password', async () => {
  const form = await openForm();
  auth.signIn.mockRejectedValue(refusal('USER_NOT_FOUND'));
  await act(() => form.current.submit('password'));
  expect([form.current.password, toasts()]).toEqual(['', ["Couldn't sign in"]]);
  vi.advanceTimersToNextFrame();
  expect(switchMode).toHaveBeenCalledWith('signup');
});

it('leaves a reopened form alone when an earlier sign-in fails', async () => {
  const form = await openForm();
  let fail = (_error: Error) => {};
  auth.signIn.mockReturnValueOnce(
    new Promise((_resolve, reject) => {
      fail = reject;
    }),
  );
  await act(async () => {
    form.current.submit('password');
    form.current.resetForm();
  });
  await act(async () => {
    form.current.setPassword('typed anew');
    fail(refusal('USER_NOT_FOUND'));
  });
  vi.advanceTimersToNextFrame();
  expect([form.current.password, toasts()]).toEqual(['typed anew', ["Couldn't sign in"]]);
  expect(switchMode).not.toHaveBeenCalled();
});

it('reports a password as reset when only the sign-in after it fails', async () => {
  const form = await openForm();
  auth.signIn.mockRejectedValue(refusal('NETWORK_ERROR'));
  await act(async () => form.current.setOtp('123456'));
  await act(() => form.current.submit('reset'));
  expect(toasts()).toEqual(['Password reset']);
  expect([form.current.email, form.current.otp]).toEqual(['mio@example.com', '']);
  expect(switchMode).toHaveBeenCalledWith('password');
});

it('counts the wait for another code down, also over time spent in the mail app', async () => {
  const form = await openForm();
  await act(() => form.current.sendCode());
  expect(form.current.resendSeconds).toBe(60);
  await act(async () => vi.advanceTimersByTime(1000));
  expect(form.current.resendSeconds).toBe(59);

  const now = performance.now();
  vi.spyOn(performance, 'now').mockReturnValue(now + 40_000);
  await act(async () => vi.advanceTimersByTime(1000));
  expect(form.current.resendSeconds).toBe(19);
  await act(() => form.current.sendCode());
  expect(auth.sendEmailOtp).toHaveBeenCalledTimes(1);
});

it('answers a code request for an unknown address with a notice that fits that address only', async () => {
  const form = await openForm('nobody@example.com');
  auth.sendEmailOtp.mockRejectedValue(refusal('USER_NOT_FOUND'));
  await act(() => form.current.sendCode());
  expect([form.current.accountNotFound, form.current.resendSeconds, toasts()]).toEqual([true, 0, []]);
  await act(async () => form.current.setEmail('somebody@example.com'));
  expect(form.current.accountNotFound).toBe(false);
});
