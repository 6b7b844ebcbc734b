export const TODAY_TASK_TYPES = [
  'set_level',
  'continue_reading',
  'review_due',
  'today_article',
  'learn_new_words',
] as const;

export type TodayTaskType = (typeof TODAY_TASK_TYPES)[number];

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
