import { type } from '@orpc/contract';
import {
  sentenceBuilderGenerateSchema,
  sentenceBuilderHistorySchema,
  sentenceBuilderIdSchema,
} from '../schemas/ai-tools';
import { type Done, post } from './procedure';
import type {
  HistoryPage,
  SentenceBuilderAccess,
  SentenceHistoryEntry,
  SentenceJob,
  SpeechAsset,
} from './records';

export const sentenceBuilder = {
  access: post.output(type<SentenceBuilderAccess>()),
  /** The same `requestId` with the same input gives the same job. */
  generate: post.input(sentenceBuilderGenerateSchema).output(type<SentenceJob>()),
  detail: post.input(sentenceBuilderIdSchema).output(type<SentenceJob>()),
  /** The latest first. */
  history: post.input(sentenceBuilderHistorySchema).output(type<HistoryPage<SentenceHistoryEntry>>()),
  delete: post.input(sentenceBuilderIdSchema).output(type<Done>()),
  /** Goes on through the status of speech. */
  speech: post.input(sentenceBuilderIdSchema).output(type<SpeechAsset>()),
};
