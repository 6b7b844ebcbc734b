import { useMemo } from 'react';
import { fontFamilies } from '@/components/shared/text/font-families';
import type { ThemeName } from '@/components/shared/theme/theme';
import { useColorScheme } from '@/platform/appearance';
import type { LineSpacing } from './reader-line-metrics';

export type ReaderFontFamily = 'sans' | 'serif';

/** What the reader chose for the article's text. */
export interface TypographyPreferences {
  readonly fontFamily: ReaderFontFamily;
  readonly fontSize: number;
  readonly lineSpacing: LineSpacing;
  /** Whether saved words carry a rule. */
  readonly highlightSaved: boolean;
}

export interface ReaderTypography extends TypographyPreferences {
  readonly theme: ThemeName;
}

/** Stays the same record until something in it changes, so that no paragraph redraws without need. */
export function useReaderTypography({
  fontFamily,
  fontSize,
  lineSpacing,
  highlightSaved,
}: TypographyPreferences): ReaderTypography {
  const theme = useColorScheme();
  return useMemo(
    () => ({ fontFamily, fontSize, lineSpacing, highlightSaved, theme }),
    [fontFamily, fontSize, lineSpacing, highlightSaved, theme],
  );
}

export function readerFontFamily(fontFamily: ReaderFontFamily): string {
  return fontFamily === 'serif' ? fontFamilies.cjkSerif : fontFamilies.cjk;
}
