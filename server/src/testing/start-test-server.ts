import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createORPCClient } from '@orpc/client';
import { RPCLink } from '@orpc/client/fetch';
import type { ContractRouterClient } from '@orpc/contract';
import type { Contract } from '@wendle/common/contract';
import type { Mail } from '../auth/outbox';
import { startServer } from '../start-server';

export type Client = ContractRouterClient<Contract>;

export type TestServer = Awaited<ReturnType<typeof startTestServer>>;

/** A real server on a free port with data of its own, and the means to call it as the app does. */
export async function startTestServer() {
  const dataFolder = await mkdtemp(join(tmpdir(), 'wendle-server-'));
  const { address, close } = await startServer({
    port: 0,
    dataFolder,
    appFolder: join(dataFolder, 'app'),
    origins: [],
  });

  /** Calls procedures with a token, or as nobody without one. */
  const as = (token?: string): Client =>
    createORPCClient(
      new RPCLink({ url: `${address}/api/rpc`, headers: token ? { authorization: `Bearer ${token}` } : {} }),
    );

  const authenticate = async (path: string, body?: object, token?: string) => {
    const response = await fetch(`${address}/api/mobile-auth/${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { 'content-type': 'application/json', ...(token && { authorization: `Bearer ${token}` }) },
      body: body && JSON.stringify(body),
    });
    const text = await response.text();
    return { status: response.status, headers: response.headers, body: text ? JSON.parse(text) : null };
  };

  return {
    address,
    dataFolder,
    as,
    authenticate,
    async signUp(email: string, password = 'correct horse'): Promise<string> {
      return (await authenticate('sign-up/email', { email, password, name: 'Aki' })).body.token;
    },
    async startGuest(): Promise<string> {
      return (await authenticate('sign-in/anonymous', {})).body.token;
    },
    async latestMail(recipient: string): Promise<Mail | undefined> {
      const mails = (await (await fetch(`${address}/dev/outbox.json`)).json()) as Mail[];
      return mails.find((mail) => mail.recipient === recipient);
    },
    async stop() {
      await close();
      await rm(dataFolder, { recursive: true });
    },
  };
}
