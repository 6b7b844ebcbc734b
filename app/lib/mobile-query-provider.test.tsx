import { useQuery, useQueryClient } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useAuthState } from './auth-state';
import { MobileQueryProvider } from './mobile-query-provider';

vi.mock('./auth-state', () => ({ useAuthState: vi.fn() }));

const signInAs = (id: string | null) =>
  vi
    .mocked(useAuthState)
    .mockReturnValue({ status: id ? 'authenticated' : 'anonymous', user: id ? { id } : null } as never);

let answer = async (_text: string) => {};

/** A page with an article open, which the server answers only when told to. */
const openArticle = () =>
  renderHook(
    () => ({
      client: useQueryClient(),
      article: useQuery({ queryKey: ['article-detail', 'fox-n4', 'en'], queryFn: waitForAnswer }).data,
    }),
    { wrapper: MobileQueryProvider },
  );

const waitForAnswer = () =>
  new Promise<string>((resolve) => {
    answer = async (text) => {
      resolve(text);
      await passTime();
    };
  });

/** The query cache tells of changes in a turn of its own. */
const passTime = () => act(() => new Promise((resolve) => setTimeout(resolve, 5)));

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
  await answer('with the marks of mio');
  expect(page.result.current.article).toBe('with the marks of mio');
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
  await passTime();
  expect([page.result.current.article, cached(page)]).toEqual([undefined, ['stroke-data 狐']]);
  await answer('with the marks of ren');
  expect(page.result.current.article).toBe('with the marks of ren');
});

it('leaves the text to a guest who signs in while reading, until the marks are there', async () => {
  signInAs(null);
  const page = openArticle();
  await answer('plain');
  signInAs('mio');
  page.rerender();
  await passTime();
  expect(page.result.current.article).toBe('plain');
  await answer('with marks');
  expect(page.result.current.article).toBe('with marks');
});
