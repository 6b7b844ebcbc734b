import type { Browser } from '@playwright/test';

export interface FirstLoad {
  /** As sent, compressed. */
  kilobytes: Record<'script' | 'font' | 'rest', number>;
  /** From the address until the selector's element had been drawn. */
  shownMs: number;
}

/** Opens an address as a newcomer does: with nothing in the cache. */
export async function measureFirstLoad(
  browser: Browser,
  address: string,
  selector: string,
): Promise<FirstLoad> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.addInitScript(noteWhenShown, selector);
  const kinds = new Map<string, string>();
  const kilobytes = { script: 0, font: 0, rest: 0 };
  const network = await context.newCDPSession(page);
  await network.send('Network.enable');
  network.on('Network.responseReceived', ({ requestId, type }) => kinds.set(requestId, type));
  network.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    const kind = kinds.get(requestId);
    kilobytes[kind === 'Script' ? 'script' : kind === 'Font' ? 'font' : 'rest'] += encodedDataLength / 1024;
  });
  await page.goto(address);
  const shown = await page.waitForFunction(() => globalThis.shownAt);
  const shownMs = await shown.jsonValue();
  await page.waitForLoadState('networkidle');
  await context.close();
  return { kilobytes, shownMs };
}

declare global {
  var shownAt: number;
}

function noteWhenShown(selector: string): void {
  const observer = new MutationObserver(() => {
    if (!document.querySelector(selector)) return;
    observer.disconnect();
    requestAnimationFrame(() =>
      setTimeout(() => {
        globalThis.shownAt = performance.now();
      }),
    );
  });
  observer.observe(document, { childList: true, subtree: true });
}
