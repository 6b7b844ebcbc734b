import { expect, test } from 'vitest';
import { remember } from './memory';

const clock = {
  now: '2026-03-10T12:00:00.000Z',
  today: '2026-03-10',
  dayOf: (moment: string) => moment.slice(0, 10),
  startOf: (day: string) => `${day}T00:00:00.000Z`,
};
const due = (memory: number) => ({ memory, dueOn: '2026-03-09', restsUntil: null });
const later = (memory: number) => ({ memory, dueOn: '2026-03-11', restsUntil: null });

test.each([
  [due(0), 'correct', 1, '2026-03-11'],
  [due(1), 'correct', 2, '2026-03-13'],
  [due(3), 'correct', 4, '2026-03-24'],
  [due(4), 'correct', 5, null],
  [due(2), 'correct_after_retry', 2, '2026-03-13'],
  [due(2), 'revealed_after_two_mistakes', 1, '2026-03-11'],
  [due(0), 'mastered', 5, null],
  // Asked once more on the same day, in another round.
  [later(1), 'correct', 1, '2026-03-11'],
  // Saved further east, where the day is already the next one.
  [later(0), 'correct', 1, '2026-03-11'],
] as const)('%j, %s → memory %i, due on %s', (word, outcome, memory, dueOn) => {
  expect(remember(word, outcome, clock)).toEqual({ memory, dueOn, restsUntil: null });
});

test('a forgotten word rests for ten minutes', () => {
  expect(remember(due(1), 'forgot', clock)).toEqual({
    memory: 0,
    dueOn: clock.today,
    restsUntil: '2026-03-10T12:10:00.000Z',
  });
});
