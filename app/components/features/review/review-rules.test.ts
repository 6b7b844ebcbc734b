import type { ReviewOutcome } from '@wendle/common/contract';
import { expect, it } from 'vitest';
import { startForCard } from './entry/collection';
import { advancesAutomatically, nextStreak } from './review-rules';
import { parseReviewPreferences } from './settings/review-preferences';

it.each<[ReviewOutcome, number, boolean]>([
  ['correct', 5, true],
  ['mastered', 4, true],
  ['correct_after_retry', 0, true],
  ['revealed_after_two_mistakes', 0, false],
  ['forgot', 0, false],
])('after "%s" the streak of 4 is %i, and the next word comes by itself: %s', (outcome, streak, comes) => {
  expect([nextStreak(4, outcome), advancesAutomatically(outcome)]).toEqual([streak, comes]);
});

it('starts a collection without its group, and only where it can be studied', () => {
  const progress = { totalCount: 9, learnedCount: 0, masteredCount: 0, dueCount: 0 };
  const list = { source: { type: 'jlpt', level: 'N3', group: 2 }, progress } as const;
  expect(startForCard(list, 'learn', 30, 'order')).toEqual({
    kind: 'learn',
    source: { type: 'jlpt', level: 'N3' },
    count: 30,
    mode: 'order',
  });
  expect(startForCard(list, 'review', 30, 'order')).toBeNull();
});

it('keeps the defaults for what is missing or wrong in the stored preferences', () => {
  expect(parseReviewPreferences({ autoplay: false })).toEqual({
    autoplay: false,
    hideOrderTranslation: true,
  });
  expect(parseReviewPreferences({ autoplay: 'no' }).autoplay).toBe(true);
});
