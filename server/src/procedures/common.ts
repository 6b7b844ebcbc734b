import { randomUUID } from 'node:crypto';
import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { ORPCError } from '@orpc/server';
import sharp from 'sharp';
import { pictureUrl } from '../media/pictures';
import { uploadFolder } from '../media/uploads';
import { forUsers } from './implement';

export const common = {
  /** Keeps the picture drawn anew: what is no picture fails here, and where a photo was taken stays private. */
  upload: forUsers.common.upload.handler(async ({ input, context: { caller, origin, settings } }) => {
    const picture = await sharp(await input.file.arrayBuffer())
      .autoOrient()
      .resize({ width: MAX_SIDE, height: MAX_SIDE, fit: 'inside', withoutEnlargement: true })
      .webp({ quality: 85 })
      .toBuffer()
      .catch(() => {
        throw new ORPCError('BAD_REQUEST', { message: 'This picture is damaged' });
      });
    const folder = uploadFolder(settings, caller.id);
    const name = randomUUID();
    await mkdir(folder, { recursive: true });
    await writeFile(join(folder, `${name}.webp`), picture);
    return { url: pictureUrl(origin, 'uploads', `${caller.id}/${name}`) };
  }),
};

const MAX_SIDE = 1024;
