import type { JlptLevel } from '../../levels/jlpt-levels';

export const EXERCISE_TYPES = ['multiple_choice', 'advanced_intent'] as const;

export type ExerciseType = (typeof EXERCISE_TYPES)[number];

/** Asks what the writer means, not what the text says. */
export const ADVANCED_QUESTION_TYPE = 'advanced_intent' satisfies ExerciseType;

/** The levels whose articles have advanced questions. */
export const ADVANCED_QUESTION_JLPT_LEVELS = ['N3', 'N2', 'N1'] as const satisfies readonly JlptLevel[];

export function isAdvancedQuestionJlptLevel(level: string): boolean {
  return (ADVANCED_QUESTION_JLPT_LEVELS as readonly string[]).includes(level);
}

export function isAdvancedExerciseType(type: string): boolean {
  return type === ADVANCED_QUESTION_TYPE;
}
