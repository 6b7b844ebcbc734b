import { vocabularySourceKey } from '@wendle/common';
import { expect, test } from 'vitest';
import { parseReviewRoute, type ReviewStartRequest, reviewStartParams } from './review-request';

const learnN5 = { kind: 'learn', source: { type: 'jlpt', level: 'N5' }, count: 10 };

test.each([
  [{ kind: 'learn', level: 'N5' }, learnN5],
  [{ kind: 'learn', source: 'jlpt', level: 'N5', count: '15', mode: 'race' }, learnN5],
  [{ kind: 'learn', source: 'jlpt', level: 'n5' }, null],
  [
    { kind: 'review', source: 'all', count: ['30', '10'], mode: 'typing' },
    { kind: 'review', source: { type: 'all' }, count: 30, mode: 'typing' },
  ],
  [{ kind: 'review', source: 'jlpt', level: 'N5' }, null],
  [{ kind: 'review' }, null],
  [
    { kind: 'learn', source: 'article', versionId: ' fox-n5 ' },
    { kind: 'learn', source: { type: 'article', versionId: 'fox-n5' }, count: 10 },
  ],
  [{ kind: 'learn', source: 'article', versionId: 'a'.repeat(65) }, null],
  [
    { kind: 'review', source: 'topic', slug: ' rainy-days ' },
    { kind: 'review', source: { type: 'topic', slug: 'rainy-days' }, count: 10 },
  ],
  [{ kind: 'review', source: 'topic', slug: 'Rainy days' }, null],
  [{ kind: 'race', source: 'all' }, null],
])('%j asks for %j', (parameters, request) => {
  expect(parseReviewRoute(parameters)).toEqual(request);
});

test('a round finds its way through the route, without its group', () => {
  const request: ReviewStartRequest = {
    kind: 'learn',
    source: { type: 'jlpt', level: 'N3', group: 2 },
    count: 20,
    mode: 'order',
  };
  expect(parseReviewRoute(reviewStartParams(request))).toEqual({
    ...request,
    source: { type: 'jlpt', level: 'N3' },
  });
  expect(vocabularySourceKey(request.source)).toBe('jlpt:N3:2');
  expect(vocabularySourceKey({ type: 'article', versionId: 'fox', group: 2 })).toBe('article:fox:vocab:2');
  expect(vocabularySourceKey({ type: 'topic', slug: 'rain' })).toBe('topic:rain');
});
