import { readdir, rm } from 'node:fs/promises';
import { join } from 'node:path';
import type { Settings } from '../settings';
import { deleteMadePictures, pictureCache } from './pictures';

/** Each account's uploads lie in a folder of their own, which goes with the account. */
export function uploadFolder(settings: Settings, userId: string): string {
  return join(settings.dataFolder, 'uploads', userId);
}

export async function deleteUploads(settings: Settings, userId: string): Promise<void> {
  const folder = uploadFolder(settings, userId);
  for (const name of await readdir(folder).catch(() => [])) {
    await deleteMadePictures(pictureCache(settings), join(folder, name));
  }
  await rm(folder, { recursive: true, force: true });
}

/** A learner's own picture is kept as its path, so that it outlasts another address of the server. */
export function toKeptPicture(address: string, userId: string): string {
  const { pathname } = new URL(address);
  return pathname.startsWith(`/uploads/${userId}/`) ? pathname : address;
}

export const toPictureAddress = (origin: string, kept: string): string =>
  kept.startsWith('/') ? origin + kept : kept;
