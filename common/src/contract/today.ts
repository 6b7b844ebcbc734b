import { type } from '@orpc/contract';
import {
  todayNextArticlesInputSchema,
  todayPlanInputSchema,
  todayTrackInputSchema,
  updateDailyGoalSchema,
} from '../schemas/today';
import { type Done, get, post } from './procedure';
import type { DailyGoal, TodayPlan, TodayQueuePage } from './records';

export const today = {
  get: get.input(todayPlanInputSchema).output(type<TodayPlan>()),
  nextArticles: get.input(todayNextArticlesInputSchema).output(type<TodayQueuePage>()),
  goal: get.output(type<DailyGoal>()),
  /** Answers the goal now in force. */
  updateGoal: post.input(updateDailyGoalSchema).output(type<DailyGoal>()),
  track: post.input(todayTrackInputSchema).output(type<Done>()),
};
