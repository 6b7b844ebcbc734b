/*
 * Drives the real RPC client with the global fetch replaced, and checks what goes out and how each
 * kind of answer comes back to the caller. By default the stub records each request in a shared
 * list and returns whatever the current answer function builds; the silence tests put a slow or
 * dead stream in its place and run on fake timers. The last tests call the helpers for media
 * headers, addresses and error checks directly.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { SITE_ORIGIN } from './build-settings';
import { guestAccountStore } from './guest-account-store';
import {
  authorizedMediaHeaders,
  CHANGE_SILENCE_MS,
  isUnauthorized,
  mobileRpc,
  READ_SILENCE_MS,
  resolveApiUrl,
  sessionRefusals,
} from './mobile-rpc';
import { isNetworkError } from './query-client';
import { sessionStore } from './session-store';

const sent: Request[] = [];
/**
 * A function rather than one Response, because a body can be read only once.
 */
let answer = () => Response.json({ json: {} });

beforeEach(async () => {
  localStorage.clear();
  sent.length = 0;
  answer = () => Response.json({ json: {} });
  await guestAccountStore.set({ userId: 'g', token: 'guest-token' });
  vi.stubGlobal('fetch', async (request: Request, init: RequestInit) => {
    // The client hands its token over in the init and not in the request, so the two are merged
    // before they are recorded.
    sent.push(new Request(request, init));
    return answer();
  });
});
afterEach(() => vi.unstubAllGlobals());

const ask = {
  read: () => mobileRpc.app.article.detail({ slug: 'fox' }),
  lookUp: () => mobileRpc.app.vocabulary.lookup({ text: '狐', language: 'en' }),
  save: () => mobileRpc.app.bookmark.toggleArticle({ articleId: 'fox' }),
};

/**
 * A missing header reads as null, which is how the expectations below write a call without a
 * token.
 */
const seen = () =>
  sent.map(({ method, url, headers }) => [method, new URL(url).pathname, headers.get('authorization')]);

it('sends a guest token where guests may call, and the session token everywhere', async () => {
  const ask = async () => {
    await mobileRpc.app.article.detail({ slug: 'fox-n4' });
    await mobileRpc.app.today.get({ localDate: '2026-03-08' });
  };
  await ask();
  // The guest token is still stored at this point, so the second round also shows that the session
  // token wins over it.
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
  // The emitter is shared by the whole module, so a listener left on it would hear the refusals of
  // later tests.
  stop();
});

// The flag says whether the failure counts as a network error. Most rows are thrown out by the
// check on status and text, the 401 page even before a refusal could be told. Half an answer
// passes that check, since it starts with a brace and contains "json", and fails only when it is
// parsed. The 503 page passes with its body dropped, so it remains an error of the server.
it.each<[string, Response, boolean]>([
  ['a login page', new Response('<html>Welcome to our café</html>'), true],
  ['a page that refuses', new Response('<html>Sign in</html>', { status: 401 }), true],
  ['a way to elsewhere', new Response(null, { status: 302 }), true],
  ['another program', Response.json({ status: 'ok' }), true],
  ['half an answer', new Response('{"json":{"articles":'), true],
  ['a page about maintenance', new Response('<html>Back soon</html>', { status: 503 }), false],
])('takes %s in place of the server for no success', async (_name, response, isUnreached) => {
  const refused = vi.fn();
  const stop = sessionRefusals.add(refused);
  answer = () => response;
  // A call that succeeded would yield its value here and fail the check for an Error.
  const failure = await mobileRpc.app.today
    .updateGoal({ articles: 2, clearReviews: true })
    .catch((error) => error);
  expect(failure).toBeInstanceOf(Error);
  expect(isNetworkError(failure)).toBe(isUnreached);
  expect(refused).not.toHaveBeenCalled();
  stop();
});

/** A line on which the answer's pieces come after so many seconds each, and then no more. */
function stubLine(...pauses: number[]) {
  // Three pieces: `{"json":`, `{"read":` and `true}}`. An answer is whole only after three pauses.
  const pieces = '{"json":{"read":true}}'.match(/.{1,8}/g) ?? [];
  vi.stubGlobal('fetch', async (_request: Request, { signal }: RequestInit) => {
    // Settles only by the abort, with the signal's reason, as a real fetch does.
    const silence = new Promise<never>((_, fail) =>
      signal?.addEventListener('abort', () => fail(signal.reason)),
    );
    // Without pauses not even the status arrives; with too few, the body stalls after its last
    // piece.
    if (pauses.length === 0) return silence;
    const body = new ReadableStream<Uint8Array>({
      async pull(controller) {
        const pause = pauses.shift();
        if (pause === undefined) return silence;
        await new Promise((resolve) => setTimeout(resolve, pause * 1_000));
        controller.enqueue(new TextEncoder().encode(pieces.shift()));
        if (pieces.length === 0) controller.close();
      },
    });
    return new Response(body);
  });
}

// Silence is measured from the last sign of life, not from the start: pieces after 1 and 4 seconds
// put the last one at 5,000 ms, so the reader gives up at 15,000 ms. Three pauses of 9 seconds
// last 27 seconds in all, yet none reaches the limit of 10.
it.each<[string, number[], (typeof ask)[keyof typeof ask], number | null]>([
  ['a dead line while it reads', [], ask.read, READ_SILENCE_MS],
  ['a dead line while it looks up a word', [], ask.lookUp, READ_SILENCE_MS],
  ['a dead line while it saves', [], ask.save, CHANGE_SILENCE_MS],
  ['a line that dies in the middle of the answer', [1, 4], ask.read, 5_000 + READ_SILENCE_MS],
  ['no slow line', [9, 9, 9], ask.read, null],
])('gives up %s', async (_name, pauses, call, givesUpAfterMs) => {
  vi.useFakeTimers();
  stubLine(...pauses);
  const outcome = vi.fn();
  call().then(outcome, (error) => outcome(isNetworkError(error)));
  // Stops one millisecond short of the limit, so that the next step proves the exact moment. For
  // the slow line this is 27,000 ms, when its last piece arrives.
  await vi.advanceTimersByTimeAsync((givesUpAfterMs ?? 27_001) - 1);
  if (givesUpAfterMs !== null) {
    expect(outcome).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1);
  }
  vi.useRealTimers();
  expect(outcome.mock.calls).toEqual([[givesUpAfterMs === null ? { read: true } : true]]);
});

it('shows the token to our own server only', async () => {
  await sessionStore.setToken('session-token');
  const authorization = async (address: string) => (await authorizedMediaHeaders(address)).Authorization;
  expect(await authorization('/media/a.mp3')).toBe('Bearer session-token');
  expect(await authorization(`${SITE_ORIGIN}/media/a.mp3`)).toBe('Bearer session-token');
  expect(await authorization('https://storage.example/a.mp3')).toBeUndefined();
  // Origins are compared whole, so a host that merely begins like a local one gets no token.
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
