import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join, normalize, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { sendHtml } from '../http/send';
import { contentTypeOf, sendFile } from '../http/send-file';
import { ensureMadeFile } from '../media/made-file';
import { page } from './page';

/** Answers with a file of the browser build, and with its one page for every path that is no file. */
export async function answerAppBuild(
  appFolder: string,
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
): Promise<void> {
  const path = join(appFolder, normalize(decodePath(url.pathname)));
  const isHashed = /[.-][0-9a-f]{32}\.\w+$/.test(path);
  if (path.startsWith(appFolder + sep) && !path.includes('\0')) {
    const encoding = isHashed && (await chooseEncoding(request, path));
    if (encoding) {
      const compressed = `${path}.${encoding}`;
      await ensureMadeFile(compressed, async () => COMPRESS[encoding](await readFile(path)));
      response.setHeader('content-encoding', encoding);
      response.appendHeader('vary', 'Accept-Encoding');
      await sendFile(request, response, compressed, FOREVER, contentTypeOf(path));
      return;
    }
    if (await sendFile(request, response, path, isHashed ? FOREVER : 'no-cache')) return;
  }
  if (await sendFile(request, response, join(appFolder, 'index.html'), 'no-cache')) return;
  sendHtml(
    response,
    503,
    page({ title: 'The app is not built yet', body: '<p>Run <code>npm start</code>.</p>' }),
  );
}

/** A file with its hash in its name never changes. */
const FOREVER = 'public, max-age=31536000, immutable';

type Encoding = keyof typeof COMPRESS;

const COMPRESS = {
  br: (content: Buffer) =>
    promisify(brotliCompress)(content, {
      params: { [constants.BROTLI_PARAM_QUALITY]: 9, [constants.BROTLI_PARAM_SIZE_HINT]: content.length },
    }),
  gzip: (content: Buffer) => promisify(gzip)(content, { level: 9 }),
};

async function chooseEncoding(request: IncomingMessage, path: string): Promise<Encoding | null> {
  if (!/\.(css|js|json|otf|svg|ttf|wasm)$/.test(path) || !(await stat(path).catch(() => null))) return null;
  const accepted = String(request.headers['accept-encoding'] ?? '').split(/[\s,;]+/);
  return accepted.includes('br') ? 'br' : accepted.includes('gzip') ? 'gzip' : null;
}

function decodePath(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    return '/';
  }
}
