/*
 * Declares the call that lists achievements, with a schema for its input and a type for its
 * answer.
 */
import { type } from '@orpc/contract';
import { achievementsInputSchema } from '../schemas/achievements';
import { get } from './procedure';
import type { AchievementList } from './records';

export const achievements = {
  list: get.input(achievementsInputSchema).output(type<AchievementList>()),
};
