import type { VocabularyReviewMode } from '@wendle/common';
import type { ReviewQuestion } from '@wendle/common/contract';
import type { Messages } from '@/i18n';

export type AppReviewMode = VocabularyReviewMode;

/** In the order in which they are offered. */
export const APP_REVIEW_MODES: readonly AppReviewMode[] = ['choice', 'order', 'typing', 'dictation'];

export const isAppReviewMode = (value: unknown): value is AppReviewMode =>
  APP_REVIEW_MODES.some((mode) => mode === value);

export const appReviewMode = (value: unknown): AppReviewMode => (isAppReviewMode(value) ? value : 'choice');

/** The mode asked for, else the learner's own; without either the server decides. */
export const startMode = (asked: AppReviewMode | undefined, saved: unknown): AppReviewMode | undefined =>
  asked ?? (isAppReviewMode(saved) ? saved : undefined);

export function reviewModeLabel({ review, typing }: Messages, mode: AppReviewMode): string {
  const labels: Record<AppReviewMode, string> = {
    choice: review.modes.choice,
    order: review.modes.order,
    typing: typing.modeTyping,
    dictation: typing.modeDictation,
  };
  return labels[mode];
}

/** Without a sentence to build, a word is asked as a choice. */
export const isOrderQuestion = (mode: AppReviewMode, { example }: ReviewQuestion): boolean =>
  mode === 'order' && Boolean(example?.textJa.trim());
