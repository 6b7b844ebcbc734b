/*
 * Picks collage pictures by taking turns among the topics, up to a limit.
 */
import type { TopicSummary } from '@wendle/common/contract';

export interface CollagePicture {
  slug: string;
  topicName: string;
  thumbUrl: string;
}

const PREVIEW_PLACES = [0, 1, 2, 3];

/** Every topic's first picture comes before any topic's second. */
export const collagePictures = (topics: readonly TopicSummary[], limit: number): CollagePicture[] =>
  PREVIEW_PLACES.flatMap((place) =>
    topics.flatMap(({ slug, nameJa, previewImages }) => {
      // With A holding two pictures and B one, the order is A1, B1, A2.
      const picture = previewImages?.[place];
      return picture ? { slug, topicName: nameJa, thumbUrl: picture.thumbUrl } : [];
    }),
  ).slice(0, Math.max(0, limit));
