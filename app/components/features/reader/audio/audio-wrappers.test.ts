import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { ArticleAudioControls } from './use-article-audio';
import { useGuestAudioGate } from './use-guest-audio-gate';
import { useVoiceOnDemand, voiceOverlayState } from './use-voice-on-demand';

const visitor = vi.hoisted(() => ({
  status: 'anonymous',
  signedIn: false,
  isHere: true,
  requireSignIn: vi.fn(),
  capture: vi.fn(),
}));
vi.mock('@/lib/auth-state', () => ({ useAuthState: () => visitor }));
vi.mock('@/components/features/auth/use-feature-gate', () => ({ useFeatureGate: () => visitor }));
vi.mock('@/components/shared/layout/use-screen-focused', () => ({ useScreenFocused: () => visitor.isHere }));
vi.mock('@/lib/analytics/analytics', () => ({ analytics: visitor }));

const controls = (): ArticleAudioControls => ({
  owner: 'article:a',
  available: true,
  mode: { kind: 'article' },
  queue: [],
  index: 0,
  track: undefined,
  playing: false,
  buffering: false,
  rate: 1,
  looping: false,
  segmentPlayback: null,
  activeSegmentId: null,
  setRate: vi.fn(),
  setLooping: vi.fn(),
  pause: vi.fn(),
  playArticle: vi.fn(),
  toggleArticle: vi.fn(),
  toggleSegment: vi.fn(),
  skipSegment: vi.fn(),
  seekToFraction: vi.fn(),
  progressAt: () => ({ elapsedMs: 0, totalMs: 0 }),
});

beforeEach(() => {
  Object.assign(visitor, { status: 'anonymous', signedIn: false, isHere: true });
  visitor.requireSignIn.mockClear();
  visitor.capture.mockClear();
});

test('a wish to play waits for the chosen voice, and the last wish is fulfilled once', () => {
  const [before, after] = [controls(), controls()];
  const request = vi.fn();
  const { result, rerender } = renderHook(
    ({ audio, deferred, loading }) => useVoiceOnDemand(audio, { deferred, loading, request }),
    { initialProps: { audio: before, deferred: true, loading: false } },
  );
  act(() => {
    result.current.toggleArticle();
    result.current.playArticle('s2');
  });
  rerender({ audio: before, deferred: false, loading: true });
  expect([request.mock.calls.length, vi.mocked(before.playArticle).mock.calls]).toEqual([2, []]);
  rerender({ audio: after, deferred: false, loading: false });
  rerender({ audio: after, deferred: false, loading: false });
  expect(vi.mocked(after.playArticle).mock.calls).toEqual([['s2']]);
  expect(after.toggleArticle).not.toHaveBeenCalled();
  expect(result.current).toBe(after);
});

test.each([
  ['a pause', (audio: ArticleAudioControls) => audio.pause()],
  [
    'a visit to another screen',
    () => {
      visitor.isHere = false;
    },
  ],
])('%s drops the wish to play', (_, interrupt) => {
  const audio = controls();
  const { result, rerender } = renderHook(
    (voice) => useVoiceOnDemand(audio, { ...voice, request: () => {} }),
    { initialProps: { deferred: true, loading: false } },
  );
  act(() => result.current.toggleArticle());
  rerender({ deferred: false, loading: true });
  interrupt(result.current);
  rerender({ deferred: false, loading: true });
  visitor.isHere = true;
  rerender({ deferred: false, loading: false });
  expect(audio.toggleArticle).not.toHaveBeenCalled();
});

const voice = {
  needed: true,
  settled: false,
  requested: false,
  hasData: false,
  pending: true,
  failed: false,
};

test.each([
  ['waits to be asked for', {}, [false, true, false]],
  ['is fetched when asked for', { requested: true }, [true, false, true]],
  ['is fetched once there is time', { settled: true }, [true, false, true]],
  ['has failed', { settled: true, failed: true }, [true, false, false]],
  ['is not needed', { needed: false, settled: true }, [false, false, false]],
])('a voice that %s', (_, change, [enabled, deferred, loading]) => {
  expect(voiceOverlayState({ ...voice, ...change })).toEqual({ enabled, deferred, loading });
});

test('a guest who wants to listen is asked to sign in, each time, and counted once a second', () => {
  const audio = controls();
  const { result, rerender } = renderHook(() => useGuestAudioGate(audio));
  result.current.toggleArticle();
  result.current.seekToFraction(0.5);
  expect(visitor.requireSignIn.mock.calls).toEqual(
    Array(2).fill([{ title: 'Sign in to listen', detail: 'Article audio is free with an account.' }]),
  );
  expect(visitor.capture.mock.calls).toEqual([
    ['auth_gate_shown', { reason: 'audio', screen: 'article_reader' }],
  ]);
  expect(result.current.pause).toBe(audio.pause);
  expect(audio.toggleArticle).not.toHaveBeenCalled();

  for (const known of [{ status: 'loading' }, { status: 'authenticated', signedIn: true }]) {
    Object.assign(visitor, known);
    rerender();
    expect(result.current).toBe(audio);
  }
});
