import { ORPCError } from '@orpc/server';
import {
  AUDIO_VOICES,
  audioPolicy,
  COMPARISON_MAX_CHARACTERS,
  COMPARISON_MIN_CHARACTERS,
  SENTENCE_BUILDER_DEFAULT_LEVEL,
  sentenceBuilderPolicy,
} from '@wendle/common';
import { PREVIEW_PATH } from '../speech/speech-files';
import { forAnyone, forMembers } from './implement';

// Every tool is switched off until it gives real results.

const access = () => ({
  enabled: false,
  activeId: null,
  dailyLimit: 0,
  quota: { remainingCount: 0 },
  resetsAt: new Date().toISOString(),
});

const refuse = () => {
  throw new ORPCError('SERVICE_UNAVAILABLE', { message: 'GENERATION_DISABLED' });
};

const findNothing = () => {
  throw new ORPCError('NOT_FOUND');
};

export const audioGenerator = {
  voices: forAnyone.app.audioGenerator.voices.handler(({ context: { origin } }) =>
    AUDIO_VOICES.map((voice) => ({ ...voice, sampleUrl: `${origin}${PREVIEW_PATH}/${voice.id}.mp3` })),
  ),
  access: forMembers.app.audioGenerator.access.handler(() => ({ ...access(), ...audioPolicy() })),
  generate: forMembers.app.audioGenerator.generate.handler(refuse),
  status: forMembers.app.audioGenerator.status.handler(findNothing),
  detail: forMembers.app.audioGenerator.detail.handler(findNothing),
  history: forMembers.app.audioGenerator.history.handler(() => ({ items: [] })),
  delete: forMembers.app.audioGenerator.delete.handler(findNothing),
};

export const sentenceBuilder = {
  access: forMembers.app.sentenceBuilder.access.handler(() => ({
    ...access(),
    ...sentenceBuilderPolicy(),
    defaultLevel: SENTENCE_BUILDER_DEFAULT_LEVEL,
  })),
  generate: forMembers.app.sentenceBuilder.generate.handler(refuse),
  detail: forMembers.app.sentenceBuilder.detail.handler(findNothing),
  history: forMembers.app.sentenceBuilder.history.handler(() => ({ items: [] })),
  delete: forMembers.app.sentenceBuilder.delete.handler(findNothing),
  speech: forMembers.app.sentenceBuilder.speech.handler(findNothing),
};

export const translationComparison = {
  access: forMembers.app.translationComparison.access.handler(() => ({
    ...access(),
    minCharacters: COMPARISON_MIN_CHARACTERS,
    maxCharacters: COMPARISON_MAX_CHARACTERS,
  })),
  generate: forMembers.app.translationComparison.generate.handler(refuse),
  detail: forMembers.app.translationComparison.detail.handler(findNothing),
  history: forMembers.app.translationComparison.history.handler(() => ({ items: [] })),
  delete: forMembers.app.translationComparison.delete.handler(findNothing),
};

export const furigana = {
  analyze: forAnyone.app.furigana.analyze.handler(refuse),
  translate: forMembers.app.furigana.translate.handler(refuse),
};

export const segmentComparison = {
  segmentComparison: forMembers.app.article.segmentComparison.handler(findNothing),
  generateSegmentComparison: forMembers.app.article.generateSegmentComparison.handler(findNothing),
};
