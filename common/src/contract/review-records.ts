import type { VocabularyReviewBatchSize, VocabularyReviewMode } from '../review/review-settings';
import type { VocabularySource } from '../review/vocabulary-session';
import type { Token } from './article-records';
import type { Level } from './primitives';

export interface ReviewCounts {
  dueCount: number;
  totalCount: number;
  /** When more words fall due; null when none will. */
  nextReviewAt: string | null;
}

export interface ReviewSettings extends ReviewCounts {
  /** Of the last review. */
  mode?: VocabularyReviewMode;
  batchSize: VocabularyReviewBatchSize;
  /** Over all of the learner's words. */
  all?: ReviewCounts;
  /** How many words the learner has saved himself; others in review came from lists. */
  savedCount?: number;
}

/** One word of a round, as the server asks it. */
export interface ReviewQuestion {
  id: string;
  /** Its place in the round, from 1. */
  position: number;
  wordText: string;
  reading: string;
  definition?: string;
  audioUrl: string | null;
  vocabularyId?: string;
  /** The meanings to choose from. */
  options: { id: string; definition: string }[];
  example?: {
    id?: string;
    textJa: string;
    reading: string;
    tokens: Token[] | null;
    translation: string;
    audioRevision?: number | null;
  };
}

export type ReviewStart =
  /** There is nothing to ask. */
  | ({ status: 'empty' } & ReviewCounts)
  | {
      status: 'started';
      sessionId: string;
      total: number;
      mode: VocabularyReviewMode;
      question: ReviewQuestion;
    };

export type ReviewOutcome =
  'correct' | 'correct_after_retry' | 'revealed_after_two_mistakes' | 'forgot' | 'mastered';

export type ReviewResolution =
  /** The question stays open, without the options that have been ruled out. */
  | { status: 'wrong'; disabledOptionIds: string[] }
  | { status: 'resolved'; outcome: ReviewOutcome; correctOptionId: string; correctDefinition?: string };

/** The four counts add up to the total. */
export interface ReviewRoundResult {
  total: number;
  /** A whole percentage. */
  accuracy: number;
  firstTryCorrect: number;
  retryCorrect: number;
  forgot: number;
  mastered: number;
}

export type ReviewStep =
  | { status: 'question'; total: number; question: ReviewQuestion }
  | { status: 'completed'; result: ReviewRoundResult };

export interface VocabularyProgress {
  totalCount: number;
  learnedCount: number;
  masteredCount: number;
  dueCount: number;
  /** Those that a learn round can still ask for. */
  newCount?: number;
}

/** A collection of words, and how far the learner has come with it. */
export interface VocabularyOverviewCard {
  source: VocabularySource;
  /** Of a collection that has a name of its own. */
  title?: string;
  jlptLevel?: Level;
  progress: VocabularyProgress;
}

export interface VocabularyOverview {
  dueCount: number;
  learn: VocabularyOverviewCard[];
  review: VocabularyOverviewCard[];
}
