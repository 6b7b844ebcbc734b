/*
 * Decides which language the interface is shown in and which one a guest learns. Values from
 * outside, such as a stored setting or the device's language tags, first pass through a check that
 * replaces what isn't known with a default. requestedLocale then combines the preference with the
 * device's locale and the learning language. The registry supplies the names and tags for each
 * locale, and the lookup tables are derived from it.
 */
import {
  isPrimaryLanguageCode,
  matchPreferredLocale,
  PRIMARY_LANGUAGE_CODES,
  PRIMARY_LANGUAGES,
  type PrimaryLanguageCode,
} from '@wendle/common';

/**
 * The same list as the learning languages, which is why requestedLocale can return a learning
 * language as a locale.
 */
export const APP_LOCALES = PRIMARY_LANGUAGE_CODES;
export type AppLocale = PrimaryLanguageCode;

/**
 * satisfies checks the value against AppLocale and keeps its type as narrow as 'en'.
 */
export const DEFAULT_APP_LOCALE = 'en' satisfies AppLocale;

/** "target" shows the interface in the learning language, "system" in the device's. */
export type AppLanguagePreference = 'target' | 'system' | AppLocale;

export interface LanguageRegistryEntry {
  nativeName: string;
  /**
   * May name a region that the locale itself leaves out, as zh-TW does for zh-Hant.
   */
  intlTag: string;
  /** A locale whose pack is pending is shown with English texts. */
  packStatus: 'complete' | 'pending';
}

/**
 * The Record type demands an entry for each locale, so a code added to the shared list fails the
 * type check until it is described here.
 */
export const LANGUAGE_REGISTRY: Readonly<Record<AppLocale, LanguageRegistryEntry>> = {
  en: { nativeName: 'English', intlTag: 'en-US', packStatus: 'complete' },
  zh: { nativeName: '简体中文', intlTag: 'zh-CN', packStatus: 'complete' },
  'zh-Hant': { nativeName: '繁體中文', intlTag: 'zh-TW', packStatus: 'complete' },
  ko: { nativeName: '한국어', intlTag: 'ko-KR', packStatus: 'complete' },
  fr: { nativeName: 'Français', intlTag: 'fr-FR', packStatus: 'complete' },
  es: { nativeName: 'Español', intlTag: 'es-ES', packStatus: 'complete' },
};

/**
 * Runs while the module loads. mapAppLocales can be called above its declaration because functions
 * are hoisted, but APP_LOCALES and LANGUAGE_REGISTRY are constants and must stay above this line.
 */
export const APP_LOCALE_NAMES = mapAppLocales((locale) => LANGUAGE_REGISTRY[locale].nativeName);
export const APP_LOCALE_TAGS = mapAppLocales((locale) => LANGUAGE_REGISTRY[locale].intlTag);

/** The languages that a learner can choose as learning language. */
export const TARGET_LANGUAGES = PRIMARY_LANGUAGES.map(({ code }) => ({ code, ...LANGUAGE_REGISTRY[code] }));

export function mapAppLocales<Value>(
  valueFor: (locale: AppLocale) => Value,
): Readonly<Record<AppLocale, Value>> {
  const values = APP_LOCALES.map((locale) => [locale, valueFor(locale)] as const);
  // fromEntries types its keys as plain strings. The cast holds because the pairs were made from
  // the full list of locales.
  return Object.fromEntries(values) as Record<AppLocale, Value>;
}

export function isAppLocale(value: unknown): value is AppLocale {
  // some with === takes a value of unknown type, which includes would reject, and matches case
  // exactly.
  return APP_LOCALES.some((locale) => locale === value);
}

export function isAppLanguagePreference(value: unknown): value is AppLanguagePreference {
  return value === 'target' || value === 'system' || isAppLocale(value);
}

export function normalizeAppLanguagePreference(value: unknown): AppLanguagePreference {
  // undefined, an empty string and codes that are no longer known count as 'target'.
  return isAppLanguagePreference(value) ? value : 'target';
}

export function isAppTargetLanguage(value: unknown): value is PrimaryLanguageCode {
  return isPrimaryLanguageCode(value);
}

export function normalizeTargetLanguage(value: unknown): PrimaryLanguageCode {
  return isAppTargetLanguage(value) ? value : DEFAULT_APP_LOCALE;
}

export function resolveAppLocale(languageTags: readonly string[]): AppLocale {
  // The fallback covers an empty list as well as tags without a match: ['pt-BR'] gives 'en'.
  return matchPreferredLocale(languageTags, APP_LOCALES) ?? DEFAULT_APP_LOCALE;
}

/** A new device learns in its own language, and the interface follows. */
export function firstLaunchLanguages(languageTags: readonly string[]): {
  ui: AppLanguagePreference;
  guest: PrimaryLanguageCode;
} {
  // ui is 'target' on every device, so the guest's language sets the interface too: fr-CA gives
  // guest 'fr' and a French interface.
  return { ui: 'target', guest: normalizeTargetLanguage(resolveAppLocale(languageTags)) };
}

export function requestedLocale(
  preference: AppLanguagePreference,
  systemLocale: AppLocale,
  learningLanguage: PrimaryLanguageCode,
): AppLocale {
  // With 'zh' as learning language on a French device, 'target' gives 'zh', 'system' gives 'fr',
  // and a fixed 'ko' stays 'ko'.
  if (preference === 'target') return learningLanguage;
  return preference === 'system' ? systemLocale : preference;
}

/** The locale of texts that are handed to the system, such as notifications. */
export function nativeMessageLocale(locale: string): AppLocale {
  return isAppLocale(locale) ? locale : DEFAULT_APP_LOCALE;
}
