import type { TodayPlan } from '@wendle/common/contract';
import { useState } from 'react';
import { type Messages, useT } from '@/i18n';
import { STORE_REVIEW_MIN_STREAK } from '@/lib/store-review/decide-store-review';
import { askStoreReviewWhenCalm } from '@/lib/store-review/store-review-moments';
import type { CelebrationContent } from '../celebration/celebration-content';

/** The moment in which the last task of the day is done: a plan that comes finished is none. */
export function useDayCelebration(plan: TodayPlan | undefined) {
  const messages = useT();
  const [content, setContent] = useState<CelebrationContent | null>(null);
  const [seen, setSeen] = useState<{ localDate: string; allDone: boolean }>();
  if (plan) {
    const { localDate } = plan;
    const allDone = plan.progress.allTasksDone;
    if (seen?.localDate !== localDate || seen.allDone !== allDone) {
      setSeen({ localDate, allDone });
      if (allDone && seen?.localDate === localDate) setContent(dayContent(plan, messages));
    }
  }
  return {
    content,
    close() {
      setContent(null);
      const streakDays = content?.streak?.days ?? 0;
      if (streakDays >= STORE_REVIEW_MIN_STREAK) askStoreReviewWhenCalm({ streakDays });
    },
  };
}

function dayContent({ progress, streak }: TodayPlan, { celebrate, tabs }: Messages): CelebrationContent {
  const { articlesCompleted, tasksDone, tasksTotal } = progress;
  return {
    icon: 'trophy',
    tone: 'success',
    title: celebrate.day,
    detail: celebrate.dayDetail,
    stats: [
      {
        key: 'articles',
        icon: 'newspaper',
        tone: 'brand',
        label: tabs.articles,
        value: String(articlesCompleted),
      },
      {
        key: 'tasks',
        icon: 'list-check',
        tone: 'success',
        label: celebrate.tasks,
        value: `${tasksDone}/${tasksTotal}`,
      },
    ],
    streak: streak.current > 0 ? { days: streak.current, increased: false } : null,
  };
}
