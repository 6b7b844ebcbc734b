import { createHash } from 'node:crypto';
import { readFile, rm, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import sharp from 'sharp';
import { sendText } from '../http/send';
import { sendFile } from '../http/send-file';
import type { Settings } from '../settings';
import { ensureMadeFile } from './made-file';

/** Folders of pictures by the first piece of their address. */
export type PictureFolders = Record<string, string>;

interface Variant {
  width: number;
  quality: number;
  blur?: number;
}

const FULL_SIZE: Variant = { width: 1920, quality: 85 };

const CACHE_CONTROL = 'public, max-age=86400';

/** What the app asks for; nothing else is made, or anybody could fill the disk. */
const VARIANTS = new Map<string, Variant>([
  ...[480, 640, 960].map(
    (width) => [`width=${width},format=auto,fit=scale-down,quality=75`, { width, quality: 75 }] as const,
  ),
  ['width=32,blur=2,format=auto,fit=scale-down,quality=50', { width: 32, quality: 50, blur: 2 }],
]);

export const RESIZED_PATH = '/cdn-cgi/image';

/** The address of a picture by its object path, whatever it is drawn in. */
export function pictureUrl(origin: string, folder: string, object: string): string {
  return `${origin}/${folder}/${object.replace(/\.\w+$/, '')}.webp`;
}

export const pictureCache = ({ dataFolder }: Settings): string => join(dataFolder, 'cache/pictures');

/** Answers `/<folder>/<name>`, and `/cdn-cgi/image/<options>/<folder>/<name>` with a smaller picture. */
export async function answerPicture(
  folders: PictureFolders,
  cacheFolder: string,
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
): Promise<void> {
  const [, options, object = ''] = /^\/cdn-cgi\/image\/([^/]+)(\/.+)$/.exec(url.pathname) ?? [
    '',
    null,
    url.pathname,
  ];
  const variant = options === null ? FULL_SIZE : VARIANTS.get(decodeURIComponent(options ?? ''));
  const source = variant && (await findPicture(folders, object));
  if (!source) return sendText(response, 404, 'No such picture');

  if (variant === FULL_SIZE && source.endsWith('.webp')) {
    await sendFile(request, response, source, CACHE_CONTROL);
    return;
  }

  const made = await pathOfMade(cacheFolder, source, variant);
  await ensureMadeFile(made, async () => drawPicture(await readFile(source), variant));
  await sendFile(request, response, made, CACHE_CONTROL);
}

/** Deletes what was made of a picture. */
export async function deleteMadePictures(cacheFolder: string, source: string): Promise<void> {
  for (const variant of [FULL_SIZE, ...VARIANTS.values()]) {
    await rm(await pathOfMade(cacheFolder, source, variant), { force: true });
  }
}

async function pathOfMade(cacheFolder: string, source: string, variant: Variant): Promise<string> {
  const { mtimeMs } = await stat(source);
  const key = createHash('sha256')
    .update(JSON.stringify([source, mtimeMs, variant]))
    .digest('hex');
  return join(cacheFolder, `${key}.webp`);
}

/** The drawing behind an address: stories are drawn as vectors, and every address names a finished picture. */
async function findPicture(folders: PictureFolders, object: string): Promise<string | null> {
  const [, folderName = '', name = ''] = /^\/([a-z-]+)\/((?:[\w-]+\/)*[\w-]+)\.webp$/.exec(object) ?? [];
  const folder = Object.hasOwn(folders, folderName) ? folders[folderName] : undefined;
  if (!folder) return null;
  for (const extension of ['svg', 'webp', 'png', 'jpg']) {
    const path = join(folder, `${name}.${extension}`);
    if (await stat(path).catch(() => null)) return path;
  }
  return null;
}

async function drawPicture(source: Buffer, { width, quality, blur }: Variant): Promise<Buffer> {
  const picture = sharp(source).autoOrient().resize({ width, withoutEnlargement: true });
  return (blur ? picture.blur(blur) : picture).webp({ quality }).toBuffer();
}
