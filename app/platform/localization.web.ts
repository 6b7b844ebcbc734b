import { useSyncExternalStore } from 'react';
import type { DeviceLocale } from './localization';

export type { DeviceLocale } from './localization';

/** The user's locales in order of preference. */
export const getLocales = (): DeviceLocale[] => navigator.languages.map(toDeviceLocale);

/** The same, redrawn when the browser's languages change. */
export function useLocales(): DeviceLocale[] {
  const tags = useSyncExternalStore(subscribeToLanguages, () => navigator.languages.join());
  return tags.split(',').map(toDeviceLocale);
}

/** Whether a `Date` tells the time of the place where the device is now. */
export const DATES_FOLLOW_DEVICE = true;

let zone: { offset: number; name: string } | null = null;

/** Asking for its name takes long, and every date that is shown needs it. */
export function getTimeZone(): string | null {
  const offset = new Date().getTimezoneOffset();
  if (zone?.offset !== offset) zone = { offset, name: new Intl.DateTimeFormat().resolvedOptions().timeZone };
  return zone.name;
}

function subscribeToLanguages(listener: () => void): () => void {
  addEventListener('languagechange', listener);
  return () => removeEventListener('languagechange', listener);
}

/** Read from the tag itself: `Intl` takes long to wake, and the first text waits for this. */
const toDeviceLocale = (languageTag: string): DeviceLocale => ({
  languageTag,
  regionCode: /^[a-z]+(?:-[a-z]{4})?-([a-z]{2}|\d{3})(?:-|$)/i.exec(languageTag)?.[1]?.toUpperCase() ?? null,
});
