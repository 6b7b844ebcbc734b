/** The website's path of a vocabulary entry's page; without a text, of the page above them all. */
export function vocabularyDetailPath(text: string): string {
  const entry = text.trim();
  return entry ? `/kanji/${encodeURIComponent(entry)}` : '/kanji';
}
