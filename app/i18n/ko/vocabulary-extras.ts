/*
 * Gives the Korean wording for articles and blog posts related to a word.
 */
import type { vocabularyExtrasEn } from '../en/vocabulary-extras';
import type { MessagesLike } from '../message-tree';

export const vocabularyExtrasKo: MessagesLike<typeof vocabularyExtrasEn> = {
  articlesLoading: '관련 글을 찾는 중…',
  articlesFailed: '관련 글을 불러오지 못했어요.',
  retry: '다시 시도',
  relatedBlogs: '관련 블로그 글',
};
