import { showBrowserDialog } from './browser-dialog.web';
import type { SharedFile, ShareOptions } from './share';

export type { SharedFile, ShareOptions } from './share';

export async function shareText(
  message: string,
  { dialogTitle = 'Share' }: ShareOptions = {},
): Promise<void> {
  if ('share' in navigator) return shareWithBrowser({ text: message });
  const text = document.createElement('textarea');
  text.readOnly = true;
  text.value = message;
  text.setAttribute('aria-label', dialogTitle);
  showBrowserDialog({
    role: 'dialog',
    title: dialogTitle,
    body: text,
    buttons: [
      { text: 'Close', style: 'cancel' },
      { text: 'Copy', onPress: () => navigator.clipboard.writeText(message).catch(() => {}) },
    ],
  });
}

export async function shareFile(
  { uri, name, mimeType }: SharedFile,
  { dialogTitle = 'Share' }: ShareOptions = {},
): Promise<void> {
  if ('canShare' in navigator) {
    const file = new File([await (await fetch(uri)).blob()], name, { type: mimeType });
    if (navigator.canShare({ files: [file] })) return shareWithBrowser({ files: [file] });
  }
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.textContent = name;
  showBrowserDialog({
    role: 'dialog',
    title: dialogTitle,
    body: link,
    buttons: [{ text: 'Close', style: 'cancel' }],
  });
}

/** Closing the browser's sheet rejects; on Android it does not. */
async function shareWithBrowser(data: ShareData): Promise<void> {
  try {
    await navigator.share(data);
  } catch (error) {
    if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
  }
}
