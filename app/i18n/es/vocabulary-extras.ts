/*
 * Holds the Spanish texts for related reading beside a word, covering loading, failure with a
 * retry, and a heading for blog posts.
 */
import type { vocabularyExtrasEn } from '../en/vocabulary-extras';
import type { MessagesLike } from '../message-tree';

export const vocabularyExtrasEs: MessagesLike<typeof vocabularyExtrasEn> = {
  articlesLoading: 'Buscando lecturas relacionadas…',
  articlesFailed: 'No se pudieron cargar los artículos relacionados.',
  retry: 'Reintentar',
  relatedBlogs: 'Artículos del blog relacionados',
};
