import { showBrowserDialog } from './browser-dialog.web';
import type { SharedFile, ShareOptions } from './share';
import { systemDialogTexts } from './system-dialog-texts';

export type { SharedFile, ShareOptions } from './share';

export async function shareText(message: string, options?: ShareOptions): Promise<void> {
  if ('share' in navigator && (await shareWithBrowser({ text: message }))) return;
  showTextToCopy(message, options);
}

function showTextToCopy(message: string, options?: ShareOptions): void {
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
      {
        text: copy,
        onPress: async () => {
          if (!(await copyText(message))) showTextToCopy(message, options);
        },
      },
    ],
  });
  // Ready for the keyboard's own copy.
  text.select();
}

export async function shareFile({ uri, name, mimeType }: SharedFile, options?: ShareOptions): Promise<void> {
  if ('canShare' in navigator) {
    const file = new File([await (await fetch(uri)).blob()], name, { type: mimeType });
    if (navigator.canShare({ files: [file] }) && (await shareWithBrowser({ files: [file] }))) return;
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

/**
 * False where the browser opens no sheet: it wants a press a moment ago, and a large file takes longer. Closing the
 * sheet rejects as well; on Android it does not.
 */
async function shareWithBrowser(data: ShareData): Promise<boolean> {
  try {
    await navigator.share(data);
    return true;
  } catch (error) {
    return error instanceof DOMException && error.name === 'AbortError';
  }
}

/** Only secure pages have the clipboard, and a visitor may refuse it; the older way needs neither. */
async function copyText(message: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(message);
    return true;
  } catch {
    const text = document.createElement('textarea');
    text.value = message;
    document.body.append(text);
    text.select();
    const copied = document.execCommand('copy');
    text.remove();
    return copied;
  }
}
