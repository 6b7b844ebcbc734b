import { existsSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { CONTENT_FOLDER } from '../content/load-content';
import { sendText } from '../http/send';
import { sendFile } from '../http/send-file';

export const VIDEO_PATH = '/videos';

export async function answerVideo(
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
): Promise<void> {
  const [, name] = /^\/videos\/([\w-]+\.mp4)$/.exec(url.pathname) ?? [];
  const path = name && join(CONTENT_FOLDER, 'videos', name);
  const isSent = path && (await sendFile(request, response, path, 'public, max-age=86400'));
  if (!isSent) sendText(response, 404, 'No such video');
}

/** The address of the video that an article version comes with. Few have one. */
export function articleVideoUrl(origin: string, slug: string): string | null {
  const file = `${slug}.mp4`;
  return existsSync(join(CONTENT_FOLDER, 'videos', file)) ? `${origin}${VIDEO_PATH}/${file}` : null;
}
