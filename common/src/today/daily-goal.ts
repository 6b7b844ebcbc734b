export const DAILY_GOAL_ARTICLES_MIN = 1;
export const DAILY_GOAL_ARTICLES_MAX = 5;

/** The goal of a learner who has set none. */
export const DEFAULT_DAILY_GOAL = { articles: 1, clearReviews: true } as const;
