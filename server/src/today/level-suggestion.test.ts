import { JLPT_LEVELS, type JlptLevel } from '@wendle/common';
import { expect, test } from 'vitest';
import { addDays } from '../learning/local-day';
import { makeContent, makeLearner, readMarksOf } from '../testing/make-learner';
import type { Learner } from './learner';
import { offerRevert, suggestLevel } from './level-suggestion';

const TODAY = '2026-03-20';

/** Eight stories of 100 words at every level, as "n5-1". */
const content = makeContent(
  JLPT_LEVELS.flatMap((level) =>
    Array.from({ length: 8 }, (_, index) => ({ [level]: `${level.toLowerCase()}-${index + 1}` })),
  ),
);

/** Someone at N5 who has read so many stories there, each with a quiz of three questions at this accuracy. */
function learner({
  reads = 0,
  accuracy = 1,
  lookups = 0,
  ...rest
}: Partial<Learner> & { reads?: number; accuracy?: number; lookups?: number }): Learner {
  const versionIds = Array.from({ length: reads }, (_, index) => `n5-${index + 1}`);
  return makeLearner({
    marks: readMarksOf(versionIds, '2026-03-10'),
    quizzes: versionIds.map((versionId) => ({ versionId, questions: 3, accuracy, day: '2026-03-10' })),
    visits: versionIds.map((versionId) => visit(versionId, lookups)),
    ...rest,
  });
}

const visit = (versionId: string, distinctLookups = 0) => ({
  versionId,
  activeSeconds: 60,
  progressRatio: 1,
  reachedEnd: true,
  distinctLookups,
});

const change = (source: 'suggestion' | 'revert' | 'manual', day: string) => ({
  from: 'N5' as JlptLevel,
  to: 'N4' as JlptLevel,
  source,
  day,
});
const quizAbove = (accuracy: number) => [
  { versionId: 'n4-1', questions: 3, accuracy, day: '2026-03-18' },
  ...learner({ reads: 4 }).quizzes,
];
/** Meets every rule, and has read a story above without a quiz. */
const fit = (rest: Partial<Learner> = {}) =>
  learner({ reads: 6, visits: [...learner({ reads: 6 }).visits, visit('n4-1')], ...rest });
const allOf = (...levels: JlptLevel[]) =>
  readMarksOf(
    content.stories.flatMap(({ versions }) =>
      versions.filter(({ jlptLevel }) => levels.includes(jlptLevel)).map(({ slug }) => slug),
    ),
    '2026-03-10',
  );
const dismissals = (...days: string[]) => days.map((day) => ({ key: 'up:N5:N4', day }));

test.each([
  ['a beginning', learner({ reads: 3 }), null],
  ['good quizzes, few reads', learner({ reads: 4 }), 'challenge'],
  ['a passed challenge', learner({ reads: 4, quizzes: quizAbove(0.7) }), 'suggest_up'],
  ['a failed challenge', learner({ reads: 4, quizzes: quizAbove(0.6) }), null],
  ['everything met, but nothing read above', learner({ reads: 6 }), 'challenge'],
  ['everything met', fit(), 'suggest_up'],
  ['everything met, with the next level read to its end', fit({ marks: allOf('N5', 'N4') }), 'suggest_up'],
  ['everything met, with the whole library read', fit({ marks: allOf(...JLPT_LEVELS) }), null],
  ['everything met, but with many look-ups', learner({ reads: 6, lookups: 4 }), 'challenge'],
  ['poor quizzes at the easiest level', learner({ reads: 4, accuracy: 0.4 }), null],
  [
    'a change of level a week ago',
    learner({ reads: 6, levelChanges: [change('manual', addDays(TODAY, -13))] }),
    null,
  ],
  ['one two weeks ago', fit({ levelChanges: [change('manual', addDays(TODAY, -14))] }), 'suggest_up'],
  [
    'a way back two weeks ago',
    learner({ reads: 6, levelChanges: [change('revert', addDays(TODAY, -14))] }),
    null,
  ],
  ['a dismissal 6 days ago', learner({ reads: 6, dismissals: dismissals('2026-03-14') }), null],
  ['a dismissal 7 days ago', fit({ dismissals: dismissals('2026-03-13') }), 'suggest_up'],
  [
    'a second one 7 days ago',
    learner({ reads: 6, dismissals: dismissals('2026-03-13', '2026-03-01') }),
    null,
  ],
  ['no level, three reads at one', learner({ reads: 3, readingLevel: null }), 'confirm_inferred'],
  [
    'no level, three reads, of which the plan gave two for lack of others',
    learner({ reads: 3, readingLevel: null, fillIns: new Set(['n5-1', 'n5-2']) }),
    null,
  ],
  ['the same level tested', learner({ reads: 3, readingLevel: null, assessedLevel: 'N5' }), null],
  ['no level, two reads', learner({ reads: 2, readingLevel: null }), null],
])('%s → %s', (_, state, kind) => {
  expect(suggestLevel(content, state, TODAY)?.kind ?? null).toBe(kind);
});

test('poor quizzes lead one level down', () => {
  const quizzes = [1, 2, 3].map((n) => ({
    versionId: `n3-${n}`,
    questions: 3,
    accuracy: 0.5,
    day: '2026-03-10',
  }));
  expect(suggestLevel(content, learner({ readingLevel: 'N3', quizzes }), TODAY)).toMatchObject({
    kind: 'suggest_down',
    from: 'N3',
    to: 'N4',
    dismissKey: 'down:N3:N4',
    basis: { quizCount: 3, averageAccuracy: 0.5 },
  });
});

test('going back is offered for two weeks, and only after a suggestion', () => {
  const offer = (levelChanges: Learner['levelChanges']) => offerRevert(learner({ levelChanges }), TODAY);
  expect(offer([change('suggestion', '2026-03-06')])).toEqual({ from: 'N4', to: 'N5', until: TODAY });
  expect(offer([change('suggestion', '2026-03-05')])).toBeNull();
  expect(offer([change('manual', '2026-03-19'), change('suggestion', '2026-03-18')])).toBeNull();
});
