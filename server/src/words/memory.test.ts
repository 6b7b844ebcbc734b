import { TODAY_REVIEW_DAILY_CAP } from '@wendle/common';
import { expect, test } from 'vitest';
import { hadMistakes, remember } from './memory';
import { byUrgency, isDue } from './word';

const clock = {
  now: '2026-03-10T12:00:00.000Z',
  today: '2026-03-10',
  dayOf: (moment: string) => moment.slice(0, 10),
  startOf: (day: string) => `${day}T00:00:00.000Z`,
};
const wordDue = (dueOn: string, memory: number) => ({ memory, dueOn, restsUntil: null, masteredAt: null });
const due = (memory: number) => wordDue('2026-03-09', memory);

test.each([
  [due(0), 'correct', 1, '2026-03-11'],
  [due(1), 'correct', 2, '2026-03-13'],
  [due(3), 'correct', 4, '2026-03-24'],
  [due(4), 'correct', 5, null],
  [due(1), 'correct_after_retry', 1, '2026-03-11'],
  [due(4), 'correct_after_retry', 4, '2026-03-13'],
  // However well it was known.
  [due(2), 'revealed_after_two_mistakes', 1, '2026-03-11'],
  [due(4), 'forgot', 3, '2026-03-11'],
  [due(0), 'mastered', 5, null],
  // Asked once more in another round.
  [wordDue('2026-03-11', 1), 'correct', 1, '2026-03-11'],
  [wordDue('2026-03-24', 4), 'correct', 4, '2026-03-24'],
  // Saved further east, where the day is already the next one.
  [wordDue('2026-03-11', 0), 'correct', 1, '2026-03-11'],
] as const)('%j, %s → memory %i, due on %s', (word, outcome, memory, dueOn) => {
  expect(remember(word, outcome, clock, false)).toEqual({ memory, dueOn, restsUntil: null });
});

test('a forgotten word rests for ten minutes', () => {
  expect(remember(due(1), 'forgot', clock, false)).toEqual({
    memory: 0,
    dueOn: clock.today,
    restsUntil: '2026-03-10T12:10:00.000Z',
  });
});

test.each([
  ['one that fell due at midnight stays as it is', due(1), 1, '2026-03-11'],
  ['one that was forgotten is learned again', due(0), 1, '2026-03-11'],
  ['one that was mastered before is so again', { ...due(4), masteredAt: clock.now }, 5, null],
])('of the words that are right minutes after another answer, %s', (_which, word, memory, dueOn) => {
  expect(remember(word, 'correct', clock, true)).toEqual({ memory, dueOn, restsUntil: null });
});

test.each([
  [4, 2],
  [6, 5],
])(
  'who saves %i words a day and does each day’s review waits %i days for a word at most, and one for a missed word',
  (saved, latest) => {
    const words: { memory: number; dueOn: string; restsUntil: null; masteredAt: null; isMistake: number }[] =
      [];
    let answers = 0;
    const longestWait = [0, 0];
    for (let day = 1; day <= 28; day++) {
      const today = `2026-02-${String(day).padStart(2, '0')}`;
      const evening = { ...clock, now: `${today}T20:00:00.000Z`, today };
      const due = words.filter((word) => isDue(word, evening)).sort(byUrgency);
      for (const word of due.slice(0, TODAY_REVIEW_DAILY_CAP)) {
        const wait = day - Number(word.dueOn.slice(-2));
        longestWait[word.isMistake] = Math.max(longestWait[word.isMistake] ?? 0, wait);
        // Of twenty answers three are wrong.
        const outcome = answers++ % 20 < 17 ? 'correct' : 'forgot';
        const isMistake = Number(hadMistakes(outcome));
        Object.assign(word, remember(word, outcome, evening, false), { restsUntil: null, isMistake });
      }
      words.push(...Array.from({ length: saved }, () => ({ ...wordDue(today, 0), isMistake: 0 })));
    }
    expect(longestWait).toEqual([latest, 1]);
  },
);
