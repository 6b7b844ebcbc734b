import { hasKanji, toHiragana } from '@wendle/common';

/** The reading to show beside a written word; empty where it would only repeat the kana. */
export function readingLabel(written: string, reading: string | null | undefined): string {
  const label = reading?.trim() ?? '';
  const repeats = !hasKanji(written) && toHiragana(label) === toHiragana(written.trim());
  return repeats ? '' : label;
}

/** Whether a written word leaves its reading open. */
export const needsFurigana = (written: string): boolean => hasKanji(written);
