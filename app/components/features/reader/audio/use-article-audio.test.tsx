/*
 * Drives the narration hook with the real audio controller on top of a player that is moved by
 * hand. The tests call the controls, feed in the player's statuses, and compare the commands that
 * reached the player and the state that the hook returns. Reading the commands also empties their
 * list, so an expectation covers only what came since the last read. Positions given to the player
 * are in seconds, those in the article in milliseconds.
 */
import { act, renderHook } from '@testing-library/react';
import type { ArticleDetail } from '@wendle/common/contract';
import { beforeEach, expect, test, vi } from 'vitest';
import { appToast } from '@/components/shared/toast/app-toast';
import { audioController } from '@/lib/audio/audio-controller';
import { handDrivenPlayer as player } from '@/lib/audio/testing/hand-driven-player';
import { narratedArticle, segment } from './testing/narrated-article';
import { useArticleAudio } from './use-article-audio';

// Vitest lifts the mocks above the imports, so they hold before the audio code loads. The factory
// gives out the module that this file imports too, which makes `player` the one that the
// controller commands.
vi.mock('@/platform/audio-player', () => import('@/lib/audio/testing/hand-driven-player'));
vi.mock('@/components/shared/toast/app-toast', () => ({ appToast: { error: vi.fn() } }));
vi.mock('@/lib/error-reporting', () => ({ reportError: () => {} }));
vi.mock('expo-router', () => ({ useIsFocused: () => true }));

/**
 * Shared by the tests, so its calls have to be cleared before each one.
 */
const onFinished = vi.fn();

function narrate(detail: ArticleDetail = narratedArticle()) {
  const { result, rerender, unmount } = renderHook((shown) => useArticleAudio(shown, onFinished), {
    initialProps: detail,
  });
  return {
    // A getter, so that each expectation reads the latest render. A plain property would keep the
    // controls of the first one.
    get controls() {
      return result.current;
    },
    do: (action: (controls: typeof result.current) => void) => act(() => action(result.current)),
    hear: (...statuses: Parameters<typeof player.say>[0][]) =>
      act(() => {
        // The statuses of one call arrive within a single act, before the hook draws again. This
        // is how callbacks that outrun a render are tested.
        for (const status of statuses) player.say(status);
      }),
    rerender,
    unmount,
  };
}

/**
 * Commands of other kinds are dropped. A bare call serves to forget what was sent so far.
 */
const loads = () => player.takeCommands().filter((command) => /^(replace|seek|play)/.test(command));

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  // Throws away the commands that an earlier test may have left behind.
  player.takeCommands();
});

test('the article plays over slices and files, tells its end once, and rests', () => {
  const article = narrate();
  article.do((controls) => controls.toggleArticle());
  expect(loads()).toEqual(['replace a.mp3', 'play']);
  act(() => player.sayLoaded(20));
  expect(article.controls).toMatchObject({ playing: true, activeSegmentId: 's1', index: 0 });

  // 10.1 s falls in the gap between s1 and s2, and s2 already counts as the active one. It lies in
  // the same file, so the player gets no command.
  article.hear({ currentTime: 10.1 });
  expect(article.controls.activeSegmentId).toBe('s2');
  expect(loads()).toEqual([]);
  article.hear({ currentTime: 20.2, playing: false, didJustFinish: true });
  expect(loads()).toEqual(['replace b.mp3', 'play']);
  act(() => player.sayLoaded(10));
  expect(article.controls.activeSegmentId).toBe('s3');
  // The end of a file is not the end of the article while another file follows.
  expect(onFinished).not.toHaveBeenCalled();

  article.hear({ currentTime: 10, playing: false, didJustFinish: true });
  expect(onFinished).toHaveBeenCalledTimes(1);
  // The article rests with an empty queue and its resume place back at the first track, so the
  // next toggle starts from a.mp3.
  expect(article.controls).toMatchObject({ playing: false, queue: [], activeSegmentId: null });
  article.do((controls) => controls.toggleArticle());
  expect(loads()).toEqual(['replace a.mp3', 'play']);
});

test('a looping article goes on without telling its end again', () => {
  const article = narrate(narratedArticle([segment('s1', 'song.mp3', 0)]));
  article.do((controls) => controls.setLooping(true));
  article.do((controls) => controls.playArticle());
  act(() => player.sayLoaded(10));
  for (const _ of [1, 2]) {
    vi.advanceTimersByTime(10_000);
    article.hear({ currentTime: 10, playing: false, didJustFinish: true }, { currentTime: 0, playing: true });
  }
  // The song is replaced only once. Each new round is a seek to 0 in the file that is already
  // loaded.
  expect(loads()).toEqual(['replace song.mp3', 'play', 'seek 0', 'play', 'seek 0', 'play']);
  // Two rounds have ended, but the queue remembers that the end was told until the tracks change.
  expect(onFinished).toHaveBeenCalledTimes(1);
});

test('a segment played on its own hands back to the place where the article was', () => {
  const article = narrate();
  article.do((controls) => controls.playArticle('s2'));
  act(() => player.sayLoaded(20, false));
  article.hear({ currentTime: 10.2, playing: true });
  loads();
  // Leaving the article for s3 stores index 1, the place of s2, to come back to.
  article.do((controls) => controls.toggleSegment('s3'));
  expect(article.controls.segmentPlayback).toEqual({ segmentId: 's3', status: 'playing' });
  act(() => player.sayLoaded(10));
  article.hear({ currentTime: 10, playing: false, didJustFinish: true });
  expect(article.controls).toMatchObject({ mode: { kind: 'article' }, segmentPlayback: null });
  // The end of a lone segment empties the queue without counting as the end of the article.
  expect(onFinished).not.toHaveBeenCalled();
  loads();

  article.do((controls) => controls.toggleArticle());
  expect(article.controls.track?.segmentId).toBe('s2');
  // s2 begins 10.2 s into its file, so only the load goes out at first. The seek and the play come
  // later, once the file is there.
  expect(loads()).toEqual(['replace a.mp3']);
});

test('after another sound took the player, the article starts again at its segment', () => {
  const article = narrate();
  article.do((controls) => controls.playArticle('s3'));
  act(() => player.sayLoaded(10));
  act(() => audioController.load('speech:x', 'word.mp3', { clipId: 'word' }));
  // The queue still holds its tracks, but the player belongs to another owner, so nothing counts
  // as active.
  expect(article.controls).toMatchObject({ playing: false, activeSegmentId: null });
  loads();
  article.do((controls) => controls.toggleArticle());
  // The place was kept when the player was taken. s3 begins at 0 in its file, so no seek is
  // needed.
  expect(loads()).toEqual(['replace b.mp3', 'play']);
});

test('after the line has died, the article goes on at the paragraph where it broke off', () => {
  const article = narrate();
  article.do((controls) => controls.playArticle());
  act(() => player.sayLoaded(20));
  // At 12 s the index moves to s2, and the failure follows before the next draw. Its position of 0
  // must not move the index back to s1, which holds because statuses that are not playing are
  // ignored.
  article.hear({ currentTime: 12 }, { currentTime: 0, playing: false, isLoaded: false, error: 'offline' });
  expect(article.controls.playing).toBe(false);
  loads();
  article.do((controls) => controls.toggleArticle());
  expect(article.controls.track?.segmentId).toBe('s2');
  act(() => player.sayLoaded(20));
  article.hear({ currentTime: 10.2 });
  expect(loads()).toEqual(['replace a.mp3', 'seek 10.2', 'play']);
});

test.each([
  ['from the first back', 's1', -1, 's1'],
  ['from the first on', 's1', 1, 's2'],
  ['from the last on', 's3', 1, 's3'],
] as const)('skipping %s', (_, from, delta, to) => {
  const article = narrate();
  article.do((controls) => controls.playArticle(from));
  // A skip beyond either end stays at the outermost segment.
  article.do((controls) => controls.skipSegment(delta));
  expect(article.controls.track?.segmentId).toBe(to);
});

test('a tap on the progress bar finds its place in the whole article, also after a segment played alone', () => {
  const article = narrate();
  article.do((controls) => controls.toggleSegment('s1'));
  act(() => audioController.load('speech:x', 'word.mp3', { clipId: 'word' }));
  // The lone segment no longer owns the player, so the total is that of the article, three times
  // ten seconds, and not the 10,000 ms of s1. The gap in the file is not counted.
  expect(article.controls.progressAt(audioController.getState())).toEqual({ elapsedMs: 0, totalMs: 30_000 });
  // 0.75 of 30,000 ms is 22,500, which lies 2,500 ms into s3.
  article.do((controls) => controls.seekToFraction(0.75));
  expect(article.controls.track?.segmentId).toBe('s3');
  expect(article.controls.progressAt(audioController.getState())).toEqual({
    elapsedMs: 22_500,
    totalMs: 30_000,
  });
});

test('a single file without slices is sought once its length is known', () => {
  const whole = { audioChunks: [], audioUrl: 'whole.mp3' };
  const article = narrate(narratedArticle([segment('s1', '', 0, whole)]));
  // No length is known yet, so this first tap can only start the file. The same tap after loading
  // lands at half of 40 s.
  article.do((controls) => controls.seekToFraction(0.5));
  expect(loads()).toEqual(['replace whole.mp3', 'play']);
  act(() => player.sayLoaded(40));
  article.do((controls) => controls.seekToFraction(0.5));
  expect(loads()).toEqual(['seek 20']);
});

test('new sound stops the old; a failure stops with a word to the listener; leaving silences', () => {
  const article = narrate();
  article.do((controls) => controls.playArticle());
  act(() => player.sayLoaded(20));
  // A new detail object with the same tracks has the same signature and leaves the sound alone.
  // Another file address changes it and empties the queue.
  article.rerender(narratedArticle());
  expect(article.controls.playing).toBe(true);
  article.rerender(narratedArticle([segment('s1', 'other-voice.mp3', 0)]));
  expect(article.controls).toMatchObject({ playing: false, queue: [] });

  article.do((controls) => controls.playArticle());
  article.hear({ error: 'gone', isLoaded: false });
  expect(appToast.error).toHaveBeenCalledExactlyOnceWith("The article audio can't play right now", {
    description: 'Check your connection and try again.',
  });
  expect(audioController.getState().owner).toBeNull();

  article.do((controls) => controls.playArticle());
  article.unmount();
  expect(audioController.getState().owner).toBeNull();
});

test('an article without sound has nothing to play', () => {
  // A blank address counts as no sound.
  const article = narrate(narratedArticle([segment('s1', ' ', 0)]));
  article.do((controls) => {
    controls.toggleArticle();
    controls.toggleSegment('s1');
    controls.skipSegment(1);
    controls.seekToFraction(0.5);
  });
  expect([article.controls.available, player.takeCommands()]).toEqual([false, []]);
});
