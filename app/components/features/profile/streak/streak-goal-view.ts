import type { TodayPlan } from '@wendle/common/contract';
import { dayBefore } from '@/lib/local-date';
import { goalRatio } from '../../today/today-tasks';

export interface StreakDay {
  date: string;
  checkedIn: boolean;
  isToday: boolean;
}

/** What the streak card says of the day's plan. */
export interface StreakGoalView {
  streak: number;
  checkedInToday: boolean;
  /** From 0 to 1. */
  ratio: number;
  articlesDone: number;
  articlesGoal: number;
  extraArticles: number;
  /** Null when reviews are no part of the goal. */
  reviewsCleared: boolean | null;
  met: boolean;
  week: StreakDay[];
}

export function buildStreakGoalView(
  { goal, progress, streak }: TodayPlan,
  localDate: string,
): StreakGoalView {
  const { articlesCompleted, extraArticles, reviewsCleared, met } = progress;
  return {
    streak: streak.current,
    checkedInToday: streak.checkedInToday,
    ratio: goalRatio(goal, progress),
    articlesDone: articlesCompleted,
    articlesGoal: Math.max(1, goal.articles),
    extraArticles,
    reviewsCleared,
    met,
    week: streak.week.map((day) => ({ ...day, isToday: day.date === localDate })),
  };
}

/** The seven days up to today, for somebody of whom nothing is known. */
export function emptyStreakWeek(today: string): StreakDay[] {
  const dates = [today];
  while (dates.length < 7) dates.unshift(dayBefore(dates[0] ?? today));
  return dates.map((date) => ({ date, checkedIn: false, isToday: date === today }));
}
