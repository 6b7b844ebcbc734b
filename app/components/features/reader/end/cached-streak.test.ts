import { QueryClient } from '@tanstack/react-query';
import { expect, test } from 'vitest';
import { cachedStreak } from './cached-streak';

const sidebar = { isAuthenticated: true, streak: { current: 8, checkedInToday: true } };
const guest = { isAuthenticated: false };
const plan = { streak: { current: 7 } };

test.each([
  ['the statistics', { 'learning-sidebar': sidebar, 'today-plan': plan }, 8],
  ['else the plan', { 'learning-sidebar': guest, 'today-plan': plan }, 7],
  ['or nobody', { 'today-plan': undefined }, null],
])('%s of the day tell the streak', (_, answers, streak) => {
  const client = new QueryClient();
  for (const [family, answer] of Object.entries(answers)) client.setQueryData([family, 'mio'], answer);
  expect(cachedStreak(client)).toBe(streak);
});
