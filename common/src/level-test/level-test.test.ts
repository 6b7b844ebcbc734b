/*
 * Pins down the level test from the plan of a batch, through the counting of answers, to the
 * estimates and the next anchor. Cases write their results as short text, which `results` turns
 * into records in the order written. No state is shared, so each case stands alone.
 */
import { expect, it } from 'vitest';
import type { JlptLevel } from '../levels/jlpt-levels';
import {
  decideNextAnchorLevel,
  estimateAssessedLevel,
  estimateKnownVocabulary,
  findProficiencyCeiling,
} from './estimation';
import {
  buildLevelResultsFromResponses,
  type JlptLevelResult,
  mergeLevelResults,
  planMixedBatchComposition,
  summarizeLevelResults,
} from './probe-planning';

/** Written as "N5 12/13, N4 8/10". */
const results = (text: string): JlptLevelResult[] =>
  [...text.matchAll(/(N\d) (\d+)\/(\d+)/g)].map(([, level, known, total]) => ({
    probeLevel: level as JlptLevel,
    known: Number(known),
    total: Number(total),
  }));

// At N4 the adaptive shares of 40 words round to 3, 12, 10, 8 and 7. The minimum lifts N5 to 4,
// and the surplus word then comes off N4, the largest. The last case plans 10 words for a batch of
// 6, because five levels keep 2 each.
it.each([
  ['N5', 'adaptive', 40, { N5: 13, N4: 10, N3: 9, N2: 8 }],
  ['N4', 'adaptive', 40, { N5: 4, N4: 11, N3: 10, N2: 8, N1: 7 }],
  ['N3', 'adaptive', 40, { N5: 4, N4: 4, N3: 12, N2: 11, N1: 9 }],
  ['N1', 'adaptive', 40, { N3: 7, N2: 7, N1: 26 }],
  ['N4', 'initial-retest', 40, { N5: 5, N4: 11, N3: 9, N2: 8, N1: 7 }],
  ['N3', 'initial-new', 40, { N3: 16, N2: 13, N1: 11 }],
  ['N1', 'initial-new', 40, { N1: 40 }],
  ['N3', 'adaptive', 6, { N5: 2, N4: 2, N3: 2, N2: 2, N1: 2 }],
] as const)('plans a batch at %s, %s, of %i words', (anchor, mode, size, expected) => {
  const plan = planMixedBatchComposition(anchor, size, mode);
  expect(plan).toEqual(expected);
  // `toEqual` ignores the order of keys, so the order of the levels needs a check of its own.
  expect(Object.keys(plan)).toEqual(Object.keys(expected));
});

it('counts and merges answers in the order in which the levels came', () => {
  const counted = buildLevelResultsFromResponses([
    { probeLevel: 'N4', known: true },
    { probeLevel: 'N5', known: false },
    { probeLevel: 'N4', known: false },
  ]);
  expect(counted).toEqual(results('N4 1/2, N5 0/1'));
  // N5 leads here although N4 was answered first: the summary sorts, while counting and merging do
  // not.
  expect(summarizeLevelResults(counted).map(({ rate }) => rate)).toEqual([0, 0.5]);
  expect(mergeLevelResults(results('N3 2/4'), results('N5 1/1, N3 1/2'))).toEqual(results('N3 3/6, N5 1/1'));
});

it.each([
  ['', 'N5', 0],
  ['N5 0/13, N4 0/10', 'N5', 0],
  ['N5 12/13, N4 8/10, N3 4/9, N2 1/8', 'N4', 1_500],
  ['N5 13/13, N4 10/10, N3 9/9, N2 7/8', 'N2', 5_500],
  ['N5 2/13, N4 0/10, N3 0/9, N2 0/8', 'N5', 200],
  ['N5 4/4, N4 4/4, N3 12/12, N2 4/11, N1 1/9', 'N3', 3_800],
] as const)('assesses %s as %s with %i words', (text, level, words) => {
  expect(estimateAssessedLevel(results(text))).toBe(level);
  expect(estimateKnownVocabulary(results(text), level)).toBe(words);
});

// The number is a place in `JLPT_LEVELS`, with -1 for none. In the first case N1 carries on three
// answers, in spite of 0/37 at N5.
it.each([
  ['N1 3/3, N5 0/37', 4],
  ['N5 2/3, N4 20/20', 1],
  ['N5 2/4', -1],
])('relies in %s on level %i', (text, index) => expect(findProficiencyCeiling(results(text))).toBe(index));

// 8/11 is about 0.73, less than `JLPT_TEST_KNOWN_THRESHOLD_HIGH`, and still leads up to N3.
it.each([
  ['N5 12/13, N4 8/10, N3 4/9, N2 1/8', 'N5', 'N4'],
  ['N5 4/4, N4 8/11, N3 2/3', 'N4', 'N3'],
  ['N5 4/4, N4 2/11, N3 1/10, N2 0/8, N1 0/7', 'N4', 'N5'],
] as const)('goes on after %s at %s with %s', (text, currentAnchor, next) => {
  const roundResults = results(text);
  expect(
    decideNextAnchorLevel({ roundResults, cumulativeResults: roundResults, currentAnchor, round: 1 }),
  ).toBe(next);
});
