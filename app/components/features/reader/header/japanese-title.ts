import type { ArticleDetail } from '@wendle/common/contract';

/** What the article is called in Japanese. A version may have no title of its own. */
export const japaneseTitle = ({ article, version }: ArticleDetail): string =>
  version.titleJa || article.originalTitle;
