import { ORPCError } from '@orpc/server';
import { SENTENCE_BUILDER_DEFAULT_LEVEL, sentenceBuilderPolicy } from '@wendle/common';
import { forMembers } from './implement';

const refuse = () => {
  throw new ORPCError('SERVICE_UNAVAILABLE', { message: 'GENERATION_DISABLED' });
};

/** Switched off until it builds real sentences. */
export const sentenceBuilder = {
  access: forMembers.app.sentenceBuilder.access.handler(async ({ context: { toolJobs, caller } }) => ({
    ...(await toolJobs.access('sentence', caller.id)),
    ...sentenceBuilderPolicy(),
    enabled: false,
    defaultLevel: SENTENCE_BUILDER_DEFAULT_LEVEL,
  })),
  generate: forMembers.app.sentenceBuilder.generate.handler(refuse),
  detail: forMembers.app.sentenceBuilder.detail.handler(refuse),
  history: forMembers.app.sentenceBuilder.history.handler(() => ({ items: [] })),
  delete: forMembers.app.sentenceBuilder.delete.handler(refuse),
  speech: forMembers.app.sentenceBuilder.speech.handler(refuse),
};
