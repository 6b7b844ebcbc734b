import type { BlogDoc } from '../blog/blog-document';
import type { Language } from './primitives';

/** A post as lists, cards and its neighbours show it. */
export interface BlogPostSummary {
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

export interface BlogListAnswer {
  entries: BlogPostSummary[];
  /** More pages follow while `page` times `pageSize` is below `total`. */
  page: number;
  pageSize: number;
  total: number;
}

export interface BlogPage {
  post: BlogPostSummary & {
    updatedAt?: string;
    body: BlogDoc;
    relatedVocabulary: string[];
    questions: { question: string; answer: string }[];
  };
  navigation: { previous: BlogPostSummary | null; next: BlogPostSummary | null; related: BlogPostSummary[] };
  collection: BlogPostSummary[];
}

export interface BlogReadResult {
  /** False where this read had been counted before. */
  recorded: boolean;
  readCount: number;
}
