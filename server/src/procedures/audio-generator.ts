import { AUDIO_VOICES, audioPolicy, audioVoice } from '@wendle/common';
import { toolSoundUrl } from '../ai-tools/tool-sounds';
import { PREVIEW_PATH } from '../speech/speech-files';
import { forAnyone, forMembers } from './implement';

export const audioGenerator = {
  voices: forAnyone.app.audioGenerator.voices.handler(({ context: { origin } }) =>
    AUDIO_VOICES.map((voice) => ({ ...voice, sampleUrl: `${origin}${PREVIEW_PATH}/${voice.id}.mp3` })),
  ),

  access: forMembers.app.audioGenerator.access.handler(async ({ context: { toolJobs, caller } }) => ({
    ...(await toolJobs.access('audio', caller.id)),
    ...audioPolicy(),
  })),

  generate: forMembers.app.audioGenerator.generate.handler(
    async ({ input: { requestId, text, voiceId }, context: { toolJobs, caller } }) => {
      const { id } = await toolJobs.start('audio', caller.id, requestId, { text, voiceId });
      return { id };
    },
  ),

  status: forMembers.app.audioGenerator.status.handler(
    async ({ input: { id }, context: { toolJobs, caller, origin } }) => {
      const { status } = await toolJobs.find('audio', caller.id, id);
      return { status, ...(status === 'succeeded' && { audioUrl: toolSoundUrl(origin, id) }) };
    },
  ),

  detail: forMembers.app.audioGenerator.detail.handler(
    async ({ input: { id }, context: { toolJobs, caller, origin } }) => {
      const { status, input, output, createdAt } = await toolJobs.find('audio', caller.id, id);
      const { text, voiceId } = input;
      return {
        id,
        status,
        createdAt,
        input: { text, voiceId, voiceName: nameOf(voiceId) },
        ...(output && {
          output: { wordTimings: output.wordTimings, reading: output.reading },
          durationMs: output.durationMs,
          audioUrl: toolSoundUrl(origin, id),
        }),
      };
    },
  ),

  history: forMembers.app.audioGenerator.history.handler(
    async ({ input: { cursor }, context: { toolJobs, caller } }) => {
      const page = await toolJobs.history('audio', caller.id, cursor);
      const items = page.items.map(({ id, input, output, createdAt }) => ({
        id,
        text: input.text,
        voiceName: nameOf(input.voiceId),
        createdAt,
        ...(output && { durationMs: output.durationMs }),
      }));
      return { ...page, items };
    },
  ),

  delete: forMembers.app.audioGenerator.delete.handler(
    async ({ input: { id }, context: { toolJobs, caller } }) => {
      await toolJobs.delete('audio', caller.id, id);
      return {};
    },
  ),
};

const nameOf = (voiceId: string) => audioVoice(voiceId)?.name ?? voiceId;
