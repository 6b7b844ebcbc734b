/** One text by locale, as stored: a value that is no text counts as absent. */
export type LocaleTexts = Readonly<Record<string, unknown>>;

export function hasText(texts: LocaleTexts | null | undefined, locale: string): boolean {
  return isPresent(texts?.[locale]);
}

export function isPresent(text: unknown): text is string {
  return typeof text === 'string' && text.trim() !== '';
}
