/*
 * Checks weeklyBars for its heights and for its flags of today and of days to come, with short
 * made-up weeks.
 */
import { expect, test } from 'vitest';
import { weeklyBars } from './weekly-view';

/**
 * The dates start at 2026-03-02, so the second value falls on the day the tests pass as today.
 */
const week = (...values: number[]) =>
  values.map((articlesRead, index) => ({
    date: `2026-03-0${index + 2}`,
    articlesRead,
    wordsLearned: 0,
    minutes: 0,
  }));
const heights = (...values: number[]) =>
  weeklyBars(week(...values), 'articlesRead', '2026-03-03').map(({ height }) => height);

test('every day with anything done stands out from those without', () => {
  // With 10 as the largest, 1 comes to 3.6 points, rounds to 4 and is raised to 6; 5 gives 18.
  expect(heights(0, 1, 5, 10)).toEqual([3, 6, 18, 36]);
  expect(heights(0, 0)).toEqual([3, 3]);
  expect(heights()).toEqual([]);
});

test('the days after today are to come', () => {
  const bars = weeklyBars(week(1, 0, 0), 'articlesRead', '2026-03-03');
  expect(bars.map(({ isToday, future }) => [isToday, future])).toEqual([
    [false, false],
    [true, false],
    [false, true],
  ]);
});
