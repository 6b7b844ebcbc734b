import type { ArticleDetail, ContractAnswers } from '@wendle/common/contract';

/** An article's narration in one voice. */
export type ArticleAudioVariant = ContractAnswers['app']['article']['ensureAudio'];

/** The article with another voice's sound. A segment that the voice doesn't speak has none. */
export function applyAudioVariant(detail: ArticleDetail, variant: ArticleAudioVariant): ArticleDetail {
  const soundByIndex = new Map(variant.segments.map(({ index, ...sound }) => [index, sound]));
  return {
    ...detail,
    version: { ...detail.version, fullAudioUrl: variant.fullAudioUrl },
    segments: detail.segments.map((segment, index) => ({
      ...segment,
      ...(soundByIndex.get(index) ?? { audioUrl: null, audioChunks: [] }),
    })),
  };
}
