/*
 * Joins two topic lists into one, JAPANESE_READING_TOPICS first; a slug in both would stand twice.
 */
import { JAPANESE_READING_TOPICS } from './japanese-reading-topics';
import { KANA_TOPIC_DEFINITIONS } from './kana-topics';
import type { SeoTopicDefinition } from './seo-pages';

export const SEO_TOPIC_DEFINITIONS: readonly SeoTopicDefinition[] = [
  ...JAPANESE_READING_TOPICS,
  ...KANA_TOPIC_DEFINITIONS,
];
