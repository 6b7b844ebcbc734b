/*
 * Weighs a learner's reads, quizzes and word lookups to propose at most one change of level, and
 * offers the way back after a suggested one. Without a known level, the learner can only be asked
 * to confirm the one inferred from the latest reads; with one, quiz results are judged first for a
 * step down, then for a step up or a trial text of the next level. A quiet period after the last
 * change comes before all this, and a check for earlier dismissals after it. Nothing is stored
 * here, and days are strings compared as text.
 */
import {
  isEffectiveRead,
  JLPT_LEVELS,
  type JlptLevel,
  LEVEL_CHALLENGE_FAIL_ACCURACY,
  LEVEL_CHALLENGE_FAIL_COOLDOWN_DAYS,
  LEVEL_CHALLENGE_PASS_ACCURACY,
  LEVEL_CHALLENGE_WINDOW_DAYS,
  LEVEL_CHANGE_QUIET_DAYS,
  LEVEL_DISMISS_COOLDOWN_DAYS,
  LEVEL_DOWN_RULE,
  LEVEL_HISTORY_LOOKBACK_DAYS,
  LEVEL_INFER_WINDOW,
  LEVEL_QUIZ_WINDOW,
  LEVEL_REVERT_BLOCK_DAYS,
  LEVEL_REVERT_WINDOW_DAYS,
  LEVEL_UP_RULES,
  type LevelSuggestionKind,
  levelSuggestionKey,
} from '@wendle/common';
import type { LevelSuggestion, TodayPlan } from '@wendle/common/contract';
import { versionOf } from '../articles/find-version';
import type { Content } from '../content/load-content';
import type { ArticleMark } from '../learning/article-marks';
import { addDays } from '../learning/local-day';
import { knownLevel, type Learner, type Quiz } from './learner';
import { unreadAt } from './queue';

/** The one change of level that the learner's reading speaks for today, if any. */
export function suggestLevel(content: Content, learner: Learner, today: string): LevelSuggestion | null {
  const lastChange = learner.levelChanges[0];
  // Suggestions resume on the day the period ends: with 14 quiet days, a change on the 1st
  // silences the 1st to the 14th.
  const quietDays = lastChange?.source === 'revert' ? LEVEL_REVERT_BLOCK_DAYS : LEVEL_CHANGE_QUIET_DAYS;
  if (lastChange && today < addDays(lastChange.day, quietDays)) return null;

  const level = knownLevel(learner);
  const suggestion = level
    ? suggestChange(content, learner, level, today)
    : suggestInferred(content, learner);
  return suggestion && !isDismissed(learner, suggestion.dismissKey, today) ? suggestion : null;
}

interface InferredLevel {
  level: JlptLevel;
  /** How many of the latest reads were at it. */
  reads: number;
  /** False when the latest reads were at others for lack of more: then nothing may be said of them. */
  isMostlyRead: boolean;
}

/** The level at which the learner reads by choice. */
export function inferLevel(content: Content, { marks, fillIns }: Learner): InferredLevel | null {
  const read = [...marks.values()]
    .filter((mark) => mark.readOn)
    .sort((a, b) => (b.readOn ?? '').localeCompare(a.readOn ?? '') || b.lastAt.localeCompare(a.lastAt));
  const countLatest = (among: readonly ArticleMark[], level: JlptLevel) =>
    among.slice(0, LEVEL_INFER_WINDOW).filter(({ versionId }) => levelOf(content, versionId) === level)
      .length;
  // Half of the whole window, not of the reads at hand: with a window of 5, three reads at a level
  // are needed, and two alone infer nothing. No two levels can both pass, so the order of the
  // search does not matter.
  const isMost = (reads: number) => reads > LEVEL_INFER_WINDOW / 2;

  // Fill-ins are left out when finding the level, or reading them would pull the learner to a
  // level never chosen. The count of reads below includes them again, to tell whether the latest
  // reads still bear the level out.
  const chosen = read.filter(({ versionId }) => !fillIns.has(versionId));
  const level = JLPT_LEVELS.find((candidate) => isMost(countLatest(chosen, candidate)));
  if (!level) return null;
  const reads = countLatest(read, level);
  return { level, reads, isMostlyRead: isMost(reads) };
}

/** Going back is offered for a while after a change that was suggested. */
export function offerRevert({ levelChanges }: Learner, today: string): TodayPlan['levelRevert'] {
  const [change] = levelChanges;
  if (change?.source !== 'suggestion' || !change.from || !change.to) return null;
  const until = addDays(change.day, LEVEL_REVERT_WINDOW_DAYS);
  // From and to are swapped, since the offer undoes the change. The last day counts, too.
  return today <= until ? { from: change.to, to: change.from, until } : null;
}

function suggestInferred(content: Content, learner: Learner): LevelSuggestion | null {
  const inferred = inferLevel(content, learner);
  if (!inferred?.isMostlyRead) return null;
  const { level, reads } = inferred;
  // The zeros mean that no quizzes were looked at, not that they went badly.
  const basis = { quizCount: 0, averageAccuracy: 0, articlesRead: reads, inferredReads: reads };
  return makeSuggestion('confirm_inferred', null, level, basis);
}

function suggestChange(
  content: Content,
  learner: Learner,
  level: JlptLevel,
  today: string,
): LevelSuggestion | null {
  // The days include today: with 7 days on the 10th, the 4th is the first that counts.
  const quizzesAt = (asked: JlptLevel, days: number) =>
    learner.quizzes.filter(
      ({ versionId, day }) => levelOf(content, versionId) === asked && day > addDays(today, -days),
    );
  const quizzes = quizzesAt(level, LEVEL_HISTORY_LOOKBACK_DAYS).slice(0, LEVEL_QUIZ_WINDOW);
  const questions = quizzes.reduce((sum, quiz) => sum + quiz.questions, 0);
  const averageAccuracy = average(quizzes);
  const basis = {
    quizCount: quizzes.length,
    averageAccuracy,
    articlesRead: countReads(content, learner, level),
  };

  const easier = JLPT_LEVELS[JLPT_LEVELS.indexOf(level) - 1];
  const { minQuizzes, minQuestions, maxAccuracy } = LEVEL_DOWN_RULE;
  // No quizzes average 0, which is below any limit, so the minimum counts have to keep an empty
  // history from sending somebody down.
  if (easier && quizzes.length >= minQuizzes && questions >= minQuestions && averageAccuracy <= maxAccuracy) {
    return makeSuggestion('suggest_down', level, easier, basis);
  }

  const [harder, beyond] = JLPT_LEVELS.slice(JLPT_LEVELS.indexOf(level) + 1);
  const rule = LEVEL_UP_RULES[level];
  const hasUnread = (asked?: JlptLevel) => asked && unreadAt(content, asked, learner.marks).length > 0;
  // Whoever has read the next level, too, for lack of others, finds new texts only beyond it.
  if (!harder || !rule || !(hasUnread(harder) || hasUnread(beyond))) return null;
  if (
    quizzes.length < rule.minQuizzes ||
    questions < rule.minQuestions ||
    averageAccuracy < rule.minAccuracy
  ) {
    return null;
  }
  // One passed quiz at the next level is enough, without a look at reads or lookups. It is tested
  // before the failures below, so a pass outweighs an older failure.
  const [challenge] = quizzesAt(harder, LEVEL_CHALLENGE_WINDOW_DAYS);
  if (challenge && challenge.accuracy >= LEVEL_CHALLENGE_PASS_ACCURACY) {
    return makeSuggestion('suggest_up', level, harder, {
      ...basis,
      challenge: { accuracy: challenge.accuracy },
    });
  }
  const hasFailed = quizzesAt(harder, LEVEL_CHALLENGE_FAIL_COOLDOWN_DAYS).some(
    ({ accuracy }) => accuracy <= LEVEL_CHALLENGE_FAIL_ACCURACY,
  );
  if (hasFailed) return null;
  // Both levels are held to the lookup limit of the current level's rule; for the next one, a
  // single effective read will do.
  const isSmooth = (asked: JlptLevel, effectiveReads: number) => {
    const reading = judgeReading(content, learner, asked);
    return reading.effectiveReads >= effectiveReads && reading.lookupsPer100 <= rule.maxLookupsPer100;
  };
  // The suggestion says that a text of the next level was read without trouble.
  if (basis.articlesRead >= rule.minReads && isSmooth(level, rule.effectiveReads) && isSmooth(harder, 1)) {
    return makeSuggestion('suggest_up', level, harder, basis);
  }
  // A trial needs a text at the next level itself, so unread ones only beyond it do not lead to
  // one.
  return hasUnread(harder) ? makeSuggestion('challenge', level, harder, basis) : null;
}

function makeSuggestion(
  kind: LevelSuggestionKind,
  from: JlptLevel | null,
  to: JlptLevel,
  basis: LevelSuggestion['basis'],
): LevelSuggestion {
  return { kind, from, to, dismissKey: levelSuggestionKey(kind, from, to), basis };
}

function isDismissed({ dismissals }: Learner, key: string, today: string): boolean {
  const days = dismissals.filter((dismissal) => dismissal.key === key).map(({ day }) => day);
  const [latest] = days;
  // Each dismissal of the same key moves one entry on, and the last entry holds from then on: with
  // three entries, the fifth dismissal uses the third. Without any, the index is -1 and the
  // cooldown undefined.
  const cooldown = LEVEL_DISMISS_COOLDOWN_DAYS[Math.min(days.length, LEVEL_DISMISS_COOLDOWN_DAYS.length) - 1];
  return latest !== undefined && cooldown !== undefined && today < addDays(latest, cooldown);
}

function countReads(content: Content, { marks }: Learner, level: JlptLevel): number {
  return [...marks.values()].filter((mark) => mark.readOn && levelOf(content, mark.versionId) === level)
    .length;
}

/** How smoothly the learner reads at a level: visits to the end, and words looked up per hundred. */
function judgeReading(content: Content, { visits }: Learner, level: JlptLevel) {
  const atLevel = visits.flatMap((visit) => {
    const version = versionOf(content, visit.versionId)?.version;
    // An unknown version has no level and drops out. The others carry their text's fields along,
    // which the filter and the sums below need.
    return version?.jlptLevel === level ? [{ ...visit, ...version }] : [];
  });
  const effective = atLevel.filter(isEffectiveRead);
  const words = effective.reduce((sum, { wordCount }) => sum + wordCount, 0);
  const lookups = effective.reduce((sum, { distinctLookups }) => sum + distinctLookups, 0);
  // Longer texts weigh more: 4 lookups in 200 words and 5 in 100 make 9 in 300, thus 3 per
  // hundred, not the 3.5 of the two rates' mean.
  return { effectiveReads: effective.length, lookupsPer100: words === 0 ? 0 : (100 * lookups) / words };
}

/**
 * Every quiz weighs the same, however many questions it had.
 */
function average(quizzes: readonly Quiz[]): number {
  return quizzes.length === 0 ? 0 : quizzes.reduce((sum, { accuracy }) => sum + accuracy, 0) / quizzes.length;
}

const levelOf = (content: Content, versionId: string) => versionOf(content, versionId)?.version.jlptLevel;
