/** How long a learner's translation of one segment may be. */
export const ARTICLE_TRANSLATION_LIMITS = { min: 5, max: 1200 } as const;

/** The lengths between which a translation of the source is likely to be whole. */
export function getTranslationReferenceRange(source: string): { min: number; max: number } {
  const length = Math.max(1, countTranslationMeaningfulCharacters(source));
  const min = withinLimits(Math.floor(length * 0.35));
  return { min, max: Math.max(min, withinLimits(Math.ceil(length * 3))) };
}

export function countTranslationCharacters(text: string): number {
  return Array.from(text.normalize('NFC')).length;
}

/** The characters of a text without its white space. */
export function countTranslationMeaningfulCharacters(text: string): number {
  return countTranslationCharacters(text.replace(/\s/g, ''));
}

const withinLimits = (length: number): number =>
  Math.min(ARTICLE_TRANSLATION_LIMITS.max, Math.max(ARTICLE_TRANSLATION_LIMITS.min, length));
