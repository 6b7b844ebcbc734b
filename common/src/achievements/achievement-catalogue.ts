import type { JlptLevel } from '../levels/jlpt-levels';

/** The rules by which achievements are earned. */
export const ACHIEVEMENT_FAMILIES = [
  'articles',
  'streak',
  'words_saved',
  'words_mastered',
  'review_sessions',
  'perfect_quizzes',
  'jlpt_level',
  'level_up',
] as const;

export type AchievementFamily = (typeof ACHIEVEMENT_FAMILIES)[number];

/** Listed only for an app that asks for them: older ones have no words for them. */
export const OPT_IN_ACHIEVEMENT_FAMILIES = ['level_up'] as const satisfies AchievementFamily[];

export const ACHIEVEMENTS_VERSION = 1;

/** How many articles at a level, or at a harder one, earn its achievement. */
export const JLPT_LEVEL_ACHIEVEMENT_READS = 3;

interface Definition {
  id: string;
  family: AchievementFamily;
  threshold: number;
  level?: JlptLevel;
}

const jlptLevel = { family: 'jlpt_level', threshold: JLPT_LEVEL_ACHIEVEMENT_READS } as const;

/** In the order in which they are listed. */
export const ACHIEVEMENTS = [
  { id: 'first_article', family: 'articles', threshold: 1 },
  { id: 'articles_10', family: 'articles', threshold: 10 },
  { id: 'articles_50', family: 'articles', threshold: 50 },
  { id: 'articles_100', family: 'articles', threshold: 100 },
  { id: 'streak_7', family: 'streak', threshold: 7 },
  { id: 'streak_30', family: 'streak', threshold: 30 },
  { id: 'streak_100', family: 'streak', threshold: 100 },
  { id: 'words_saved_50', family: 'words_saved', threshold: 50 },
  { id: 'words_mastered_100', family: 'words_mastered', threshold: 100 },
  { id: 'words_mastered_500', family: 'words_mastered', threshold: 500 },
  { id: 'first_review', family: 'review_sessions', threshold: 1 },
  { id: 'first_perfect_quiz', family: 'perfect_quizzes', threshold: 1 },
  { id: 'jlpt_n4', ...jlptLevel, level: 'N4' },
  { id: 'jlpt_n3', ...jlptLevel, level: 'N3' },
  { id: 'jlpt_n2', ...jlptLevel, level: 'N2' },
  { id: 'jlpt_n1', ...jlptLevel, level: 'N1' },
  { id: 'first_level_up', family: 'level_up', threshold: 1 },
] as const satisfies Definition[];

export type AchievementId = (typeof ACHIEVEMENTS)[number]['id'];

export type AchievementDefinition = Definition & { id: AchievementId };
