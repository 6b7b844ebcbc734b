import { expect, test } from 'vitest';
import { MESSAGES } from '@/i18n';
import { formatNextReview } from './format-next-review';

const { review, wordBook } = MESSAGES.en;

test.each([
  ['the review', review.nextWhen, ['in a moment', 'tomorrow 00:31', 'the day after tomorrow 07:05']],
  ['the word book', wordBook.nextReview, ['soon', 'tomorrow at 00:31', 'Mar 7']],
])('%s tells of the next one by the clock, then by the day', (_, texts, [soon, tomorrow, dayAfter]) => {
  const now = new Date(2026, 2, 5, 23, 30);
  const at = (...time: [day: number, hour: number, minute: number, second?: number]) =>
    formatNextReview(new Date(2026, 2, ...time).toISOString(), texts, 'en-US', now);
  expect([at(5, 22, 30), at(5, 23, 31, 20), at(5, 23, 31, 30), at(6, 0, 29)]).toEqual([
    soon,
    soon,
    'in 2 min',
    'in 59 min',
  ]);
  expect([at(6, 0, 31), at(7, 7, 5), at(8, 7, 5)]).toEqual([tomorrow, dayAfter, 'Mar 8']);
  expect(formatNextReview(null, texts, 'en-US', now)).toBeNull();
  expect(formatNextReview('some day', texts, 'en-US', now)).toBeNull();
});
