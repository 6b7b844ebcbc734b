/*
 * Sets up the app's shared prefetcher with downloads into a cache folder. `download` names a file
 * after its address, reuses it if it is there, and notes its path in `paths`, which `discard`
 * needs because it is told only the playable address. The folder is emptied once per run, before
 * the first download.
 */
import { resolveSpeechAudio, type SpeechRequest } from '@wendle/common/speech-client';
import { mobileRpc } from '@/lib/mobile-rpc';
import { cacheFiles } from '@/platform/files';
import { SpeechPrefetcher } from './speech-prefetcher';

const FOLDER = 'speech-warmup';

/** Speech for the next moments, as files that play at once. */
export const speechWarmup = new SpeechPrefetcher({
  resolve: (request, signal) => resolveSpeechAudio(mobileRpc.app.speech, request, signal),
  download,
  discard(local) {
    const path = paths.get(local);
    if (path) cacheFiles.remove(path).catch(() => {});
    paths.delete(local);
  },
});

export const warmedSpeechUrl = (
  request: SpeechRequest,
  audioUrl: string | null | undefined,
  signal: AbortSignal,
): Promise<string | null> => speechWarmup.wait({ request, audioUrl }, signal);

/** A name that depends on the whole address, in the address's own format. */
export function warmupFileName(address: string): string {
  let hash = 5381;
  for (let index = 0; index < address.length; index++) {
    // `Math.imul` and `>>> 0` keep the hash an unsigned 32-bit number. For "abc" it goes 177670,
    // 5863208, 193485963, which is "3772q3" in base 36.
    hash = (Math.imul(hash, 33) + address.charCodeAt(index)) >>> 0;
  }
  const [, extension = 'mp3'] = /\.([a-z\d]{2,4})(?=[?#]|$)/i.exec(address) ?? [];
  return `${hash.toString(36)}-${address.length.toString(36)}.${extension.toLowerCase()}`;
}

/** Where each file lies, by the address under which it plays. */
const paths = new Map<string, string>();
let emptied: Promise<void> | null = null;

async function download(url: string): Promise<string> {
  // Concurrent downloads share this one promise and wait for it; otherwise the emptying could
  // remove a file that was just written.
  emptied ??= removeFilesOfEarlierRuns();
  await emptied;
  const path = `${FOLDER}/${warmupFileName(url)}`;
  let local = await cacheFiles.addressOf(path);
  if (!local) {
    await cacheFiles.download(url, path);
    local = await cacheFiles.addressOf(path);
  }
  if (!local) throw new Error('The downloaded speech is gone');
  paths.set(local, path);
  return local;
}

async function removeFilesOfEarlierRuns(): Promise<void> {
  // A folder that can't be listed counts as empty, so downloads go on.
  const files = await cacheFiles.list(FOLDER).catch(() => []);
  await Promise.allSettled(files.map(({ name }) => cacheFiles.remove(`${FOLDER}/${name}`)));
}
