import type { PrimaryLanguageCode, PushPreferences } from '@wendle/common';
import { APP_PLATFORM, appVersion } from '@/platform/application';
import { currentUserId } from '../current-user';
import { deviceTimeZone } from '../local-date';
import { mobileRpc } from '../mobile-rpc';
import { getPushToken } from './push-token';

export interface PushSyncInput {
  userId: string;
  /** Of the pushes. */
  locale: PrimaryLanguageCode;
  uiLocale: string;
  preferences: PushPreferences;
}

export interface PushSyncResult {
  registered: boolean;
  serverFollowup: boolean;
  /** Names the user and the device. */
  identity?: string;
}

/** What the server was last told, as long as that is worth no new request. */
interface PushRegistration {
  userId: string;
  token: string;
  key: string;
  /** In ms. */
  at: number;
  serverFollowup: boolean;
}

const REUSE_MS = 6 * 60 * 60_000;

let last: PushRegistration | null = null;
/** Whose sign-in has been told to end: nothing registers for it any more. */
let leavingUserId: string | null = null;
let queue: Promise<unknown> = Promise.resolve();

/** Tells the server where to reach the user. Null when the user has gone meanwhile. */
export const syncPushRegistration = (input: PushSyncInput): Promise<PushSyncResult | null> =>
  enqueue(async () => {
    const isWanted = () => currentUserId() === input.userId && leavingUserId !== input.userId;
    if (!isWanted()) return null;
    const token = await getPushToken();
    if (!isWanted()) return null;
    if (!token) return { registered: false, serverFollowup: false };

    const { userId, locale, uiLocale, preferences } = input;
    const identity = `${userId}:${token}`;
    const timeZone = deviceTimeZone();
    const version = appVersion() || undefined;
    const key = JSON.stringify([locale, uiLocale, timeZone ?? '', version ?? '', preferences]);
    const known = last?.userId === userId && last.token === token && last.key === key ? last : null;
    if (known && Date.now() - known.at < REUSE_MS)
      return { registered: true, serverFollowup: known.serverFollowup, identity };

    const answer = await mobileRpc.app.mobile.push.register({
      pushToken: token,
      platform: APP_PLATFORM,
      appVersion: version,
      timeZone,
      locale,
      uiLocale,
      preferences,
    });
    if (!isWanted()) return null;
    const serverFollowup = answer?.serverFollowup === true;
    last = { userId, token, key, at: Date.now(), serverFollowup };
    return { registered: true, serverFollowup, identity };
  });

/** Takes the device back from a user who signs out, after whatever is still being told of them. */
export function unregisterPush(): Promise<void> {
  const userId = currentUserId();
  leavingUserId = userId;
  return enqueue(async () => {
    const token = last?.token ?? (await getPushToken());
    last = null;
    // The next user's registration has the same token.
    if (token && userId !== null && currentUserId() === userId)
      await mobileRpc.app.mobile.push.unregister({ pushToken: token });
  });
}

/** Nobody is signed in: the next sign-in registers anew. */
export function forgetPushRegistration(): void {
  last = null;
  leavingUserId = null;
}

function enqueue<Result>(work: () => Promise<Result>): Promise<Result> {
  const done = queue.then(work);
  queue = done.catch(() => {});
  return done;
}
