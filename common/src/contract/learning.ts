/*
 * Declares the calls that record a learner's reading and listening and those that sum them up. The
 * review calls come from their own module and are nested here, so they are reached under the
 * learning path.
 */
import { type } from '@orpc/contract';
import { z } from 'zod';
import {
  learningSidebarSchema,
  listReadingHistorySchema,
  recordArticleAudioSchema,
  recordReadingSchema,
} from '../schemas/learning';
import { localDateSchema } from '../schemas/pieces';
import { readingSummaryInputSchema } from '../schemas/reading-summary';
import { trimmedText } from '../schemas/text';
import { vocabularyOverviewSchema } from '../schemas/vocabulary-session';
import { type Done, get, post } from './procedure';
import type {
  ArticleProgress,
  LearningHistoryEntry,
  LearningSidebar,
  VocabularyOverview,
  WeeklyLearning,
} from './records';
import { review } from './review';

/**
 * Recording a reading answers with the article's progress, while the other two recording calls
 * only confirm. The weekly call accepts nothing but 1 as the start of the week, in line with its
 * answer, which runs from Monday to Sunday.
 */
export const learning = {
  recordReading: post.input(recordReadingSchema).output(type<ArticleProgress>()),
  recordAudio: post.input(recordArticleAudioSchema).output(type<Done>()),
  recordReadingSummary: post.input(readingSummaryInputSchema).output(type<Done>()),
  sidebar: post.input(learningSidebarSchema).output(type<LearningSidebar>()),
  weekly: get
    .input(
      z.object({
        localDate: localDateSchema,
        timeZone: trimmedText(1, 64).optional(),
        weekStartsOn: z.literal(1),
      }),
    )
    .output(type<WeeklyLearning>()),
  history: get
    .input(listReadingHistorySchema)
    .output(type<{ items: LearningHistoryEntry[]; totalPages: number }>()),
  review,
  vocabulary: { overview: get.input(vocabularyOverviewSchema).output(type<VocabularyOverview>()) },
};
