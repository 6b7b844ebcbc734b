/*
 * Tests how days are cut into week columns and how a score becomes a heat level. Weeks are written
 * as strings, with x for a day and a dot for a gap before the first.
 */
import { expect, test } from 'vitest';
import { activityLevel, weekColumns } from './activity-heat';

const daysFrom = (first: string, count: number) =>
  Array.from({ length: count }, (_, index) => ({
    date: new Date(Date.parse(first) + index * 86_400_000).toISOString().slice(0, 10),
    articlesCompleted: 0,
    articlesRead: 0,
    wordsReviewed: 0,
    wordsSaved: 0,
  }));

test('weeks run from Monday to Sunday, whatever the first day', () => {
  const shape = (first: string, count: number) =>
    weekColumns(daysFrom(first, count)).map((week) => week.map((day) => (day ? 'x' : '.')).join(''));
  expect(shape('2026-03-02', 8)).toEqual(['xxxxxxx', 'x']);
  // 8 March 2026 is a Sunday, so six gaps come before it and the next day opens a new week.
  expect(shape('2026-03-08', 2)).toEqual(['......x', 'x']);
  expect(shape('2026-03-08', 0)).toEqual([]);
});

test('a day grows warmer with what was done', () => {
  expect([0, 1, 2, 3, 7, 8, 15, 16, 99].map(activityLevel)).toEqual([0, 1, 1, 2, 2, 3, 3, 4, 4]);
});
