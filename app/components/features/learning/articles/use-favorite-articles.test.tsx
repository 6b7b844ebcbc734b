/*
 * Runs useFavoriteArticles together with the real learning state against a small bookmark server
 * held in memory. The RPC client, the signed-in user and the language are mocked. Each test fills
 * server.saved before it calls open, then changes marks through the hooks and watches how the
 * shown list follows.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { beforeEach, expect, it, vi } from 'vitest';
import { AuthDrawerContext } from '@/components/features/auth/auth-drawer-context';
import { sessionStore } from '@/lib/session-store';
import { LearningStateProvider, useLearningState } from '../learning-state';
import { useFavoriteArticles } from './use-favorite-articles';

/**
 * Vitest moves vi.mock calls above the imports, so the server has to be hoisted as well for the
 * mock's factory to reach it.
 */
const { server } = vi.hoisted(() => {
  const server = {
    saved: [] as string[],
    offline: false,
    async toggleArticle({ articleId }: { articleId: string }) {
      if (server.offline) throw new Error('offline');
      // A flip, not a set: the answer depends on what is saved now. A newly saved article goes to
      // the front, so ['a', 'b'] becomes ['c', 'a', 'b'] after 'c'.
      const bookmarked = !server.saved.includes(articleId);
      server.saved = server.saved.filter((id) => id !== articleId);
      if (bookmarked) server.saved.unshift(articleId);
      return { bookmarked };
    },
    async listArticles({ page, limit }: { page: number; limit: number }) {
      // With 25 saved and a limit of 20, page 2 slices from 20 to 40 and holds five items, and
      // totalPages is 2. The id differs from the articleId on purpose of the contract, so mixing
      // up the two shows in the results.
      const items = server.saved
        .slice((page - 1) * limit, page * limit)
        .map((articleId) => ({ id: `saving-${articleId}`, articleId }));
      return { items, totalPages: Math.ceil(server.saved.length / limit) };
    },
    listVocabulary: async () => ({ items: [], totalPages: 0 }),
  };
  return { server };
});
vi.mock('@/lib/mobile-rpc', async (importOriginal) => ({
  ...(await importOriginal<object>()),
  mobileRpc: { app: { bookmark: server } },
}));
/**
 * Created once outside the mock, so each render receives the same user object.
 */
const user = { id: 'mio' };
vi.mock('@/lib/auth-state', () => ({ useAuthState: () => ({ status: 'authenticated', user }) }));
vi.mock('@/lib/use-learning-language', () => ({ useLearningLanguage: () => 'en' }));

const drawer = { openAuthDrawer: vi.fn(), closeAuthDrawer: vi.fn(), promptLogin: vi.fn() };

function open() {
  // A new client for each call keeps cached pages from passing between tests. Without retries a
  // failed query shows its error at once.
  const client = new QueryClient({ defaultOptions: { queries: { staleTime: 60_000, retry: false } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>
      <AuthDrawerContext value={drawer}>
        <LearningStateProvider>{children}</LearningStateProvider>
      </AuthDrawerContext>
    </QueryClientProvider>
  );
  // Both hooks run in one component, so a toggle through the learning state and the list it should
  // affect share one provider.
  return renderHook(() => ({ ...useFavoriteArticles(), ...useLearningState() }), { wrapper }).result;
}

const articles = (count: number) => Array.from({ length: count }, (_, index) => `article-${index + 1}`);

beforeEach(async () => {
  // Without a token a toggle would ask the learner to sign in and never reach the server.
  await sessionStore.setToken('token');
  server.offline = false;
});

it('closes up behind a removed article, and goes on with the one that follows', async () => {
  server.saved = articles(25);
  const list = open();
  const shown = () => list.current.items.map(({ articleId }) => articleId);
  await waitFor(() => expect(shown()).toEqual(articles(20)));
  const [first] = list.current.items;
  if (!first) throw new Error('The list is empty');

  await act(async () => expect(await list.current.remove(first)).toBe(true));
  // With article-1 gone, the first 20 are article-2 to article-21: the place freed at the end is
  // filled by the article that follows.
  await waitFor(() => expect(shown()).toEqual(articles(21).slice(1)));
  act(() => {
    list.current.loadMore();
  });
  // The removal moved the server's pages up by one. Loading more must still bring article-22 to
  // article-25, with none skipped or repeated.
  await waitFor(() => expect(shown()).toEqual(articles(25).slice(1)));
});

it('follows what is saved and removed elsewhere in the app', async () => {
  server.saved = articles(2);
  const list = open();
  const shown = () => list.current.items.map(({ articleId }) => articleId);
  await waitFor(() => expect(shown()).toEqual(articles(2)));
  // The second argument is the mark the learner sees, so false asks for saving and true, further
  // down, for removing.
  await act(async () => void (await list.current.toggleArticleBookmark('fox', false)));
  await waitFor(() => expect(shown()).toEqual(['fox', ...articles(2)]));
  await act(async () => void (await list.current.toggleArticleBookmark('article-1', true)));
  expect(shown()).toEqual(['fox', 'article-2']);
});

it('brings back what could not be removed', async () => {
  server.saved = articles(2);
  const list = open();
  await waitFor(() => expect(list.current.items).toHaveLength(2));
  const [first] = list.current.items;
  if (!first) throw new Error('The list is empty');
  // Set after the list has loaded, so just the toggle fails. It then answers null, which remove
  // reports as false.
  server.offline = true;
  await act(async () => expect(await list.current.remove(first)).toBe(false));
  expect(list.current.items).toHaveLength(2);
});
