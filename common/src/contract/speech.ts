import { type } from '@orpc/contract';
import { speechRequestSchema, speechStatusSchema } from '../schemas/speech';
import { post } from './procedure';
import type { SpeechAsset } from './records';

export const speech = {
  /** The same request gives the same asset. */
  ensure: post.input(speechRequestSchema).output(type<SpeechAsset>()),
  status: post.input(speechStatusSchema).output(type<SpeechAsset>()),
};
