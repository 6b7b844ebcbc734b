import { type } from '@orpc/contract';
import {
  articleDetailSchema,
  articleListSchema,
  articleLookupSchema,
  articleSegmentComparisonSchema,
  ensureArticleAudioSchema,
  submitArticleQuizSchema,
} from '../schemas/article';
import { get, post } from './procedure';
import type {
  ArticleDetail,
  ArticleListEntry,
  Lookup,
  QuizAttempt,
  SegmentComparisonAnswer,
  Sound,
} from './records';

export const article = {
  list: get.input(articleListSchema).output(type<{ items: ArticleListEntry[]; hasMore: boolean }>()),
  detail: get.input(articleDetailSchema).output(type<ArticleDetail>()),
  /** Answers when the narration is ready; `index` counts the detail's segments from 0, and none is left out. */
  ensureAudio: post
    .input(ensureArticleAudioSchema)
    .output(type<{ fullAudioUrl: string | null; segments: (Sound & { index: number })[] }>()),
  lookup: post
    .input(articleLookupSchema)
    .output(type<Lookup & { articleId: string; articleVersionId: string }>()),
  segmentComparison: get.input(articleSegmentComparisonSchema).output(type<SegmentComparisonAnswer>()),
  /** Starts what isn't there yet, and answers as `segmentComparison` does. */
  generateSegmentComparison: post
    .input(articleSegmentComparisonSchema)
    .output(type<SegmentComparisonAnswer>()),
  submitQuiz: post.input(submitArticleQuizSchema).output(type<{ attempts: QuizAttempt[] }>()),
};
