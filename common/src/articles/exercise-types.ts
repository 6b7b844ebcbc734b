export const EXERCISE_TYPES = ['multiple_choice', 'advanced_intent'] as const;

export type ExerciseType = (typeof EXERCISE_TYPES)[number];
