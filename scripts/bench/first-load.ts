import type { Browser } from '@playwright/test';
import type { Start } from './first-text';

/** In kilobytes as sent, compressed. Code that comes once the first text stands is not among it. */
export type FirstLoad = Record<'script' | 'font' | 'rest', number>;

/** What an address costs a newcomer, who has nothing in the cache. */
export async function measureFirstLoad(browser: Browser, { address, selector }: Start): Promise<FirstLoad> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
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
  await page.locator(selector).first().waitFor({ state: 'attached' });
  const { script } = kilobytes;
  await page.waitForLoadState('networkidle');
  await context.close();
  return { ...kilobytes, script };
}
