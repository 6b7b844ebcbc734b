import type { TodayTask } from '@wendle/common/contract';
import { useMemo } from 'react';
import { trackToday } from '@/lib/track-today';
import { taskTargetId } from './today-tasks';

export interface TodayTracker {
  planViewed: (tasks: readonly TodayTask[], tasksDone: number, goalMet: boolean) => void;
  taskStarted: (task: TodayTask) => void;
  tasksCompleted: (tasks: readonly TodayTask[]) => void;
  queueOpened: (articleId: string, position: number) => void;
}

/** Tells what the learner does with one day's plan. Disabled, it tells nothing and forgets nothing. */
export function useTodayTrack(localDate: string, enabled = true): TodayTracker {
  return useMemo(() => {
    const track: typeof trackToday = (...event) => {
      if (enabled) trackToday(...event);
    };
    const aboutTask = (task: TodayTask) =>
      ({ localDate, surface: 'today_tab', taskType: task.type, targetId: taskTargetId(task) }) as const;
    return {
      planViewed: (tasks, tasksDone, goalMet) =>
        track(
          {
            event: 'plan_viewed',
            localDate,
            surface: 'today_tab',
            taskTypes: tasks.map(({ type }) => type),
            tasksDone,
            goalMet,
          },
          `plan_viewed:${localDate}`,
        ),
      taskStarted: (task) => track({ event: 'task_started', ...aboutTask(task) }),
      tasksCompleted: (tasks) => {
        for (const task of tasks) {
          if (task.status !== 'done') continue;
          track({ event: 'task_completed', ...aboutTask(task) }, `task_completed:${localDate}:${task.id}`);
        }
      },
      queueOpened: (articleId, position) =>
        track({ event: 'next_article_clicked', localDate, surface: 'queue', targetId: articleId, position }),
    };
  }, [localDate, enabled]);
}
