import {
  CONTINUE_READING_WINDOW_DAYS,
  isJlptLevelUp,
  JLPT_LEVELS,
  type JlptLevel,
  LEVEL_CHANGE_QUIET_DAYS,
  TODAY_LEARN_WORD_COUNT,
  TODAY_MAX_TASKS,
  TODAY_NEWCOMER_DAYS,
  TODAY_NEWCOMER_TASK_ORDER,
  TODAY_REVIEW_DAILY_CAP,
  TODAY_TASK_TYPES,
  type TodayArticleReason,
} from '@wendle/common';
import { versionOf } from '../articles/find-version';
import type { Content } from '../content/load-content';
import { addDays } from '../learning/local-day';
import type { Learner } from './learner';
import { inferLevel, suggestLevel } from './level-suggestion';
import { unreadAt, versionsAt } from './queue';

/** What a day's plan asks, fixed at its first look; how far it is done is worked out at each look. */
export type PlannedTask =
  | { type: 'set_level' }
  | { type: 'continue_reading'; versionId: string }
  | { type: 'review_due'; count: number; reviewedBefore: number }
  | ({ type: 'today_article' } & ArticleChoice)
  | { type: 'learn_new_words'; level: JlptLevel; count: number };

interface ArticleChoice {
  /** The level that was chosen or tested at the time: a new one asks for another article. */
  chosenFor: JlptLevel | null;
  versionId: string;
  level: JlptLevel;
  fromLevel?: JlptLevel;
  reasonCode: TodayArticleReason;
  /** Nothing new is left in the library. */
  again?: true;
}

export function planTasks(content: Content, learner: Learner, today: string): PlannedTask[] {
  const isNewcomer = today < addDays(learner.joinedOn, TODAY_NEWCOMER_DAYS);
  const order = isNewcomer ? TODAY_NEWCOMER_TASK_ORDER : TODAY_TASK_TYPES;
  const begun = findBegun(content, learner, today);
  const article = chooseArticle(content, learner, today);
  const tasks: { [Type in PlannedTask['type']]: (PlannedTask & { type: Type }) | null } = {
    set_level: knownLevel(learner) ? null : { type: 'set_level' },
    continue_reading: begun ? { type: 'continue_reading', versionId: begun } : null,
    review_due: planReview(learner),
    today_article: article && { type: 'today_article', ...article },
    learn_new_words: planNewWords(content, learner),
  };
  return order.flatMap((type) => tasks[type] ?? []).slice(0, TODAY_MAX_TASKS);
}

/**
 * After a change of level in the middle of a day, the tasks that hang on the level follow it while they are open. So
 * does today's article when it turns out to be one that the learner had read as a guest.
 */
export function followLevel(
  content: Content,
  learner: Learner,
  today: string,
  tasks: readonly PlannedTask[],
): PlannedTask[] {
  const { marks, words } = learner;
  const level = knownLevel(learner);
  return tasks.map((task) => {
    if (task.type === 'learn_new_words' && level && words.learnedToday < task.count) {
      const chosen = chooseNewWords(content, learner);
      return chosen && chosen.level !== task.level ? { type: task.type, ...chosen } : task;
    }
    if (task.type === 'today_article' && !task.again) {
      const readOn = marks.get(task.versionId)?.readOn;
      const isStale = readOn ? readOn < today : task.chosenFor !== level;
      if (!isStale) return task;
      const article = chooseArticle(content, learner, today);
      return article ? { type: 'today_article', ...article } : task;
    }
    return task;
  });
}

/** The level at which the learner reads, and how it is known. */
export function levelInForce(
  content: Content,
  learner: Learner,
): { level: JlptLevel; reasonCode: TodayArticleReason } {
  const level = knownLevel(learner);
  if (level) return { level, reasonCode: 'current_level' };
  const inferred = inferLevel(content, learner);
  return inferred
    ? { level: inferred.level, reasonCode: 'inferred_level' }
    : { level: 'N5', reasonCode: 'default_level' };
}

/** What the learner has chosen counts more than what a test has found. */
const knownLevel = ({ readingLevel, assessedLevel }: Learner): JlptLevel | null =>
  readingLevel ?? assessedLevel;

/** The version that was begun last and has steps left. */
function findBegun(content: Content, { marks }: Learner, today: string): string | null {
  const since = addDays(today, -CONTINUE_READING_WINDOW_DAYS);
  const begun = [...marks.values()]
    .filter((mark) => !mark.finishedOn && mark.lastAt >= since && versionOf(content, mark.versionId))
    .sort((a, b) => b.lastAt.localeCompare(a.lastAt));
  return begun[0]?.versionId ?? null;
}

function planReview({ words }: Learner): (PlannedTask & { type: 'review_due' }) | null {
  const count = Math.min(words.due, TODAY_REVIEW_DAILY_CAP - words.reviewedToday);
  return count > 0 ? { type: 'review_due', count, reviewedBefore: words.reviewedToday } : null;
}

/** New words are for days without reviews: they would only pile up behind them. */
function planNewWords(
  content: Content,
  learner: Learner,
): (PlannedTask & { type: 'learn_new_words' }) | null {
  const chosen = learner.words.due > 0 ? null : chooseNewWords(content, learner);
  return chosen && { type: 'learn_new_words', ...chosen };
}

/** Who knows all words of a level goes on with the next. */
function chooseNewWords(content: Content, learner: Learner): { level: JlptLevel; count: number } | null {
  const { newByLevel } = learner.words;
  const place = JLPT_LEVELS.indexOf(levelInForce(content, learner).level);
  const level = JLPT_LEVELS.slice(place).find((candidate) => newByLevel[candidate] > 0);
  return level ? { level, count: Math.min(TODAY_LEARN_WORD_COUNT, newByLevel[level]) } : null;
}

function chooseArticle(content: Content, learner: Learner, today: string): ArticleChoice | null {
  const { marks } = learner;
  const chosenFor = knownLevel(learner);
  const begun = versionOf(content, findBegun(content, learner, today) ?? '')?.story;
  const pick = (level: JlptLevel) =>
    unreadAt(content, level, marks).find(({ story }) => story !== begun)?.version.slug;

  const suggestion = suggestLevel(content, learner, today);
  if (suggestion?.kind === 'challenge' && chosenFor) {
    const versionId = pick(suggestion.to);
    if (versionId) {
      return { chosenFor, versionId, level: suggestion.to, fromLevel: chosenFor, reasonCode: 'level_up' };
    }
  }

  const { level, reasonCode } = levelInForce(content, learner);
  const versionId = pick(level);
  if (versionId) return { chosenFor, versionId, level, reasonCode, ...explainChange(learner, today) };

  const place = JLPT_LEVELS.indexOf(level);
  const others = [...JLPT_LEVELS.slice(place + 1), ...JLPT_LEVELS.slice(0, place).reverse()];
  for (const other of others) {
    const versionId = pick(other);
    if (versionId)
      return { chosenFor, versionId, level: other, fromLevel: level, reasonCode: 'level_exhausted' };
  }
  const [longestAgo] = versionsAt(content, level)
    .flatMap(({ story, version }) => (story === begun ? [] : (marks.get(version.slug) ?? [])))
    .sort((a, b) => a.lastAt.localeCompare(b.lastAt));
  return longestAgo ? { chosenFor, versionId: longestAgo.versionId, level, reasonCode, again: true } : null;
}

/** For a while after an accepted suggestion, articles say why they come from another level. */
function explainChange({ levelChanges, readingLevel }: Learner, today: string): Partial<ArticleChoice> {
  const [change] = levelChanges;
  const isRecent = change?.source === 'suggestion' && today < addDays(change.day, LEVEL_CHANGE_QUIET_DAYS);
  if (!isRecent || !change.from || change.to !== readingLevel) return {};
  const isUp = isJlptLevelUp(change.from, change.to);
  return { fromLevel: change.from, reasonCode: isUp ? 'level_up' : 'level_down' };
}
