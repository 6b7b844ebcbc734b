/*
 * Takes the place of the phone's package installer with a dialog that is given the file's address
 * and installs nothing.
 */
import { showBrowserDialog } from './browser-dialog.web';
import { simulatedDevice } from './simulated-device.web';
import { systemDialogTexts } from './system-dialog-texts';

/** Says what a phone would do; the simulated device can refuse. */
export async function installPackage(fileUri: string): Promise<void> {
  // Thrown in an async function, this reaches the caller as a rejection, before any dialog opens.
  if (simulatedDevice.get().installerFails) throw new Error('No app installs packages');
  const { packageInstaller, packageInstallerDetail, close } = systemDialogTexts.get();
  showBrowserDialog({
    role: 'dialog',
    title: packageInstaller,
    message: packageInstallerDetail(fileUri),
    buttons: [{ text: close }],
  });
}
