import { type } from '@orpc/contract';
import {
  jlptTestStartResponseSchema,
  jlptTestSubmitBatchSchema,
  jlptTestSubmitResponseSchema,
} from '../schemas/level-test';
import { type Done, get, post } from './procedure';

export const jlptTest = {
  /** Only tells the server that the learner looks at the test. */
  status: get.output(type<Done>()),
  start: post.output(jlptTestStartResponseSchema),
  /** The next batch, or after the last one the level found. */
  submitBatch: post.input(jlptTestSubmitBatchSchema).output(jlptTestSubmitResponseSchema),
};
