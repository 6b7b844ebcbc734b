import { createORPCClient } from '@orpc/client';
import { RPCLink } from '@orpc/client/fetch';
import type { ContractRouterClient } from '@orpc/contract';
import type { Contract } from '@wendle/common/contract';
import { createEmitter } from '@/platform/emitter';
import { httpFetch } from '@/platform/http';
import { OWN_MEDIA_ORIGINS, SITE_ORIGIN } from './build-settings';
import { clientHeaders } from './client-metadata';
import { guestAccountStore } from './guest-account-store';
import { requestGate } from './request-gate';
import { guestAccessFor, rpcMethodFor } from './rpc-procedures';
import { sessionStore } from './session-store';
import { askInTime } from './timed-request';

export { ORPCError as RpcError } from '@orpc/client';

const RPC_PREFIX = '/api/rpc/';

/** A connection may die without a word. Whoever waits must be able to try again. */
export const RPC_TIMEOUT_MS = 60_000;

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
      const response = await requestGate.run(pathname, request.signal, () =>
        askInTime(
          (signal) => httpFetch(request, { ...init, headers, signal }),
          request.signal,
          RPC_TIMEOUT_MS,
        ),
      );
      if (response.status === 401) sessionRefusals.emit();
      return response;
    },
  }),
);

/** A server path on the site's origin; an absolute address stays as it is. */
export function resolveApiUrl(path: string): string {
  if (/^https?:\/\//i.test(path)) return path;
  return `${SITE_ORIGIN}${path.startsWith('/') ? '' : '/'}${path}`;
}

export async function apiRequestToken(admitGuest: boolean): Promise<string | null> {
  return (await sessionStore.getToken()) ?? (admitGuest ? guestAccountStore.getToken() : null);
}

export const rpcAdmitsGuest = (urlPath: string): boolean =>
  urlPath.startsWith(RPC_PREFIX) && guestAccessFor(urlPath.slice(RPC_PREFIX.length));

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
