import { showBrowserDialog } from './browser-dialog.web';
import type { SharedFile, ShareOptions } from './share';
import { systemDialogTexts } from './system-dialog-texts';

export type { SharedFile, ShareOptions } from './share';

export async function shareText(message: string, options?: ShareOptions): Promise<void> {
  if ('share' in navigator) return shareWithBrowser({ text: message });
  const { share, copy, close } = systemDialogTexts.get();
  const title = options?.dialogTitle ?? share;
  const text = document.createElement('textarea');
  text.readOnly = true;
  text.value = message;
  text.setAttribute('aria-label', title);
  showBrowserDialog({
    role: 'dialog',
    title,
    body: text,
    buttons: [
      { text: close, style: 'cancel' },
      { text: copy, onPress: () => navigator.clipboard.writeText(message).catch(() => {}) },
    ],
  });
}

export async function shareFile({ uri, name, mimeType }: SharedFile, options?: ShareOptions): Promise<void> {
  if ('canShare' in navigator) {
    const file = new File([await (await fetch(uri)).blob()], name, { type: mimeType });
    if (navigator.canShare({ files: [file] })) return shareWithBrowser({ files: [file] });
  }
  const { share, close } = systemDialogTexts.get();
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.textContent = name;
  showBrowserDialog({
    role: 'dialog',
    title: options?.dialogTitle ?? share,
    body: link,
    buttons: [{ text: close, style: 'cancel' }],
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
