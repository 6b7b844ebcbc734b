import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import type { ContractInputs, UserProfile } from '@wendle/common/contract';
import { useCallback } from 'react';
import { createEmitter } from '@/platform/emitter';
import { useAuthState } from './auth-state';
import { mobileRpc } from './mobile-rpc';
import { outdateRunningRead } from './stale-answers';

export type ProfileChange = ContractInputs['app']['user']['updateProfile'];

export interface SaveOptions {
  /** Shows the change before the server has taken it; a refused one goes back. */
  showAtOnce?: boolean;
}

export type SaveProfile = (change: ProfileChange, options?: SaveOptions) => Promise<UserProfile>;

/** Values that a user sees ahead of the server's word. */
interface ShownValues {
  readonly userId: string;
  readonly values: Partial<UserProfile>;
}

export const profileKey = (userId: string | undefined) => ['profile', userId] as const;

const changes = createEmitter();
let shown: readonly ShownValues[] = [];
let lastSave: Promise<unknown> = Promise.resolve();

export const shownProfileValues = { get: () => shown, subscribe: changes.add };

/** Shows values in the profile until the returned function is called. */
export function showInProfile(userId: string, values: Partial<UserProfile>): () => void {
  const entry = { userId, values };
  shown = [...shown, entry];
  changes.emit();
  return () => {
    shown = shown.filter((other) => other !== entry);
    changes.emit();
  };
}

/** The one way to change the signed-in user's profile. */
export function useSaveProfile(): SaveProfile {
  const client = useQueryClient();
  const userId = useAuthState().user?.id;
  return useCallback(
    async (change, { showAtOnce = false } = {}) => {
      if (userId === undefined) throw new Error('Nobody is signed in');
      const hide = showAtOnce ? showInProfile(userId, change) : undefined;
      try {
        return await saveProfile(client, userId, change);
      } finally {
        hide?.();
      }
    },
    [client, userId],
  );
}

/** Sends a change after all earlier ones, so that the last one holds, and keeps what the server answers. */
export function saveProfile(
  client: QueryClient,
  userId: string,
  change: ProfileChange,
): Promise<UserProfile> {
  const queryKey = profileKey(userId);
  // The profile leaves the cache with its user, and the session is another's from then on.
  const isHere = () => client.getQueryState(queryKey) !== undefined;
  const save = async () => {
    if (!isHere()) throw new Error('The account has changed');
    const answer = await mobileRpc.app.user.updateProfile(change);
    if (isHere()) client.setQueryData<UserProfile>(queryKey, (profile) => ({ ...profile, ...answer }));
    outdateRunningRead(client, queryKey);
    return answer;
  };
  const saved = lastSave.then(save);
  lastSave = saved.catch(() => {});
  return saved;
}

/** Keeps what another answer of the server has told of a user, if the profile is still here. */
export function keepProfileValues(
  client: QueryClient,
  userId: string | undefined,
  values: Partial<UserProfile>,
): void {
  client.setQueryData<UserProfile>(profileKey(userId), (profile) => profile && { ...profile, ...values });
  outdateRunningRead(client, profileKey(userId));
}
