import { type } from '@orpc/contract';
import { z } from 'zod';
import { JLPT_LEVELS } from '../levels/jlpt-levels';
import { type PushPreferences, REMINDER_TIME_PATTERN } from '../notifications/push-preferences';
import { explanationLanguage, localDateSchema, wordText } from '../schemas/pieces';
import { requiredText } from '../schemas/text';
import { topicHandoutRenderSchema } from '../schemas/vocabulary-topics';
import { type Done, get, post } from './procedure';
import type { MobileConfig, TopicHandoutResult, VocabularyArticleMatch } from './records';

const pushPreferences = z.object({
  dailyReminder: z.boolean(),
  streakReminder: z.boolean(),
  reviewDue: z.boolean(),
  newArticles: z.boolean(),
  weeklyReport: z.boolean(),
  reminderTime: z.string().regex(REMINDER_TIME_PATTERN),
}) satisfies z.ZodType<PushPreferences>;

export const mobile = {
  config: get.output(type<MobileConfig>()),
  /** Articles whose text uses the word in any form. */
  vocabularyArticles: get
    .input(
      z.object({
        text: wordText,
        page: z.int().min(1).default(1),
        limit: z.int().min(1).max(20).default(6),
        language: explanationLanguage.optional(),
      }),
    )
    .output(type<{ items: VocabularyArticleMatch[] }>()),
  topicHandout: {
    render: post.input(topicHandoutRenderSchema).output(type<TopicHandoutResult>()),
  },
  guest: {
    /** Takes over what a guest's account holds; then that account is gone. */
    merge: post
      .input(z.object({ guestToken: requiredText }))
      .output(type<{ status: 'merged' | 'guest_not_found' }>()),
    /** Takes over what a device has noted of a guest without an account, in the order of reading. */
    adoptReading: post
      .input(
        z.object({
          reads: z
            .array(
              z.object({
                articleId: requiredText,
                localDate: localDateSchema,
                /** At which it was read, where the device knows. */
                level: z.enum(JLPT_LEVELS).optional(),
              }),
            )
            .max(400),
          /** The guest's own, for what was read at an unknown one. */
          level: z.enum(JLPT_LEVELS).optional(),
        }),
      )
      .output(type<Done>()),
  },
  push: {
    /** Exactly true would silence the app's own reminders. */
    register: post
      .input(
        z.object({
          pushToken: requiredText,
          platform: z.enum(['android', 'ios']),
          appVersion: z.string().optional(),
          timeZone: z.string().optional(),
          locale: explanationLanguage,
          uiLocale: z.string(),
          preferences: pushPreferences,
        }),
      )
      .output(type<{ serverFollowup: boolean }>()),
    unregister: post.input(z.object({ pushToken: requiredText })).output(type<Done>()),
  },
};
