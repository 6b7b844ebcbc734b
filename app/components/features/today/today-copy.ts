/*
 * Turns tasks, level events and level suggestions into the texts that are shown for them. The
 * messages come in as arguments rather than from a hook, so the functions work outside of
 * components. For a task, ownCopy picks the texts by type, and taskCopy adds the time or the done
 * mark and builds the spoken sentence from the same parts. A task type, reason or suggestion kind
 * that isn't handled gives undefined, which callers have to expect.
 */
import type { JlptLevel } from '@wendle/common';
import type { LevelSuggestion, ReadingStep, TodayPlan, TodayTask } from '@wendle/common/contract';
import type { Messages } from '@/i18n';
import { jlptLabel } from '@/lib/articles/jlpt-label';

export interface TaskCopy {
  kicker: string;
  title: string;
  subtitle: string | null;
  detail?: string;
  meta: string;
  accessibilityLabel: string;
}

export type LevelEvent = NonNullable<TodayPlan['levelEvent']>;

type TodayTexts = Messages['today'];
/**
 * What depends on the type of a task; the rest of TaskCopy is derived in the same way for all of
 * them.
 */
type OwnCopy = Pick<TaskCopy, 'kicker' | 'title' | 'detail'> & { subtitle?: string | null };

/** The texts of a task's card; none for a task that this app doesn't know. */
export function taskCopy(task: TodayTask, today: TodayTexts): TaskCopy | undefined {
  const own = ownCopy(task, today);
  if (!own) return undefined;
  // The default turns a subtitle that is left out into null, the form that TaskCopy promises.
  const { kicker, title, subtitle = null, detail } = own;
  const meta = task.status === 'done' ? today.done : today.minutes(task.estimatedMinutes);
  // Drops null, undefined and empty parts before joining. New words with four reviews due have
  // neither subtitle nor detail, which gives "New words, Learn 10 new N3 words", and the minutes
  // follow.
  const spoken = [kicker, title, subtitle, detail].filter(Boolean).join(', ');
  return {
    kicker,
    title,
    subtitle,
    detail,
    meta,
    accessibilityLabel: task.status === 'done' ? today.taskDone(spoken) : `${spoken}, ${meta}`,
  };
}

function ownCopy(task: TodayTask, today: TodayTexts): OwnCopy | undefined {
  const { setLevel, continueReading, reviewDue, todayArticle, learnNewWords } = today.tasks;
  const done = task.status === 'done';
  switch (task.type) {
    case 'set_level':
      return setLevel;
    case 'continue_reading':
      // Once it is done there are no steps left to name, so the level takes their place.
      return {
        kicker: continueReading.kicker,
        ...articleTitles(task.target),
        detail: done ? jlptLabel(task.target.jlptLevel) : stepsText(task.params.remaining, today),
      };
    case 'today_article':
      return {
        kicker: todayArticle.kicker,
        ...articleTitles(task.target),
        detail: articleReason(task, today),
      };
    case 'review_due': {
      // A done task tells of the words reviewed today, an open one of the words that wait. The
      // backlog is mentioned from 1 upwards; at 0 the card has no detail.
      const { count, backlog, reviewedToday = 0 } = task.params;
      return {
        kicker: reviewDue.kicker,
        title: done ? reviewDue.doneTitle(reviewedToday) : reviewDue.title(count),
        detail: done ? reviewDue.doneDetail : backlog > 0 ? reviewDue.detail(backlog) : undefined,
      };
    }
    case 'learn_new_words': {
      // Both numbers may be missing from the task and then count as 0, so a task without dueCount
      // gets the invitation.
      const { count, level, learnedToday = 0, dueCount = 0 } = task.params;
      // It tells of a day without reviews, but words that are saved meanwhile are due at once.
      const invitation = dueCount === 0 ? learnNewWords.detail : undefined;
      return {
        kicker: learnNewWords.kicker,
        title: learnNewWords.title(count, jlptLabel(level)),
        detail: done ? learnNewWords.doneDetail(learnedToday) : invitation,
      };
    }
    default:
      return undefined;
  }
}

/**
 * The second title is dropped when it is null, empty or the same as the Japanese one: きつね with
 * "The Fox" keeps both, きつね with きつね shows one.
 */
const articleTitles = ({ titleJa, titlePrimary }: { titleJa: string; titlePrimary: string | null }) => ({
  title: titleJa,
  subtitle: titlePrimary && titlePrimary !== titleJa ? titlePrimary : null,
});

/** The reading steps that are still to do. */
export function stepsText(steps: readonly ReadingStep[], { steps: texts }: TodayTexts): string {
  // Each step is also the key of its own text, so a new step needs a message of the same name.
  // Audio and quiz become "Still to do: listen · quiz".
  return texts.remaining(steps.map((step) => texts[step]).join(texts.separator));
}

/** Why this article was picked. */
export function articleReason(
  { reasonCode, params }: Extract<TodayTask, { type: 'today_article' }>,
  today: TodayTexts,
): string | undefined {
  const { reason } = today.tasks.todayArticle;
  const level = jlptLabel(params.level);
  // Falls back to the article's own level. It is used just by the reasons that tell of a change,
  // such as a step up from N5 to N4.
  const fromLevel = jlptLabel(params.fromLevel ?? params.level);
  // The first three reasons take one level, the next three take the old level and then the new
  // one. Their names are the keys of the messages.
  switch (reasonCode) {
    case 'current_level':
    case 'inferred_level':
    case 'default_level':
      return reason[reasonCode](level);
    case 'level_up':
    case 'level_down':
    case 'level_exhausted':
      return reason[reasonCode](fromLevel, level);
    default:
      return undefined;
  }
}

export function levelEventCopy({ type, from, to, basis }: LevelEvent, { levelEvent: texts }: TodayTexts) {
  const { quizCount, averageAccuracy, articlesRead } = basis;
  const action = texts.switchTo(jlptLabel(to));
  // Each type other than this one is worded as a step down. The number of articles read is part of
  // the upward text alone.
  return type === 'level_up_suggested'
    ? {
        title: texts.upTitle(jlptLabel(to)),
        detail: texts.upDetail(quizCount, jlptLabel(from), averageAccuracy, articlesRead),
        action,
      }
    : {
        title: texts.downTitle(jlptLabel(to)),
        detail: texts.downDetail(quizCount, jlptLabel(from), averageAccuracy),
        action,
      };
}

export function levelSuggestionCopy(suggestion: LevelSuggestion, texts: Messages['levelGrowth']) {
  const { kind, basis } = suggestion;
  const to = jlptLabel(suggestion.to);
  // Without a level to come from, the target stands in for it, so the texts below still have a
  // level to name.
  const from = jlptLabel(suggestion.from ?? suggestion.to);
  switch (kind) {
    case 'challenge': {
      const { kicker, title, detail, action } = texts.challenge;
      return {
        kicker,
        title: title(to),
        detail: detail(basis.quizCount, from, basis.averageAccuracy),
        action,
      };
    }
    case 'suggest_up': {
      const { kicker, title, detail, detailWithQuiz, action } = texts.suggestUp;
      // May be missing, or 0 after a quiz without a right answer. Hence the comparison with
      // undefined below: 0 still gets the text that tells of the quiz.
      const accuracy = basis.challenge?.accuracy;
      return {
        kicker,
        title: title(to),
        detail: accuracy === undefined ? detail(to) : detailWithQuiz(to, accuracy),
        action: action(to),
      };
    }
    case 'suggest_down': {
      const { kicker, title, detail, action } = texts.suggestDown;
      return {
        kicker,
        title: title(to),
        detail: detail(basis.quizCount, from, basis.averageAccuracy),
        action: action(to),
      };
    }
    case 'confirm_inferred': {
      const { kicker, title, detail, action } = texts.confirmInferred;
      // An inferred level without a number of reads is worded as if it rested on one.
      return { kicker, title: title(to), detail: detail(basis.inferredReads ?? 1, to), action: action(to) };
    }
    default:
      return undefined;
  }
}

/**
 * The reading level goes before the assessed one: N3 for reading and N4 from the test give N3.
 * Without a profile, or with neither level set, the result is null.
 */
export const levelOf = (
  profile: { articleReadingLevel: JlptLevel | null; assessedJlptLevel: JlptLevel | null } | null,
): JlptLevel | null => profile?.articleReadingLevel ?? profile?.assessedJlptLevel ?? null;
