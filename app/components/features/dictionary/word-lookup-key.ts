/** Where a word is looked up from: an article knows its words in context. */
export type LookupSource = { kind: 'article'; slug: string } | { kind: 'dictionary' };

/** Begins the keys of all cached lookups of a text from one source, wherever it stood and however it was read. */
export const wordLookupQueryKey = (source: LookupSource, text: string): string[] =>
  source.kind === 'article' ? ['article-lookup', source.slug, text] : ['vocabulary-lookup', text];
