/*
 * Drives registration and sign-out against a stubbed device and server, and counts or orders the
 * requests that get through. The module under test keeps its last registration, the leaving user
 * and its queue between tests. Signing in here resets the first two but not the queue, so each
 * test awaits all it has started.
 */
import { DEFAULT_PUSH_PREFERENCES } from '@wendle/common';
import { beforeEach, expect, it, vi } from 'vitest';
import { setCurrentUserId } from '../current-user';
import { forgetPushRegistration, syncPushRegistration, unregisterPush } from './push-registration';

const { device, push } = vi.hoisted(() => ({
  device: {
    // The id is trimmed before use; a blank one would end every sync as not registered, without a
    // request.
    readProjectIds: () => [' project '],
    getDeviceToken: async () => 'device',
    getServiceToken: async () => 'token',
  },
  push: { register: vi.fn(), unregister: vi.fn() },
}));
vi.mock('@/platform/notifications', () => ({ deviceNotifications: device }));
vi.mock('../mobile-rpc', () => ({ mobileRpc: { app: { mobile: { push } } } }));

const sync = (userId: string, change: object = {}) =>
  syncPushRegistration({
    userId,
    locale: 'en',
    uiLocale: 'en',
    preferences: { ...DEFAULT_PUSH_PREFERENCES, ...change },
  });

/** Signs in, and begins with nothing known. */
function signIn(userId: string | null) {
  forgetPushRegistration();
  setCurrentUserId(userId);
}

beforeEach(() => {
  vi.useRealTimers();
  // This also wipes the answers of register, so its default has to be set again afterwards.
  vi.resetAllMocks();
  push.register.mockResolvedValue({ serverFollowup: false });
  signIn('mio');
});

it('tells the server once, and again after six hours or a change', async () => {
  // Only the date is faked, so that promises and real timers still run.
  vi.useFakeTimers({ toFake: ['Date'], now: 0 });
  // The second call waits in the queue and then finds what the first one stored, hence a single
  // request.
  const both = await Promise.all([sync('mio'), sync('mio')]);
  expect(both).toEqual(Array(2).fill({ registered: true, serverFollowup: false, identity: 'mio:token' }));
  vi.setSystemTime(6 * 3_600_000 - 1);
  await sync('mio');
  expect(push.register).toHaveBeenCalledTimes(1);
  // Reuse needs an age below six hours, so exactly six hours asks again. The changed preference
  // then makes the third request.
  vi.setSystemTime(6 * 3_600_000);
  await sync('mio');
  await sync('mio', { weeklyReport: false });
  expect(push.register).toHaveBeenCalledTimes(3);
});

it('takes the device back behind a registration that is still on its way, and registers nothing after it', async () => {
  const calls: string[] = [];
  let answer = () => {};
  push.register.mockImplementation(
    () =>
      new Promise((resolve) => {
        answer = () => {
          calls.push('register');
          resolve({ serverFollowup: true });
        };
      }),
  );
  push.unregister.mockImplementation(async () => calls.push('unregister'));
  const late = sync('mio');
  await vi.waitFor(() => expect(push.register).toHaveBeenCalled());
  // The user counts as leaving at once, though the request itself waits behind the open
  // registration.
  const left = unregisterPush();
  const tooLate = sync('mio', { weeklyReport: false });
  answer();
  await left;
  expect(await Promise.all([late, tooLate])).toEqual([null, null]);
  expect(calls).toEqual(['register', 'unregister']);
});

it("never takes the device from the next user, nor keeps a former user's answer", async () => {
  let fail = () => {};
  push.register.mockImplementationOnce(
    () =>
      new Promise((_resolve, reject) => {
        fail = () => reject(new Error('slow'));
      }),
  );
  const late = expect(sync('mio')).rejects.toThrow('slow');
  await vi.waitFor(() => expect(push.register).toHaveBeenCalled());
  const left = unregisterPush();
  // The queued sign-out belongs to mio, but finds ken signed in when its turn comes. Both share
  // one token, so unregistering would cut off ken.
  signIn('ken');
  const next = sync('ken');
  // The failure reaches its own caller only; the queue swallows it and goes on.
  fail();
  await Promise.all([late, left]);
  expect(await next).toMatchObject({ identity: 'ken:token' });
  expect(push.unregister).not.toHaveBeenCalled();
});
