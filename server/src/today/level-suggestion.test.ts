import { JLPT_LEVELS, type JlptLevel } from '@wendle/common';
import { expect, test } from 'vitest';
import type { Content } from '../content/load-content';
import type { Story } from '../content/story';
import { translate } from '../content/translations';
import { addDays } from '../learning/local-day';
import type { Learner } from './learner';
import { offerRevert, suggestLevel } from './level-suggestion';

const TODAY = '2026-03-20';
const NO_TEXT = translate(() => '');

/** Eight stories of 100 words at every level, as "n5-1". */
const content: Content = {
  posts: [],
  examples: [],
  topics: [],
  samples: [],
  links: new Map(),
  stories: JLPT_LEVELS.flatMap((jlptLevel) =>
    Array.from({ length: 8 }, (_, index): Story => {
      const id = `${jlptLevel.toLowerCase()}-${index + 1}`;
      const texts = { titleJa: id, titleTokens: [], title: NO_TEXT, description: NO_TEXT };
      const parts = { segments: [], keyWords: [], exercises: [], kanjiLevels: {} };
      const version = { slug: id, jlptLevel, estimatedMinutes: 2, wordCount: 100, ...texts, ...parts };
      return { id, cover: '', publishedOn: '2026-01-01', speakers: null, versions: [version] };
    }),
  ),
};

/** Someone at N5 who has read so many stories there, each with a quiz of three questions at this accuracy. */
function learner({
  reads = 0,
  accuracy = 1,
  lookups = 0,
  ...rest
}: Partial<Learner> & { reads?: number; accuracy?: number; lookups?: number }): Learner {
  const versionIds = Array.from({ length: reads }, (_, index) => `n5-${index + 1}`);
  const mark = (versionId: string) => {
    const on = { readOn: '2026-03-10', audioOn: null, quizOn: '2026-03-10', finishedOn: null };
    return { userId: 'a', versionId, storyId: versionId, lastAt: '2026-03-10', ...on };
  };
  return {
    readingLevel: 'N5',
    assessedLevel: null,
    joinedOn: '2026-01-01',
    goal: { articles: 1, clearReviews: true },
    marks: new Map(versionIds.map((versionId) => [versionId, mark(versionId)])),
    streakDays: new Set(),
    quizzes: versionIds.map((versionId) => ({ versionId, questions: 3, accuracy, day: '2026-03-10' })),
    visits: versionIds.map((versionId) => ({
      versionId,
      activeSeconds: 60,
      progressRatio: 1,
      reachedEnd: true,
      distinctLookups: lookups,
    })),
    finishedToday: new Set(),
    words: {
      due: 0,
      dueFromEarlierDays: 0,
      reviewedToday: 0,
      learnedToday: 0,
      newByLevel: { N5: 9, N4: 9, N3: 9, N2: 9, N1: 9 },
    },
    levelChanges: [],
    dismissals: [],
    ...rest,
  };
}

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
const dismissals = (...days: string[]) => days.map((day) => ({ key: 'up:N5:N4', day }));

test.each([
  ['a beginning', learner({ reads: 3 }), null],
  ['good quizzes, few reads', learner({ reads: 4 }), 'challenge'],
  ['a passed challenge', learner({ reads: 4, quizzes: quizAbove(0.7) }), 'suggest_up'],
  ['a failed challenge', learner({ reads: 4, quizzes: quizAbove(0.6) }), null],
  ['everything met', learner({ reads: 6 }), 'suggest_up'],
  ['everything met, but with many look-ups', learner({ reads: 6, lookups: 4 }), 'challenge'],
  ['poor quizzes at the easiest level', learner({ reads: 4, accuracy: 0.4 }), null],
  [
    'a change of level a week ago',
    learner({ reads: 6, levelChanges: [change('manual', addDays(TODAY, -13))] }),
    null,
  ],
  [
    'one two weeks ago',
    learner({ reads: 6, levelChanges: [change('manual', addDays(TODAY, -14))] }),
    'suggest_up',
  ],
  [
    'a way back two weeks ago',
    learner({ reads: 6, levelChanges: [change('revert', addDays(TODAY, -14))] }),
    null,
  ],
  ['a dismissal 6 days ago', learner({ reads: 6, dismissals: dismissals('2026-03-14') }), null],
  ['a dismissal 7 days ago', learner({ reads: 6, dismissals: dismissals('2026-03-13') }), 'suggest_up'],
  [
    'a second one 7 days ago',
    learner({ reads: 6, dismissals: dismissals('2026-03-13', '2026-03-01') }),
    null,
  ],
  ['no level, three reads at one', learner({ reads: 3, readingLevel: null }), 'confirm_inferred'],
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
