export const ACTIVITY_EVENT_TYPES = [
  'ARTICLE_VIEWED',
  'ARTICLE_READ',
  'ARTICLE_AUDIO_COMPLETED',
  'ARTICLE_QUIZ_COMPLETED',
  'DAILY_CHECK_IN',
  'VOCABULARY_LOOKUP',
  'VOCABULARY_BOOKMARK',
  'VOCABULARY_UNBOOKMARK',
  'SYSTEM_ERROR',
  'SYSTEM_WARNING',
  'SYSTEM_SLOW_REQUEST',
  'ADMIN_ACTION',
  'INTEGRATION_REQUEST',
] as const;

export const ACTIVITY_EVENT_SOURCES = [
  'article_popup',
  'vocabulary_detail',
  'vocabulary_page',
  'article_reader',
  'word_book',
  'system',
  'admin_panel',
  'ai_api',
  'tts_api',
  'auth_email',
] as const;

export const EVENT_LOG_SEVERITIES = ['info', 'warning', 'error', 'other'] as const;
