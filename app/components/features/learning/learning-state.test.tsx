/*
 * Tests the saved words and articles as components see them, through the real provider with a
 * mocked bookmark API, account and launch signal. The marks live in stores outside React and
 * outlast a component, so the setup and cleanup around each test matter, and so does the place of
 * the first test. Most tests start from open, which waits until the account's articles have
 * arrived.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AuthDrawerContext } from '@/components/features/auth/auth-drawer-context';
import { appToast } from '@/components/shared/toast/app-toast';
import { sessionStore } from '@/lib/session-store';
import { secureStore } from '@/platform/secure-store';
import { LearningStateProvider, useLearningState } from './learning-state';
import { noteMarks } from './saved';

/**
 * Hoisted so that the mock factories can reach it. The account sits in a holder whose content
 * signInAs replaces, and the mocked useAuthState reads it on each call, so a rerender sees the new
 * account.
 */
const { bookmark, auth } = vi.hoisted(() => ({
  bookmark: {
    toggleArticle: vi.fn(),
    toggleVocabulary: vi.fn(),
    listArticles: vi.fn(),
    listVocabulary: vi.fn(),
  },
  auth: { current: { status: 'authenticated', user: null as { id: string } | null } },
}));
vi.mock('@/lib/mobile-rpc', async (importOriginal) => ({
  ...(await importOriginal<object>()),
  mobileRpc: { app: { bookmark } },
}));
vi.mock('@/lib/auth-state', () => ({ useAuthState: () => auth.current }));
// Runs the callback at once and returns a cancel function that does nothing, so no test has to
// wait for a launch.
vi.mock('@/state/launch-settled', () => ({
  whenLaunchSettled: (callback: () => void) => {
    callback();
    return () => {};
  },
}));

/**
 * Has to equal the key the app itself stores under, since two tests read or write that entry
 * directly.
 */
const STORAGE_KEY = 'wendle.mobile.learning-state.v2';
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

const signInAs = (id: string | null) => {
  auth.current = { status: id ? 'authenticated' : 'anonymous', user: id ? { id } : null };
};

beforeEach(async () => {
  localStorage.clear();
  await sessionStore.setToken('token');
  signInAs('mio');
  bookmark.listArticles.mockResolvedValue({ items: [{ articleId: 'fox' }], totalPages: 1 });
  // Each page repeats 猫 and adds its own number, and nine pages are claimed. That brings out both
  // the removal of duplicates and the limit on pages.
  bookmark.listVocabulary.mockImplementation(async ({ page }: { page: number }) => ({
    items: [{ text: '猫' }, { text: `${page}` }],
    totalPages: 9,
  }));
});
afterEach(async () => {
  // Unmounting alone wouldn't empty the stores, so the provider is rendered once more without a
  // user before the next test begins.
  signInAs(null);
  renderHook(useLearningState, { wrapper }).unmount();
  vi.clearAllMocks();
});

async function open() {
  const hook = renderHook(useLearningState, { wrapper });
  await waitFor(() => expect(hook.result.current.bookmarkedArticleIds).toEqual(['fox']));
  return hook;
}

// Stands first: only a start takes over what the device remembers.
it('shows what the device remembers until the account has answered', async () => {
  // The articles are deliberately no array: parseLearningLists turns the 7 into an empty list and
  // still keeps the word beside it.
  await secureStore.setItem(STORAGE_KEY, '{"bookmarkedArticleIds":7,"bookmarkedWords":["犬"]}');
  // This promise never settles, so the account's articles can't arrive while the test looks at the
  // remembered words.
  bookmark.listArticles.mockReturnValue(new Promise(() => {}));
  const { result } = renderHook(useLearningState, { wrapper });
  await waitFor(() => expect(result.current.bookmarkedWords).toEqual(['犬']));
});

it('takes the account’s lists, each word once and four pages at most, and keeps them on the device', async () => {
  const { result } = await open();
  // Pages 1 to 4 yield 猫 four times and the numbers 1 to 4; the repeated word stays where it was
  // first met.
  expect(result.current.bookmarkedWords).toEqual(['猫', '1', '2', '3', '4']);
  expect(JSON.parse((await secureStore.getItem(STORAGE_KEY)) ?? '')).toEqual({
    bookmarkedArticleIds: ['fox'],
    bookmarkedWords: ['猫', '1', '2', '3', '4'],
  });
});

it('removes what only another answer has told to be saved, however late that answer is heard of again', async () => {
  const { result } = await open();
  const answer = Promise.resolve({ word: '雨' });
  // Passes the same answer through noteMarks on each call, as when a cached answer is met again.
  const told = () => noteMarks(answer, ({ word }) => ({ words: [[word, true]] }));
  await act(told);
  expect(result.current.bookmarkedWords).toContain('雨');

  bookmark.toggleVocabulary.mockResolvedValue({ bookmarked: false });
  await act(async () => {
    // Begun before the toggle and awaited after it, so its claim that the word is saved is older
    // than the removal and must not undo it.
    const late = told();
    // No wasSaved is passed, so the toggle reads the store, finds 雨 saved and asks for its
    // removal. The server's first answer already agrees, hence the single call.
    expect(await result.current.toggleWordBookmark('雨')).toBe(false);
    await late;
  });
  expect(result.current.bookmarkedWords).not.toContain('雨');
  expect(bookmark.toggleVocabulary).toHaveBeenCalledOnce();
});

it('follows a change of many words at once', async () => {
  const { result } = await open();
  act(() => result.current.markWordsSaved(['雨', '雪', '雨'], true));
  // The repeated 雨 counts once, and new words go to the end in the order given.
  expect(result.current.bookmarkedWords.slice(-2)).toEqual(['雨', '雪']);
  act(() => result.current.markWordsSaved(['雨', '猫'], false));
  expect(result.current.bookmarkedWords).toEqual(['1', '2', '3', '4', '雪']);
});

// The last column is the number of calls expected. A guest has no token, so the toggle stops
// before the server; the other still holds a token, and the call is made and refused with 401.
// Both are asked to sign in and get null.
it.each([
  ['a guest', () => sessionStore.clear(), 0],
  ['whoever was signed out elsewhere', () => {}, 1],
])('asks %s to sign in and changes nothing', async (_who, end, calls) => {
  const { result } = await open();
  await end();
  bookmark.toggleArticle.mockRejectedValue({ status: 401 });
  await act(async () => expect(await result.current.toggleArticleBookmark('rain')).toBeNull());
  expect(promptLogin).toHaveBeenCalledWith('Sign in to save articles', expect.any(String));
  expect(bookmark.toggleArticle).toHaveBeenCalledTimes(calls);
  expect(result.current.bookmarkedArticleIds).toEqual(['fox']);
});

it('tells when something couldn’t be saved', async () => {
  const tell = vi.spyOn(appToast, 'error');
  const { result } = await open();
  // A 500 isn't a refused session, so the learner gets a message instead of a sign-in prompt. The
  // message appears because the toggle wanted to save; a failed removal shows none here.
  bookmark.toggleArticle.mockRejectedValue({ status: 500 });
  await act(async () => expect(await result.current.toggleArticleBookmark('rain')).toBeNull());
  expect(tell).toHaveBeenCalledExactlyOnceWith("Couldn't save the article. Please try again later.");
  expect(promptLogin).not.toHaveBeenCalled();
  expect(result.current.bookmarkedArticleIds).toEqual(['fox']);
});

it('shows nothing of one account to the next', async () => {
  const { result, rerender } = await open();
  // The next account's articles never arrive, so the empty list must come from the change of
  // account itself, not from a new answer.
  bookmark.listArticles.mockReturnValue(new Promise(() => {}));
  signInAs('yui');
  rerender();
  // Checked right after the rerender without waiting, since even a brief glimpse of the former
  // account's marks would be wrong.
  expect(result.current.bookmarkedArticleIds).toEqual([]);
  expect(result.current.bookmarkedWords).toEqual([]);
});
