/*
 * Turns a language code of the website into the first segment of a path, and such a segment back
 * into its code. The way back runs the way forth over the served codes, so the two can't drift
 * apart.
 */
import { PRIMARY_LANGUAGE_CODES, PRIMARY_LANGUAGES, type PrimaryLanguageCode } from './languages';

export const WEB_LANGUAGE_CODES = PRIMARY_LANGUAGE_CODES;

export const WEB_LANGUAGES = PRIMARY_LANGUAGES;

/** Languages that the website no longer serves. */
export const RETIRED_WEB_LANGUAGE_CODES: readonly string[] = [];

/** English pages have no prefix. */
export const WEB_LOCALE_PATH_PREFIXES: readonly string[] = WEB_LANGUAGE_CODES.flatMap(
  (code) => getWebLocalePathPrefix(code) ?? [],
);

export function isWebLanguageCode(value: string | null | undefined): value is PrimaryLanguageCode {
  return (WEB_LANGUAGE_CODES as readonly unknown[]).includes(value);
}

export function normalizeWebLanguageCode(text: string | null | undefined): PrimaryLanguageCode {
  const code = text?.trim();
  return isWebLanguageCode(code) ? code : 'en';
}

export function getWebLocalePathPrefix(code: string): string | null {
  if (code === 'en') return null;
  return code === 'zh-Hant' ? 'zh-tw' : code.toLowerCase();
}

/**
 * The segment "en" gives null too, as English yields no prefix to compare with.
 */
export function getWebLocaleFromPathPrefix(segment: string | null | undefined): PrimaryLanguageCode | null {
  const prefix = segment?.trim().toLowerCase();
  if (!prefix) return null;
  return WEB_LANGUAGE_CODES.find((code) => getWebLocalePathPrefix(code) === prefix) ?? null;
}

export function stripWebLocalePathPrefix(path: string): string {
  const absolute = path.startsWith('/') ? path : `/${path}`;
  // With zh-Hant served, "/zh-tw/me" has the segment "zh-tw"; cutting 6 characters leaves "/me",
  // and "/zh-tw" alone becomes "/".
  const [, segment = ''] = absolute.split('/', 2);
  return getWebLocaleFromPathPrefix(segment) ? absolute.slice(segment.length + 1) || '/' : absolute;
}
