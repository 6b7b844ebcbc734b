import { describe, expect, test } from 'vitest';
import { type AchievementFacts, evaluateAchievements } from './evaluate-achievements';

const nothing: AchievementFacts = {
  checkInDates: [],
  reads: [],
  savedDates: [],
  masteredDates: [],
  reviewSessionDates: [],
  perfectQuizDates: [],
  assessed: null,
};

const days = (first: string, count: number) =>
  Array.from({ length: count }, (_, index) =>
    new Date(Date.parse(first) + index * 86_400_000).toISOString().slice(0, 10),
  );

const reads = (level: string, ...dates: string[]) => dates.map((date) => ({ date, level }));

/** The value, and the day when it is unlocked: "" for one that nobody knows. */
function stateOf(facts: Partial<AchievementFacts>, id: string): [number, string | null] | undefined {
  const item = evaluateAchievements({ ...nothing, ...facts }, ['level_up']).find((one) => one.id === id);
  return item && [item.value, item.unlocked ? (item.unlockedOn ?? '') : null];
}

test('who has done nothing has nothing, and only who asks is told of levels that rise', () => {
  const all = evaluateAchievements(nothing, ['level_up']);
  expect(all).toHaveLength(17);
  expect(all.every((item) => item.value === 0 && !item.unlocked && item.unlockedOn === null)).toBe(true);
  expect(evaluateAchievements(nothing).map(({ id }) => id)).toEqual(
    all.map(({ id }) => id).filter((id) => id !== 'first_level_up'),
  );
});

describe('days in a row', () => {
  test.each<[string, string[], [number, string | null]]>([
    ['over a leap day', days('2028-02-25', 7), [7, '2028-03-02']],
    ['with a day left out', [...days('2027-02-22', 6), '2027-03-01'], [6, null]],
    ["over a year's end", days('2026-12-28', 7), [7, '2027-01-03']],
    ['a day short', days('2026-12-28', 6), [6, null]],
    [
      'the first of two runs, told out of order and twice',
      [...days('2026-05-01', 7), ...days('2026-03-01', 8), '2026-03-02'],
      [8, '2026-03-07'],
    ],
  ])('%s', (_case, checkInDates, state) => {
    expect(stateOf({ checkInDates }, 'streak_7')).toEqual(state);
  });
});

const tenReads = days('2026-03-01', 10);
const threeReads = reads('N3', '2026-03-05', '2026-03-01', '2026-03-03');

test.each<[string, Partial<AchievementFacts>, string, [number, string | null]]>([
  ['the tenth article dates it', { reads: reads('N5', ...tenReads) }, 'articles_10', [10, '2026-03-10']],
  [
    'an article of an unknown day counts',
    { reads: reads('N5', '', '', ...tenReads.slice(2)) },
    'articles_10',
    [10, ''],
  ],
  [
    'a day lost on a flight ends no run',
    { checkInDates: [...days('2026-03-01', 4), ...days('2026-03-06', 3)], lostDates: ['2026-03-05'] },
    'streak_7',
    [7, '2026-03-08'],
  ],
  ['a word short', { savedDates: Array(49).fill('2026-03-01') }, 'words_saved_50', [49, null]],
  ['articles count for easier levels', { reads: threeReads }, 'jlpt_n4', [3, '2026-03-05']],
  ['articles count for no harder level', { reads: threeReads }, 'jlpt_n2', [0, null]],
  ['an unknown level counts for none', { reads: reads('', ...tenReads) }, 'jlpt_n4', [0, null]],
  ['the test does alone', { assessed: { level: 'N2', date: '2026-04-01' } }, 'jlpt_n3', [3, '2026-04-01']],
  ['the test shows no harder level', { assessed: { level: 'N2', date: '2026-04-01' } }, 'jlpt_n1', [0, null]],
  [
    'a test before the third article',
    { reads: threeReads, assessed: { level: 'N3', date: '2026-03-04' } },
    'jlpt_n3',
    [3, '2026-03-04'],
  ],
  [
    'a test after it',
    { reads: threeReads, assessed: { level: 'N3', date: '2026-03-06' } },
    'jlpt_n3',
    [3, '2026-03-05'],
  ],
  [
    'a test of an unknown day',
    { reads: threeReads, assessed: { level: 'N3', date: '' } },
    'jlpt_n3',
    [3, '2026-03-05'],
  ],
  ['a rise of the level', { levelUpDates: ['2026-03-01'] }, 'first_level_up', [1, '2026-03-01']],
])('%s', (_case, facts, id, state) => {
  expect(stateOf(facts, id)).toEqual(state);
});
