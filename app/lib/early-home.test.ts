/*
 * Runs the early home requests against stubbed fetches and a token that the tests can change.
 * configure supplies the stubs, while beforeEach clears the parked home and remembers mio as the
 * last account, so that a start with a token asks for mio's answers.
 */
import type { ContractAnswers } from '@wendle/common/contract';
import { beforeEach, expect, it, vi } from 'vitest';
import {
  type EarlyHomeConfiguration,
  installLaunchHintStorage,
  rememberLaunchAccount,
  resetEarlyHome,
  startEarlyHome,
  takeEarlyGuestArticles,
  takeEarlySidebar,
  takeEarlyToday,
} from './early-home';
import { createMemoryStorage } from './local-cache';

const request = { localDate: '2026-03-08', timeZone: 'Asia/Tokyo', language: 'fr' } as const;
const plan = { localDate: request.localDate } as ContractAnswers['app']['today']['get'];
let token: string | null = 'mine';

function configure(change: Partial<EarlyHomeConfiguration> = {}): EarlyHomeConfiguration {
  // The sidebar stub rejects by default, which lets a test see a failed early request come out as
  // undefined.
  return {
    readToken: async () => token,
    readAccountLanguage: () => 'fr',
    readGuestLanguage: async () => 'fr',
    onLanguage: () => {},
    todayRequest: (language) => ({ localDate: request.localDate, timeZone: request.timeZone, language }),
    guestArticleParams: (language) => ({ language }),
    fetchToday: vi.fn(async () => plan),
    fetchSidebar: vi.fn(() => Promise.reject(new Error('offline'))),
    fetchGuestArticles: vi.fn(async () => ({ items: [], hasMore: false })),
    ...change,
  };
}

beforeEach(() => {
  token = 'mine';
  // The new storage has to be in place before the account is remembered, or the id would land in
  // the one it replaces.
  resetEarlyHome();
  installLaunchHintStorage(createMemoryStorage());
  rememberLaunchAccount('mio');
});

it('hands the answer out once, to the same account with the same request', async () => {
  startEarlyHome(configure());
  // A wrong account is turned away before the slot is marked taken, so mio still gets the answer
  // next.
  expect(await takeEarlyToday('yui', request)).toBeUndefined();
  expect(await takeEarlyToday('mio', request)).toBe(plan);
  expect(await takeEarlyToday('mio', request)).toBeUndefined();
  expect(await takeEarlySidebar('mio', { localDate: request.localDate })).toBeUndefined();
});

it.each([
  ['the day has changed', { ...request, localDate: '2026-03-09' }, 'mine'],
  ['the session has changed', request, 'other'],
])('throws the answer away when %s', async (_name, asked, tokenNow) => {
  startEarlyHome(configure());
  await Promise.resolve();
  token = 'mine';
  await vi.waitFor(() => {});
  token = tokenNow;
  // This refused take uses the slot up, so the matching request below finds nothing either.
  expect(await takeEarlyToday('mio', asked)).toBeUndefined();
  token = 'mine';
  expect(await takeEarlyToday('mio', request)).toBeUndefined();
});

it('asks a guest for the list alone, and nothing for an account without a known language', async () => {
  token = null;
  const guest = configure();
  startEarlyHome(guest);
  expect(await takeEarlyGuestArticles({ language: 'fr' })).toEqual({ items: [], hasMore: false });
  expect(guest.fetchToday).not.toHaveBeenCalled();
  // Without this the second startEarlyHome would return at once, as a home is still parked.
  resetEarlyHome();
  token = 'mine';
  const unknown = configure({ readAccountLanguage: () => null });
  startEarlyHome(unknown);
  expect(await takeEarlyToday('mio', request)).toBeUndefined();
  expect(unknown.fetchToday).not.toHaveBeenCalled();
});
