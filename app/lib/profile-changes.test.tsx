/*
 * Checks how profile changes are shown, sent and taken back, with a server that answers only when
 * the test tells it to. Each updateProfile call leaves its promise open in calls, so a test can
 * look at the profile between sending and answer. open renders the hooks on a fresh query client
 * and waits for the loaded profile first.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { beforeEach, expect, it, vi } from 'vitest';
import { profileKey, useSaveProfile } from './profile-changes';
import { useProfile } from './use-profile';

const { user, auth } = vi.hoisted(() => ({
  user: { getProfile: vi.fn(), updateProfile: vi.fn() },
  auth: { user: { id: 'mio' } },
}));
vi.mock('./mobile-rpc', () => ({ mobileRpc: { app: { user } }, isUnauthorized: () => false }));
vi.mock('./auth-state', () => ({ useAuthState: () => auth }));

let stored = {};
/** Changes that the server has not yet answered. */
let calls: { change: object; answer: () => Promise<void>; refuse: () => Promise<void> }[] = [];

beforeEach(() => {
  calls = [];
  stored = { id: 'mio', articleUnreadOnly: false, articleRecommendLevel: false };
  user.getProfile.mockImplementation(async () => stored);
  user.updateProfile.mockImplementation(
    (change: object) =>
      new Promise((resolve, reject) => {
        const answer = async () => {
          // The record changes only with the answer, so a refused change never reaches it.
          stored = { ...stored, ...change };
          resolve(stored);
        };
        calls.push({ change, answer, refuse: async () => reject(new Error('away')) });
      }),
  );
});

async function open() {
  const client = new QueryClient();
  const { result } = renderHook(() => ({ profile: useProfile().profile, save: useSaveProfile() }), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <QueryClientProvider client={client}>{children}</QueryClientProvider>
    ),
  });
  await waitFor(() => expect(result.current.profile).toEqual(stored));
  const isSent = (count: number) => waitFor(() => expect(calls).toHaveLength(count));
  return { client, result, isSent };
}

it('shows changes at once, sends them one by one, and takes back only what is refused', async () => {
  const { result, isSent } = await open();
  const outcomes: string[] = [];
  // Handles both results, so a refusal leaves no unhandled rejection and the order of outcomes can
  // be compared.
  const save = (change: object) =>
    result.current.save(change, { showAtOnce: true }).then(
      () => outcomes.push('saved'),
      () => outcomes.push('refused'),
    );
  act(() => {
    save({ articleUnreadOnly: true });
    save({ articleRecommendLevel: true });
    save({ articleUnreadOnly: false });
  });
  const shown = () => [
    result.current.profile?.articleUnreadOnly,
    result.current.profile?.articleRecommendLevel,
  ];
  // The changes show in order before any answer: the first field goes to true and back to false,
  // the second to true.
  expect(shown()).toEqual([false, true]);
  await isSent(1);
  await act(async () => calls[0]?.answer());
  // The server now holds true for the first field, but the third change still waits and keeps it
  // at false.
  expect(shown()).toEqual([false, true]);
  await isSent(2);
  await act(async () => calls[1]?.refuse());
  // Only the second field falls back, as its change was the one refused.
  expect(shown()).toEqual([false, false]);
  await isSent(3);
  await act(async () => calls[2]?.answer());
  await waitFor(() => expect(outcomes).toEqual(['saved', 'refused', 'saved']));
  expect(shown()).toEqual([false, false]);
});

it('never sends what a former user still had to change', async () => {
  const { client, result, isSent } = await open();
  const first = result.current.save({ name: 'Mio' });
  const second = result.current.save({ name: 'Mio Ito' });
  await isSent(1);
  // Removes the profile from the cache while the first change is under way and the second waits.
  client.removeQueries({ queryKey: profileKey('mio') });
  await calls[0]?.answer();
  // The first was already sent and still resolves; the second is rejected without being sent.
  await first;
  await expect(second).rejects.toThrow('The account has changed');
  expect(calls).toHaveLength(1);
  // The late answer must not bring the former user's profile back into the cache.
  expect(client.getQueryData(profileKey('mio'))).toBeUndefined();
});
