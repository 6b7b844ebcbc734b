import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { SITE_ORIGIN } from './build-settings';
import { guestAccountStore } from './guest-account-store';
import {
  authorizedMediaHeaders,
  isUnauthorized,
  mobileRpc,
  RPC_TIMEOUT_MS,
  resolveApiUrl,
  sessionRefusals,
} from './mobile-rpc';
import { isNetworkError } from './query-client';
import { sessionStore } from './session-store';

const sent: Request[] = [];
let answer = () => Response.json({ json: {} });

beforeEach(async () => {
  localStorage.clear();
  sent.length = 0;
  answer = () => Response.json({ json: {} });
  await guestAccountStore.set({ userId: 'g', token: 'guest-token' });
  vi.stubGlobal('fetch', async (request: Request, init: RequestInit) => {
    sent.push(new Request(request, init));
    return answer();
  });
});
afterEach(() => vi.unstubAllGlobals());

const seen = () =>
  sent.map(({ method, url, headers }) => [method, new URL(url).pathname, headers.get('authorization')]);

it('sends a guest token where guests may call, and the session token everywhere', async () => {
  const ask = async () => {
    await mobileRpc.app.article.detail({ slug: 'fox-n4' });
    await mobileRpc.app.today.get({ localDate: '2026-03-08' });
  };
  await ask();
  await sessionStore.setToken('session-token');
  await ask();
  expect(seen()).toEqual([
    ['GET', '/api/rpc/app/article/detail', 'Bearer guest-token'],
    ['GET', '/api/rpc/app/today/get', null],
    ['GET', '/api/rpc/app/article/detail', 'Bearer session-token'],
    ['GET', '/api/rpc/app/today/get', 'Bearer session-token'],
  ]);
});

it('turns an error answer into an error with its code and status', async () => {
  const error = { defined: false, code: 'NOT_FOUND', status: 404, message: 'Gone' };
  answer = () => Response.json({ json: error }, { status: 404 });
  await expect(mobileRpc.app.article.detail({ slug: 'fox' })).rejects.toMatchObject(error);
});

it('tells whenever the server wants a session, whoever asked', async () => {
  const refused = vi.fn();
  const stop = sessionRefusals.add(refused);
  const error = { defined: false, code: 'UNAUTHORIZED', status: 401, message: 'Sign in' };
  answer = () => Response.json({ json: error }, { status: 401 });
  await expect(mobileRpc.app.bookmark.toggleArticle({ articleId: 'fox' })).rejects.toMatchObject(error);
  expect(refused).toHaveBeenCalledOnce();
  stop();
});

it('takes a connection that has died for none', async () => {
  vi.useFakeTimers();
  vi.stubGlobal(
    'fetch',
    (_request: Request, { signal }: RequestInit) =>
      new Promise((_answer, fail) => signal?.addEventListener('abort', () => fail(signal.reason))),
  );
  const failure = mobileRpc.app.article.detail({ slug: 'fox' }).catch((error) => error);
  await vi.advanceTimersByTimeAsync(RPC_TIMEOUT_MS);
  vi.useRealTimers();
  expect(isNetworkError(await failure)).toBe(true);
});

it('shows the token to our own server only', async () => {
  await sessionStore.setToken('session-token');
  const authorization = async (address: string) => (await authorizedMediaHeaders(address)).Authorization;
  expect(await authorization('/media/a.mp3')).toBe('Bearer session-token');
  expect(await authorization(`${SITE_ORIGIN}/media/a.mp3`)).toBe('Bearer session-token');
  expect(await authorization('https://storage.example/a.mp3')).toBeUndefined();
  expect(await authorization('http://localhost.example/a.mp3')).toBeUndefined();
});

it('resolves server paths and leaves addresses', () => {
  expect(resolveApiUrl('api/x')).toBe(`${SITE_ORIGIN}/api/x`);
  expect(resolveApiUrl('https://storage.example/a')).toBe('https://storage.example/a');
});

it.each([
  [{ status: 401, code: 'X' }, true],
  [{ status: 500, code: 'UNAUTHORIZED' }, true],
  [new Error('offline'), false],
  [undefined, false],
])('knows an unauthorized failure: %j', (error, expected) => expect(isUnauthorized(error)).toBe(expected));
