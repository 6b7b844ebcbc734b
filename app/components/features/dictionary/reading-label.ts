import { hasKanji, toHiragana } from '@wendle/common';

/** The reading to show beside a word; empty where it would only repeat it. */
export function readingLabel(written: string, reading: string): string {
  const label = reading.trim();
  const repeats = !hasKanji(written) && toHiragana(label) === toHiragana(written);
  return repeats ? '' : label;
}
