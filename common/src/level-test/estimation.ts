/*
 * Turns the answers of a vocabulary test into a level, an estimate of known words, and the level
 * to ask about next. All three start from per-level statistics and pull thin samples towards the
 * overall rate, so a few lucky answers weigh little. A shared reliability check then decides which
 * levels may count. The code holds no state: callers pass in the results each time, and the
 * searches for the hardest level rely on statistics ordered from easy to hard.
 */
import { JLPT_LEVELS, type JlptLevel } from '../levels/jlpt-levels';
import {
  JLPT_TEST_MIN_WORDS_PER_LEVEL,
  type JlptLevelResult,
  type JlptLevelStat,
  probeLevelIndex,
  summarizeLevelResults,
} from './probe-planning';

export interface JlptTestPerformance {
  overallKnown: number;
  overallTotal: number;
  overallRate: number;
  levelStats: JlptLevelStat[];
}

export interface NextAnchorInput {
  /** The batch just answered. */
  roundResults: readonly JlptLevelResult[];
  /** The whole test, that batch included. */
  cumulativeResults: readonly JlptLevelResult[];
  currentAnchor: JlptLevel;
  round: number;
}

/** Answers of a level from which its own rate counts fully. */
export const JLPT_TEST_MIN_SAMPLES_TO_TRUST = 5;
/**
 * With fewer known words than this a level is never relied on, however high its rate.
 */
export const JLPT_TEST_MIN_KNOWN_TO_CLAIM = 2;

/** Words that a level adds. */
export const LEVEL_VOCABULARY_SIZES: Readonly<Record<JlptLevel, number>> = {
  N5: 800,
  N4: 700,
  N3: 2_250,
  N2: 2_250,
  N1: 4_000,
};

/** Words known at the top of a level. */
export const LEVEL_VOCABULARY_TOTALS: Readonly<Record<JlptLevel, number>> = {
  N5: 800,
  N4: 1_500,
  N3: 3_750,
  N2: 6_000,
  N1: 10_000,
};

export function summarizeTestPerformance(results: readonly JlptLevelResult[]): JlptTestPerformance {
  const levelStats = summarizeLevelResults(results);
  const overallKnown = levelStats.reduce((sum, { known }) => sum + known, 0);
  const overallTotal = levelStats.reduce((sum, { total }) => sum + total, 0);
  // An empty test gets rate 0, since dividing by zero would spread NaN through every estimate.
  const overallRate = overallTotal === 0 ? 0 : overallKnown / overallTotal;
  return { overallKnown, overallTotal, overallRate, levelStats };
}

/** A rate from few answers is drawn towards the prior. */
export function shrinkLevelRate({ rate, total }: JlptLevelStat, priorRate: number): number {
  // With 2 of 3 known and a prior of 0.4, the weight is 0.6 and the result 0.667 × 0.6 + 0.4 × 0.4
  // = 0.56.
  const weight = Math.min(1, total / JLPT_TEST_MIN_SAMPLES_TO_TRUST);
  return rate * weight + priorRate * (1 - weight);
}

/** The index of the hardest level whose answers can be relied on, or -1. */
export function findProficiencyCeiling(results: readonly JlptLevelResult[]): number {
  const { levelStats, overallRate } = summarizeTestPerformance(results);
  const hardest = levelStats.findLast((stat) => hasReliableLevelSignal(stat, overallRate));
  return hardest ? probeLevelIndex(hardest.probeLevel) : -1;
}

export function estimateAssessedLevel(results: readonly JlptLevelResult[]): JlptLevel {
  const { levelStats, overallKnown, overallRate } = summarizeTestPerformance(results);
  if (overallKnown === 0) return 'N5';
  let best: { level: JlptLevel; score: number } | null = null;
  for (const stat of levelStats) {
    if (!hasReliableLevelSignal(stat, overallRate)) continue;
    const position = probeLevelIndex(stat.probeLevel) + 1;
    // Harder levels weigh more, but a clearly better easier one can win: 8 of 10 in N4 scores 0.8
    // × 2 + 0.4 = 2.0, and 5 of 10 in N3 scores 0.5 × 3 + 0.25 = 1.75.
    const score = shrinkLevelRate(stat, overallRate) * position + stat.known * 0.05;
    if (!best || score > best.score) best = { level: stat.probeLevel, score };
  }
  return best ? capLevel(best.level, maxLevelFromOverallRate(overallRate)) : 'N5';
}

export function estimateKnownVocabulary(
  results: readonly JlptLevelResult[],
  assessedLevel: JlptLevel,
): number {
  const { levelStats, overallKnown, overallRate } = summarizeTestPerformance(results);
  // Without this, the share of the level's middle would still credit words: at N5, 800 × 0.55 ×
  // 0.3 = 132, rounded to 125.
  if (overallKnown === 0) return 0;
  const levelSum = levelStats.reduce(
    (sum, stat) => sum + LEVEL_VOCABULARY_SIZES[stat.probeLevel] * shrinkLevelRate(stat, overallRate),
    0,
  );
  const easier = JLPT_LEVELS[probeLevelIndex(assessedLevel) - 1];
  const top = LEVEL_VOCABULARY_TOTALS[assessedLevel];
  const bottom = easier ? LEVEL_VOCABULARY_TOTALS[easier] : 0;
  const span = top - bottom;
  const middle = bottom + span * 0.55;
  const bonus = top * overallRate * 0.15;
  const floor = bottom + span * 0.12 * overallRate;
  // For N4 with a level sum of 1,685 and an overall rate of 0.65, this adds 926.75, 355.5 and
  // 146.25 to get 1,428.5, which rounds to 1,400. The outer minimum keeps the estimate within the
  // level's total.
  return roundVocabularyEstimate(Math.min(top, Math.max(floor, levelSum * 0.55 + middle * 0.3 + bonus)));
}

export function decideNextAnchorLevel({
  roundResults,
  cumulativeResults,
  currentAnchor,
  round,
}: NextAnchorInput): JlptLevel {
  const anchor = probeLevelIndex(currentAnchor);
  const batchStats = summarizeLevelResults(roundResults);
  const levelAt = (index: number) => JLPT_LEVELS[index] ?? currentAnchor;

  // A strong batch moves the anchor up at once, even past several levels, before the whole test is
  // consulted.
  const jump = batchStats.findLast(
    ({ total, rate }) => total >= JLPT_TEST_MIN_WORDS_PER_LEVEL && rate >= 0.5,
  );
  if (jump && probeLevelIndex(jump.probeLevel) > anchor) return jump.probeLevel;

  const ceiling = findProficiencyCeiling(cumulativeResults);
  if (ceiling >= 0) {
    const next = Math.min(ceiling + 1, JLPT_LEVELS.length - 1);
    const above = batchStats.find(({ probeLevel }) => probeLevel === levelAt(next));
    const promising = above && above.total >= 3 && above.known >= 2 && above.rate >= 0.45;
    if (promising && next > anchor) return levelAt(next);
    // Moving down needs no waiting, while moving up on the whole test's evidence waits for round
    // 2. Otherwise the batch alone decides below.
    if (ceiling < anchor || (round >= 2 && ceiling > anchor)) return levelAt(ceiling);
  }
  const batchCeiling = findProficiencyCeiling(roundResults);
  return batchCeiling >= 0 ? levelAt(batchCeiling) : currentAnchor;
}

function hasReliableLevelSignal(stat: JlptLevelStat, overallRate: number): boolean {
  if (stat.known < JLPT_TEST_MIN_KNOWN_TO_CLAIM) return false;
  // The bar rises with difficulty, from 0.32 at N5 to 0.48 at N1.
  const threshold = 0.32 + probeLevelIndex(stat.probeLevel) * 0.04;
  if (shrinkLevelRate(stat, overallRate) < threshold) return false;
  // Below five answers a level needs three known words and a rate 0.1 above the bar: at N3, 3 of 4
  // passes the 0.5 needed.
  return stat.total >= JLPT_TEST_MIN_SAMPLES_TO_TRUST || (stat.known >= 3 && stat.rate >= threshold + 0.1);
}

/**
 * Caps the level by the rate over all answers: at 0.2 nothing above N3 can be assessed, and from
 * 0.45 on the cap has no effect.
 */
function maxLevelFromOverallRate(overallRate: number): JlptLevel {
  if (overallRate < 0.05) return 'N5';
  if (overallRate < 0.15) return 'N4';
  if (overallRate < 0.3) return 'N3';
  return overallRate < 0.45 ? 'N2' : 'N1';
}

const capLevel = (level: JlptLevel, cap: JlptLevel): JlptLevel =>
  probeLevelIndex(level) < probeLevelIndex(cap) ? level : cap;

function roundVocabularyEstimate(estimate: number): number {
  if (estimate <= 0) return 0;
  // Steps widen with size so that the figure claims no false precision: 180 becomes 175, and 6,100
  // becomes 6,000.
  const step = estimate < 200 ? 25 : estimate < 1_000 ? 50 : estimate < 5_000 ? 100 : 250;
  return Math.round(estimate / step) * step;
}
