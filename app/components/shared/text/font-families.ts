import { Platform } from 'react-native';
import type { AppLocale } from '@/i18n';
import { themeTokens } from '../theme/theme-tokens';
import type { FontFace } from './font-runs';

/** The tokens name Apple's system families; elsewhere the generic names lead to what the system has. */
export const fontFamilies: typeof themeTokens.fonts =
  Platform.OS === 'ios'
    ? themeTokens.fonts
    : {
        ...themeTokens.fonts,
        cjkSerif: 'serif',
        hangul: 'sans-serif',
        mono: 'monospace',
        system: 'sans-serif',
      };

/** The family of each face within one text. */
export type FaceFamilies = Readonly<Record<FontFace, string>>;

const KANA = /[\u3041-\u309F\u30A0-\u30FF\u31F0-\u31FF\uFF66-\uFF9F]/;

export const hasKana = (text: string): boolean => KANA.test(text);

/** A Chinese interface shows Chinese glyph forms, except in texts that are Japanese. */
export function cjkFamilyFor(
  locale: AppLocale,
  lang: string | undefined,
  text: string | null | undefined,
  medium = false,
): string {
  const chinese = (locale === 'zh' || locale === 'zh-Hant') && lang !== 'ja' && !hasKana(text ?? '');
  if (chinese) return medium ? fontFamilies.cjkZhMedium : fontFamilies.cjkZh;
  return medium ? fontFamilies.cjkMedium : fontFamilies.cjk;
}

/** The face of a text whose characters aren't known: nested elements, or what will be typed. */
export function localeFontFace(locale: AppLocale, lang: string | undefined): FontFace {
  return locale === 'ko' && lang !== 'ja' ? 'hangul' : 'cjk';
}
