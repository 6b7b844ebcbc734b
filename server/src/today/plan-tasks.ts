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
import { knownLevel, type Learner } from './learner';
import { inferLevel, suggestLevel } from './level-suggestion';
import type { ArticleChoice, PlannedTask } from './planned-tasks';
import { unreadAt, versionsAt } from './queue';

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
  const planned = order.flatMap((type) => tasks[type] ?? []);
  return fitDay(content, learner, today, planned);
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
  const { marks, words, finishedToday } = learner;
  const level = knownLevel(learner);
  const followed = tasks.map((task): PlannedTask => {
    if (task.type === 'learn_new_words' && level && words.learnedToday < task.count) {
      const chosen = chooseNewWords(content, learner);
      return chosen && chosen.level !== task.level ? { type: task.type, ...chosen } : task;
    }
    if (task.type === 'today_article') {
      const readOn = marks.get(task.versionId)?.readOn;
      const isTouched = task.again ? finishedToday.has(task.versionId) : Boolean(readOn);
      const isOldNews = !task.again && readOn && readOn < today;
      if (!isOldNews && (isTouched || task.chosenFor === level)) return task;
      const article = chooseArticle(content, learner, today);
      return article ? { type: 'today_article', ...article } : task;
    }
    return task;
  });
  return fitDay(content, learner, today, followed);
}

/**
 * A day has four tasks at most. Where a suggestion hides the one of setting a level, that is a fifth: it takes the place
 * of the last once the suggestion is declined, and goes once it is accepted.
 */
function fitDay(content: Content, learner: Learner, today: string, tasks: PlannedTask[]): PlannedTask[] {
  if (tasks.length <= TODAY_MAX_TASKS) return tasks;
  if (knownLevel(learner)) return tasks.filter(({ type }) => type !== 'set_level');
  return suggestLevel(content, learner, today) ? tasks : tasks.slice(0, TODAY_MAX_TASKS);
}

/** The level at which the learner reads, and how it is known. */
export function levelInForce(
  content: Content,
  learner: Learner,
): { level: JlptLevel; reasonCode: TodayArticleReason } {
  const level = knownLevel(learner);
  if (level) return { level, reasonCode: 'current_level' };
  const inferred = inferLevel(content, learner);
  if (!inferred) return { level: 'N5', reasonCode: 'default_level' };
  return { level: inferred.level, reasonCode: inferred.isMostlyRead ? 'inferred_level' : 'current_level' };
}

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

/** New words come on days on which the reviews leave room for them: behind more, they would only pile up. */
function planNewWords(
  content: Content,
  learner: Learner,
): (PlannedTask & { type: 'learn_new_words' }) | null {
  const hasRoom = learner.words.due <= TODAY_REVIEW_DAILY_CAP - TODAY_LEARN_WORD_COUNT;
  const chosen = hasRoom ? chooseNewWords(content, learner) : null;
  return chosen && { type: 'learn_new_words', ...chosen };
}

/** Who knows all words of a level goes on with the next. */
function chooseNewWords(content: Content, learner: Learner): { level: JlptLevel; count: number } | null {
  const { newByLevel } = learner.words;
  const place = JLPT_LEVELS.indexOf(levelInForce(content, learner).level);
  const level = JLPT_LEVELS.slice(place).find((candidate) => newByLevel[candidate] > 0);
  return level ? { level, count: Math.min(TODAY_LEARN_WORD_COUNT, newByLevel[level]) } : null;
}

/**
 * An unread text, at the learner's level as long as there is one; then one level up, where a good reader follows, and
 * then below. Whoever finds the level too hard already goes down first. None on a day that goes on with the last unread
 * text of the level.
 */
function chooseArticle(content: Content, learner: Learner, today: string): ArticleChoice | null {
  const { marks } = learner;
  const chosenFor = knownLevel(learner);
  const begun = versionOf(content, findBegun(content, learner, today) ?? '');
  const pick = (level: JlptLevel) => {
    const unread = unreadAt(content, level, marks).filter(({ version }) => version !== begun?.version);
    return (unread.find(({ story }) => story !== begun?.story) ?? unread[0])?.version.slug;
  };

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
  if (unreadAt(content, level, marks).length > 0) return null;

  const place = JLPT_LEVELS.indexOf(level);
  const above = JLPT_LEVELS.slice(place + 1, place + 2);
  const below = JLPT_LEVELS.slice(0, place).reverse();
  const others = suggestion?.kind === 'suggest_down' ? [...below, ...above] : [...above, ...below];
  const fillIn = { chosenFor, fromLevel: level, reasonCode: 'level_exhausted' } as const;
  for (const other of others) {
    const versionId = pick(other);
    if (versionId) return { ...fillIn, versionId, level: other };
  }
  const [longestAgo] = [level, ...above]
    .flatMap((other) => versionsAt(content, other))
    .filter(({ version }) => version !== begun?.version)
    .flatMap(({ version }) => {
      const mark = marks.get(version.slug);
      return mark ? [{ ...mark, level: version.jlptLevel }] : [];
    })
    .sort((a, b) => a.lastAt.localeCompare(b.lastAt));
  if (!longestAgo) return null;
  const reason = longestAgo.level === level ? { chosenFor, reasonCode } : fillIn;
  return { ...reason, versionId: longestAgo.versionId, level: longestAgo.level, again: true };
}

/** For a while after an accepted suggestion, articles say why they come from another level. */
function explainChange({ levelChanges, readingLevel }: Learner, today: string): Partial<ArticleChoice> {
  const [change] = levelChanges;
  const isRecent = change?.source === 'suggestion' && today < addDays(change.day, LEVEL_CHANGE_QUIET_DAYS);
  if (!isRecent || !change.from || change.to !== readingLevel) return {};
  const isUp = isJlptLevelUp(change.from, change.to);
  return { fromLevel: change.from, reasonCode: isUp ? 'level_up' : 'level_down' };
}
