import { QueryClient, QueryObserver } from '@tanstack/react-query';
import { expect, test, vi } from 'vitest';
import { invalidateSavedWordQueries, invalidateTodayPlan, invalidateTypingRuns } from './stale-answers';

const deckKey = (source: object) => ['typing-deck', source, 'en', true];

test('saved words and typed mistakes drop the decks that hold them, but for the one being typed', () => {
  const client = new QueryClient();
  const [words, more, mistakes, level] = [
    deckKey({ type: 'bookmarks', group: 1 }),
    deckKey({ type: 'bookmarks', group: 2 }),
    deckKey({ type: 'mistakes' }),
    deckKey({ type: 'jlpt', level: 'N5', group: 1 }),
  ];
  for (const key of [words, more, mistakes, level]) client.setQueryData(key, 'deck');
  const typing = new QueryObserver(client, { queryKey: words, staleTime: Infinity }).subscribe(() => {});

  invalidateSavedWordQueries(client);
  expect(client.getQueryState(words)).toMatchObject({ data: 'deck', isInvalidated: true });
  expect([more, mistakes, level].map((key) => client.getQueryData(key))).toEqual([undefined, 'deck', 'deck']);
  invalidateTypingRuns(client);
  expect([mistakes, level].map((key) => client.getQueryData(key))).toEqual([undefined, 'deck']);
  typing();
});

test('an answer that was on its way at the change is asked for again', async () => {
  const client = new QueryClient({ defaultOptions: { queries: { staleTime: 60_000 } } });
  let streak = 0;
  const plan = { queryKey: ['today-plan'], queryFn: async () => streak };
  const week = { queryKey: ['learning-weekly'], queryFn: async () => streak };
  const leave = new QueryObserver(client, plan).subscribe(() => {});
  const warmup = client.prefetchQuery(week);
  streak = 1;
  invalidateTodayPlan(client);
  await vi.waitFor(() => expect(client.getQueryData(plan.queryKey)).toBe(1));
  await warmup;
  expect(await client.fetchQuery(week)).toBe(1);
  leave();
});
