/*
 * Holds the Chinese texts for the related articles and blogs of the vocabulary pages.
 */
import type { vocabularyExtrasEn } from '../en/vocabulary-extras';
import type { MessagesLike } from '../message-tree';

export const vocabularyExtrasZh: MessagesLike<typeof vocabularyExtrasEn> = {
  articlesLoading: '正在查找相关文章…',
  articlesFailed: '相关文章加载失败。',
  retry: '重试',
  relatedBlogs: '相关博客',
};
