import { SOURCE_LANGUAGE } from '../../languages';
import type { LocalizedText } from '../schemas/localized-text';

/** How many languages besides the given one, usually the source's, have a text. */
export function countLocalizedTranslations(texts: LocalizedText, language: string): number {
  return Object.entries(texts).filter(([code, text]) => code !== language && text.trim()).length;
}

/** The text to show: in the language asked for, else in a fallback, else in whichever comes first. */
export function localizedTextValue(
  texts: LocalizedText | null | undefined,
  language: string,
  fallbacks: readonly string[] = ['en', SOURCE_LANGUAGE],
): string {
  if (!texts) return '';
  const preferred = [language, ...fallbacks].map((code) => texts[code] ?? '');
  return [...preferred, ...Object.values(texts)].map((text) => text.trim()).find(Boolean) ?? '';
}
