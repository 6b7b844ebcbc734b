/*
 * Checks when a reader may be asked for a review, and how the asking waits for open articles to
 * close. The tables call the deciding functions with a fixed `now` and a made-up state, so they
 * need no clock. The last test goes through `store-review-moments`, whose open readers, deferred
 * moment and last check live in the module and outlast a test. It expects no check to have been
 * made yet, so a test that lets one happen must not run before it.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { EMPTY_STORE_REVIEW_STATE } from '@/state/store-review';
import { decideRateCard, decideStoreReview, showsStoreReviewLink } from './decide-store-review';
import {
  askStoreReviewWhenCalm,
  getLastStoreReviewCheck,
  hasDeferredStoreReview,
  STORE_REVIEW_DELAY_MS,
  storeReviewReaderClosed,
  storeReviewReaderOpened,
} from './store-review-moments';

const DAY = 24 * 60 * 60_000;
const now = Date.parse('2026-06-10T12:00:00Z');
/**
 * Passes every check: five articles, first seen three days ago. A row below spoils this baseline
 * to reach its own decision.
 */
const reader = { ...EMPTY_STORE_REVIEW_STATE, completed: 5, firstSeenAt: now - 3 * DAY };
const input = { platform: 'ios' as const, blocked: false, version: '1.2', state: reader, now };

// No `installedAt` is given, so the age rests on `firstSeenAt`, and null counts as too soon. A
// streak of 7 makes up for a single finished article.
it.each([
  ['a reader', {}, 'ask'],
  ['on Android', { platform: 'android' }, 'platform'],
  ['while something is open', { blocked: true }, 'blocked'],
  ['without a version', { version: null }, 'version-unknown'],
  ['on the first day', { state: { ...reader, firstSeenAt: null } }, 'too-soon-since-install'],
  [
    'in the same version',
    { state: { ...reader, lastRequestedVersion: '1.2' } },
    'already-asked-this-version',
  ],
  ['with a clock set back', { state: { ...reader, lastRequestedAt: now + DAY } }, 'too-soon-since-last-ask'],
  ['beside the card', { state: { ...reader, cardShownAt: now - 60_000 } }, 'rate-card-today'],
  ['who has hardly begun', { state: { ...reader, completed: 1 } }, 'not-engaged'],
  ['with a streak', { state: { ...reader, completed: 1 }, streakDays: 7 }, 'ask'],
] as const)('decides on asking for a review: %s', (_who, change, decision) => {
  expect(decideStoreReview({ ...input, ...change })).toBe(decision);
});

it('shows the card once a version, never on the day of the question, and nothing on Android', () => {
  const card = { ...input, reminderShowing: false };
  const withState = (change: object) => decideRateCard({ ...card, state: { ...reader, ...change } });
  expect([
    decideRateCard(card),
    decideRateCard({ ...card, reminderShowing: true }),
    withState({ cardShownVersion: '1.2' }),
    withState({ lastRequestedAt: now - 60_000 }),
    decideRateCard({ ...card, platform: 'android' }),
  ]).toEqual(['show', 'reminder-showing', 'shown-this-version', 'prompt-today', 'platform']);
  const link = { read: true, articlesRead: 5 };
  expect(showsStoreReviewLink({ ...link, platform: 'ios' })).toBe(true);
  expect(showsStoreReviewLink({ ...link, platform: 'android' })).toBe(false);
});

beforeEach(() => {
  vi.useFakeTimers();
});

// The moment from `today` finds `below` still open and is put off. The second call brings the
// default trigger `reader`, but merging keeps the earlier one, so the check reports `today`.
it('waits until no other reader is open', async () => {
  const [below, above] = [storeReviewReaderOpened(), storeReviewReaderOpened()];
  askStoreReviewWhenCalm({ trigger: 'today', allowReader: above });
  await vi.advanceTimersByTimeAsync(STORE_REVIEW_DELAY_MS);
  expect([hasDeferredStoreReview(), getLastStoreReviewCheck()]).toEqual([true, null]);
  storeReviewReaderClosed(above);
  storeReviewReaderClosed(below);
  askStoreReviewWhenCalm();
  // The async variant lets promises settle too: the check is noted only after the installation
  // time has been awaited.
  await vi.advanceTimersByTimeAsync(STORE_REVIEW_DELAY_MS);
  expect(getLastStoreReviewCheck()).toMatchObject({ outcome: 'platform', trigger: 'today' });
});
