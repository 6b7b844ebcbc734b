import type { IncomingMessage } from 'node:http';

/**
 * The origin under which the caller reached the server. Addresses in answers are built from it, so that a
 * browser and a phone behind a forwarded port both find them.
 */
export function requestOrigin(request: IncomingMessage): string {
  const { host = '' } = request.headers;
  return `http://${KNOWN_HOST.test(host) ? host.toLowerCase() : `localhost:${request.socket.localPort}`}`;
}

/** Whether the request was made on this machine, and by a page of this machine: others' names may lead here, too. */
export function isFromThisMachine(request: IncomingMessage): boolean {
  return (
    ['127.0.0.1', '::1', '::ffff:127.0.0.1'].includes(request.socket.remoteAddress ?? '') &&
    /^(localhost|127\.0\.0\.1|\[::1\])(:\d{1,5})?$/i.test(request.headers.host ?? '')
  );
}

const KNOWN_HOST = /^[a-z0-9.-]+(:\d{1,5})?$|^\[[0-9a-f:]+\](:\d{1,5})?$/i;
