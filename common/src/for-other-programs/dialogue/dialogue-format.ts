import { JAPANESE_VOICE_CATALOG, VOICE_AGES, VOICE_GENDERS } from '../../speech/japanese-voices';

export const ARTICLE_FORMATS = ['prose', 'dialogue'] as const;

export type ArticleFormat = (typeof ARTICLE_FORMATS)[number];

export const DIALOGUE_SPEAKER_GENDERS = VOICE_GENDERS;

export const DIALOGUE_SPEAKER_AGES = VOICE_AGES;

/** The speakers that a generation plan may propose. */
export const DIALOGUE_SPEAKER_LIMITS = { min: 1, max: 3 } as const;

export const DIALOGUE_CAST_SPEAKER_LIMIT = 4;

/** Distinct voices in a cast; speakers may share one. */
export const DIALOGUE_VOICE_LIMIT = 3;

export const DIALOGUE_PAUSES = ['short', 'long'] as const;

export interface DialogueVoice {
  readonly voiceId: string;
  readonly name: string;
  readonly gender: (typeof VOICE_GENDERS)[number];
  readonly age: (typeof VOICE_AGES)[number];
}

/** In the order in which a cast is given its voices. */
export const DIALOGUE_VOICES: readonly DialogueVoice[] = JAPANESE_VOICE_CATALOG.filter(
  (voice) => voice.status === 'active' && voice.dialogue,
).map(({ speakerId, name, gender, age }) => ({ voiceId: speakerId, name, gender, age }));

/** No longer given to a cast, but valid in the casts that have them. */
export const RETIRED_DIALOGUE_VOICES: readonly DialogueVoice[] = [];

export const DIALOGUE_VOICE_IDS: readonly string[] = [...DIALOGUE_VOICES, ...RETIRED_DIALOGUE_VOICES].map(
  (voice) => voice.voiceId,
);
