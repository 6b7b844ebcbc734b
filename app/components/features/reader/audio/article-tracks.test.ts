import type { AudioChunk } from '@wendle/common/contract';
import { expect, test } from 'vitest';
import { applyAudioVariant } from './apply-audio-variant';
import { articleNowPlaying } from './article-now-playing';
import { getArticleTracks, segmentTracks } from './article-tracks';
import { narratedArticle, segment } from './testing/narrated-article';

const chunk = (change: Partial<AudioChunk>): AudioChunk => ({
  index: 0,
  text: '',
  audioUrl: 'c.mp3',
  ...change,
});
const file = { audioUrl: 's.mp3', audioDurationMs: 900, mediaDurationMs: null };

test.each([
  [
    'a slice lasts from its start to its end',
    [chunk({ startTimeMs: 500, endTimeMs: 2000, durationMs: 9 })],
    1500,
  ],
  [
    'half a slice lasts as long as its sound',
    [chunk({ startTimeMs: 500, mediaDurationMs: 800, durationMs: 9 })],
    800,
  ],
  ['an unknown length stays unknown', [chunk({ durationMs: null })], undefined],
  ['without chunks the segment has its own file', [chunk({ audioUrl: ' ' })], 900],
])('%s', (_, audioChunks, durationMs) => {
  const [track, ...others] = segmentTracks(segment('s1', '', 0, { ...file, audioChunks }));
  expect([track?.durationMs, track?.text, others]).toEqual([durationMs, 's1の文。', []]);
});

test('an article without sound in its segments may have one file for all of it', () => {
  const silent = narratedArticle([segment('s1', '', 0), segment('s2', ' ', 0)]);
  expect(getArticleTracks(silent)).toEqual([]);
  const version = { ...silent.version, fullAudioUrl: 'all.mp3' };
  expect(getArticleTracks({ ...silent, version })).toEqual([
    { segmentId: 's1', text: 's1の文。s2の文。', url: 'all.mp3', words: [] },
  ]);
});

test('another voice takes the place of all the sound there was', () => {
  const voice = { audioUrl: 'v.mp3', audioDurationMs: 700, mediaDurationMs: null, audioChunks: [] };
  const spoken = applyAudioVariant(narratedArticle(), {
    fullAudioUrl: null,
    segments: [{ index: 1, ...voice }],
  });
  expect(getArticleTracks(spoken).map(({ segmentId, url }) => [segmentId, url])).toEqual([['s2', 'v.mp3']]);
});

test.each([
  ['HTTPS://media.example/cover.webp', 'HTTPS://media.example/cover.webp'],
  ['/cover.webp', undefined],
  [null, undefined],
])('the lock screen shows a cover at %s', (coverImageUrl, artworkUrl) => {
  const detail = narratedArticle();
  const shown = articleNowPlaying({ ...detail, article: { ...detail.article, coverImageUrl } });
  expect(shown).toEqual({ title: '桃太郎', artist: 'N5 · Wendle', ...(artworkUrl && { artworkUrl }) });
});
