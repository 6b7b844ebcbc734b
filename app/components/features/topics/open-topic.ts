/*
 * Gathers the routes that topic views push and builds a topic's address on the website. Screens
 * call these instead of writing paths and parameters themselves.
 */
import { type TopicContentLocale, vocabularyTopicPath } from '@wendle/common';
import type { TopicWord } from '@wendle/common/contract';
import { router } from 'expo-router';
import { SITE_ORIGIN } from '@/lib/build-settings';
import { wordParams } from '../dictionary/word-params';

export const openTopicList = (): void => router.push('/topics');

/** On phones, the page opens with the word in view. */
export const openTopic = (slug: string, word?: string): void =>
  router.push({ pathname: '/topics/[slug]', params: { slug, ...(word && { word }) } });

export const openWordPage = ({ text, reading }: Pick<TopicWord, 'text' | 'reading'>): void =>
  router.push({ pathname: '/vocabulary/[text]', params: wordParams(text, reading) });

/**
 * English pages have no language segment; for any other language its code comes before the topic
 * path.
 */
export const topicWebUrl = (slug: string, language: TopicContentLocale): string =>
  `${SITE_ORIGIN}${language === 'en' ? '' : `/${language}`}${vocabularyTopicPath(slug)}`;
