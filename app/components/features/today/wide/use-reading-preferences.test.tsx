/*
 * Checks that a preference switch follows the saved profile: it stays put with a toast when saving
 * fails, and turns once a later save succeeds. The hook runs against a real query client, with
 * only the calls around it mocked.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { profileKey } from '@/lib/profile-changes';
import { useReadingPreferences } from './use-reading-preferences';

/**
 * Vitest lifts vi.mock above the imports, so mocks used in its factories have to exist that early.
 */
const { updateProfile, error } = vi.hoisted(() => ({ updateProfile: vi.fn(), error: vi.fn() }));
// getProfile never settles, so no fetched answer can replace the profile put into the cache below.
vi.mock('@/lib/mobile-rpc', () => ({
  mobileRpc: { app: { user: { updateProfile, getProfile: () => new Promise(() => {}) } } },
  isUnauthorized: () => false,
}));
vi.mock('@/lib/auth-state', () => ({ useAuthState: () => ({ user: { id: 'mio' } }) }));
vi.mock('@/components/shared/toast/app-toast', () => ({ appToast: { error } }));

it('turns a switch once it is saved, and says so when it is not', async () => {
  const client = new QueryClient();
  client.setQueryData(profileKey('mio'), { id: 'mio', articleUnreadOnly: false });
  const { result } = renderHook(() => useReadingPreferences(true), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });

  updateProfile.mockRejectedValueOnce(new Error('away'));
  await act(() => result.current.toggle('unreadOnly', true));
  expect(result.current).toMatchObject({ values: { unreadOnly: false }, pending: null });
  expect(error).toHaveBeenCalledWith("Couldn't save your reading settings", {
    description: 'Please try again later.',
  });

  // Answers with the change itself, as a server would with the saved profile.
  updateProfile.mockImplementationOnce(async (change) => ({ id: 'mio', ...change }));
  await act(() => result.current.toggle('unreadOnly', true));
  await waitFor(() => expect(result.current.values.unreadOnly).toBe(true));
  expect(updateProfile).toHaveBeenLastCalledWith({ articleUnreadOnly: true });
});
