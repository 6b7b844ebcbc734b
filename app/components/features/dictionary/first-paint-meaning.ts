import type { PrimaryLanguageCode } from '@wendle/common';

interface Candidate {
  definitionEn: string;
  /** Absent, the meaning is in the asked language. */
  definitionLanguage?: PrimaryLanguageCode;
}

/** The first meaning in the learner's language: what can be shown before the server's answer. */
export function firstPaintMeaning(
  language: PrimaryLanguageCode,
  ...candidates: (Candidate | null | undefined)[]
): string {
  for (const candidate of candidates) {
    if (!candidate || (candidate.definitionLanguage ?? language) !== language) continue;
    const meaning = candidate.definitionEn.trim();
    if (meaning !== '') return meaning;
  }
  return '';
}
