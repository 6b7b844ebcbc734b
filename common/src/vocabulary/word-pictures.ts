type LocaleTexts = Readonly<Partial<Record<string, string>>>;

/** The text of a locale, else of its base language, else in English, else whichever there is. */
export function vocabularyImageAlt(texts: LocaleTexts | null | undefined, locale: string): string {
  if (!texts) return '';
  const [base = ''] = locale.split('-');
  return texts[locale] || texts[base] || texts.en || Object.values(texts).find(Boolean) || '';
}

/** What a picture shows, when that is another word than the one beside it. */
export function vocabularyImageDepictionLabel(
  { depictionWord, depictionReading }: { depictionWord: string; depictionReading: string | null },
  word: string,
): string | null {
  if (depictionWord === '' || depictionWord === word) return null;
  const reading = depictionReading?.replace(/\s/g, '') ?? '';
  return reading === '' || reading === depictionWord ? depictionWord : `${depictionWord} ${reading}`;
}
