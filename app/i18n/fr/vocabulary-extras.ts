/*
 * French texts for the articles and blog posts related to a word, with their loading and failure
 * states.
 */
import type { vocabularyExtrasEn } from '../en/vocabulary-extras';
import type { MessagesLike } from '../message-tree';

export const vocabularyExtrasFr: MessagesLike<typeof vocabularyExtrasEn> = {
  articlesLoading: 'Recherche de lectures associées…',
  articlesFailed: 'Impossible de charger les articles associés.',
  retry: 'Réessayer',
  relatedBlogs: 'Articles de blog associés',
};
