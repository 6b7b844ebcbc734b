import type { BlogDoc, BlogLocale } from '@wendle/common';

/** A blog post with its text in one language or more. */
export interface Post {
  slug: string;
  publishedOn: string;
  categories: string[];
  /** The Japanese words that it teaches. */
  words: string[];
  /** Object path below the picture folder. */
  cover: string;
  texts: Partial<Record<BlogLocale, PostText>>;
}

export interface PostText {
  title: string;
  description: string;
  /** Its pictures are named by object path. */
  body: BlogDoc;
  questions: { question: string; answer: string }[];
  readingTimeMinutes: number;
  searchText: string;
}
