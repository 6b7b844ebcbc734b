import { useQuery, useQueryClient } from '@tanstack/react-query';
import type { PrimaryLanguageCode } from '@wendle/common';
import type { UserProfile } from '@wendle/common/contract';
import { useCallback, useEffect, useMemo, useSyncExternalStore } from 'react';
import { isAppTargetLanguage } from '@/i18n/app-locales';
import { useAuthState } from './auth-state';
import { takeEarlyProfile } from './early-profile';
import { accountScope, getLocalCache, profileNamespace } from './local-cache';
import { isUnauthorized, mobileRpc } from './mobile-rpc';
import { profileKey, shownProfileValues } from './profile-changes';
import { askInTime } from './timed-request';

export interface ProfileState {
  profile: UserProfile | null;
  loading: boolean;
  failed: boolean;
  retry: () => Promise<void>;
  setProfile: (next: UserProfile | ((current: UserProfile | null) => UserProfile | null)) => void;
}

/** The signed-in user's profile; null for a guest and while it isn't wanted. */
export function useProfile(enabled = true): ProfileState {
  const userId = useAuthState().user?.id;
  const client = useQueryClient();
  const active = enabled && userId !== undefined;
  const { data, dataUpdatedAt, error, isError, refetch } = useQuery({
    queryKey: profileKey(userId),
    queryFn: ({ signal }) => fetchProfile(userId ?? '', signal),
    enabled: active,
    retry: false,
  });

  const shown = useSyncExternalStore(shownProfileValues.subscribe, shownProfileValues.get);
  const profile = useMemo(() => {
    if (!active || !data) return null;
    let current = data;
    for (const { userId: owner, values } of shown) if (owner === userId) current = { ...current, ...values };
    return current;
  }, [active, data, shown, userId]);

  const language = profile?.primaryLanguage;
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is kept runs out unless each answer renews it.
  useEffect(() => {
    if (active) writeCachedProfileLanguage(userId, language);
  }, [active, userId, language, dataUpdatedAt]);

  const setProfile = useCallback<ProfileState['setProfile']>(
    (next) =>
      client.setQueryData<UserProfile>(
        profileKey(userId),
        // Undefined changes nothing: null would pass for a profile that has been read.
        (current) => (typeof next === 'function' ? next(current ?? null) : next) ?? undefined,
      ),
    [client, userId],
  );
  const retry = useCallback(async () => {
    await refetch();
  }, [refetch]);
  return {
    profile,
    loading: active && !profile && !isError,
    failed: active && isError && !profile && !isUnauthorized(error),
    retry,
    setProfile,
  };
}

export function readCachedProfileLanguage(userId: string | null | undefined): PrimaryLanguageCode | null {
  if (!userId) return null;
  const data = getLocalCache().read(profileNamespace(accountScope(userId)), 'profile')?.data;
  const language =
    typeof data === 'object' && data !== null && 'primaryLanguage' in data ? data.primaryLanguage : null;
  return isAppTargetLanguage(language) ? language : null;
}

export function writeCachedProfileLanguage(userId: string | null | undefined, language: unknown): void {
  if (!userId || !isAppTargetLanguage(language)) return;
  getLocalCache().write(profileNamespace(accountScope(userId)), 'profile', '', { primaryLanguage: language });
}

const fetchProfile = (userId: string, signal: AbortSignal): Promise<UserProfile> =>
  askInTime(
    async (inTime) =>
      (await takeEarlyProfile(userId)) ?? mobileRpc.app.user.getProfile(undefined, { signal: inTime }),
    signal,
  );
