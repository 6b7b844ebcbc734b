/** Stands in an entry for any text, as in お…になる. */
export const VOCABULARY_PATTERN_ELLIPSIS = '…';

export type VocabularyMatchPattern = {
  readonly template: string;
  /** The source of a regular expression. */
  readonly regex: string;
  readonly kind: 'ellipsis';
};

/** Whether a text is what the entry says, with or without its annotation, or fills the gaps of its template. */
export function matchesVocabularyEntry(
  entry: string,
  candidate: string,
  pattern?: VocabularyMatchPattern | null,
): boolean {
  const text = candidate.trim();
  if (!text) return false;
  return vocabularyLookupKeys(entry).includes(text) || matchesVocabularyTemplate(entry, text, pattern);
}

/** A pattern that was built before spares building it again. */
export function matchesVocabularyTemplate(
  template: string,
  candidate: string,
  pattern?: VocabularyMatchPattern | null,
): boolean {
  const { regex } = pattern ?? buildVocabularyMatchPattern(template) ?? {};
  return regex !== undefined && new RegExp(regex, 'u').test(candidate.trim());
}

export function buildVocabularyMatchPattern(template: string): VocabularyMatchPattern | null {
  if (!isVocabularyTemplate(template)) return null;
  const pieces = template.split(VOCABULARY_PATTERN_ELLIPSIS).map(escapePattern);
  return { template, regex: `^${pieces.join('.+')}$`, kind: 'ellipsis' };
}

export function isVocabularyTemplate(text: string): boolean {
  return text.includes(VOCABULARY_PATTERN_ELLIPSIS);
}

/** The texts under which an entry is found: 気（き） also as 気. */
export function vocabularyLookupKeys(text: string): string[] {
  const stripped = stripVocabularyAnnotation(text);
  return [...new Set([text.trim(), stripped || text.trim()])];
}

/** Only full-width brackets hold annotations. */
export function stripVocabularyAnnotation(text: string): string {
  return text.replace(/（[^）]*）/g, '').trim();
}

const escapePattern = (text: string): string => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
