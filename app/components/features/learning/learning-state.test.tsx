import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AuthDrawerContext } from '@/components/features/auth/auth-drawer-context';
import { sessionStore } from '@/lib/session-store';
import { LearningStateProvider, useLearningState } from './learning-state';

const { bookmark, auth } = vi.hoisted(() => ({
  bookmark: {
    toggleArticle: vi.fn(),
    toggleVocabulary: vi.fn(),
    listArticles: vi.fn(),
    listVocabulary: vi.fn(),
  },
  auth: { current: { status: 'authenticated', user: { id: 'mio' } as { id: string } | null } },
}));
vi.mock('@/lib/mobile-rpc', () => ({ mobileRpc: { app: { bookmark } } }));
vi.mock('@/lib/auth-state', () => ({ useAuthState: () => auth.current }));
vi.mock('@/state/launch-settled', () => ({
  whenLaunchSettled: (callback: () => void) => {
    callback();
    return () => {};
  },
}));

const promptLogin = vi.fn();
const drawer = { openAuthDrawer: vi.fn(), closeAuthDrawer: vi.fn(), promptLogin };

function wrapper({ children }: { children: ReactNode }) {
  return (
    <QueryClientProvider client={new QueryClient()}>
      <AuthDrawerContext value={drawer}>
        <LearningStateProvider>{children}</LearningStateProvider>
      </AuthDrawerContext>
    </QueryClientProvider>
  );
}

beforeEach(async () => {
  localStorage.clear();
  await sessionStore.setToken('token');
  auth.current = { status: 'authenticated', user: { id: 'mio' } };
  bookmark.listArticles.mockResolvedValue({ items: [{ articleId: 'fox' }], totalPages: 1 });
  bookmark.listVocabulary.mockImplementation(async ({ page }: { page: number }) => ({
    items: [{ text: '猫' }, { text: `${page}` }],
    totalPages: 9,
  }));
});
afterEach(() => vi.clearAllMocks());

async function open() {
  const hook = renderHook(useLearningState, { wrapper });
  await waitFor(() => expect(hook.result.current.bookmarkedArticleIds).toEqual(['fox']));
  return hook;
}

it('takes the account’s lists, each word once and four pages at most', async () => {
  const { result } = await open();
  expect(result.current.bookmarkedWords).toEqual(['猫', '1', '2', '3', '4']);
});

it('shows a mark at once, follows the server, and takes it back when the server fails', async () => {
  const { result } = await open();
  let answer = (_value: { bookmarked: boolean }) => {};
  const pending = new Promise<{ bookmarked: boolean }>((resolve) => {
    answer = resolve;
  });
  bookmark.toggleVocabulary.mockReturnValueOnce(pending);
  let saved: Promise<boolean | null> = Promise.resolve(null);
  await act(async () => {
    saved = result.current.toggleWordBookmark('犬', { articleId: 'fox' });
  });
  expect(result.current.bookmarkedWords.at(-1)).toBe('犬');
  await act(async () => answer({ bookmarked: false }));
  expect(await saved).toBe(false);
  expect(result.current.bookmarkedWords).not.toContain('犬');

  bookmark.toggleArticle.mockRejectedValueOnce(new Error('offline'));
  await act(async () => expect(await result.current.toggleArticleBookmark('fox')).toBeNull());
  expect(result.current.bookmarkedArticleIds).toEqual(['fox']);
});

it('asks a guest to sign in and changes nothing', async () => {
  const { result } = await open();
  await sessionStore.clear();
  await act(async () => expect(await result.current.toggleArticleBookmark('rain')).toBeNull());
  expect(promptLogin).toHaveBeenCalledWith('Sign in to save articles', expect.any(String));
  expect(bookmark.toggleArticle).not.toHaveBeenCalled();
});

it('shows nothing of one account to the next', async () => {
  const { result, rerender } = await open();
  let answer = (_value: { bookmarked: boolean }) => {};
  bookmark.toggleArticle.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await act(async () => {
    result.current.toggleArticleBookmark('rain');
  });
  bookmark.listArticles.mockReturnValue(new Promise(() => {}));
  auth.current = { status: 'authenticated', user: { id: 'yui' } };
  rerender();
  expect(result.current.bookmarkedArticleIds).toEqual([]);
  await act(async () => answer({ bookmarked: true }));
  expect(result.current.bookmarkedArticleIds).toEqual([]);
});
