import { expect, test } from 'vitest';
import { getDoubaoTtsResourceId, getVoiceAudioProfileParts } from './article-audio-voices';
import { getArticleAudioPreviewUrl, getSeedAudioReferences } from './voice-previews';

const LEARNED = 'ja_male_yusuke_uranus_bigtts';
const DEFAULT = 'ja_female_bv522_uranus_bigtts';
const OLDER_MODEL = 'multi_male_wanqudashu_moon_bigtts';

test.each([
  [DEFAULT, 'seed-tts-2.0', []],
  [OLDER_MODEL, 'seed-tts-1.0', ['resource:seed-tts-1.0']],
  ['nobody', null, []],
])('%s speaks with the model %s', (speakerId, model, profileParts) => {
  expect(getDoubaoTtsResourceId(speakerId)).toBe(model);
  expect(getVoiceAudioProfileParts(speakerId)).toEqual(profileParts);
});

test('one speaker who is learned from a preview gives every known speaker theirs', () => {
  expect(getSeedAudioReferences([DEFAULT])).toEqual([{ speaker: DEFAULT }]);
  expect(getSeedAudioReferences([LEARNED, DEFAULT, 'nobody'])).toEqual([
    { audio_url: getArticleAudioPreviewUrl(LEARNED) },
    { audio_url: getArticleAudioPreviewUrl(DEFAULT) },
    { speaker: 'nobody' },
  ]);
});
