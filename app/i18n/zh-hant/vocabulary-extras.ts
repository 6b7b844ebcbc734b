/*
 * Gives the Traditional Chinese texts for related articles and blog posts shown with vocabulary.
 */
import type { vocabularyExtrasEn } from '../en/vocabulary-extras';
import type { MessagesLike } from '../message-tree';

export const vocabularyExtrasZhHant: MessagesLike<typeof vocabularyExtrasEn> = {
  articlesLoading: '正在尋找相關文章…',
  articlesFailed: '相關文章載入失敗。',
  retry: '重試',
  relatedBlogs: '相關部落格',
};
