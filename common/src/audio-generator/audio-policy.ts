import {
  ARTICLE_AUDIO_VOICES,
  DEFAULT_DOUBAO_TTS_RESOURCE_ID,
  getDoubaoTtsResourceId,
} from '../speech/article-audio-voices';
import {
  type ArticleAudioSpeakerId,
  DEFAULT_ARTICLE_AUDIO_SPEAKER_ID,
  type JapaneseVoice,
} from '../speech/japanese-voices';

/** A voice of the audio generator. */
export interface AudioVoice {
  readonly id: ArticleAudioSpeakerId;
  readonly name: string;
  readonly label: string;
  readonly description: string;
  readonly gender: 'Female' | 'Male';
}

export const AUDIO_VOICES: readonly AudioVoice[] = ARTICLE_AUDIO_VOICES.map(
  ({ speakerId, name, description, gender }) => ({ id: speakerId, name, label: name, description, gender }),
);

export const DEFAULT_AUDIO_VOICE_ID = DEFAULT_ARTICLE_AUDIO_SPEAKER_ID;

export const AUDIO_SAMPLE_TEXT =
  'こんにちは。Wendleへようこそ。毎日少しずつ日本語を読んで、学びを生活の一部にしましょう。';
export const AUDIO_SAMPLE_VERSION = 'ja-v1';

/** The tool's page on the website. */
export const AUDIO_GENERATOR_PATH = '/words/audio';

export const audioPolicy = () => ({ maxCharacters: 200 });

export const audioVoice = (id: string): AudioVoice | null =>
  AUDIO_VOICES.find((voice) => voice.id === id) ?? null;

/** The text as it is read aloud, counted and sent. */
export const normalizeAudioText = (text: string): string =>
  text.normalize('NFC').replace(/\r\n?/g, '\n').trim();

export const audioCharacterCount = (text: string): number => [...normalizeAudioText(text)].length;

/** How a voice of the speech service is asked to speak. */
export interface AudioProfile {
  version: string;
  normalizationVersion: number;
  provider: string;
  model: JapaneseVoice['resourceId'];
  voice: string;
  speed: number;
  volume: number;
  format: string;
  sampleRate: number;
}

export const audioProfile = (voiceId: string): AudioProfile => ({
  version: 'user-audio-ja-v1',
  normalizationVersion: 1,
  provider: 'doubao',
  model: getDoubaoTtsResourceId(voiceId) ?? DEFAULT_DOUBAO_TTS_RESOURCE_ID,
  voice: voiceId,
  speed: 0.9,
  volume: 1,
  format: 'mp3',
  sampleRate: 24_000,
});
