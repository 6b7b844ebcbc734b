import { PRIMARY_LANGUAGE_CODES } from '../../languages';
import type { PushPreferences } from '../../notifications/push-preferences';

type PushSwitch = Exclude<keyof PushPreferences, 'reminderTime'>;

export const PUSH_CAMPAIGN_KINDS = ['review_due', 'new_article', 'weekly_report'] as const;

/** The switch that allows each kind of push. */
export const PUSH_KIND_PREFERENCE: Readonly<Record<(typeof PUSH_CAMPAIGN_KINDS)[number], PushSwitch>> = {
  review_due: 'reviewDue',
  new_article: 'newArticles',
  weekly_report: 'weeklyReport',
};

export const PUSH_DAILY_KINDS = ['daily_article', 'daily_word', 'study_followup'] as const;

export const PUSH_SLOTS = ['morning', 'midday', 'evening'] as const;

/** The switch that allows the push of each time of day. */
export const PUSH_SLOT_PREFERENCE: Readonly<Record<(typeof PUSH_SLOTS)[number], PushSwitch>> = {
  morning: 'newArticles',
  midday: 'reviewDue',
  evening: 'dailyReminder',
};

export const PUSH_LOCALES = PRIMARY_LANGUAGE_CODES;

/** The languages that pushes are written in: a list of its own, so that a language can come later. */
export const PUSH_COPY_LOCALES = ['en', 'zh', 'zh-Hant', 'ko', 'fr', 'es'] as const;

export const PUSH_PLATFORMS = ['ios', 'android'] as const;

/** The push service writes its name before the token, in one of two forms. */
export const PUSH_TOKEN_PATTERN = /^(?:Exponent|Expo)PushToken\[[\w-]{8,180}\]$/;
