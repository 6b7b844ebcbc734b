import type { JlptLevel } from '@wendle/common';
import { router } from 'expo-router';
import { reviewStartParams } from '../review/review-request';
import type { WordBookFilter } from '../word-book/word-book-filter';

const LEARN_SESSION_WORDS = 10;

export const openDictionarySearch = (): void => router.push('/vocabulary-search');

export const openToolEditor = (): void => router.push('/vocabulary-tools');

export const openLearnSession = (level: JlptLevel): void =>
  router.push({
    pathname: '/review',
    params: reviewStartParams({ kind: 'learn', source: { type: 'jlpt', level }, count: LEARN_SESSION_WORDS }),
  });

export const openWordBook = (filter: WordBookFilter): void =>
  router.push({ pathname: '/word-book', params: filter === 'all' ? {} : { filter } });
