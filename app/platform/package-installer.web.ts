import { showBrowserDialog } from './browser-dialog.web';
import { simulatedDevice } from './simulated-device.web';

/** Says what a phone would do; the simulated device can refuse. */
export async function installPackage(fileUri: string): Promise<void> {
  if (simulatedDevice.get().installerFails) throw new Error('No app installs packages');
  showBrowserDialog({
    role: 'dialog',
    title: 'Package installer',
    message: `Here the system's installer would open the package that was downloaded and checked:\n${fileUri}`,
    buttons: [{ text: 'OK' }],
  });
}
