/** How hard a topic's words are; "beyond" for those outside the JLPT lists. */
export const VOCABULARY_TOPIC_BANDS = ['n5', 'n4', 'n3', 'n2', 'n1', 'beyond'] as const;

export type TopicBand = (typeof VOCABULARY_TOPIC_BANDS)[number];

/** The trimmed slug, or null for a text that can't be one. */
export function parseTopicSlug(text: string): string | null {
  const slug = text.trim();
  return slug.length >= 2 && slug.length <= 60 && TOPIC_SLUG.test(slug) ? slug : null;
}

const TOPIC_SLUG = /^[a-z0-9]+(?:-[a-z0-9]+)*$/;
