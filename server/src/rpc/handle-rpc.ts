import type { IncomingMessage, ServerResponse } from 'node:http';
import { type AnyRouter, ORPCError, ValidationError } from '@orpc/server';
import { RPCHandler } from '@orpc/server/node';
import { isCutConnection } from '../http/cut-connection';
import { headersWithoutCookies } from '../http/headers';
import { BodyTooLargeError, readBody } from '../http/read-body';
import { requestOrigin } from '../http/request-origin';
import { sendJson } from '../http/send';
import type { Services } from '../services';
import type { CallContext } from './call-context';

export const RPC_PATH = '/api/rpc';

/** The one way in for every procedure: it reads the call, and turns whatever goes wrong into an error record. */
export function createRpcHandler(services: Services, router: AnyRouter) {
  const handler = new RPCHandler<CallContext>(router, {
    clientInterceptors: [
      async ({ next, path }) => {
        try {
          return await next();
        } catch (error) {
          throw toErrorRecord(error, path);
        }
      },
    ],
  });

  return async (request: IncomingMessage, response: ServerResponse): Promise<void> => {
    // Guests and users ask the same address.
    response.setHeader('cache-control', 'no-store');
    try {
      const body = request.method === 'POST' ? await readCall(request) : undefined;
      const { matched } = await handler.handle(Object.assign(request, { body }), response, {
        prefix: RPC_PATH,
        context: { ...services, origin: requestOrigin(request), headers: headersWithoutCookies(request) },
      });
      if (!matched) throw new ORPCError('NOT_FOUND');
    } catch (error) {
      if (isCutConnection(error)) return;
      const record = toErrorRecord(error, [request.url ?? '']);
      sendJson(response, record.status, { json: record.toJSON() });
    }
  };
}

function toErrorRecord(error: unknown, path: readonly string[]): ORPCError<string, unknown> {
  if (error instanceof BodyTooLargeError) return new ORPCError('PAYLOAD_TOO_LARGE');
  if (!(error instanceof ORPCError)) {
    console.error(`${path.join('.')} failed:`, error);
    return new ORPCError('INTERNAL_SERVER_ERROR');
  }
  if (error.cause instanceof ValidationError) {
    return new ORPCError('BAD_REQUEST', { message: error.cause.issues[0]?.message });
  }
  return error;
}

/** The largest call is a picture upload. */
const MAX_CALL_BYTES = 6 * 1024 * 1024;

async function readCall(request: IncomingMessage): Promise<unknown> {
  const body = await readBody(request, MAX_CALL_BYTES);
  const type = request.headers['content-type'] ?? 'application/json';
  try {
    if (type.startsWith('multipart/form-data')) {
      return await new Response(new Uint8Array(body), { headers: { 'content-type': type } }).formData();
    }
    return body.length === 0 ? undefined : JSON.parse(body.toString());
  } catch {
    throw new ORPCError('BAD_REQUEST', { message: 'Malformed request' });
  }
}
