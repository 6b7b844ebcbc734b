import * as Localization from 'expo-localization';

export interface DeviceLocale {
  languageTag: string;
  regionCode: string | null;
}

/** The user's locales in order of preference. */
export const getLocales = (): DeviceLocale[] => Localization.getLocales().map(toDeviceLocale);

/** The same, redrawn when the device's languages change. */
export const useLocales = (): DeviceLocale[] => Localization.useLocales().map(toDeviceLocale);

/** Android's script engine keeps the offset of the time zone that it started in. */
export const DATES_FOLLOW_DEVICE = false;

export const getTimeZone = (): string | null => Localization.getCalendars()[0]?.timeZone ?? null;

const toDeviceLocale = ({ languageTag, regionCode }: Localization.Locale): DeviceLocale => ({
  languageTag,
  regionCode,
});
