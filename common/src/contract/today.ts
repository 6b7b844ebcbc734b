import { type } from '@orpc/contract';
import { todayNextArticlesInputSchema, todayPlanInputSchema, todayTrackInputSchema } from '../schemas/today';
import { type Done, get, post } from './procedure';
import type { QueuePage, TodayPlan } from './records';

export const today = {
  get: get.input(todayPlanInputSchema).output(type<TodayPlan>()),
  nextArticles: get.input(todayNextArticlesInputSchema).output(type<QueuePage>()),
  track: post.input(todayTrackInputSchema).output(type<Done>()),
};
