import { isSameKanaReading } from '@wendle/common';
import { type ListedWord, readWordList } from './word-list';

export interface Dictionary {
  /** The beat after which the voice falls in that reading of the word; null when unknown. */
  accentOf(written: string, reading: string): number | null;
}

export async function openDictionary(): Promise<Dictionary> {
  const byForm = new Map<string, ListedWord[]>();
  for (const word of await readWordList()) {
    for (const form of word.forms) byForm.set(form, [...(byForm.get(form) ?? []), word]);
  }
  return {
    accentOf: (written, reading) =>
      byForm.get(written)?.find((word) => isSameKanaReading(word.reading, reading))?.accent ?? null,
  };
}
