import {
  type ArticleAudioSpeakerId,
  DOUBAO_TTS_RESOURCE_IDS,
  JAPANESE_VOICE_CATALOG,
  type JapaneseVoice,
} from './japanese-voices';

/** A voice as a learner chooses it. */
export interface ArticleAudioVoice
  extends Pick<JapaneseVoice, 'name' | 'age' | 'resourceId' | 'description'> {
  readonly speakerId: ArticleAudioSpeakerId;
  readonly gender: 'Female' | 'Male';
}

export const ARTICLE_AUDIO_VOICES: readonly ArticleAudioVoice[] = JAPANESE_VOICE_CATALOG.filter(
  ({ status, reader }) => status === 'active' && reader,
).map(({ speakerId, name, gender, age, resourceId, description }) => ({
  speakerId,
  name,
  gender: gender === 'female' ? 'Female' : 'Male',
  age,
  resourceId,
  description,
}));

export const CANDIDATE_JAPANESE_VOICES: readonly JapaneseVoice[] = JAPANESE_VOICE_CATALOG.filter(
  ({ status }) => status === 'candidate',
);

/** Changes whenever narration made before would sound different now. */
export const ARTICLE_AUDIO_PROFILE_VERSION = 'article-audio-ja-v1';

export const [DEFAULT_DOUBAO_TTS_RESOURCE_ID] = DOUBAO_TTS_RESOURCE_IDS;

export const getJapaneseVoice = (speakerId: string): JapaneseVoice | null =>
  JAPANESE_VOICE_CATALOG.find((voice) => voice.speakerId === speakerId) ?? null;

export const getArticleAudioVoice = (speakerId: string): ArticleAudioVoice | null =>
  ARTICLE_AUDIO_VOICES.find((voice) => voice.speakerId === speakerId) ?? null;

export const getDoubaoTtsResourceId = (speakerId: string): JapaneseVoice['resourceId'] | null =>
  getJapaneseVoice(speakerId)?.resourceId ?? null;

/** What sets a voice's sound apart from the default model's. */
export function getVoiceAudioProfileParts(speakerId: string): string[] {
  const resourceId = getDoubaoTtsResourceId(speakerId) ?? DEFAULT_DOUBAO_TTS_RESOURCE_ID;
  return resourceId === DEFAULT_DOUBAO_TTS_RESOURCE_ID ? [] : [`resource:${resourceId}`];
}
