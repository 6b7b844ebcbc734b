import {
  LEARN_SECONDS_PER_WORD,
  REVIEW_SECONDS_PER_WORD,
  SET_LEVEL_MINUTES,
  TODAY_MAX_TASKS,
  TODAY_QUEUE_FIRST_PAGE,
} from '@wendle/common';
import type { TodayPlan, TodayTask } from '@wendle/common/contract';
import { type FoundVersion, versionOf } from '../articles/find-version';
import type { Content } from '../content/load-content';
import { progressOf } from '../learning/article-marks';
import { addDays, mondayOf } from '../learning/local-day';
import { knownLevel, type Learner } from './learner';
import { offerRevert, suggestLevel } from './level-suggestion';
import { levelInForce } from './plan-tasks';
import type { PlannedTask } from './planned-tasks';
import { pageQueue, type QueueView, toQueueItem } from './queue';

/** The plan as the learner sees it now. */
export function buildTodayPlan(
  content: Content,
  learner: Learner,
  today: string,
  planned: readonly PlannedTask[],
  view: QueueView,
): TodayPlan {
  const tasks = planned.flatMap((task) => toTask(content, learner, task, view) ?? []);
  const review = tasks.find((task) => task.type === 'review_due');
  const articlesCompleted = learner.finishedToday.size;
  const reviewsCleared = learner.goal.clearReviews && review ? review.status === 'done' : null;
  const suggestion = suggestForPlan(content, learner, today, tasks);
  // The app shows a suggested level in place of the task of setting one, which nobody can do meanwhile.
  const isHidden = ({ type }: TodayTask) => type === 'set_level' && suggestion?.kind === 'confirm_inferred';
  const shown = tasks.filter((task) => !isHidden(task));
  const tasksDone = shown.filter((task) => task.status === 'done').length;
  return {
    localDate: today,
    goal: learner.goal,
    tasks: tasks.length > TODAY_MAX_TASKS ? shown : tasks,
    progress: {
      articlesCompleted,
      extraArticles: Math.max(0, articlesCompleted - learner.goal.articles),
      reviewsCleared,
      met: articlesCompleted >= learner.goal.articles && reviewsCleared !== false,
      tasksDone,
      tasksTotal: shown.length,
      allTasksDone: tasksDone === shown.length,
    },
    streak: { ...learner.streak, week: weekOf(learner, today) },
    queue: pageQueue(content, levelInForce(content, learner).level, {
      ...view,
      limit: TODAY_QUEUE_FIRST_PAGE,
      planned: articlesOf(content, planned),
    }),
    ...(suggestion && { levelSuggestion: suggestion }),
    levelRevert: offerRevert(learner, today),
  };
}

/** What the day's tasks ask to read; the queue goes on with others. */
export const articlesOf = (content: Content, planned: readonly PlannedTask[]): FoundVersion[] =>
  planned.flatMap((task) => ('versionId' in task ? (versionOf(content, task.versionId) ?? []) : []));

/** Null when the task has lost its sense since the plan was made, as when its story has left the library. */
function toTask(content: Content, learner: Learner, task: PlannedTask, view: QueueView): TodayTask | null {
  switch (task.type) {
    case 'set_level': {
      const isDone = knownLevel(learner) !== null;
      return {
        id: task.type,
        type: task.type,
        status: statusOf(isDone),
        estimatedMinutes: SET_LEVEL_MINUTES,
        params: {},
      };
    }
    case 'continue_reading':
    case 'today_article': {
      const found = versionOf(content, task.versionId);
      if (!found) return null;
      const mark = learner.marks.get(task.versionId);
      const progress = progressOf(found.version, mark);
      const remaining = (['read', 'audio', 'quiz'] as const).filter((step) => !progress[step]);
      const isAgain = task.type === 'today_article' && task.again;
      const isDone = isAgain ? learner.finishedToday.has(task.versionId) : remaining.length === 0;
      const isBegun = Boolean(mark?.readOn ?? mark?.audioOn ?? mark?.quizOn);
      const common = {
        status: statusOf(isDone),
        target: toQueueItem(found, view),
        estimatedMinutes: found.version.estimatedMinutes,
      };
      // Once begun, today's article tells what is missing until it counts.
      if (task.type === 'continue_reading' || (isBegun && remaining.length > 0)) {
        const type = 'continue_reading';
        return { ...common, id: `${type}:${task.versionId}`, type, params: { remaining } };
      }
      const { type, level, fromLevel, reasonCode } = task;
      const params = { level, ...(fromLevel && { fromLevel }) };
      return { ...common, id: `${type}:${task.versionId}`, type, params, reasonCode };
    }
    case 'review_due': {
      const { due, dueFromEarlierDays, reviewedToday } = learner.words;
      return {
        id: task.type,
        type: task.type,
        status: statusOf(due === 0 || reviewedToday >= task.reviewedBefore + task.count),
        estimatedMinutes: minutesFor(task.count, REVIEW_SECONDS_PER_WORD),
        target: { kind: 'review', count: task.count <= 10 ? 10 : 20 },
        params: { count: task.count, backlog: dueFromEarlierDays, reviewedToday },
      };
    }
    case 'learn_new_words': {
      const { learnedToday, due, reviewedToday } = learner.words;
      const { type, level, count } = task;
      return {
        id: `${type}:${level}`,
        type,
        status: statusOf(learnedToday >= count),
        estimatedMinutes: minutesFor(count, LEARN_SECONDS_PER_WORD),
        target: { kind: 'learn', count, source: { type: 'jlpt', level } },
        // Those that were due this morning count, too.
        params: { level, count, learnedToday, dueCount: due + reviewedToday },
      };
    }
  }
}

/** A challenge stands only beside the article that it is about. */
function suggestForPlan(content: Content, learner: Learner, today: string, tasks: readonly TodayTask[]) {
  const suggestion = suggestLevel(content, learner, today);
  if (suggestion?.kind !== 'challenge') return suggestion;
  const article = tasks.find((task) => task.type === 'today_article');
  const isHere = article?.status === 'open' && article.params.level === suggestion.to;
  return isHere ? { ...suggestion, challengeArticleId: article.target.articleId } : null;
}

/** From Monday to Sunday. */
function weekOf({ streakDays }: Learner, today: string): TodayPlan['streak']['week'] {
  const monday = mondayOf(today);
  return Array.from({ length: 7 }, (_, index) => {
    const date = addDays(monday, index);
    return { date, checkedIn: streakDays.has(date) };
  });
}

const statusOf = (isDone: boolean): TodayTask['status'] => (isDone ? 'done' : 'open');

const minutesFor = (words: number, secondsPerWord: number): number =>
  Math.ceil((words * secondsPerWord) / 60);
