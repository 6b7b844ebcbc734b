/*
 * Checks that ranking drops topics without hits, keeps the given order on a tie and obeys the
 * limit.
 */
import { expect, it } from 'vitest';
import { rankVocabularyTopicsForLevels } from './topic-ranking';

it('puts the topics with the most words at the levels first', () => {
  const topics = [
    { slug: 'none', bandCounts: { n1: 5 } },
    { slug: 'few', bandCounts: { n5: 2 } },
    { slug: 'also-few', bandCounts: { n5: 2 } },
    { slug: 'counted', levelCounts: { N5: 2 }, bandCounts: {} },
  ];
  // N5 given twice makes 4 hits for 'counted', but 2 for the others, whose band counts once; the
  // limit then cuts 'also-few'.
  const ranked = rankVocabularyTopicsForLevels(topics, ['N5', 'N5'], 2);
  expect(ranked.map(({ slug }) => slug)).toEqual(['counted', 'few']);
});
