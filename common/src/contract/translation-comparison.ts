import { type } from '@orpc/contract';
import { comparisonGenerateSchema, toolHistorySchema, toolRecordSchema } from '../schemas/ai-tools';
import { type Done, post } from './procedure';
import type { ComparisonAccess, ComparisonHistoryEntry, ComparisonJob, HistoryPage } from './records';

export const translationComparison = {
  access: post.output(type<ComparisonAccess>()),
  /** The same `requestId` with the same input gives the same job. */
  generate: post.input(comparisonGenerateSchema).output(type<{ id: string }>()),
  detail: post.input(toolRecordSchema).output(type<ComparisonJob>()),
  /** The latest first. */
  history: post.input(toolHistorySchema).output(type<HistoryPage<ComparisonHistoryEntry>>()),
  delete: post.input(toolRecordSchema).output(type<Done>()),
};
