/*
 * Shows an alert as a modal browser dialog, with title, message and buttons passed on unchanged.
 */
import type { AlertButton } from './alert';
import { showBrowserDialog } from './browser-dialog.web';

export type { AlertButton } from './alert';

export function showAlert(title: string, message: string, buttons: AlertButton[]): void {
  showBrowserDialog({ role: 'alertdialog', title, message, buttons });
}
