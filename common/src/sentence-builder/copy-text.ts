/** A built text as it is shared: alone, or with its reading and translation. */
export function sentenceBuilderCopyText(
  { text, reading, translation }: { text: string; reading: string; translation: string },
  mode: 'text' | 'all',
): string {
  return mode === 'text' ? text : [text, reading, translation].filter(Boolean).join('\n');
}
