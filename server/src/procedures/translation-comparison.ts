import { COMPARISON_MAX_CHARACTERS, COMPARISON_MIN_CHARACTERS } from '@wendle/common';
import { toolSoundUrl } from '../ai-tools/tool-sounds';
import { forMembers } from './implement';

export const translationComparison = {
  access: forMembers.app.translationComparison.access.handler(async ({ context: { toolJobs, caller } }) => ({
    ...(await toolJobs.access('comparison', caller.id)),
    minCharacters: COMPARISON_MIN_CHARACTERS,
    maxCharacters: COMPARISON_MAX_CHARACTERS,
  })),

  generate: forMembers.app.translationComparison.generate.handler(
    async ({ input, context: { toolJobs, caller } }) => {
      const { text, voiceId } =
        'sourceId' in input ? (await toolJobs.find('comparison', caller.id, input.sourceId)).input : input;
      const { requestId, language: targetLanguage } = input;
      const work = { text, voiceId, targetLanguage };
      const { id } = await toolJobs.start('comparison', caller.id, requestId, work);
      return { id };
    },
  ),

  detail: forMembers.app.translationComparison.detail.handler(
    async ({ input: { id }, context: { toolJobs, caller, origin } }) => {
      const { status, input, output, errorCode, createdAt } = await toolJobs.find(
        'comparison',
        caller.id,
        id,
      );
      const { text, targetLanguage } = input;
      return {
        id,
        status,
        createdAt,
        input: { text, targetLanguage },
        ...(output && { output, audioUrl: toolSoundUrl(origin, id) }),
        ...(errorCode && { errorCode }),
      };
    },
  ),

  history: forMembers.app.translationComparison.history.handler(
    async ({ input: { cursor }, context: { toolJobs, caller } }) => {
      const page = await toolJobs.history('comparison', caller.id, cursor);
      const items = page.items.map(({ id, input: { text }, status, createdAt }) => ({
        id,
        input: { text },
        status,
        createdAt,
      }));
      return { ...page, items };
    },
  ),

  delete: forMembers.app.translationComparison.delete.handler(
    async ({ input: { id }, context: { toolJobs, caller } }) => {
      await toolJobs.delete('comparison', caller.id, id);
      return {};
    },
  ),
};
