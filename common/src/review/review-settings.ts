/** How many words one review batch may hold. */
export const vocabularyReviewBatchSizes = [10, 20, 30, 50] as const;

export type VocabularyReviewBatchSize = (typeof vocabularyReviewBatchSizes)[number];

export const VOCABULARY_REVIEW_MODES = ['choice', 'typing', 'order', 'dictation'] as const;

export type VocabularyReviewMode = (typeof VOCABULARY_REVIEW_MODES)[number];
