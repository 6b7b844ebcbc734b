export interface LearningSidebar {
  isAuthenticated: true;
  streak: { current: number; checkedInToday: boolean };
  stats: {
    daysLearn: number;
    articlesRead: number;
    wordsSaved: number;
    wordsLookedUp: number;
    minutesRead: number;
    wordsMastered: number;
  };
  reviewStats: { reviewedCount: number; dueCount: number; masteredCount: number; learningCount?: number };
  /** Every calendar day without gaps, oldest first, ending today. */
  activityHeatmap: {
    date: string;
    articlesCompleted: number;
    articlesRead: number;
    wordsReviewed: number;
    wordsSaved: number;
  }[];
}
