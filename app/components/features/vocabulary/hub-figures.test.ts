import type { VocabularyOverviewCard } from '@wendle/common/contract';
import { expect, test } from 'vitest';
import { learnLevelCards, progressShare, reviewCardState, wordBookStats } from './hub-figures';

const card = (source: VocabularyOverviewCard['source'], totalCount = 0, masteredCount = 0) => ({
  source,
  progress: { totalCount, learnedCount: masteredCount, masteredCount, dueCount: 0 },
});

test.each([
  [1, 5, { kind: 'due', count: 1, minutes: 1 }],
  [7, 7, { kind: 'due', count: 7, minutes: 1 }],
  [8, 8, { kind: 'due', count: 8, minutes: 2 }],
  [0, 5, { kind: 'done' }],
  [0, 0, { kind: 'empty' }],
])('%i due of %i words', (due, total, state) => {
  expect(reviewCardState(due, total)).toEqual(state);
});

test("the learner's own level stands first, and only a list with words can be complete", () => {
  const collections = [
    card({ type: 'article', versionId: 'a' }, 9, 9),
    card({ type: 'jlpt', level: 'N1' }),
    card({ type: 'jlpt', level: 'N3' }, 5, 5),
    card({ type: 'jlpt', level: 'N5' }, 5, 4),
  ];
  const levels = (level: 'N3' | null) =>
    learnLevelCards(collections, level).map((one) => `${one.level}${one.complete ? ' done' : ''}`);
  expect(levels('N3')).toEqual(['N3 done', 'N5', 'N1']);
  expect(levels(null)).toEqual(['N5', 'N3 done', 'N1']);
});

test('no more words are mastered than saved, and no share leaves its bar', () => {
  const review = [card({ type: 'all' }, 50), card({ type: 'bookmarks' }, 10, 12)];
  expect(wordBookStats({ review })).toEqual({ saved: 10, learning: 0, mastered: 10 });
  expect(wordBookStats({ review: [] })).toBeNull();
  expect([progressShare(3, 0), progressShare(12, 10), progressShare(-1, 10)]).toEqual([0, 1, 0]);
});
