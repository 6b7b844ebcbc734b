import { ORPCError } from '@orpc/server';
import { DEFAULT_ARTICLE_AUDIO_SPEAKER_ID } from '@wendle/common';
import type { SpeechAsset } from '@wendle/common/contract';
import { speechUrl } from '../speech/speech-files';
import { readRequest } from '../speech/spoken-request';
import { toUtterance } from '../speech/utterance';
import { forAnyone } from './implement';

export const speech = {
  /** Always ready: the sound is made while its address is fetched, sooner than the app would ask again. */
  ensure: forAnyone.app.speech.ensure.handler(async ({ input, context }): Promise<SpeechAsset> => {
    const tokens = await readRequest(input, context);
    const utterance = toUtterance(tokens ?? [], context.dictionary.accentOf);
    if (utterance.sentences.length === 0) throw new ORPCError('NOT_FOUND');
    const name = await context.speech.name(utterance, DEFAULT_ARTICLE_AUDIO_SPEAKER_ID);
    return {
      status: 'ready',
      assetId: name,
      audioUrl: speechUrl(context.origin, name),
      ...(input.kind === 'example' && { audioRevision: 0 }),
    };
  }),

  status: forAnyone.app.speech.status.handler(
    async ({ input: { assetId }, context }): Promise<SpeechAsset> => {
      if (!(await context.speech.findFile(assetId))) throw new ORPCError('NOT_FOUND');
      return { status: 'ready', assetId, audioUrl: speechUrl(context.origin, assetId) };
    },
  ),
};
