import { MEDIA_ORIGIN } from '../client/origins';
import { getJapaneseVoice } from './article-audio-voices';

export const ARTICLE_AUDIO_PREVIEW_BASE_URL = `${MEDIA_ORIGIN}/audio-previews`;

/** What every voice says in its preview. */
export const ARTICLE_AUDIO_PREVIEW_TEXT =
  '今日は休みです。駅の近くに新しいカフェができたので、散歩しながら行ってみました。窓の席でゆっくりコーヒーを飲むと、とてもいい気分になりました。';

export const getArticleAudioPreviewUrl = (speakerId: string): string =>
  `${ARTICLE_AUDIO_PREVIEW_BASE_URL}/${speakerId}.mp3`;

export type SeedAudioReference = { readonly audio_url: string } | { readonly speaker: string };

/** When one of the speakers is learned from its preview, the service wants previews for all that have one. */
export function getSeedAudioReferences(speakerIds: readonly string[]): SeedAudioReference[] {
  const usesPreviews = speakerIds.some((id) => getJapaneseVoice(id)?.seedAudioReference === 'audio');
  return speakerIds.map((id) =>
    usesPreviews && getJapaneseVoice(id) ? { audio_url: getArticleAudioPreviewUrl(id) } : { speaker: id },
  );
}
