import { QueryObserver } from '@tanstack/react-query';
import { expect, it, vi } from 'vitest';
import { createMobileQueryClient } from './query-client';
import { recoverWithServer } from './recover-with-server';

it('loads again what failed once the server is back, and lets it alone until then', async () => {
  vi.useFakeTimers();
  const client = createMobileQueryClient();
  const stop = recoverWithServer(client);
  let isBack = false;
  const ask = async () => {
    if (!isBack) throw new TypeError('Failed to fetch');
    return 'answer';
  };
  const config = vi.fn(ask);
  const list = vi.fn(ask);
  const watch = (key: string, queryFn: () => Promise<string>) => {
    const observer = new QueryObserver(client, { queryKey: [key], queryFn, retry: false });
    observer.subscribe(() => {});
    return observer;
  };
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
  stop();
  client.clear();
  vi.useRealTimers();
});
