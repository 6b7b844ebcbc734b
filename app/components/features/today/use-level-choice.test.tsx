import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { profileKey } from '@/lib/profile-changes';
import { LEVEL_UNDO_MS, useLevelChoice } from './use-level-choice';

const { updateProfile, capture, toast } = vi.hoisted(() => ({
  updateProfile: vi.fn(),
  capture: vi.fn(),
  toast: { success: vi.fn(), error: vi.fn() },
}));
vi.mock('@/lib/mobile-rpc', () => ({ mobileRpc: { app: { user: { updateProfile } } } }));
vi.mock('@/lib/auth-state', () => ({ useAuthState: () => ({ user: { id: 'mio' } }) }));
vi.mock('@/lib/analytics/analytics', () => ({ analytics: { capture } }));
vi.mock('@/components/shared/toast/app-toast', () => ({ appToast: toast }));

beforeEach(() => vi.clearAllMocks());

function levelChoice() {
  const client = new QueryClient();
  client.setQueryData(profileKey('mio'), { name: 'Mio', articleReadingLevel: 'N3' });
  const { result } = renderHook(useLevelChoice, {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  return { result, level: () => client.getQueryData(profileKey('mio')) };
}

test('a step down can be taken back from its message', async () => {
  updateProfile.mockImplementation(async ({ articleReadingLevel }) => ({ articleReadingLevel }));
  const { result, level } = levelChoice();
  const options = { source: 'suggestion', message: 'switched', undoTo: 'N3' } as const;
  expect(await act(() => result.current.saveLevel('N4', options))).toBe(true);
  expect(level()).toEqual({ name: 'Mio', articleReadingLevel: 'N4' });

  const [text, { duration, action }] = toast.success.mock.lastCall ?? [];
  expect([text, duration]).toEqual(['Your level is now N4', LEVEL_UNDO_MS]);
  await act(async () => action.onClick());
  expect(level()).toMatchObject({ articleReadingLevel: 'N3' });
  expect(toast.success).toHaveBeenLastCalledWith('Back to N3');
  expect(capture.mock.calls.map(([, { from_level, source }]) => [from_level, source])).toEqual([
    ['N3', 'suggestion'],
    ['N4', 'undo'],
  ]);
});

test.each([
  ['saved', "Couldn't save your level"],
  ['none', "Couldn't change your level"],
] as const)('a failed save with message "%s" changes nothing and says so', async (message, told) => {
  updateProfile.mockRejectedValue(new Error('away'));
  const { result, level } = levelChoice();
  expect(await act(() => result.current.saveLevel('N4', message))).toBe(false);
  expect(level()).toMatchObject({ articleReadingLevel: 'N3' });
  expect(toast.error).toHaveBeenCalledWith(told);
  expect(capture).not.toHaveBeenCalled();
  expect(result.current.saving).toBe(false);
});
