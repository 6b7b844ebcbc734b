import { createHash } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { Readable } from 'node:stream';
import { headersWithoutCookies } from '../http/headers';
import { sendText } from '../http/send';
import { sendPieces } from '../http/send-file';
import type { Services } from '../services';

export const TOOL_SOUND_PATH = '/tool-sounds';

export const toolSoundUrl = (origin: string, jobId: string) => `${origin}${TOOL_SOUND_PATH}/${jobId}.mp3`;

/** A learner's own text is heard by nobody else. */
export async function answerToolSound(
  { auth, toolJobs }: Services,
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
): Promise<void> {
  const session = await auth.api.getSession({ headers: headersWithoutCookies(request) });
  if (!session) return sendText(response, 401, 'Sign in to listen');
  const [, id = ''] = /^\/tool-sounds\/([0-9a-f-]{36})\.mp3$/.exec(url.pathname) ?? [];
  const file = await toolJobs.findSound(session.user.id, id);
  if (!file) return sendText(response, 404, 'No such sound');
  await sendPieces(request, response, {
    size: file.length,
    tag: `"${createHash('sha256').update(file).digest('hex').slice(0, 16)}"`,
    cacheControl: 'private, no-cache',
    contentType: 'audio/mpeg',
    read: ({ start, end }) => Readable.from([Buffer.from(file.subarray(start, end + 1))]),
  });
}
