import type { VocabularyArticleMatch } from '@wendle/common/contract';

export const SHOWN_ARTICLES = 6;

/** Only what can be opened, each once. */
export function uniqueRelatedArticles(articles: readonly VocabularyArticleMatch[]): VocabularyArticleMatch[] {
  const seen = new Set<string>();
  return articles.filter(({ id, slug }) => slug !== '' && !seen.has(id) && seen.add(id));
}
