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

declare global {
  var wendleDeviceStart: Device | undefined;
}
