import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { AUTH_PATH } from './auth/create-auth';
import { createAuthHandler } from './auth/handle-auth';
import { createRefusals } from './auth/refusals';
import { allowOrigins } from './http/allow-origins';
import { BodyTooLargeError } from './http/read-body';
import { requestOrigin } from './http/request-origin';
import { sendText } from './http/send';
import { answerOutbox } from './pages/outbox-page';
import { router } from './procedures/router';
import { createRpcHandler, RPC_PATH } from './rpc/handle-rpc';
import { openServices, type Services } from './services';
import type { Settings } from './settings';
import { StartError } from './start-error';

export interface RunningServer {
  address: string;
  close(): Promise<void>;
}

/** One server on the loopback address, with data of its own. */
export async function startServer(settings: Settings): Promise<RunningServer> {
  const services = await openServices(settings);
  const answer = createAnswer(services);
  const server = createServer((request, response) => {
    answer(request, response).catch((error) => answerFailure(error, request, response));
  });

  await new Promise<void>((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => reject(explainListenError(error, settings.port)));
    server.listen(settings.port, '127.0.0.1', resolve);
  });
  const address = server.address();
  const port = typeof address === 'object' && address ? address.port : settings.port;

  return {
    address: `http://localhost:${port}`,
    async close() {
      const closed = new Promise((resolve) => server.close(resolve));
      server.closeAllConnections();
      await closed;
      await services.database.destroy();
    },
  };
}

type Answer = (request: IncomingMessage, response: ServerResponse, url: URL) => Promise<void>;

function createAnswer(services: Services) {
  const routes: [path: string, answer: Answer][] = [
    [RPC_PATH, createRpcHandler(services, router)],
    [AUTH_PATH, createAuthHandler(services.auth, createRefusals(services))],
    ['/dev/outbox', (request, response, url) => answerOutbox(services.outbox, request, response, url)],
    ['/dev/outbox.json', (request, response, url) => answerOutbox(services.outbox, request, response, url)],
  ];

  return async (request: IncomingMessage, response: ServerResponse): Promise<void> => {
    if (allowOrigins(request, response, services.settings.origins)) return;
    const url = readUrl(request);
    if (!url) return sendText(response, 400, 'Bad request');
    const route = routes.find(([path]) => url.pathname === path || url.pathname.startsWith(`${path}/`));
    await (route ? route[1](request, response, url) : sendText(response, 404, 'Not found'));
  };
}

function readUrl(request: IncomingMessage): URL | null {
  const path = request.url ?? '/';
  return path.startsWith('/') && URL.canParse(requestOrigin(request) + path)
    ? new URL(requestOrigin(request) + path)
    : null;
}

function answerFailure(error: unknown, request: IncomingMessage, response: ServerResponse): void {
  const isTooLarge = error instanceof BodyTooLargeError;
  if (!isTooLarge) console.error(`${request.method} ${JSON.stringify(request.url)} failed:`, error);
  if (response.headersSent) response.destroy();
  else sendText(response, isTooLarge ? 413 : 500, isTooLarge ? 'Too large' : 'Something went wrong');
}

function explainListenError(error: NodeJS.ErrnoException, port: number): Error {
  if (error.code !== 'EADDRINUSE') return error;
  return new StartError(
    `Port ${port} is in use. Stop the program that uses it, or set WENDLE_PORT to another port.`,
  );
}
