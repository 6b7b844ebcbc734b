import { expect, it } from 'vitest';
import { currentStreak } from './streak';

it.each([
  ['nothing yet', [], 0],
  ['up to today', ['05', '06', '07'], 3],
  ['up to yesterday', ['05', '06'], 2],
  ['with a gap before', ['04', '06', '07'], 2],
  ['over since the day before yesterday', ['04', '05'], 0],
  ['a day ahead after a flight to the west', ['06', '07', '08'], 3],
  ['the same, with today still to come again', ['06', '08'], 2],
  ['over a day that a flight to the east left out', ['01', '02', '04', '05', '06'], 5],
])('counts a streak on the seventh: %s', (_case, days, current) => {
  const streakDays = new Set(days.map((day) => `2026-03-${day}`));
  expect(currentStreak({ streakDays, lostDays: new Set(['2026-03-03']) }, '2026-03-07')).toMatchObject({
    current,
  });
});
