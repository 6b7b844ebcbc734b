import { beforeEach, expect, test, vi } from 'vitest';
import { audioController } from '@/lib/audio/audio-controller';
import { handDrivenPlayer as player } from '@/lib/audio/testing/hand-driven-player';
import { createReaderPlaybackStore } from './reader-playback-store';
import { createSegmentSpokenWords } from './segment-spoken-words';
import type { SpokenSource } from './spoken-key';

vi.mock('@/platform/audio-player', () => import('@/lib/audio/testing/hand-driven-player'));
vi.mock('@/lib/error-reporting', () => ({ reportError: () => {} }));

/** The narration of a segment whose track begins 5 seconds into its file; a word a second. */
const source: SpokenSource = {
  owner: 'article:a',
  track: { segmentId: 'story:1', text: '', url: 'a.mp3', startTimeMs: 5000, words: [] },
  trackTimeline: {
    segmentId: 'story:1',
    words: [0, 1, 2].map((word) => ({
      startMs: word * 1000,
      endMs: word * 1000 + 500,
      tokenIndexes: [word * 2, word * 2 + 1],
      sentenceTokenIndexes: [0, 1, 2, 3, 4, 5, 6],
    })),
  },
};
const store = createReaderPlaybackStore({ source, activeSegmentId: 'story:1' });

beforeEach(() => {
  audioController.load('article:a', 'a.mp3', { clipId: '1' });
  player.sayLoaded(60);
});

test('a segment hears of each of its words once, and nobody else does', () => {
  const words = createSegmentSpokenWords(store, 'story:1');
  const [heard, elsewhere] = [vi.fn(), vi.fn()];
  const leave = words.subscribe(heard);
  createSegmentSpokenWords(store, 'story:2').subscribe(elsewhere);
  const spoken = [4.8, 5, 5.2, 5.9, 6, 6.4, 6.9].map((currentTime) => {
    player.say({ currentTime });
    return [0, 1, 2, 3].filter(words.has);
  });
  expect(spoken).toEqual([[], [0, 1], [0, 1], [0, 1], [2, 3], [2, 3], [2, 3]]);
  expect(words.inSentence(6)).toBe(true);
  expect([heard.mock.calls.length, elsewhere.mock.calls.length]).toEqual([2, 0]);

  audioController.load('speech:b', 'word.mp3', { clipId: 'word' });
  expect([heard.mock.calls.length, words.has(2)]).toEqual([3, false]);
  leave();
});

test('what nobody listens to is still told truly, and listening again starts from the present', () => {
  const words = createSegmentSpokenWords(store, 'story:1');
  player.say({ currentTime: 6.1 });
  expect([words.has(2), words.has(0)]).toEqual([true, false]);
  const heard = vi.fn();
  words.subscribe(heard)();
  player.say({ currentTime: 7.1 });
  expect(heard).not.toHaveBeenCalled();
  words.subscribe(heard);
  expect(words.has(4)).toBe(true);
  store.set({ source: { ...source, trackTimeline: undefined }, activeSegmentId: null });
  expect([heard.mock.calls.length, words.has(4)]).toEqual([1, false]);
});
