import { type } from '@orpc/contract';
import {
  blogListInputSchema,
  blogPageInputSchema,
  blogRecordReadInputSchema,
  blogRelatedInputSchema,
} from '../schemas/blog';
import { get, post } from './procedure';
import type { BlogList, BlogPage } from './records';

export const blog = {
  list: get.input(blogListInputSchema).output(type<BlogList | null>()),
  /** Null when the post has no text in that locale. */
  page: get.input(blogPageInputSchema).output(type<BlogPage | null>()),
  recordRead: post.input(blogRecordReadInputSchema).output(type<{ recorded: boolean; readCount: number }>()),
  related: get.input(blogRelatedInputSchema).output(type<{ slug: string; title: string }[]>()),
};
