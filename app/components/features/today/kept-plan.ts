/*
 * Describes the form a stored plan must have before the page may draw it. The description is plain
 * data: each leaf names a primitive type, and nested objects and arrays mirror the contract. Small
 * shapes are shared between the parts that repeat them, and one shape stands for each type of
 * task. A field that the page starts to draw has to be described here as well.
 */
import type { TodayPlan, TodayQueueItem } from '@wendle/common/contract';
import { isWhole, optional, type Shape } from '@/lib/kept-records';

/**
 * Used for both article tasks and for the queue, so a stricter field here affects all three. The
 * level and the date are described only as strings, which says nothing about their values.
 */
const QUEUE_ITEM: Shape<TodayQueueItem> = {
  articleId: 'string',
  slug: 'string',
  versionId: 'string',
  titleJa: 'string',
  titlePrimary: optional('string'),
  titleEn: 'string',
  jlptLevel: 'string',
  publishedAt: 'string',
  estimatedMinutes: 'number',
  wordCount: 'number',
  progress: { read: 'boolean' },
  coverImageUrl: optional('string'),
};

/**
 * Spread into each task shape. Without "as const" the values would widen to string and lose the
 * literal type names.
 */
const TASK = { id: 'string', status: 'string', estimatedMinutes: 'number' } as const;
/**
 * Level events use it as it is, while level suggestions add two optional fields of their own.
 */
const BASIS = { quizCount: 'number', averageAccuracy: 'number', articlesRead: 'number' } as const;

/** A plan that the device kept shows only with all that the Today page draws. */
export const isWholePlan = isWhole<TodayPlan>({
  localDate: 'string',
  goal: { articles: 'number', clearReviews: 'boolean' },
  tasks: [
    { ...TASK, type: 'set_level', params: {} },
    { ...TASK, type: 'continue_reading', target: QUEUE_ITEM, params: { remaining: ['string'] } },
    {
      ...TASK,
      type: 'today_article',
      target: QUEUE_ITEM,
      params: { level: 'string', fromLevel: optional('string') },
      reasonCode: 'string',
    },
    {
      ...TASK,
      type: 'review_due',
      target: { kind: 'string', count: 'number' },
      params: { count: 'number', backlog: 'number', reviewedToday: optional('number') },
    },
    {
      ...TASK,
      type: 'learn_new_words',
      target: { kind: 'string', count: 'number', source: { type: 'string', level: 'string' } },
      params: {
        level: 'string',
        count: 'number',
        learnedToday: optional('number'),
        dueCount: optional('number'),
      },
    },
  ],
  progress: {
    articlesCompleted: 'number',
    extraArticles: 'number',
    reviewsCleared: optional('boolean'),
    met: 'boolean',
    tasksDone: 'number',
    tasksTotal: 'number',
    allTasksDone: 'boolean',
  },
  streak: { current: 'number', checkedInToday: 'boolean', week: [{ date: 'string', checkedIn: 'boolean' }] },
  queue: { items: [QUEUE_ITEM], nextCursor: optional('string'), exhausted: 'boolean' },
  levelSuggestion: optional({
    kind: 'string',
    from: optional('string'),
    to: 'string',
    dismissKey: 'string',
    challengeArticleId: optional('string'),
    basis: { ...BASIS, inferredReads: optional('number'), challenge: optional({ accuracy: 'number' }) },
  }),
  levelEvent: optional({ type: 'string', from: 'string', to: 'string', basis: BASIS }),
  levelRevert: optional({ from: 'string', to: 'string', until: 'string' }),
});
