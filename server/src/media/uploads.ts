import { rm } from 'node:fs/promises';
import { join } from 'node:path';
import type { Settings } from '../settings';

/** Each account's uploads lie in a folder of their own, which goes with the account. */
export function uploadFolder(settings: Settings, userId: string): string {
  return join(settings.dataFolder, 'uploads', userId);
}

export async function deleteUploads(settings: Settings, userId: string): Promise<void> {
  await rm(uploadFolder(settings, userId), { recursive: true, force: true });
}
