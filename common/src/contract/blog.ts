/*
 * Declares the calls that list blog posts, open one, count a read and find related posts. The list
 * and the page may answer null, which callers must handle apart from a list without entries.
 */
import { type } from '@orpc/contract';
import {
  blogListInputSchema,
  blogPageInputSchema,
  blogRecordReadInputSchema,
  blogRelatedInputSchema,
} from '../schemas/blog';
import { get, post } from './procedure';
import type { BlogListAnswer, BlogPage, BlogReadResult } from './records';

export const blog = {
  list: get.input(blogListInputSchema).output(type<BlogListAnswer | null>()),
  /** Null when the post has no text in that locale. */
  page: get.input(blogPageInputSchema).output(type<BlogPage | null>()),
  recordRead: post.input(blogRecordReadInputSchema).output(type<BlogReadResult>()),
  related: get.input(blogRelatedInputSchema).output(type<{ slug: string; title: string }[]>()),
};
