import type { Page } from '@playwright/test';

interface Device {
  fontScale?: number;
  insets?: { top: number; right: number; bottom: number; left: number };
}

/** What the app finds at its start in place of a phone's own settings. */
export const startOnDevice = (page: Page, device: Device): Promise<unknown> =>
  page.addInitScript((settings) => {
    globalThis.wendleDeviceStart = settings;
  }, device);

/** As when another app was in front for a while. */
export async function leaveAndReturn(page: Page): Promise<void> {
  for (const state of ['hidden', 'visible'])
    await page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
}

declare global {
  var wendleDeviceStart: Device | undefined;
}
