import { type } from '@orpc/contract';
import { learningSidebarSchema, recordArticleAudioSchema, recordReadingSchema } from '../schemas/learning';
import { readingSummaryInputSchema } from '../schemas/reading-summary';
import { type Done, post } from './procedure';
import type { LearningSidebar, Progress } from './records';

export const learning = {
  recordReading: post.input(recordReadingSchema).output(type<Progress>()),
  recordAudio: post.input(recordArticleAudioSchema).output(type<Done>()),
  recordReadingSummary: post.input(readingSummaryInputSchema).output(type<Done>()),
  sidebar: post.input(learningSidebarSchema).output(type<LearningSidebar>()),
};
