import type { UserProfile } from '@wendle/common/contract';
import { mobileRpc } from './mobile-rpc';
import { askInTime } from './timed-request';

let pending: Promise<UserProfile | null> | null = null;

/** Asks for the signed-in user's profile before any screen does. */
export function startEarlyProfile(readToken: () => Promise<string | null>): void {
  if (pending) return;
  pending = request(readToken);
  // Whoever takes it hears of a failure; nobody needs to.
  pending.catch(() => {});
}

/** The early profile when it is this user's, once. Fails as its request failed. */
export async function takeEarlyProfile(userId: string): Promise<UserProfile | null> {
  if (!pending) return null;
  const taken = pending;
  pending = Promise.resolve(null);
  const profile = await taken;
  return profile?.id === userId ? profile : null;
}

export function resetEarlyProfile(): void {
  pending = null;
}

async function request(readToken: () => Promise<string | null>): Promise<UserProfile | null> {
  if (!(await readToken().catch(() => null))) return null;
  return askInTime((signal) => mobileRpc.app.user.getProfile(undefined, { signal }));
}
