/*
 * Checks what the daily plan takes in: requests for the plan and for further articles, goal
 * settings, and tracking events. Small shared rules for ids, counts, surfaces and task types are
 * built first and reused, so a bound changed there moves in each schema that uses it. Tracking
 * events form one union keyed by `event`, whose value picks the shape the remaining fields are
 * checked against.
 */
import { z } from 'zod';
import { JLPT_LEVELS } from '../levels/jlpt-levels';
import { LEVEL_SUGGESTION_KINDS } from '../levels/level-changes';
import { DAILY_GOAL_ARTICLES_MAX, DAILY_GOAL_ARTICLES_MIN } from '../today/daily-goal';
import {
  REMINDER_PROMPT_SOURCES,
  TODAY_QUEUE_MAX_LIMIT,
  TODAY_SURFACES,
  TODAY_TASK_TYPES,
} from '../today/today-plan';
import { localDateSchema } from './pieces';
import { trimmedText } from './text';

const id = trimmedText(1, 64);
/**
 * 1000 passes, while 1001, -1 and 2.5 are refused.
 */
const count = z.int().min(0).max(1000);
const surface = z.enum(TODAY_SURFACES);
const taskType = z.enum(TODAY_TASK_TYPES);

export const todayPlanInputSchema = z.object({
  localDate: localDateSchema,
  timeZone: trimmedText(1, 64).optional(),
  language: trimmedText(2, 16).optional(),
});

/**
 * Keeps the plan's fields and adds paging; a request without `limit` is read as asking for 10.
 */
export const todayNextArticlesInputSchema = todayPlanInputSchema.extend({
  cursor: trimmedText(1, 200).optional(),
  limit: z.int().min(1).max(TODAY_QUEUE_MAX_LIMIT).default(10),
  currentArticleId: id.optional(),
});

export const dailyGoalSchema = z.object({
  articles: z.int().min(DAILY_GOAL_ARTICLES_MIN).max(DAILY_GOAL_ARTICLES_MAX),
  clearReviews: z.boolean(),
});

/**
 * Both fields become optional but keep their bounds, so an empty object passes too.
 */
export const updateDailyGoalSchema = dailyGoalSchema.partial();

/**
 * A plain object, not a schema, so that it can be spread beside an `event` literal; a change here
 * reaches both task events.
 */
const task = { localDate: localDateSchema, surface, taskType, targetId: id.optional() };

/**
 * `from` may be null or left out, but `to` must name a level.
 */
const levelSuggestion = {
  localDate: localDateSchema,
  surface,
  kind: z.enum(LEVEL_SUGGESTION_KINDS),
  from: z.enum(JLPT_LEVELS).nullish(),
  to: z.enum(JLPT_LEVELS),
  dismissKey: id,
};

/**
 * `surface` is not the same rule throughout: an opened notification takes one fixed value, a
 * reminder prompt has its own three, and a push registration has none.
 */
export const todayTrackInputSchema = z.discriminatedUnion('event', [
  z.object({
    event: z.literal('plan_viewed'),
    localDate: localDateSchema,
    surface,
    taskTypes: z.array(taskType).max(TODAY_TASK_TYPES.length).optional(),
    tasksDone: count.optional(),
    goalMet: z.boolean().optional(),
  }),
  z.object({ event: z.literal('task_started'), ...task }),
  z.object({ event: z.literal('task_completed'), ...task }),
  z.object({
    event: z.literal('next_article_clicked'),
    localDate: localDateSchema,
    surface,
    targetId: id,
    fromArticleId: id.optional(),
    position: count.optional(),
    chainLength: count.optional(),
  }),
  z.object({
    event: z.literal('notification_opened'),
    localDate: localDateSchema,
    surface: z.literal('notification'),
    kind: z
      .string()
      .trim()
      .regex(/^[a-z_]{1,32}$/),
    deliveryId: id.optional(),
  }),
  z.object({
    event: z.literal('reminder_prompt'),
    localDate: localDateSchema,
    surface: z.enum(['today_tab', 'reader_end', 'settings']),
    source: z.enum(REMINDER_PROMPT_SOURCES),
    action: z.enum(['shown', 'accepted', 'declined']),
    permission: z.enum(['granted', 'denied', 'undetermined']).optional(),
    declines: count.optional(),
  }),
  z.object({
    event: z.literal('push_registration'),
    localDate: localDateSchema,
    result: z.enum(['registered', 'failed']),
    stage: z.enum(['token', 'register']).optional(),
    errorCode: z
      .string()
      .regex(/^[A-Za-z0-9_.:-]{1,64}$/)
      .optional(),
  }),
  z.object({ event: z.literal('level_event_shown'), ...levelSuggestion }),
  z.object({ event: z.literal('level_event_dismissed'), ...levelSuggestion }),
  z.object({ event: z.literal('level_event_accepted'), ...levelSuggestion }),
]);

export type TodayTrackEvent = z.input<typeof todayTrackInputSchema>;
