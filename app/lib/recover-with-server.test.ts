import { QueryObserver } from '@tanstack/react-query';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createMobileQueryClient } from './query-client';
import { recoverWithServer } from './recover-with-server';

const outages = [
  ['silent', new TypeError('Failed to fetch')],
  ['broken', Object.assign(new Error('Bad Gateway'), { status: 502 })],
] as const;

let client = createMobileQueryClient();
let stop = () => {};
beforeEach(() => {
  vi.useFakeTimers();
  client = createMobileQueryClient();
  stop = recoverWithServer(client);
});
afterEach(() => {
  stop();
  client.clear();
  vi.useRealTimers();
});

function watch(key: string, queryFn: () => Promise<string>) {
  const observer = new QueryObserver(client, { queryKey: [key], queryFn, retry: false });
  observer.subscribe(() => {});
  return observer;
}

it.each(outages)(
  'loads again what failed once a %s server is back, and lets it alone until then',
  async (_is, error) => {
    let isBack = false;
    const ask = async () => {
      if (!isBack) throw error;
      return 'answer';
    };
    const config = vi.fn(ask);
    const list = vi.fn(ask);
    watch('mobile-config', config);
    const shown = watch('blog-list', list);

    await vi.advanceTimersByTimeAsync(60_000);
    expect(list).toHaveBeenCalledTimes(1);
    expect(config.mock.calls.length).toBeGreaterThan(2);

    isBack = true;
    await vi.advanceTimersByTimeAsync(60_000);
    expect(shown.getCurrentResult().data).toBe('answer');
    expect(list).toHaveBeenCalledTimes(2);

    const asked = config.mock.calls.length;
    await vi.advanceTimersByTimeAsync(600_000);
    expect(config).toHaveBeenCalledTimes(asked);
  },
);

it('tries the start itself again while no screen has asked for anything else', async () => {
  const profile = vi.fn().mockRejectedValueOnce(outages[1][1]).mockResolvedValue('answer');
  const shown = watch('profile', profile);
  await vi.advanceTimersByTimeAsync(6_000);
  expect(shown.getCurrentResult().data).toBe('answer');
});

it('asks seldom for the one thing that stays broken while all else works', async () => {
  const broken = vi.fn(() => Promise.reject(outages[1][1]));
  watch('mobile-config', async () => 'answer');
  const works = watch('blog-list', async () => 'answer');
  watch('article-detail', broken);
  for (let second = 0; second < 120; second += 1) {
    await works.refetch();
    await vi.advanceTimersByTimeAsync(1_000);
  }
  expect(broken.mock.calls.length).toBeGreaterThan(2);
  expect(broken.mock.calls.length).toBeLessThan(8);
});
