import type { BlogDoc } from '../blog/blog-document';
import type { Language } from './primitives';

export interface BlogSummary {
  slug: string;
  title: string;
  description: string;
  draft: boolean;
  categories: string[];
  locale: Language;
  publishedAt?: string;
  readCount?: number;
  readingTimeMinutes: number;
  coverImage?: string;
}

export interface BlogList {
  entries: BlogSummary[];
  /** More pages follow while `page` times `pageSize` is below `total`. */
  page: number;
  pageSize: number;
  total: number;
}

export interface BlogPage {
  post: BlogSummary & {
    updatedAt?: string;
    body: BlogDoc;
    relatedVocabulary: string[];
    questions: { question: string; answer: string }[];
  };
  navigation: { previous: BlogSummary | null; next: BlogSummary | null; related: BlogSummary[] };
  collection: BlogSummary[];
}
