/** How rich a vocabulary page is, weakest first. */
export const VOCABULARY_SEO_TIERS = ['thin', 'basic', 'ready', 'featured'] as const;

export type VocabularySeoTier = (typeof VOCABULARY_SEO_TIERS)[number];

export const MIN_INDEXABLE_VOCABULARY_EXAMPLES = 3;

export interface VocabularySeoSignals {
  readonly hasPronunciation: boolean;
  readonly hasDefinition: boolean;
  readonly exampleCount: number;
  readonly hasMetadata: boolean;
  readonly relatedArticleCount: number;
}

/**
 * The checks run from the weakest tier up and the first that applies wins, so their order matters:
 * without a definition, the number of examples is never looked at.
 */
export function getVocabularySeoTier(signals: VocabularySeoSignals): VocabularySeoTier {
  if (!signals.hasPronunciation || !signals.hasDefinition) return 'thin';
  if (signals.exampleCount === 0) return 'basic';
  const hasMore = signals.hasMetadata || signals.relatedArticleCount !== 0;
  // Metadata or a related article counts only together with three examples; with one or two the
  // page stays ready.
  return hasMore && signals.exampleCount >= MIN_INDEXABLE_VOCABULARY_EXAMPLES ? 'featured' : 'ready';
}
