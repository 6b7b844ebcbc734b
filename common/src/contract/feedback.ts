/*
 * Declares the one call that sends feedback, checked by its input schema.
 */
import { type } from '@orpc/contract';
import { feedbackCreateSchema } from '../schemas/feedback';
import { type Done, post } from './procedure';

export const feedback = {
  create: post.input(feedbackCreateSchema).output(type<Done>()),
};
