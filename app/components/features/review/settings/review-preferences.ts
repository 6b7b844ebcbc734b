import { preferenceStore, type StoredRecord, usePreferences } from '@/lib/preference-store';

export interface ReviewPreferences {
  /** Each word is said as its card appears. */
  readonly autoplay: boolean;
  /** The translation of a sentence to build shows only once it is built. */
  readonly hideOrderTranslation: boolean;
}

export const DEFAULT_REVIEW_PREFERENCES: ReviewPreferences = { autoplay: true, hideOrderTranslation: true };

export const reviewPreferences = preferenceStore<ReviewPreferences>({
  key: 'wendle.mobile.review-preferences.v1',
  defaults: DEFAULT_REVIEW_PREFERENCES,
  parse: parseReviewPreferences,
});

export const useReviewPreferences = (): ReviewPreferences => usePreferences(reviewPreferences);

export function parseReviewPreferences({ autoplay, hideOrderTranslation }: StoredRecord): ReviewPreferences {
  const defaults = DEFAULT_REVIEW_PREFERENCES;
  return {
    autoplay: typeof autoplay === 'boolean' ? autoplay : defaults.autoplay,
    hideOrderTranslation:
      typeof hideOrderTranslation === 'boolean' ? hideOrderTranslation : defaults.hideOrderTranslation,
  };
}
