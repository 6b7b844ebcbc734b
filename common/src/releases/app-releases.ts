import { PRIMARY_LANGUAGE_CODES, type PrimaryLanguageCode } from '../languages';

export const APP_RELEASE_PLATFORMS = ['android', 'ios'] as const;

export type AppReleasePlatform = (typeof APP_RELEASE_PLATFORMS)[number];

export const APP_RELEASE_STATUSES = ['uploading', 'draft', 'published', 'withdrawn'] as const;

/** The languages of release notes and update messages, in the order in which they are kept. */
export const APP_UPDATE_TEXT_LOCALES = PRIMARY_LANGUAGE_CODES;

export type LocalizedUpdateText = Partial<Record<PrimaryLanguageCode, string>>;

/** The text for the locale, else the English one; null when both are blank. */
export function pickLocalizedUpdateText(
  text: LocalizedUpdateText | null | undefined,
  locale: PrimaryLanguageCode,
): string | null {
  return text?.[locale]?.trim() || text?.en?.trim() || null;
}

/** The trimmed texts that say something; null when there is none. */
export function normalizeLocalizedUpdateText(
  text: Readonly<Record<string, unknown>> | null | undefined,
): LocalizedUpdateText | null {
  const kept = APP_UPDATE_TEXT_LOCALES.flatMap((locale) => {
    const value = text?.[locale];
    return typeof value === 'string' && value.trim() ? [[locale, value.trim()] as const] : [];
  });
  return kept.length > 0 ? Object.fromEntries(kept) : null;
}
