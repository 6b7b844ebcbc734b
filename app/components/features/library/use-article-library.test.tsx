import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, renderHook, waitFor } from '@testing-library/react';
import type { UserProfile } from '@wendle/common/contract';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { toastPresenter } from '@/components/shared/toast/toast-presenter';
import { LearningLanguageProvider } from '@/lib/learning-language-provider';
import { requestLibraryLevel, useLibraryLevelRequests } from '@/state/library-level-requests';
import { useArticleLibrary } from './use-article-library';

type StoredPreferences = Pick<UserProfile, 'articleRecommendLevel' | 'articleUnreadOnly'>;

/** A call that the test answers when it likes. */
interface OpenCall {
  input: Partial<StoredPreferences>;
  answer: () => void;
  fail: () => void;
}

const { user, article } = vi.hoisted(() => ({
  user: { getProfile: vi.fn(), updateProfile: vi.fn() },
  article: { list: vi.fn(async () => ({ items: [], hasMore: false })) },
}));
vi.mock('@/lib/mobile-rpc', () => ({
  mobileRpc: { app: { user, article } },
  isUnauthorized: () => false,
}));
vi.mock('@/lib/auth-state', () => ({
  useAuthState: () => ({ status: 'authenticated', user: { id: 'mio' } }),
}));

let client: QueryClient;
let stored: StoredPreferences;
let saves: OpenCall[];

const profile = () => ({ id: 'mio', primaryLanguage: 'en', articleReadingLevel: 'N4', ...stored });

beforeEach(() => {
  client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  stored = { articleRecommendLevel: false, articleUnreadOnly: false };
  saves = [];
  vi.clearAllMocks();
  user.getProfile.mockImplementation(async () => profile());
  user.updateProfile.mockImplementation(
    (input: Partial<StoredPreferences>) =>
      new Promise((resolve, reject) => {
        const answer = () => {
          stored = { ...stored, ...input };
          resolve(profile());
        };
        saves.push({ input, answer, fail: () => reject(new Error('offline')) });
      }),
  );
});

afterEach(cleanup);

function openLibrary() {
  const { result } = renderHook(
    () => {
      const library = useArticleLibrary(true);
      const { filters, applyFilters } = library;
      useLibraryLevelRequests((jlptLevel) => applyFilters({ ...filters, abilityBand: 'all', jlptLevel }));
      return library;
    },
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <QueryClientProvider client={client}>
          <LearningLanguageProvider>{children}</LearningLanguageProvider>
        </QueryClientProvider>
      ),
    },
  );
  return {
    library: () => result.current,
    toggle: (field: 'recommendLevel' | 'unreadOnly') =>
      act(async () => {
        const { filters, applyFilters } = result.current;
        applyFilters({ ...filters, [field]: !filters[field] });
      }),
    settle: (save: OpenCall | undefined, outcome: 'answer' | 'fail' = 'answer') =>
      act(async () => save?.[outcome]()),
  };
}

const bothOn = { recommendLevel: true, unreadOnly: true };

it('never saves a preference that the learner did not touch while the profile was unknown', async () => {
  stored.articleRecommendLevel = true;
  let arrive = () => {};
  user.getProfile.mockReturnValueOnce(
    new Promise((resolve) => {
      const readBefore = profile();
      arrive = () => resolve(readBefore);
    }),
  );
  const { library, toggle, settle } = openLibrary();
  await toggle('unreadOnly');
  await settle(saves[0]);
  await act(async () => arrive());
  await waitFor(() => expect(library().filters).toMatchObject(bothOn));
  expect(stored).toEqual({ articleRecommendLevel: true, articleUnreadOnly: true });
});

it('takes a level that was asked for before it existed, and saves nothing by that', async () => {
  stored.articleUnreadOnly = true;
  client.setQueryData(['profile', 'mio'], profile());
  requestLibraryLevel('N3');
  const { library } = openLibrary();
  expect(library().filters).toEqual({
    abilityBand: 'all',
    jlptLevel: 'N3',
    recommendLevel: false,
    unreadOnly: true,
  });
  await act(async () => {});
  expect(saves).toEqual([]);
});

it('keeps two quick switches on, on the screen and in the profile', async () => {
  const { library, toggle, settle } = openLibrary();
  await waitFor(() => expect(client.getQueryData(['profile', 'mio'])).toBeDefined());
  await toggle('recommendLevel');
  await toggle('unreadOnly');
  expect(saves).toHaveLength(1);
  await settle(saves[0]);
  expect(library().filters).toMatchObject(bothOn);
  await settle(saves[1]);
  expect(library().filters).toMatchObject(bothOn);
  expect(stored).toEqual({ articleRecommendLevel: true, articleUnreadOnly: true });
});

it('says when a save failed, and keeps the filter on until the profile changes', async () => {
  const shown = vi.spyOn(toastPresenter, 'show');
  const { library, toggle, settle } = openLibrary();
  await waitFor(() => expect(client.getQueryData(['profile', 'mio'])).toBeDefined());
  await toggle('unreadOnly');
  await settle(saves[0], 'fail');
  expect(shown).toHaveBeenCalled();
  expect(library().filters.unreadOnly).toBe(true);
  await act(async () => {
    client.setQueryData(['profile', 'mio'], { ...profile(), name: 'Mio' });
  });
  await waitFor(() => expect(library().filters.unreadOnly).toBe(false));
});

it.each([true, false])('clears both preferences for good, the profile being known: %s', async (known) => {
  stored = { articleRecommendLevel: true, articleUnreadOnly: true };
  if (!known) user.getProfile.mockReturnValue(new Promise(() => {}));
  const { library, settle } = openLibrary();
  if (known) await waitFor(() => expect(library().activeFilterCount).toBe(2));
  else await act(async () => library().applyFilters({ ...library().filters, jlptLevel: 'N5' }));
  expect(saves).toEqual([]);
  await act(async () => library().clearFilters?.());
  await settle(saves[0]);
  expect(library().activeFilterCount).toBe(0);
  expect(library().clearFilters).toBeUndefined();
  expect(stored).toEqual({ articleRecommendLevel: false, articleUnreadOnly: false });
});
