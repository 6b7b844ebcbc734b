import { expect, it, vi } from 'vitest';
import { createRequestGate } from './request-gate';

const LIST = '/api/rpc/app/blog/list';

/** Fetches that end when the test says so. */
function setUp() {
  const gate = createRequestGate();
  const running: (() => void)[] = [];
  const request = (signal?: AbortSignal, path = LIST) =>
    gate.run(path, signal, () => new Promise<string>((resolve) => running.push(() => resolve('answer'))));
  const finishFirst = async () => {
    running.shift()?.();
    await vi.waitFor(() => {});
    await Promise.resolve();
  };
  return { gate, running, request, finishFirst };
}

it('holds background lists on a word page, and lets two at a time run once the page has settled', async () => {
  const { gate, running, request, finishFirst } = setUp();
  gate.setRoute('/vocabulary/猫');
  request();
  request();
  request();
  request(undefined, '/api/rpc/app/vocabulary/detail');
  expect(gate.snapshot()).toEqual({ mode: 'hold', held: 3, queued: 0, active: 0 });
  expect(running).toHaveLength(1);
  running.shift();
  gate.settleEntry();
  expect(gate.snapshot()).toEqual({ mode: 'limit', held: 0, queued: 1, active: 2 });
  await finishFirst();
  expect(gate.snapshot()).toEqual({ mode: 'limit', held: 0, queued: 0, active: 2 });
});

it('lets the lists go after the entry also when the app opened on the word page, and all with the page', () => {
  const { gate, request } = setUp();
  gate.setRoute('/vocabulary/猫/');
  for (let count = 0; count < 4; count += 1) request();
  expect(gate.snapshot()).toEqual({ mode: 'hold', held: 4, queued: 0, active: 0 });
  gate.settleEntry();
  expect(gate.snapshot()).toEqual({ mode: 'limit', held: 0, queued: 2, active: 2 });
  gate.setRoute('/');
  expect(gate.snapshot()).toEqual({ mode: 'free', held: 0, queued: 0, active: 4 });
});

it('forgets a request that is given up, with its reason', async () => {
  const { gate, running, request } = setUp();
  gate.setRoute('/vocabulary/猫');
  const abort = new AbortController();
  const waiting = request(abort.signal);
  abort.abort(new Error('left'));
  await expect(waiting).rejects.toThrow('left');
  gate.setRoute('/');
  expect(running).toHaveLength(0);
});

it('starts the settled state anew for another word page only', () => {
  const { gate, request } = setUp();
  gate.setRoute('/vocabulary/猫');
  gate.settleEntry();
  gate.setRoute('/vocabulary/猫');
  expect(gate.snapshot()).toMatchObject({ mode: 'limit' });
  gate.setRoute('/vocabulary/犬');
  request();
  expect(gate.snapshot()).toMatchObject({ mode: 'hold', held: 1 });
});
