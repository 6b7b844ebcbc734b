import type { IncomingMessage, ServerResponse } from 'node:http';
import { headersWithoutCookies } from '../http/headers';
import { parseJson } from '../http/parse-json';
import { readBody } from '../http/read-body';
import { requestOrigin } from '../http/request-origin';
import { sendHtml, sendJson } from '../http/send';
import { toPictureAddress } from '../media/uploads';
import { addressPage } from '../pages/address-page';
import { confirmAddress } from './confirm-address';
import { AUTH_PATH, type Auth, toLanguage } from './create-auth';
import { withHash } from './password-hash';
import type { createRefusals } from './refusals';

type Refuse = ReturnType<typeof createRefusals>;

/** Answers the calls of the app's account screens. Cookies count for nothing, in either direction. */
export function createAuthHandler(auth: Auth, refuse: Refuse) {
  return async (request: IncomingMessage, response: ServerResponse, url: URL): Promise<void> => {
    const path = url.pathname.slice(AUTH_PATH.length + 1);
    if (METHODS.get(path) !== request.method)
      return sendJson(response, 404, { code: 'NOT_FOUND', message: 'Not found' });

    const headers = headersWithoutCookies(request);
    let body: object | undefined;
    if (request.method === 'POST') {
      body = parseObject(await readBody(request, MAX_BODY_BYTES));
      if (!body) return sendJson(response, 400, { code: 'VALIDATION_ERROR', message: 'Invalid request' });
      const refusal = await refuse(path, body, headers);
      if (refusal)
        return sendJson(response, refusal.status, { code: refusal.code, message: refusal.message });
      headers.set('content-type', 'application/json');
      headers.delete('content-length');
    }

    const origin = requestOrigin(request);
    const address = new URL(url.pathname + url.search, origin);
    const call = () =>
      auth.handler(
        new Request(address, { method: request.method, headers, body: body && JSON.stringify(body) }),
      );
    if (path === 'verify-email') {
      const isConfirmed = await confirmAddress(auth, url.searchParams.get('token') ?? '', call);
      const language = toLanguage(url.searchParams.get('language')) ?? 'en';
      return sendHtml(response, isConfirmed ? 200 : 400, addressPage(isConfirmed, language));
    }
    const password = path === 'sign-up/email' && body && 'password' in body ? body.password : null;
    const answer = await (typeof password === 'string' ? withHash(password, call) : call());
    // The library answers success also when the session couldn't be deleted.
    if (path === 'sign-out' && (await auth.api.getSession({ headers })))
      return sendJson(response, 500, { code: 'SIGN_OUT_FAILED', message: 'The session could not be ended' });
    const answered = [...answer.headers].filter(([name]) => name !== 'set-cookie');
    response
      .writeHead(answer.status, Object.fromEntries(answered))
      .end(withPictureAddress(await answer.text(), origin));
  };
}

/** The library answers more than the app asks; only these reach it, written exactly so. */
const METHODS = new Map([
  ['get-session', 'GET'],
  ['sign-in/email', 'POST'],
  ['sign-up/email', 'POST'],
  ['email-otp/send-verification-otp', 'POST'],
  ['sign-in/email-otp', 'POST'],
  ['email-otp/request-password-reset', 'POST'],
  ['email-otp/reset-password', 'POST'],
  ['sign-out', 'POST'],
  ['change-password', 'POST'],
  ['change-email', 'POST'],
  ['delete-user', 'POST'],
  ['sign-in/anonymous', 'POST'],
  ['verify-email', 'GET'],
]);

const MAX_BODY_BYTES = 64 * 1024;

/** Accounts keep pictures of their own without the server's address. */
function withPictureAddress(answer: string, origin: string): string {
  if (!answer.startsWith('{')) return answer;
  const record = JSON.parse(answer, (name, value) =>
    name === 'image' && value ? toPictureAddress(origin, value) : value,
  );
  return JSON.stringify(record);
}

/** An empty body counts as an empty record. */
function parseObject(body: Buffer): object | undefined {
  const value = body.length === 0 ? {} : parseJson(body);
  return typeof value === 'object' && value !== null && !Array.isArray(value) ? value : undefined;
}
