import { APK_CONTENT_TYPE } from '@wendle/common';
import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';

const MAY_READ = 1;
/** Coming back from the installer ends the call; only a refusal to open comes this soon. */
const REFUSAL_MS = 1_000;

/** Opens the system's installer for a package. Rejects when it doesn't open. */
export async function installPackage(fileUri: string): Promise<void> {
  const opened = startActivityAsync('android.intent.action.VIEW', {
    data: new File(fileUri).contentUri,
    type: APK_CONTENT_TYPE,
    flags: MAY_READ,
  });
  await Promise.race([opened, new Promise((resolve) => setTimeout(resolve, REFUSAL_MS))]);
  opened.catch(() => {});
}
