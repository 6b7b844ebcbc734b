import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import type { ApkAsset } from '@wendle/common/contract';
import { runWhenIdle } from '@/lib/run-when-idle';
import { APP_PLATFORM } from '@/platform/application';
import { cacheFiles } from '@/platform/files';
import { abortError } from '@/platform/http';
import { installPackage } from '@/platform/package-installer';
import { ApkChecksumError, ApkStorageError, ApkVerifyError } from './apk-errors';

interface DownloadProgress {
  bytesWritten: number;
  /** 0 when the server doesn't say it. */
  totalBytes: number;
}

interface DownloadOptions {
  signal: AbortSignal;
  onProgress: (progress: DownloadProgress) => void;
  /** Called when the package is here and is looked at. */
  onVerifying: () => void;
}

const FOLDER = 'app-updates';
/** Must stay free beside the package. */
const FREE_MARGIN_BYTES = 32 * 1024 * 1024;
/** Takes a phone's script some hundredths of a second. */
const PIECE_BYTES = 64 * 1024;

/** Fetches a release's package, makes sure that it is the right one, and hands it to the system. */
export const apkInstaller = {
  supported: APP_PLATFORM === 'android',

  /** Gives the address of the package once it is checked. Ends with an error when the signal does. */
  async download(apk: ApkAsset, { signal, onProgress, onVerifying }: DownloadOptions): Promise<string> {
    const name = `wendle-update-${apk.sha256.slice(0, 16)}.apk`;
    const path = `${FOLDER}/${name}`;
    await cacheFiles.keepOnly(FOLDER, name);
    if ((await sizeOf(name)) !== null) {
      onVerifying();
      const known = await checkedAddress(path, name, apk, signal);
      if (known) return known;
      await cacheFiles.remove(path);
    }

    const free = await cacheFiles.freeBytes();
    if (free !== null && free < apk.size + FREE_MARGIN_BYTES) throw new ApkStorageError();
    await fetchPackage(apk.url, path, signal, onProgress);
    endIfAborted(signal);
    onVerifying();
    try {
      const address = await checkedAddress(path, name, apk, signal);
      if (address) return address;
    } catch (error) {
      // What is whole but unchecked serves the next try.
      if (!signal.aborted) await cacheFiles.remove(path);
      throw error;
    }
    await cacheFiles.remove(path);
    throw new ApkChecksumError();
  },

  install: (fileUri: string): Promise<void> => installPackage(fileUri),
};

/** Gives way to all else between the pieces: a large package takes a minute. */
export async function sha256OfFile(path: string, signal?: AbortSignal): Promise<string> {
  try {
    const sum = sha256.create();
    for await (const piece of cacheFiles.readPieces(path, PIECE_BYTES)) {
      endIfAborted(signal);
      sum.update(piece);
      // A timer would wait for the next frame each time.
      await new Promise<void>((resolve) => runWhenIdle(resolve, 1));
    }
    endIfAborted(signal);
    return bytesToHex(sum.digest());
  } catch (error) {
    throw signal?.aborted ? error : new ApkVerifyError(error);
  }
}

async function fetchPackage(
  url: string,
  path: string,
  signal: AbortSignal,
  onProgress: DownloadOptions['onProgress'],
): Promise<void> {
  try {
    await cacheFiles.download(url, path, {
      signal,
      onProgress: (bytesWritten, total) => onProgress({ bytesWritten, totalBytes: total ?? 0 }),
    });
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    throw /ENOSPC|No space left/i.test(message) ? new ApkStorageError(message) : error;
  }
}

/** Null when the file isn't the release's package. */
async function checkedAddress(
  path: string,
  name: string,
  { size, sha256 }: ApkAsset,
  signal: AbortSignal,
): Promise<string | null> {
  if ((await sizeOf(name)) !== size) return null;
  if ((await sha256OfFile(path, signal)) !== sha256.toLowerCase()) return null;
  return cacheFiles.addressOf(path);
}

async function sizeOf(name: string): Promise<number | null> {
  return (await cacheFiles.list(FOLDER)).find((file) => file.name === name)?.bytes ?? null;
}

function endIfAborted(signal: AbortSignal | undefined): void {
  if (signal?.aborted) throw abortError('Aborted');
}
