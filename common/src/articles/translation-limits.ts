/** How long a learner's translation of one segment may be. */
export const ARTICLE_TRANSLATION_LIMITS = { min: 5, max: 1200 } as const;
