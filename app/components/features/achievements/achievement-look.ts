/*
 * Gives each achievement family the icon and tone that stand for it, for the medal as well as for
 * the badges made from new unlocks. The `Record` type turns a family without an entry into a type
 * error.
 */
import type { AchievementFamily } from '@wendle/common';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import type { Tone } from '@/components/shared/theme/tone';

export const ACHIEVEMENT_LOOK: Readonly<Record<AchievementFamily, { icon: AppIconName; tone: Tone }>> = {
  articles: { icon: 'book-outline', tone: 'success' },
  streak: { icon: 'flame', tone: 'brand' },
  words_saved: { icon: 'bookmark', tone: 'warning' },
  words_mastered: { icon: 'word-book', tone: 'info' },
  review_sessions: { icon: 'review', tone: 'accent' },
  perfect_quizzes: { icon: 'star-solid', tone: 'warning' },
  jlpt_level: { icon: 'medal', tone: 'danger' },
  level_up: { icon: 'level-test', tone: 'brand' },
};
