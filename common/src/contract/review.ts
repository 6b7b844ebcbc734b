import { type } from '@orpc/contract';
import {
  resetVocabularyReviewSchema,
  submitVocabularyReviewSchema,
  vocabularyReviewSessionSchema,
  vocabularyReviewSettingsSchema,
} from '../schemas/review';
import { startVocabularySessionSchema } from '../schemas/vocabulary-session';
import { type Done, get, post } from './procedure';
import type { ReviewQuestion, ReviewResolution, ReviewSettings, ReviewStart, ReviewStep } from './records';

/** Rounds of words. NOT_FOUND says that a round is over for good. */
export const review = {
  getSettings: get.output(type<ReviewSettings>()),
  updateSettings: post.input(vocabularyReviewSettingsSchema).output(type<Done>()),
  start: post.input(startVocabularySessionSchema).output(type<ReviewStart>()),
  questions: get.input(vocabularyReviewSessionSchema).output(type<{ questions: ReviewQuestion[] }>()),
  submit: post.input(submitVocabularyReviewSchema).output(type<ReviewResolution>()),
  next: post.input(vocabularyReviewSessionSchema).output(type<ReviewStep>()),
  resetWord: post.input(resetVocabularyReviewSchema).output(type<Done>()),
};
