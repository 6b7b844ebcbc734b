/*
 * Runs the video hook against a mocked player that records its calls and keeps the hook's event
 * handlers. First open mounts the hook and lets the load settle; then load and reach send it the
 * events of a player. That order matters, since player.events is filled only when the hook is
 * drawn. The tests share one player, so its calls and duration are reset before each.
 */
import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { VideoPlayerEvents } from '@/platform/video-player';
import { useArticleVideo } from './use-article-video';

/**
 * vi.mock is lifted above the imports, so the player that it hands out must be made by vi.hoisted,
 * or it would not exist yet.
 */
const { player } = vi.hoisted(() => ({
  player: {
    duration: 0,
    events: null as VideoPlayerEvents | null,
    replace: vi.fn(async (_: object) => {}),
    play: vi.fn(),
    pause: vi.fn(),
    seekTo: vi.fn(),
    setRate: vi.fn(),
  },
}));
vi.mock('@/platform/video-player', () => ({
  useVideoPlayer(events: VideoPlayerEvents) {
    player.events = events;
    return player;
  },
}));
vi.mock('@/lib/mobile-rpc', () => ({
  resolveApiUrl: (path: string) => `https://wendle.example${path}`,
  authorizedMediaHeaders: async () => ({ Authorization: 'Bearer token' }),
}));

beforeEach(() => {
  vi.clearAllMocks();
  player.duration = 0;
});

const open = async (authorized?: boolean) => {
  const { result } = renderHook(() => useArticleVideo('/videos/a.mp4', { authorized }));
  // An empty async act lets the headers, replace and play settle before the test looks.
  await act(async () => {});
  return result;
};
const load = (duration: number) =>
  act(() => {
    // The duration goes first, since the hook reads it while it handles readyToPlay.
    player.duration = duration;
    player.events?.onStatus('readyToPlay');
  });
const reach = (time: number) => act(() => player.events?.onTime(time));

test.each([
  [true, { Authorization: 'Bearer token' }],
  [false, undefined],
])('it loads and plays at once, telling who asks: %s', async (authorized, headers) => {
  await open(authorized);
  expect(player.replace).toHaveBeenCalledWith({ uri: 'https://wendle.example/videos/a.mp4', headers });
  expect(player.play).toHaveBeenCalledTimes(1);
});

test('jumps stay within the video, whose end is open until it is known', async () => {
  const video = await open();
  reach(4);
  act(() => video.current.seekBy(-10));
  expect(video.current.time).toBe(0);
  // No duration is known yet, so 0 + 500 is not cut. After load(60), 57 + 10 becomes 60.
  act(() => video.current.seekBy(500));
  expect(video.current.time).toBe(500);
  load(60);
  reach(57);
  act(() => video.current.seekBy(10));
  expect(player.seekTo).toHaveBeenLastCalledWith(60);
});

test('after its end it starts anew', async () => {
  const video = await open();
  load(60);
  act(() => player.events?.onPlaying(true));
  act(() => player.events?.onEnd());
  expect(video.current.ended).toBe(true);
  act(() => video.current.toggle());
  expect(player.seekTo).toHaveBeenLastCalledWith(0);
  expect(player.play).toHaveBeenCalledTimes(2);
  expect(video.current.ended).toBe(false);
});

test('a video that does not load says so, and loads again when asked', async () => {
  player.replace.mockRejectedValueOnce(new Error('offline'));
  const video = await open();
  expect(video.current.status).toBe('error');
  await act(async () => video.current.retry());
  // The second load succeeds, but the mock reports no status by itself, so it stays at loading.
  expect(video.current.status).toBe('loading');
  expect(player.play).toHaveBeenCalledTimes(1);
});

test('the speeds come round', async () => {
  const video = await open();
  const rates = Array.from({ length: 5 }, () => {
    act(() => video.current.cycleRate());
    return video.current.rate;
  });
  expect(rates).toEqual([1.25, 1.5, 2, 0.75, 1]);
});
