import type { Level } from './primitives';

export interface FavoriteArticle {
  /** Of the saving, not of the article. */
  id: string;
  articleId: string;
  /** Absent when the article can't be opened any more. */
  versionSlug?: string;
  titleJa: string;
  originalTitle: string;
  titlePrimary?: string;
  jlptLevel?: Level;
  coverImageUrl?: string | null;
  createdAt: string;
}
