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
