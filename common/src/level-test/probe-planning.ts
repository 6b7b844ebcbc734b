/*
 * Sets the limits of the level test, decides how many words of each level a batch asks for, and
 * totals the answers. A batch is built around an anchor level: the mode sets how far it reaches
 * below, weights give each level its share, and the counts are then moved towards the batch size.
 * Answers go from single responses to one record a level and on to known rates. The functions keep
 * no state and leave their arguments unchanged.
 */
import { JLPT_LEVELS, type JlptLevel } from '../levels/jlpt-levels';

export interface JlptTestResponse {
  probeLevel: JlptLevel;
  known: boolean;
}

/** How many words of a level were answered and how many of them were known. */
export interface JlptLevelResult {
  probeLevel: JlptLevel;
  known: number;
  total: number;
}

export interface JlptLevelStat extends JlptLevelResult {
  rate: number;
}

/** Words of each level in one batch, the easiest level first. */
export type BatchComposition = Partial<Record<JlptLevel, number>>;

/** How far below its anchor a batch reaches. */
export type BatchCompositionMode = 'adaptive' | 'initial-new' | 'initial-retest';

export const JLPT_TEST_PROBE_LEVELS = JLPT_LEVELS;
export const JLPT_TEST_BATCH_SIZE = 40;
export const JLPT_TEST_MAX_ROUNDS = 3;
/**
 * Gives way in small batches, though not below 2: ten words over five levels make the minimum 2.
 */
export const JLPT_TEST_MIN_WORDS_PER_LEVEL = 4;
export const JLPT_TEST_START_PROBE_LEVEL: JlptLevel = 'N5';
export const JLPT_TEST_KNOWN_THRESHOLD_HIGH = 0.75;
export const JLPT_TEST_KNOWN_THRESHOLD_LOW = 0.45;

const LEVELS_ABOVE = 3;
const LEVELS_BELOW: Record<BatchCompositionMode, number> = {
  adaptive: 2,
  'initial-new': 0,
  'initial-retest': 1,
};
/**
 * The anchor's own weight, then one for each of the `LEVELS_ABOVE`. Both must grow together, or
 * the farthest levels weigh 0 and get no more than the minimum.
 */
const WEIGHTS_FROM_ANCHOR = [1.35, 1.1, 0.95, 0.8];

export const probeLevelIndex = (level: JlptLevel): number => JLPT_LEVELS.indexOf(level);

export const jlptLevelToProbeLevel = (level: JlptLevel): JlptLevel => level;

export const getStartAnchorLevel = (level?: JlptLevel | null): JlptLevel =>
  level || JLPT_TEST_START_PROBE_LEVEL;

export function planMixedBatchComposition(
  anchor: JlptLevel,
  batchSize = JLPT_TEST_BATCH_SIZE,
  mode: BatchCompositionMode = 'adaptive',
): BatchComposition {
  const anchorIndex = probeLevelIndex(anchor);
  const lowest = Math.max(0, anchorIndex - LEVELS_BELOW[mode]);
  // `slice` stops at the end of the list, so an anchor near N1 simply has fewer levels above it.
  const levels = JLPT_LEVELS.slice(lowest, anchorIndex + LEVELS_ABOVE + 1);
  const weights = levels.map((_, index) => weightAt(lowest + index - anchorIndex, mode));
  const weightSum = weights.reduce((sum, weight) => sum + weight, 0);
  const minimum = Math.max(2, Math.min(JLPT_TEST_MIN_WORDS_PER_LEVEL, Math.floor(batchSize / levels.length)));
  // Rounding and the minimum can leave the sum above or below `batchSize`; the two loops that
  // follow even it out.
  const plan = levels.map((level, index) => {
    const weight = weights[index] ?? 0;
    return { level, weight, count: Math.max(minimum, Math.round((weight / weightSum) * batchSize)) };
  });

  const countAll = () => plan.reduce((sum, { count }) => sum + count, 0);
  // Takes from the largest count, the easier level on a tie. Once each level is down to the
  // minimum it gives up, so a tiny batch comes out larger than asked.
  while (countAll() > batchSize) {
    const largest = pick(
      plan.filter(({ count }) => count > minimum),
      (one, best) => one.count > best.count,
    );
    if (!largest) break;
    largest.count -= 1;
  }
  // Weights stay fixed, so each missing word goes to the anchor, the heaviest. At N5, 32 words
  // round to 10, 8, 7 and 6, and N5 becomes 11.
  while (countAll() < batchSize) {
    const heaviest = pick(
      plan,
      (one, best) => one.weight > best.weight || (one.weight === best.weight && one.count < best.count),
    );
    if (!heaviest) break;
    heaviest.count += 1;
  }
  return Object.fromEntries(plan.map(({ level, count }) => [level, count]));
}

export function buildLevelResultsFromResponses(responses: readonly JlptTestResponse[]): JlptLevelResult[] {
  return mergeLevelResults(
    responses.map(({ probeLevel, known }) => ({ probeLevel, known: known ? 1 : 0, total: 1 })),
    [],
  );
}

/** One record a level, in the order in which the levels first appear. */
export function mergeLevelResults(
  first: readonly JlptLevelResult[],
  second: readonly JlptLevelResult[],
): JlptLevelResult[] {
  const merged = new Map<JlptLevel, JlptLevelResult>();
  for (const { probeLevel, known, total } of [...first, ...second]) {
    const sum = merged.get(probeLevel) ?? { probeLevel, known: 0, total: 0 };
    // Setting a key again keeps its place in the `Map`, so the first appearance decides the order.
    merged.set(probeLevel, { probeLevel, known: sum.known + known, total: sum.total + total });
  }
  return [...merged.values()];
}

/** Sums and known rate of each level, N5 first. */
export function summarizeLevelResults(results: readonly JlptLevelResult[]): JlptLevelStat[] {
  // Merging first lets a level occur more than once in the input. A level without answers rates 0,
  // where the division would give NaN.
  return mergeLevelResults(results, [])
    .map((result) => ({ ...result, rate: result.total === 0 ? 0 : result.known / result.total }))
    .sort((one, other) => probeLevelIndex(one.probeLevel) - probeLevelIndex(other.probeLevel));
}

function weightAt(distance: number, mode: BatchCompositionMode): number {
  if (distance >= 0) return WEIGHTS_FROM_ANCHOR[distance] ?? 0;
  const fallOff = mode === 'initial-retest' ? 0.55 : 0.75;
  // One step down weighs 0.35 in adaptive mode and 0.55 in a retest. Two adaptive steps would come
  // out negative without the floor.
  return Math.max(0.35, 1.1 - Math.abs(distance) * fallOff);
}

/** The first item that no other beats. */
function pick<Item>(items: Item[], beats: (one: Item, best: Item) => boolean): Item | undefined {
  const [first, ...rest] = items;
  return first && rest.reduce((best, one) => (beats(one, best) ? one : best), first);
}
