/*
 * Renders a hook that observes one article inside MobileQueryProvider and switches the mocked user
 * between renders, to check which cached data survives a change of account. The query function
 * never answers by itself: it parks its resolver in a shared list and the test settles it later,
 * so the state between request and answer can be inspected.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useAuthState } from './auth-state';
import { MobileQueryProvider } from './mobile-query-provider';

vi.mock('./auth-state', () => ({ useAuthState: vi.fn() }));

const signInAs = (id: string | null) =>
  vi
    .mocked(useAuthState)
    .mockReturnValue({ status: id ? 'authenticated' : 'anonymous', user: id ? { id } : null } as never);

/** What the server has been asked for, until the test answers it. */
const waiting: ((text: string) => void)[] = [];

/** Until it is, no text is asked for. */
let languageKnown = true;

/** A page with an article open. */
const openArticle = () =>
  renderHook(
    () => ({
      client: useQueryClient(),
      article: useQuery({
        queryKey: ['article-detail', 'fox-n4', 'en'],
        queryFn: () => new Promise<string>((resolve) => waiting.push(resolve)),
        enabled: languageKnown,
      }).data,
    }),
    { wrapper: MobileQueryProvider },
  );

const isAsked = () => waitFor(() => expect(waiting).toHaveLength(1));

async function answer(page: ReturnType<typeof openArticle>, text: string): Promise<void> {
  await isAsked();
  // Popping empties the list, so the next wait for a request can't be met by this one.
  waiting.pop()?.(text);
  await waitFor(() => expect(page.result.current.article).toBe(text));
}

/**
 * A reset query stays in the cache while the page observes it, only without data, so entries count
 * by their data and not by their presence.
 */
const cached = ({ result }: ReturnType<typeof openArticle>) =>
  result.current.client
    .getQueryCache()
    .getAll()
    .filter(({ state }) => state.data !== undefined)
    .map(({ queryKey }) => queryKey.join(' '))
    .sort();

it('keeps nothing of a former user, on screen or in memory', async () => {
  signInAs('mio');
  const page = openArticle();
  await answer(page, 'with the marks of mio');
  const { client } = page.result.current;
  for (const key of [
    ['profile', 'mio'],
    ['today-queue', 'mio', '2026-01-01'],
    ['article-detail', 'crane-n5', 'en'],
    ['vocabulary-detail', '狐', 'en', true],
    ['stroke-data', '狐'],
  ])
    client.setQueryData(key, 'data');

  signInAs('ren');
  page.rerender();
  await waitFor(() => expect(page.result.current.article).toBeUndefined());
  expect(cached(page)).toEqual(['stroke-data 狐']);
  await answer(page, 'with the marks of ren');
});

it('leaves the text to a guest who signs in while reading, until the marks are there', async () => {
  signInAs(null);
  const page = openArticle();
  await answer(page, 'plain');
  signInAs('mio');
  // While disabled, the invalidated query keeps its text and asks for nothing. Enabling it again
  // fetches because it is stale, and the old text stays until the answer.
  languageKnown = false;
  page.rerender();
  expect(page.result.current.article).toBe('plain');
  languageKnown = true;
  page.rerender();
  await isAsked();
  expect(page.result.current.article).toBe('plain');
  await answer(page, 'with marks');
});
