import type { JlptLevel } from '../levels/jlpt-levels';

export const TODAY_PLAN_VERSION = 1;
export const TODAY_MAX_TASKS = 4;
/** The most due words that are reviewed in a day. */
export const TODAY_REVIEW_DAILY_CAP = 20;
export const TODAY_LEARN_WORD_COUNT = 10;
/** The latest quizzes that speak for a change of level. */
export const LEVEL_QUIZ_WINDOW = 5;
/** How many candidates today's article is picked from. */
export const TODAY_ARTICLE_POOL = 3;
export const CONTINUE_READING_WINDOW_DAYS = 14;
export const SET_LEVEL_MINUTES = 3;
export const REVIEW_SECONDS_PER_WORD = 12;
export const LEARN_SECONDS_PER_WORD = 24;
export const TODAY_QUEUE_FIRST_PAGE = 5;

/** A learner's first days are gentle: easy levels, from more candidates. */
export const TODAY_NEWCOMER_DAYS = 3;
export const TODAY_NEWCOMER_MAX_LEVEL: JlptLevel = 'N4';
export const TODAY_NEWCOMER_POOL = 10;

export const TODAY_TASK_TYPES = [
  'set_level',
  'continue_reading',
  'review_due',
  'today_article',
  'learn_new_words',
] as const;

export type TodayTaskType = (typeof TODAY_TASK_TYPES)[number];

/** Reading comes first for a newcomer. */
export const TODAY_NEWCOMER_TASK_ORDER = [
  'continue_reading',
  'today_article',
  'set_level',
  'review_due',
  'learn_new_words',
] as const satisfies readonly TodayTaskType[];

/** Why today's article was picked. */
export const TODAY_ARTICLE_REASONS = [
  'current_level',
  'level_up',
  'level_down',
  'inferred_level',
  'default_level',
  'level_exhausted',
] as const;

export type TodayArticleReason = (typeof TODAY_ARTICLE_REASONS)[number];

export const TODAY_QUEUE_MAX_LIMIT = 20;

/** The places in the app from which a Today event can come. */
export const TODAY_SURFACES = [
  'today_tab',
  'home',
  'reader_end',
  'queue',
  'widget',
  'notification',
  'settings',
  'level_test',
  'reader',
] as const;

export type TodaySurface = (typeof TODAY_SURFACES)[number];

export const REMINDER_PROMPT_SOURCES = ['celebration', 'article_read', 'reader_end', 'settings'] as const;

export type ReminderPromptSource = (typeof REMINDER_PROMPT_SOURCES)[number];

export const TODAY_EVENTS = [
  'plan_viewed',
  'task_started',
  'task_completed',
  'next_article_clicked',
  'level_event_shown',
  'level_event_dismissed',
  'level_event_accepted',
  'level_changed',
  'reading_summary',
  'notification_opened',
  'reminder_prompt',
  'push_registration',
] as const;

export const TODAY_PLATFORMS = ['ios', 'android', 'web'] as const;
