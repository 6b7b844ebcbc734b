import { useEffect, useRef, useState } from 'react';
import { confirmedAuthStatus } from '@/lib/auth-controller';
import { useAuthState } from '@/lib/auth-state';
import { guestAccountStore } from '@/lib/guest-account-store';
import { mobileRpc } from '@/lib/mobile-rpc';
import { onForegroundChange } from '@/platform/app-state';
import { setStoreReviewBlocker } from '@/state/store-review-blockers';

export const GUEST_MERGE_RETRY_MS = [5_000, 30_000, 120_000, 600_000] as const;

const BLOCKER = 'guest-merge';

interface GuestMergeResult {
  status: string;
}

/** Brings what a guest has done into the account that he signs in to. */
export function GuestMergeBridge() {
  const auth = useAuthState();
  const { guestUserId, forgetGuestAccount } = auth;
  const userId = confirmedAuthStatus(auth) === 'authenticated' ? auth.user?.id : undefined;
  const [tick, setTick] = useState(0);
  const attempted = useRef<string | null>(null);
  const failures = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a tick is the sign to look again
  useEffect(() => {
    const pair = `${userId}:${guestUserId}`;
    if (!userId || !guestUserId || attempted.current === pair) return;
    attempted.current = pair;
    setStoreReviewBlocker(BLOCKER, true);
    mergeGuest(forgetGuestAccount)
      .then((answered) => {
        if (answered) failures.current = 0;
      })
      .catch(() => {
        failures.current += 1;
        attempted.current = null;
        clearTimeout(timer.current);
        timer.current = setTimeout(() => setTick(next), guestMergeRetryDelay(failures.current));
      })
      .finally(() => setStoreReviewBlocker(BLOCKER, false));
  }, [userId, guestUserId, forgetGuestAccount, tick]);

  useEffect(() => {
    const stop = onForegroundChange((foreground) => {
      if (foreground && failures.current > 0) setTick(next);
    });
    return () => {
      stop();
      clearTimeout(timer.current);
    };
  }, []);

  return null;
}

const next = (count: number): number => count + 1;

/** Whether the server was asked and has answered. */
async function mergeGuest(forgetGuestAccount: () => Promise<void>): Promise<boolean> {
  const guest = await guestAccountStore.get();
  if (!guest) return false;
  const result = await mobileRpc.app.mobile.guest.merge({ guestToken: guest.token });
  // Another guest account may have taken its place meanwhile, with data of its own.
  const isSame = (await guestAccountStore.get())?.token === guest.token;
  if (guestMergeEffects(result).forget && isSame) await forgetGuestAccount();
  return true;
}

export const guestMergeEffects = ({ status }: GuestMergeResult): { forget: boolean } => ({
  forget: status === 'merged' || status === 'guest_not_found',
});

export function guestMergeRetryDelay(failures: number): number {
  const index = Math.min(Math.max(failures, 1), GUEST_MERGE_RETRY_MS.length) - 1;
  return GUEST_MERGE_RETRY_MS[index] ?? GUEST_MERGE_RETRY_MS[0];
}
