import type { IncomingMessage, ServerResponse } from 'node:http';

/** Lets the pages of the listed sites call the server. Returns true when the request only asked whether they may. */
export function allowOrigins(
  request: IncomingMessage,
  response: ServerResponse,
  origins: readonly string[],
): boolean {
  const { origin } = request.headers;
  response.setHeader('vary', 'Origin');
  if (origin && origins.includes(origin)) {
    response.setHeader('access-control-allow-origin', origin);
    response.setHeader('access-control-expose-headers', 'set-auth-token');
    response.setHeader(
      'access-control-allow-headers',
      'authorization, content-type, content-encoding, x-wendle-client, x-wendle-locale',
    );
    response.setHeader('access-control-allow-methods', 'GET, POST');
    response.setHeader('access-control-max-age', '600');
  }
  if (request.method !== 'OPTIONS') return false;
  response.writeHead(204).end();
  return true;
}
