import { toRubySegments } from '@wendle/common';

/** One character of a word that is a kanji. */
export const KANJI = /^\p{Script=Han}$/u;

/** The reading of each character of a word, empty where it shares one with its neighbours. */
export function kanjiReadings(text: string, reading: string): string[] {
  const segments = reading === '' ? [] : toRubySegments(text, reading);
  return Array.from(
    text,
    (character) => segments.find((segment) => segment.text === character && segment.reading)?.reading ?? '',
  );
}
