import type { IncomingMessage } from 'node:http';

/** A browser's cookies would keep someone signed in who signed out without a network. */
export function headersWithoutCookies(request: IncomingMessage): Headers {
  const headers = new Headers();
  for (const [name, value] of Object.entries(request.headers)) {
    if (value !== undefined && name !== 'cookie') headers.set(name, String(value));
  }
  return headers;
}
