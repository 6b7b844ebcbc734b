import type { IncomingMessage, ServerResponse } from 'node:http';
import { join, normalize, sep } from 'node:path';
import { sendHtml, sendText } from '../http/send';
import { contentTypeOf, sendFile } from '../http/send-file';
import { compressedFile, type Encoding } from './compressed-files';
import { page } from './page';

/** Answers with a file of the browser build, and with its one page for every path that is no file. */
export async function answerAppBuild(
  appFolder: string,
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
): Promise<void> {
  const path = join(appFolder, normalize(decodePath(url.pathname)));
  const isInside = path.startsWith(appFolder + sep) && !path.includes('\0');
  if (isInside && (await sendCompressed(request, response, path))) return;
  // A page of an earlier build asks for code that is gone: the app's page in its place would be no answer.
  if (url.pathname.startsWith('/_expo/')) return sendText(response, 404, 'No such file');
  if (await sendCompressed(request, response, join(appFolder, 'index.html'))) return;
  sendHtml(
    response,
    503,
    page({ title: 'The app is not built yet', body: '<p>Run <code>npm start</code>.</p>' }),
  );
}

async function sendCompressed(
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
): Promise<boolean> {
  const encoding = acceptedEncoding(request);
  const compressed = encoding && (await compressedFile(path, encoding));
  if (!compressed) return sendFile(request, response, path, cacheControlOf(path));
  response.setHeader('content-encoding', encoding);
  response.appendHeader('vary', 'Accept-Encoding');
  return sendFile(request, response, compressed, cacheControlOf(path), contentTypeOf(path));
}

function acceptedEncoding(request: IncomingMessage): Encoding | null {
  const accepted = String(request.headers['accept-encoding'] ?? '').split(/[\s,;]+/);
  return accepted.includes('br') ? 'br' : accepted.includes('gzip') ? 'gzip' : null;
}

function cacheControlOf(path: string): string {
  // A file with its hash in its name never changes.
  if (/[.-][0-9a-f]{32}\.\w+$/.test(path)) return 'public, max-age=31536000, immutable';
  return path.endsWith('.woff2') ? 'public, max-age=604800' : 'no-cache';
}

function decodePath(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    return '/';
  }
}
