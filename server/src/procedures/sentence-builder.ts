import { ORPCError } from '@orpc/server';
import { DEFAULT_AUDIO_VOICE_ID, SENTENCE_BUILDER_ERROR_CODES, sentenceBuilderPolicy } from '@wendle/common';
import type { SentenceJob } from '@wendle/common/contract';
import type { ToolJob } from '../ai-tools/tool-jobs';
import type { Dictionary } from '../dictionary/dictionary';
import { readLevel } from '../learning/learner-level';
import { speechUrl } from '../speech/speech-files';
import { toUtterance } from '../speech/utterance';
import { forMembers } from './implement';

export const sentenceBuilder = {
  access: forMembers.app.sentenceBuilder.access.handler(
    async ({ context: { toolJobs, database, caller } }) => ({
      ...(await toolJobs.access('sentence', caller.id)),
      ...sentenceBuilderPolicy(),
      defaultLevel: await readLevel(database, caller.id),
    }),
  ),

  generate: forMembers.app.sentenceBuilder.generate.handler(
    async ({ input: { requestId, via: _via, ...input }, context: { toolJobs, dictionary, caller } }) => {
      const unknown = input.words.flatMap(({ text }) => (dictionary.find(text) ? [] : text));
      if (unknown.length > 0) {
        throw new ORPCError('BAD_REQUEST', { message: 'SENTENCE_WORD_NOT_FOUND', data: { words: unknown } });
      }
      if (input.previousId) await toolJobs.find('sentence', caller.id, input.previousId);
      return toSentenceJob(dictionary, await toolJobs.start('sentence', caller.id, requestId, input));
    },
  ),

  detail: forMembers.app.sentenceBuilder.detail.handler(
    async ({ input: { id }, context: { toolJobs, dictionary, caller } }) =>
      toSentenceJob(dictionary, await toolJobs.find('sentence', caller.id, id)),
  ),

  history: forMembers.app.sentenceBuilder.history.handler(
    async ({ input: { cursor }, context: { toolJobs, caller } }) => {
      const page = await toolJobs.history('sentence', caller.id, cursor);
      const items = page.items.map(({ id, input, output, status, createdAt }) => ({
        id,
        words: input.words.map(({ text }) => text),
        preview: output?.text ?? '',
        status,
        createdAt,
      }));
      return { ...page, items };
    },
  ),

  delete: forMembers.app.sentenceBuilder.delete.handler(
    async ({ input: { id }, context: { toolJobs, caller } }) => {
      await toolJobs.delete('sentence', caller.id, id);
      return {};
    },
  ),

  /** Ready at once, as all speech is. */
  speech: forMembers.app.sentenceBuilder.speech.handler(
    async ({ input: { id }, context: { toolJobs, dictionary, speech, caller, origin } }) => {
      const { output } = await toolJobs.find('sentence', caller.id, id);
      if (!output) throw new ORPCError('NOT_FOUND');
      const utterance = toUtterance(output.morphemes, dictionary.accentOf);
      const name = await speech.name(utterance, DEFAULT_AUDIO_VOICE_ID);
      return { status: 'ready', assetId: name, audioUrl: speechUrl(origin, name) };
    },
  ),
};

function toSentenceJob(dictionary: Dictionary, job: ToolJob<'sentence'>): SentenceJob {
  const { id, status, input, output, createdAt } = job;
  const errorCode = SENTENCE_BUILDER_ERROR_CODES.find((code) => code === job.errorCode);
  return {
    id,
    status,
    createdAt,
    input: {
      words: input.words.map(({ text, vocabularyId = null, pronunciationId = null, reading = null }) => ({
        text,
        vocabularyId,
        pronunciationId,
        reading,
        jlptLevel: dictionary.find(text)?.level ?? null,
      })),
      length: input.length,
      ...(input.level && { level: input.level }),
    },
    ...(output && { output: withoutExtras(output) }),
    ...(status === 'failed' && { errorCode: errorCode ?? 'SENTENCE_GENERATION_FAILED' }),
  };
}

/** Only the server needs what else is kept. */
function withoutExtras({
  alignments: _alignments,
  sentences: _sentences,
  ...output
}: NonNullable<ToolJob<'sentence'>['output']>): NonNullable<SentenceJob['output']> {
  return output;
}
