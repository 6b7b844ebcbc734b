/*
 * Declares the calls for generated audio, from choosing a voice to deleting a record. Generating
 * answers with an id only, so the result is asked for separately.
 */
import { type } from '@orpc/contract';
import { audioGenerateSchema, toolHistorySchema, toolRecordSchema } from '../schemas/ai-tools';
import { type Done, get, post } from './procedure';
import type {
  AiJobStatus,
  AudioGeneratorAccess,
  AudioHistoryEntry,
  AudioJob,
  AudioVoiceChoice,
  HistoryPage,
} from './records';

/**
 * A status answer may lack the audio URL, so callers must handle a status without sound. Status,
 * detail and delete share one input schema.
 */
export const audioGenerator = {
  voices: get.output(type<AudioVoiceChoice[]>()),
  access: post.output(type<AudioGeneratorAccess>()),
  /** The same `requestId` with the same input gives the same job. */
  generate: post.input(audioGenerateSchema).output(type<{ id: string }>()),
  status: post.input(toolRecordSchema).output(type<{ status: AiJobStatus; audioUrl?: string }>()),
  detail: post.input(toolRecordSchema).output(type<AudioJob>()),
  /** The latest first. */
  history: post.input(toolHistorySchema).output(type<HistoryPage<AudioHistoryEntry>>()),
  delete: post.input(toolRecordSchema).output(type<Done>()),
};
