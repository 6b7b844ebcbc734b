import { createORPCClient } from '@orpc/client';
import { RPCLink } from '@orpc/client/fetch';
import type { ContractRouterClient } from '@orpc/contract';
import type { Contract } from '@wendle/common/contract';
import { createEmitter } from '@/platform/emitter';
import { httpFetch, readText } from '@/platform/http';
import { OWN_MEDIA_ORIGINS, SITE_ORIGIN } from './build-settings';
import { clientHeaders } from './client-metadata';
import { guestAccountStore } from './guest-account-store';
import { requestGate } from './request-gate';
import { guestAccessFor, isReadOnlyProcedure, rpcMethodFor } from './rpc-procedures';
import { sessionStore } from './session-store';
import { askInTime } from './timed-request';

export { ORPCError as RpcError } from '@orpc/client';

const RPC_PREFIX = '/api/rpc/';

/**
 * A connection may die without a word. Whoever waits must be able to try again: soon where the app only reads, and
 * later where the server may be making something.
 */
export const READ_SILENCE_MS = 10_000;
export const CHANGE_SILENCE_MS = 60_000;

/** Tells of each call that the server refuses for want of a session. */
export const sessionRefusals = createEmitter();

/** The one client of the server's procedures: `mobileRpc.app.article.detail({ slug }, { signal })`. */
export const mobileRpc: ContractRouterClient<Contract> = createORPCClient(
  new RPCLink({
    url: `${SITE_ORIGIN}/api/rpc`,
    method: (_options, path) => rpcMethodFor(path.join('/')),
    fetch: async (request, init) => {
      const { pathname } = new URL(request.url);
      const token = await apiRequestToken(rpcAdmitsGuest(pathname));
      const headers = new Headers(request.headers);
      for (const [name, value] of Object.entries(clientHeaders())) headers.set(name, value);
      if (token) headers.set('Authorization', `Bearer ${token}`);
      const silenceMs = isReadOnlyProcedure(procedureOf(pathname)) ? READ_SILENCE_MS : CHANGE_SILENCE_MS;
      const response = await requestGate.run(pathname, request.signal, () =>
        askInTime(
          async (signal, heard) => {
            const answer = await httpFetch(request, { ...init, headers, signal });
            heard();
            return takeAnswer(answer.status, await readText(answer, signal, heard));
          },
          request.signal,
          silenceMs,
        ),
      );
      if (response.status === 401) sessionRefusals.emit();
      return response;
    },
  }),
);

/**
 * Only our own server's word counts, as a success and as a refusal: a login page of the network or another program on
 * the port is no answer. Where a server says that it is broken, its page about that stays unread.
 */
function takeAnswer(status: number, text: string): Response {
  const isOurs = text === '' || (text.trimStart().startsWith('{') && text.includes('"json"'));
  if (status < 200 || (status >= 300 && status < 400) || (!isOurs && status < 500))
    throw new Error(`Not an answer of the server (HTTP ${status})`);
  return new Response(isOurs && text ? text : null, {
    status,
    headers: { 'Content-Type': 'application/json' },
  });
}

/** A server path on the site's origin; an absolute address stays as it is. */
export function resolveApiUrl(path: string): string {
  if (/^https?:\/\//i.test(path)) return path;
  return `${SITE_ORIGIN}${path.startsWith('/') ? '' : '/'}${path}`;
}

export async function apiRequestToken(admitGuest: boolean): Promise<string | null> {
  return (await sessionStore.getToken()) ?? (admitGuest ? guestAccountStore.getToken() : null);
}

export const rpcAdmitsGuest = (urlPath: string): boolean =>
  urlPath.startsWith(RPC_PREFIX) && guestAccessFor(procedureOf(urlPath));

const procedureOf = (urlPath: string): string => urlPath.slice(RPC_PREFIX.length);

/** Headers for sound, video and files. Only our own servers are shown who is asking. */
export async function authorizedMediaHeaders(address: string): Promise<Record<string, string>> {
  const headers = { ...clientHeaders() };
  const { origin } = new URL(resolveApiUrl(address));
  if (origin !== new URL(SITE_ORIGIN).origin && !OWN_MEDIA_ORIGINS.includes(origin)) return headers;
  const token = await apiRequestToken(true);
  return token ? { ...headers, Authorization: `Bearer ${token}` } : headers;
}

export function isUnauthorized(error: unknown): boolean {
  if (typeof error !== 'object' || error === null) return false;
  return ('status' in error && error.status === 401) || ('code' in error && error.code === 'UNAUTHORIZED');
}
