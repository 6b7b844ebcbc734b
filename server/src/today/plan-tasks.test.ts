/*
 * Checks which tasks a day gets and which article it picks, on a small library built in memory.
 * Some tests simulate many days in a row, feeding each day's article back as read; others set up
 * marks, quizzes or due words for a single day and look at the plan. The last one also carries a
 * plan through a change in the middle of the day.
 */
import { JLPT_LEVELS, type JlptLevel } from '@wendle/common';
import { expect, test } from 'vitest';
import { addDays } from '../learning/local-day';
import { makeContent, makeLearner, readMarksOf } from '../testing/make-learner';
import { followLevel, levelInForce, planTasks } from './plan-tasks';

const START = '2026-03-01';

/** Two stories that begin at each level, the second of which is told one level up, too. */
const content = makeContent(
  JLPT_LEVELS.flatMap((level, place) => {
    const above = JLPT_LEVELS[place + 1];
    return [
      { [level]: `${level}-a` },
      { [level]: `${level}-b`, ...(above && { [above]: `${level}-b-${above}` }) },
    ];
  }),
);

/** What somebody reads who reads each day's article. */
function readDaily(readingLevel: JlptLevel | null, days: number): string[] {
  // The marks are copied once and then grow from day to day, so each plan sees what the days
  // before have read.
  const learner = makeLearner({ readingLevel });
  const marks = new Map(learner.marks);
  const fillIns = new Set<string>();
  return Array.from({ length: days }, (_, index) => {
    const today = addDays(START, index);
    const article = planTasks(content, { ...learner, marks, fillIns }, today).find(
      (task) => task.type === 'today_article',
    );
    if (!article) return 'nothing';
    // Without this, fill-ins would count as chosen reading and could raise the inferred level.
    if (article.reasonCode === 'level_exhausted') fillIns.add(article.versionId);
    // Reading a text again replaces its mark, which sends it to the back of those read longest
    // ago.
    for (const [id, mark] of readMarksOf([article.versionId], today)) marks.set(id, mark);
    return article.versionId;
  });
}

test('new stories come before known ones, then one level up, then easier ones, then what was read longest ago', () => {
  // The story of N5-b-N4 is known from N5-b, so it comes after the new ones at N4. N3 is never
  // reached, as only one level up is offered.
  const n5 = ['N5-a', 'N5-b', 'N4-a', 'N4-b', 'N5-b-N4'];
  expect(readDaily('N5', 12)).toEqual([...n5, ...n5, 'N5-a', 'N5-b']);
  expect(readDaily('N3', 12)).toEqual([
    ...['N4-b-N3', 'N3-a', 'N3-b'],
    ...['N2-a', 'N2-b', 'N3-b-N2'],
    ...['N5-b-N4', 'N4-a', 'N4-b', 'N5-a', 'N5-b'],
    'N4-b-N3',
  ]);
});

test('who has read all of a level that is still too hard gets an easier text', () => {
  const versionIds = ['N4-b-N3', 'N3-a', 'N3-b'];
  // These poor results bring a suggestion to go down, which turns the order round: N4 is tried
  // before N2.
  const quizzes = versionIds.map((versionId) => ({ versionId, questions: 3, accuracy: 0.3, day: START }));
  const learner = makeLearner({ readingLevel: 'N3', marks: readMarksOf(versionIds, START), quizzes });
  expect(planTasks(content, learner, addDays(START, 1))).toContainEqual(
    expect.objectContaining({ type: 'today_article', level: 'N4', reasonCode: 'level_exhausted' }),
  );
});

test('nobody without a level climbs by reading what there is', () => {
  expect(readDaily(null, 60)).toEqual(readDaily('N5', 60));
});

test('recent reading gives the reason only as long as it was at that level', () => {
  const small = makeContent([1, 2, 3].flatMap((n) => [{ N5: `N5-${n}` }, { N4: `N4-${n}` }]));
  const reasonAfter = (...fillIns: string[]) => {
    const marks = new Map([
      ...readMarksOf(['N5-1', 'N5-2', 'N5-3'], START),
      ...readMarksOf(fillIns, addDays(START, 1)),
    ]);
    const learner = makeLearner({ readingLevel: null, marks, fillIns: new Set(fillIns) });
    return levelInForce(small, learner);
  };
  // Of the latest five reads, two are fill-ins and three are at N5, still more than half. A third
  // fill-in leaves only two at N5: the level stays, but recent reading is no longer given as the
  // reason.
  expect(reasonAfter('N4-1', 'N4-2')).toEqual({ level: 'N5', reasonCode: 'inferred_level' });
  expect(reasonAfter('N4-1', 'N4-2', 'N4-3')).toEqual({ level: 'N5', reasonCode: 'current_level' });
});

test('who is in the middle of the last unread text of a level goes on with it, and gets no other', () => {
  const marks = readMarksOf(['N5-a', 'N5-b'], START);
  const begun = marks.get('N5-b');
  // With N5-b unread but begun, N5 still has an unread text, so the plan neither picks it a second
  // time nor fills in from N4.
  if (begun) marks.set('N5-b', { ...begun, readOn: null, quizOn: null, finishedOn: null });
  const tasks = planTasks(content, makeLearner({ marks }), addDays(START, 1));
  expect(tasks.map(({ type }) => type)).toEqual(['continue_reading', 'learn_new_words']);
});

// Ten due words are the most that leave room for new ones; with none due, the review itself falls
// away.
test.each([
  [0, ['today_article', 'learn_new_words']],
  [10, ['review_due', 'today_article', 'learn_new_words']],
  [11, ['review_due', 'today_article']],
])('with %i words due, a day has %j', (due, types) => {
  const { words } = makeLearner();
  const tasks = planTasks(content, makeLearner({ words: { ...words, due } }), START);
  expect(tasks.map(({ type }) => type)).toEqual(types);
});

test('a suggested level leaves the place of the task that it hides to another, until it is declined', () => {
  const marks = readMarksOf(['N4-a', 'N4-b', 'N5-b-N4'], START);
  const begun = marks.get('N4-a');
  // The read day stays, so N4-a has steps left to continue and yet counts as the third read at N4
  // that the inference needs.
  if (begun) marks.set('N4-a', { ...begun, quizOn: null, finishedOn: null });
  const { words } = makeLearner();
  const learner = makeLearner({ readingLevel: null, marks, words: { ...words, due: 5 } });
  const today = addDays(START, 1);
  const others = ['continue_reading', 'review_due', 'today_article', 'learn_new_words'];
  const typesOf = (tasks: ReturnType<typeof planTasks>) => tasks.map(({ type }) => type);

  const planned = planTasks(content, learner, today);
  // Five tasks are kept while the suggestion stands. Accepting it removes the setting of a level;
  // declining it cuts the list to four, and the new words at its end go.
  expect(typesOf(planned)).toEqual(['set_level', ...others]);
  expect(typesOf(followLevel(content, { ...learner, readingLevel: 'N4' }, today, planned))).toEqual(others);
  const dismissals = [{ key: 'infer:none:N4', day: today }];
  expect(typesOf(followLevel(content, { ...learner, dismissals }, today, planned))).toEqual([
    'set_level',
    ...others.slice(0, 3),
  ]);
});
